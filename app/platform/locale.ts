import { getLocales } from 'expo-localization';

/** The person's choices in the device's settings. They can change while the application runs. */
export const locale = {
  /** The preferred languages, the most preferred first. */
  getPreferredLocales: () => getLocales(),
};
