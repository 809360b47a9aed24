import { locale } from '#/platform/locale';

const supportedLanguages = ['en', 'vi', 'fr', 'es', 'de'] as const;

export type LanguageCode = (typeof supportedLanguages)[number];

/** The first of the device's preferred languages that the application speaks, English without one. */
function getDeviceSupportedLanguage(): LanguageCode {
  for (const { languageCode } of locale.getPreferredLocales()) {
    const supported = supportedLanguages.find((code) => code === languageCode);
    if (supported) return supported;
  }
  return 'en';
}

export const Language = {
  en: 'en',
  vi: 'vi',
  fr: 'fr',
  es: 'es',
  de: 'de',
  supportedLanguages,
  getDeviceSupportedLanguage,
} as const;
