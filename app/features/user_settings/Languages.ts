/*
 * Names the languages on offer and reads the chosen one from the session.
 */
import type { AppStoreState } from '#/core/store/AppReducer';
import { type PlainTextKey, t } from '#/i18n/I18n';
import { Language, type LanguageCode } from '#/i18n/Language';

/**
 * The order of these keys is the order of the choices, and a language code without a text fails to
 * compile.
 */
const texts = {
  [Language.en]: 'english',
  [Language.fr]: 'french',
  [Language.es]: 'spanish',
  [Language.de]: 'german',
  [Language.vi]: 'vietnamese',
} satisfies Record<LanguageCode, PlainTextKey>;

const inBeta: readonly LanguageCode[] = [Language.fr, Language.es, Language.de];

/**
 * French gives the translated 'french' followed by " (Beta)"; the suffix itself is not translated.
 */
const getName = (code: LanguageCode) => t(texts[code]) + (inBeta.includes(code) ? ' (Beta)' : '');

/** The languages of the texts, in the order in which they are offered. */
export const Languages = {
  all: Object.keys(texts) as LanguageCode[],
  getName,
  languageSelector: (state: AppStoreState) => state.session.language,
};
