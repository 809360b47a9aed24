/*
 * Shows web pages in a browser laid over the application. Callers can first ask whether the device
 * is able to, and can name a likely page ahead of time, which has an effect on Android alone.
 */
import * as WebBrowser from 'expo-web-browser';
import { Platform } from 'react-native';

type InAppBrowserLooks = {
  barColor: string;
  controlColor: string;
};

export type InAppBrowserFacility = {
  isAvailable: () => Promise<boolean>;
  open: (url: string, looks: InAppBrowserLooks) => Promise<void>;
  /** Prepares a page that is likely to be opened soon. */
  warmUp: (url: string) => void;
};

export const inAppBrowser: InAppBrowserFacility = {
  async isAvailable() {
    // Android needs an installed browser that supports Custom Tabs, so an empty list means false.
    if (Platform.OS !== 'android') return true;
    const { browserPackages } = await WebBrowser.getCustomTabsSupportingBrowsersAsync();
    return browserPackages.length > 0;
  },
  async open(url, { barColor, controlColor }) {
    await WebBrowser.openBrowserAsync(url, {
      toolbarColor: barColor,
      secondaryToolbarColor: barColor,
      controlsColor: controlColor,
      enableDefaultShareMenuItem: false,
      presentationStyle: WebBrowser.WebBrowserPresentationStyle.PAGE_SHEET,
    });
  },
  warmUp(url) {
    // This is only a head start, so its failure is dropped.
    if (Platform.OS === 'android') WebBrowser.mayInitWithUrlAsync(url).catch(() => {});
  },
};
