/*
 * Describes the shell's routes: which parameters each takes, and in which stack and with which
 * screen and header it opens. One Params type serves both the table and the parameters known to
 * the whole application, so the two can't drift apart.
 */
import type { NoParams } from '#/navigation/api/RouteParams';
import type { RouteTable } from '#/navigation/api/RouteTable';
import { Nork__RequestNotificationScreen } from '#/shell/Nork__RequestNotificationScreen';
import { Nork__VideoScreen } from '#/shell/Nork__VideoScreen';
import { Nork__WebViewScreen } from '#/shell/Nork__WebViewScreen';

type Params = {
  REQUEST_NOTIFICATION_SCREEN: NoParams;
  WEB_VIEW_SCREEN: { title?: string; uri: string; viewProductGuideStepId?: string };
  VIDEO_SCREEN: { uri: string };
};

declare module '#/navigation/api/RouteParams' {
  // Interfaces of the same name merge, so this adds the routes here to RouteParams and keeps those
  // declared elsewhere.
  interface RouteParams extends Params {}
}

export const shellRoutes: RouteTable<Params> = {
  REQUEST_NOTIFICATION_SCREEN: {
    stacks: ['app'],
    screen: () => Nork__RequestNotificationScreen,
    header: 'hidden',
  },
  WEB_VIEW_SCREEN: {
    stacks: ['app'],
    screen: () => Nork__WebViewScreen,
    keyParam: 'uri',
  },
  VIDEO_SCREEN: {
    stacks: ['app'],
    screen: () => Nork__VideoScreen,
    keyParam: 'uri',
    header: 'hidden',
    options: { presentation: 'transparentModal', cardStyle: { backgroundColor: 'transparent' } },
  },
};
