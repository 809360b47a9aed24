import { panel } from '#/platform/panel.web';
import type { PermissionsFacility } from '#/platform/permissions';

export const permissions: PermissionsFacility = {
  requestLocation: async () => (panel.get('position') === 'denied' ? 'blocked' : 'granted'),
  checkNotifications: async () => panel.get('notificationPermission'),
  requestNotifications: async () => panel.get('notificationPermission'),
  openSettings: async () => {},
};
