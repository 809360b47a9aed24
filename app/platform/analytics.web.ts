import type { AnalyticsFacility } from '#/platform/analytics';

/** Only what happens on phones is counted. */
export const analytics: AnalyticsFacility = {
  setEnabled: async () => {},
  logEvent: async () => {},
  logScreenView: async () => {},
};
