import { setDefaultOptions } from 'date-fns';
import { de } from 'date-fns/locale/de';
import { enUS } from 'date-fns/locale/en-US';
import { es } from 'date-fns/locale/es';
import { fr } from 'date-fns/locale/fr';
import { vi } from 'date-fns/locale/vi';
import { crashReports } from '#/platform/crashReports';

/** Functions, so that a language is loaded when somebody speaks it. */
const locales = { de: () => de, en: () => enUS, es: () => es, fr: () => fr, vi: () => vi };

const isKnown = (language: string): language is keyof typeof locales => Object.hasOwn(locales, language);

/** In which language dates are written, and on which day (0 is Sunday) weeks begin, until the next call. */
function apply(language: string, weekStartsOn: number): void {
  if (!isKnown(language)) crashReports.report(new Error(`Invalid language: ${language}`));
  setDefaultOptions({
    locale: isKnown(language) ? locales[language]() : enUS,
    weekStartsOn: weekStartsOn as 0 | 1,
  });
}

export const DateSettings = { apply };
