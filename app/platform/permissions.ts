import { getPermissionsAsync, type PermissionResponse, requestPermissionsAsync } from 'expo-notifications';
import { Alert, Platform, type TurboModule, TurboModuleRegistry } from 'react-native';
import {
  check,
  openSettings,
  PERMISSIONS,
  type PermissionStatus,
  request,
  requestMultiple,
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

const { ACCESS_FINE_LOCATION, ACCESS_COARSE_LOCATION } = PERMISSIONS.ANDROID;

type PermissionsModule = TurboModule & {
  /** True when the person has refused before, and may be asked again. */
  shouldShowRequestRationale: (permission: string) => Promise<boolean>;
};

const explain = ({ title, message, buttonPositive }: LocationRationale) =>
  new Promise<void>((resolve) =>
    Alert.alert(title, message, [{ text: buttonPositive, onPress: () => resolve() }], { cancelable: false }),
  );

/** Android 12 ignores whoever asks for the exact position alone, as the package does when it explains by itself. */
async function requestOnAndroid(rationale: LocationRationale): Promise<PermissionStatus> {
  const status = await check(ACCESS_FINE_LOCATION);
  if (status !== 'denied') return status;
  const module = TurboModuleRegistry.get<PermissionsModule>('RNPermissions');
  if (await module?.shouldShowRequestRationale(ACCESS_FINE_LOCATION)) await explain(rationale);
  const answers = await requestMultiple([ACCESS_FINE_LOCATION, ACCESS_COARSE_LOCATION]);
  return answers[ACCESS_FINE_LOCATION];
}

/** Android tells only somebody who asks that it asks no more. This package keeps that answer. */
const readAnswer = ({ granted, canAskAgain }: PermissionResponse): Permission =>
  granted ? 'granted' : canAskAgain ? 'denied' : 'blocked';

export const permissions: PermissionsFacility = {
  requestLocation: (rationale) =>
    Platform.OS === 'ios' ? request(PERMISSIONS.IOS.LOCATION_WHEN_IN_USE) : requestOnAndroid(rationale),
  checkNotifications: () => getPermissionsAsync().then(readAnswer),
  requestNotifications: () => requestPermissionsAsync().then(readAnswer),
  openSettings: () => openSettings(),
};
