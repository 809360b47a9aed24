import { getLocales, type Locale } from 'expo-localization';

export type LocaleFacility = {
  /** The preferred languages, the most preferred first. */
  getPreferredLocales: () => Pick<Locale, 'languageCode' | 'regionCode'>[];
};

/** The person's choices in the device's settings. They can change while the application runs. */
export const locale: LocaleFacility = { getPreferredLocales: () => getLocales() };
