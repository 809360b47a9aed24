/*
 * Sends usage events to Firebase Analytics, and does nothing in a build without a Firebase app.
 * Named events and screen views share one function, which looks for Firebase again at each call.
 */
import { getAnalytics, logEvent, setAnalyticsCollectionEnabled } from '@react-native-firebase/analytics';
import { hasFirebase } from '#/platform/hasFirebase';

export type AnalyticsFacility = {
  setEnabled: (isEnabled: boolean) => Promise<void>;
  logEvent: (name: string, parameters?: Record<string, string | number | boolean>) => Promise<void>;
  logScreenView: (name: string) => Promise<void>;
};

async function log(name: string, parameters?: Record<string, string | number | boolean>) {
  if (hasFirebase()) await logEvent(getAnalytics(), name, parameters);
}

export const analytics: AnalyticsFacility = {
  async setEnabled(isEnabled) {
    if (hasFirebase()) await setAnalyticsCollectionEnabled(getAnalytics(), isEnabled);
  },
  logEvent: log,
  // 'Home' is sent as { screen_name: 'Home', screen_class: 'Home' }.
  logScreenView: (name) => log('screen_view', { screen_name: name, screen_class: name }),
};
