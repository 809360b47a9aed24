import { DeviceHooks } from '#/core/DeviceHooks';
import { PreferenceHooks } from '#/core/PreferenceHooks';
import { ReadingHooks } from '#/core/ReadingHooks';
import { ClockHooks } from '#/core/time/ClockHooks';
import { TimeFormatHooks } from '#/core/time/TimeFormatHooks';
import { UpdateHooks } from '#/core/UpdateHooks';
import { WebsocketMonitor } from '#/graphql/links/WebsocketMonitor';
import { NotificationClearing } from '#/hooks/NotificationClearing';
import { useHandleBootstrapFromNotification } from '#/hooks/useHandleBootstrapFromNotification';
import { useReceiveForegroundNotification } from '#/hooks/useReceiveForegroundNotification';
import { useRequestNotificationPermission } from '#/hooks/useRequestNotificationPermission';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { DemoBooking } from '#/session/DemoBooking';
import { DeviceLink } from '#/session/DeviceLink';
import { LogOutHooks } from '#/session/LogOutHooks';
import { NotificationOccasions } from '#/session/NotificationOccasions';
import { PolicyHooks } from '#/session/PolicyHooks';
import { ColorCodes } from '#/ui/theme/ColorCodes';
import { Theme } from '#/ui/theme/Theme';

/**
 * What nearly every screen asks: who is signed in and what they may do, the time and how to write it, the phone's
 * state. Each member is the very function of the module that it comes from. Nothing imports it yet: screens take the
 * single modules.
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
