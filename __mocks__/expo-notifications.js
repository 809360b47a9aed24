const none = async () => {};

module.exports = {
  AndroidImportance: { HIGH: 6, DEFAULT: 5 },
  SchedulableTriggerInputTypes: { DATE: 'date' },
  setNotificationHandler: () => {},
  scheduleNotificationAsync: none,
  cancelScheduledNotificationAsync: none,
  setNotificationChannelAsync: none,
  getBadgeCountAsync: async () => 0,
  setBadgeCountAsync: none,
  dismissAllNotificationsAsync: none,
};
