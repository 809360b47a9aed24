import type { InAppBrowserFacility } from '#/platform/inAppBrowser';

/** The application is in a browser already: pages open in a tab of their own. */
export const inAppBrowser: InAppBrowserFacility = {
  isAvailable: async () => false,
  open: async () => {},
  warmUp: () => {},
};
