import type { LocalNotifications } from '#/platform/localNotifications';

/** The phone in the browser has no list of notifications and no icon. */
export const localNotifications: LocalNotifications = {
  createChannel: async () => {},
  raiseBadgeCount: async () => {},
  clear: async () => {},
};
