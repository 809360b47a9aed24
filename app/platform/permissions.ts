import { Platform } from 'react-native';
import {
  check,
  checkNotifications,
  openSettings,
  PERMISSIONS,
  type PermissionStatus,
  type Rationale,
  request,
  requestNotifications,
} from 'react-native-permissions';

/**
 * "denied" may still be asked for, "blocked" only be changed in the phone's settings, "limited" is granted with
 * restrictions, "unavailable" means that the device has no such thing.
 */
export type Permission = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';

type LocationRationale = { title: string; message: string; buttonPositive: string };

export type PermissionsFacility = {
  /** Asks for the position, and with it for the Wi-Fi network's name, unless the person has already answered. */
  requestLocation: (rationale: LocationRationale) => Promise<Permission>;
  checkNotifications: () => Promise<Permission>;
  requestNotifications: () => Promise<Permission>;
  /** Opens the application's page in the phone's settings, where a refused permission can be given. */
  openSettings: () => Promise<void>;
};

const location =
  Platform.OS === 'ios' ? PERMISSIONS.IOS.LOCATION_WHEN_IN_USE : PERMISSIONS.ANDROID.ACCESS_FINE_LOCATION;

async function requestLocation(rationale: Rationale): Promise<PermissionStatus> {
  const status = await check(location);
  return status === 'denied' ? request(location, rationale) : status;
}

export const permissions: PermissionsFacility = {
  requestLocation,
  checkNotifications: async () => (await checkNotifications()).status,
  requestNotifications: async () => (await requestNotifications(['alert', 'badge', 'sound'])).status,
  openSettings: () => openSettings(),
};
