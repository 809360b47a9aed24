/*
 * Answers permission questions in the browser from the panel's stored values. A choice made in the
 * alert is written back there, so later checks find it.
 */
import { alert } from '#/platform/alert';
import { panel } from '#/platform/panel.web';
import type { Permission, PermissionsFacility } from '#/platform/permissions';

/** The question that the system asks. It comes once: who refuses has to go to the settings. */
function askForNotifications(): Promise<Permission> {
  return new Promise((resolve) => {
    // Stores before it resolves, so whoever waited already reads the new value from the panel.
    const answer = (permission: Permission) => {
      panel.set('notificationPermission', permission);
      resolve(permission);
    };
    alert.show('Allow Norvik to send you notifications?', '', [
      { text: "Don't allow", style: 'cancel', onPress: () => answer('blocked') },
      { text: 'Allow', onPress: () => answer('granted') },
    ]);
  });
}

export const permissions: PermissionsFacility = {
  // Nothing is asked here. A position set to "unavailable" still counts as granted.
  requestLocation: async () => (panel.get('position') === 'denied' ? 'blocked' : 'granted'),
  checkNotifications: async () => panel.get('notificationPermission'),
  async requestNotifications() {
    const permission = panel.get('notificationPermission');
    // After a refusal the stored value is "blocked", which comes back without another alert.
    return permission === 'denied' ? askForNotifications() : permission;
  },
  async openSettings() {
    alert.show('Settings', 'The panel beside the phone stands in for its settings.', [
      { text: 'OK', style: 'cancel' },
    ]);
  },
};
