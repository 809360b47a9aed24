import de from 'i18n-iso-countries/langs/de.json';
import en from 'i18n-iso-countries/langs/en.json';
import es from 'i18n-iso-countries/langs/es.json';
import fr from 'i18n-iso-countries/langs/fr.json';
import vi from 'i18n-iso-countries/langs/vi.json';
import { getCountries, getCountryCallingCode, isSupportedCountry } from 'libphonenumber-js/max';
import { currentLanguage } from '#/i18n/I18n';
import type { LanguageCode } from '#/i18n/Language';

export type Country = {
  /** ISO 3166-1 alpha-2. */
  cca2: string;
  name: string;
  /** With its plus. */
  callingCode: string;
  flag: string;
};

type Names = { [cca2: string]: string | string[] };
const names: Record<LanguageCode, Names> = {
  de: de.countries,
  en: en.countries,
  es: es.countries,
  fr: fr.countries,
  vi: vi.countries,
};

const namesOf = (cca2: string) => [names[currentLanguage()][cca2] ?? []].flat();

/** The two letters as the signs that every phone draws as a flag. */
const flagOf = (cca2: string) =>
  String.fromCodePoint(...[...cca2].map((letter) => 0x1f1e6 + letter.charCodeAt(0) - 'A'.charCodeAt(0)));

function get(cca2: string): Country | undefined {
  const code = cca2.toUpperCase();
  if (!isSupportedCountry(code)) return undefined;
  return {
    cca2: code,
    name: namesOf(code)[0] ?? code,
    callingCode: `+${getCountryCallingCode(code)}`,
    flag: flagOf(code),
  };
}

const plain = (text: string) =>
  text.toLowerCase().normalize('NFD').replace(/\p{M}/gu, '').replaceAll('đ', 'd');

/** By name, whatever its accents, by calling code or by letters; in the order of the names. */
function search(text: string): Country[] {
  const wanted = plain(text.trim());
  return getCountries()
    .filter((cca2) => namesOf(cca2).length > 0)
    .map((cca2) => get(cca2) as Country)
    .filter(
      ({ cca2, callingCode }) =>
        namesOf(cca2).some((name) => plain(name).includes(wanted)) ||
        callingCode.startsWith(wanted.startsWith('+') ? wanted : `+${wanted}`) ||
        cca2.toLowerCase() === wanted,
    )
    .sort((a, b) => (plain(a.name) < plain(b.name) ? -1 : 1));
}

/** The countries that have phone numbers, in the language of the application. */
export const Countries = { get, search };
