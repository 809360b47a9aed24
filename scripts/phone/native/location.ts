/*
 * Answers questions about the position from `device.position`, and sends it to the watches at
 * their start and whenever a test sets a new one. Readings and new watches demand the permission
 * first.
 */
import { device, onChange } from './device';
import { EventEmitter } from './events';
import { nativeModule } from './nativeModule';
import { expoPermission, isGranted, requestExpoPermission } from './permissions';

const permission = 'ACCESS_FINE_LOCATION';
const watches = new Set<number>();

/**
 * Stamped at the moment of the call; only the coordinates come from the device.
 */
const reading = () => ({
  timestamp: Date.now(),
  coords: { ...device.position, accuracy: 12, altitude: 0, altitudeAccuracy: 1, heading: 0, speed: 0 },
});

function demandPermission(): void {
  if (isGranted(permission)) return;
  throw Object.assign(new Error('Not authorized to use location services'), { code: 'E_NO_PERMISSIONS' });
}

const ExpoLocation = nativeModule(
  'ExpoLocation',
  Object.assign(new EventEmitter(), {
    getForegroundPermissionsAsync: async () => expoPermission(permission),
    requestForegroundPermissionsAsync: () => requestExpoPermission(permission),
    hasServicesEnabledAsync: async () => true,
    async getLastKnownPositionAsync() {
      demandPermission();
      // No earlier position is ever known, even when there is one now.
      return null;
    },
    /** Waits for ever where no satellite is in sight. */
    async getCurrentPositionAsync() {
      demandPermission();
      return device.position ? reading() : new Promise(() => {});
    },
    async watchPositionImplAsync(watchId: number) {
      demandPermission();
      watches.add(watchId);
      // Delayed so that the call has returned before the first event.
      if (device.position) setTimeout(() => tell(watchId), 5);
    },
    removeWatchAsync: async (watchId: number) => void watches.delete(watchId),
  }),
);

function tell(watchId: number): void {
  // The watch may have been removed during that delay.
  if (watches.has(watchId)) ExpoLocation.emit('Expo.locationChanged', { watchId, location: reading() });
}
onChange((changed) => {
  // Losing the position sends nothing; the watches stay and hear of the next one.
  if (changed.includes('position') && device.position) watches.forEach(tell);
});

export const locationModules = { ExpoLocation };
