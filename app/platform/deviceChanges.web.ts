import type { DeviceChangesFacility } from '#/platform/deviceChanges';
import { panel } from '#/platform/panel.web';

/** The panel stands in for the phone's settings. The Wi-Fi network's name needs the permission for the location, too. */
export const deviceChanges: DeviceChangesFacility = {
  subscribe(what, listener) {
    const leavePosition = panel.subscribe('position', listener);
    const leaveWifi = what === 'wifi' ? panel.subscribe('wifi', listener) : undefined;
    return () => {
      leavePosition();
      leaveWifi?.();
    };
  },
};
