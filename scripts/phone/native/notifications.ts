import { device } from './device';
import { EventEmitter, emit } from './events';
import { nativeModule, resolved, turboModule } from './nativeModule';
import { expoPermission, requestExpoPermission } from './permissions';

// ---- expo-notifications, by which the application shows its own
const permission = 'POST_NOTIFICATIONS';
const without = (id: string) => device.scheduled.filter((each) => each.id !== id);

export const notificationModules = {
  ExpoNotificationPermissionsModule: nativeModule('ExpoNotificationPermissionsModule', {
    getPermissionsAsync: async () => expoPermission(permission),
    requestPermissionsAsync: () => requestExpoPermission(permission),
  }),
  ExpoBadgeModule: nativeModule('ExpoBadgeModule', {
    getBadgeCountAsync: async () => device.badge,
    async setBadgeCountAsync(count: number) {
      device.badge = count;
      return true;
    },
  }),
  ExpoNotificationChannelManager: nativeModule('ExpoNotificationChannelManager', {
    async setNotificationChannelAsync(id: string, channel: object) {
      if (!device.channels.includes(id)) device.channels.push(id);
      return { id, ...channel };
    },
  }),
  ExpoNotificationPresenter: nativeModule('ExpoNotificationPresenter', {
    dismissAllNotificationsAsync: resolved,
    dismissNotificationAsync: resolved,
  }),
  ExpoNotificationScheduler: nativeModule('ExpoNotificationScheduler', {
    async scheduleNotificationAsync(id: string, content: object, trigger: unknown) {
      device.scheduled = [...without(id), { id, content, trigger }];
      return id;
    },
    async cancelScheduledNotificationAsync(id: string) {
      device.scheduled = without(id);
    },
    async cancelAllScheduledNotificationsAsync() {
      device.scheduled = [];
    },
  }),
  ExpoNotificationsEmitter: nativeModule(
    'ExpoNotificationsEmitter',
    Object.assign(new EventEmitter(), { getLastNotificationResponse: () => null }),
  ),
  ExpoNotificationsHandlerModule: nativeModule('ExpoNotificationsHandlerModule', new EventEmitter()),
  ExpoPushTokenManager: nativeModule('ExpoPushTokenManager', new EventEmitter()),
};

// ---- @react-native-firebase: without `google-services.json` there is no application of this name
export const firebaseModules = {
  NativeRNFBTurboApp: turboModule('NativeRNFBTurboApp', {
    getConstants: () => ({
      FIREBASE_RAW_JSON: '{}',
      NATIVE_FIREBASE_APPS: device.hasFirebase
        ? [
            {
              appConfig: { name: '[DEFAULT]', automaticDataCollectionEnabled: true },
              options: { projectId: 'phone', appId: 'phone', apiKey: 'phone' },
            },
          ]
        : [],
    }),
    eventsNotifyReady: resolved,
    eventsAddListener: resolved,
    eventsRemoveListener: resolved,
  }),
  NativeRNFBTurboAnalytics: turboModule('NativeRNFBTurboAnalytics', {
    logEvent: resolved,
    setAnalyticsCollectionEnabled: resolved,
  }),
  NativeRNFBTurboMessaging: turboModule(
    'NativeRNFBTurboMessaging',
    {
      getToken: async () => 'push-token',
      getInitialNotification: async () => device.firstMessage ?? null,
      hasPermission: async () => 1,
      signalBackgroundMessageHandlerSet: resolved,
      completeNotificationProcessing: resolved,
    },
    { isAutoInitEnabled: true, isDeliveryMetricsExportToBigQueryEnabled: false },
  ),
};

/** A push message arrives, or is tapped. */
export const pushMessage = (kind: 'message_received' | 'notification_opened', message: object) =>
  emit(`rnfb_messaging_${kind}`, message);
