import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType, PropsWithChildren } from 'react';
import type { PlainTextKey } from '#/i18n/I18n';
import type { RouteName } from '#/navigation/api/Routes';
import type { ThemeColor } from '#/ui/theme/Theme';

/** One tab's stack, for the screen on which that tab opens. */
export type TabStackName = 'homeTab' | 'scheduleTab' | 'inboxTab' | 'notificationTab' | 'workspaceTab';

/** Where a screen opens: docs/navigation.md. */
export type StackName =
  | TabStackName
  | 'everyTab'
  | 'main'
  | 'app'
  | 'auth'
  | 'userMenu'
  | 'tradeShift'
  | 'getStartedSteps'
  | 'timeClock';

export type RouteEntry<Params> = {
  stacks: readonly StackName[];
  /** A function, so that the module loads when the screen opens. */
  screen: () => ComponentType;
  /** The parameter that says whose page this is: a text, or a record with an id. Another one's is another page. */
  keyParam?: keyof Params & string;
  /** Without a title the screen sets its own, or has none. */
  title?: PlainTextKey;
  header?: 'hidden' | 'without line';
  /** The page's colour. */
  ground?: ThemeColor;
  options?: StackNavigationOptions | ((params: Params, stack: StackName) => StackNavigationOptions);
  /** For the first screen of a tab: what stands around that tab's whole stack, such as a context's provider. */
  tabProvider?: () => ComponentType<PropsWithChildren>;
};

/** A feature's routes: one entry for each name in its `Params`. */
export type RouteTable<Params extends { [Name in keyof Params]: Name extends RouteName ? object : never }> = {
  readonly [Name in keyof Params]: RouteEntry<Params[Name]>;
};

/** An entry as the navigators see it, who know no screen's parameters. */
export type AnyRouteEntry = Omit<RouteEntry<never>, 'keyParam'> & { keyParam?: string };

export type AnyRouteTable = { readonly [Name in RouteName]?: AnyRouteEntry };
