import * as Notifications from 'expo-notifications';

export type NotificationChannel = { id: string; name: string; importance: 'high' | 'default' };

export type LocalNotifications = {
  /** Android files every notification under one of the application's channels, where the person can silence it. */
  createChannel: (channel: NotificationChannel) => Promise<void>;
  /** The number on the application's icon. */
  raiseBadgeCount: () => Promise<void>;
  /** Takes the application's notifications off the phone's list, and the number off its icon. */
  clear: () => Promise<void>;
};

export const localNotifications: LocalNotifications = {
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
