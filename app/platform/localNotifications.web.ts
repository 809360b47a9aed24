import type { LocalNotifications } from '#/platform/localNotifications';
import { panel } from '#/platform/panel.web';

const timers = new Map<string, ReturnType<typeof setTimeout>>();

/** The phone in the browser has no list of notifications and no icon. A reminder arrives like a push message. */
export const localNotifications: LocalNotifications = {
  async schedule({ id, title, body, at }) {
    clearTimeout(timers.get(id));
    const show = () => panel.happen('push', { title, body, state: 'foreground' });
    timers.set(id, setTimeout(show, +at - Date.now()));
  },
  cancel: async (id) => clearTimeout(timers.get(id)),
  createChannel: async () => {},
  raiseBadgeCount: async () => {},
  clear: async () => {},
};
