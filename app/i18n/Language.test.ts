/*
 * Checks that the first preferred language of the device that the application speaks is chosen,
 * and English when there is none.
 */
import { Language } from '#/i18n/Language';
import { locale } from '#/platform/locale';

test.each([
  [['de', 'en'], 'de'],
  [['pt', 'fr', 'en'], 'fr'],
  [['ja'], 'en'],
  [[], 'en'],
])('a device that prefers %j starts in %s', (languageCodes, expected) => {
  // Only the language code is read from a preferred locale, so the entries hold nothing else; the
  // cast below covers for the missing fields.
  const preferred = languageCodes.map((languageCode) => ({ languageCode }));
  jest.spyOn(locale, 'getPreferredLocales').mockReturnValue(preferred as never);
  expect(Language.getDeviceSupportedLanguage()).toBe(expected);
});
