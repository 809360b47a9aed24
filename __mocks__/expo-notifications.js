/**
 * Answers every call without a phone: permission is granted, the badge count is 0, and scheduling
 * resolves to undefined, so no caller gets an id.
 */
const none = async () => {};
const granted = async () => ({ granted: true, canAskAgain: true });

module.exports = {
  AndroidImportance: { HIGH: 6, DEFAULT: 5 },
  SchedulableTriggerInputTypes: { DATE: 'date' },
  setNotificationHandler: () => {},
  scheduleNotificationAsync: none,
  cancelScheduledNotificationAsync: none,
  setNotificationChannelAsync: none,
  getPermissionsAsync: granted,
  requestPermissionsAsync: granted,
  getBadgeCountAsync: async () => 0,
  setBadgeCountAsync: none,
  dismissAllNotificationsAsync: none,
};
