import * as Notifications from 'expo-notifications';

export type NotificationChannel = { id: string; name: string; importance: 'high' | 'default' };

export type Reminder = { id: string; channelId: string; title: string; body: string; at: Date };

export type LocalNotifications = {
  /** Shows at its time, also while the application is closed. It replaces a waiting one with the same id. */
  schedule: (reminder: Reminder) => Promise<void>;
  cancel: (id: string) => Promise<void>;
  /** Android files every notification under one of the application's channels, where the person can silence it. */
  createChannel: (channel: NotificationChannel) => Promise<void>;
  /** The number on the application's icon. */
  raiseBadgeCount: () => Promise<void>;
  /** Takes the application's notifications off the phone's list, and the number off its icon. */
  clear: () => Promise<void>;
};

export const localNotifications: LocalNotifications = {
  async schedule({ id, channelId, title, body, at }) {
    // Without a handler nothing shows while the application is in front. Push messages have their own banner.
    Notifications.setNotificationHandler({
      async handleNotification({ request }) {
        const shows = request.identifier === id;
        return {
          shouldShowBanner: shows,
          shouldShowList: shows,
          shouldPlaySound: shows,
          shouldSetBadge: false,
        };
      },
    });
    await Notifications.scheduleNotificationAsync({
      identifier: id,
      content: { title, body, sound: true, interruptionLevel: 'critical' },
      trigger: { type: Notifications.SchedulableTriggerInputTypes.DATE, date: at, channelId },
    });
  },
  cancel: (id) => Notifications.cancelScheduledNotificationAsync(id),
  async createChannel({ id, name, importance }) {
    const { HIGH, DEFAULT } = Notifications.AndroidImportance;
    // Without the name of a sound it is the phone's default one. "default" would be looked for among our own.
    await Notifications.setNotificationChannelAsync(id, {
      name,
      importance: importance === 'high' ? HIGH : DEFAULT,
    });
  },
  async raiseBadgeCount() {
    await Notifications.setBadgeCountAsync((await Notifications.getBadgeCountAsync()) + 1);
  },
  async clear() {
    await Notifications.dismissAllNotificationsAsync();
    await Notifications.setBadgeCountAsync(0);
  },
};
