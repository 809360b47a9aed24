import { ClockHooks } from '#/core/ClockHooks';
import { DeviceHooks } from '#/core/DeviceHooks';
import { PreferenceHooks } from '#/core/PreferenceHooks';
import { ReadingHooks } from '#/core/ReadingHooks';
import { TimeFormatHooks } from '#/core/TimeFormatHooks';
import { UpdateHooks } from '#/core/UpdateHooks';
import { WebsocketMonitor } from '#/graphql/WebsocketMonitor';
import { NotificationClearing } from '#/navigation/NotificationClearing';
import { useHandleBootstrapFromNotification } from '#/navigation/useHandleBootstrapFromNotification';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { DemoBooking } from '#/session/DemoBooking';
import { DeviceLink } from '#/session/DeviceLink';
import { LogOutHooks } from '#/session/LogOutHooks';
import { NotificationOccasions } from '#/session/NotificationOccasions';
import { PolicyHooks } from '#/session/PolicyHooks';
import { useReceiveForegroundNotification } from '#/shell/useReceiveForegroundNotification';
import { useRequestNotificationPermission } from '#/shell/useRequestNotificationPermission';
import { ColorCodes } from '#/ui/ColorCodes';
import { Theme } from '#/ui/Theme';

/**
 * What nearly every screen asks: who is signed in and what they may do, the time and how to write it, the phone's
 * state. Each member is the very function of the module that it comes from.
 */
export const Hooks = {
  ...ClockHooks,
  ...UpdateHooks,
  ...ReadingHooks,
  ...DeviceHooks,
  ...PreferenceHooks,
  ...TimeFormatHooks,
  ...DeviceLink,
  useReceiveForegroundNotification,
  ...NotificationOccasions,
  useRequestNotificationPermission,
  ...DemoBooking,
  useWebsocketMonitor: WebsocketMonitor.useWebsocketMonitor,
  Theme,
  ...ColorCodes,
  ...NotificationClearing,
  useHandleBootstrapFromNotification,
  ...CurrentUserHooks,
  ...CurrentWorkspaceHooks,
  ...PolicyHooks,
  ...LogOutHooks,
};
