import { getApps } from '@react-native-firebase/app';

/** A build without google-services.json has neither push messages nor analytics, and each call to them would fail. */
export const hasFirebase = () => getApps().length > 0;
