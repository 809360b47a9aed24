import type { translate } from '#/i18n/TranslationEn';

type Words<Tree> = { [Name in keyof Tree]: Tree[Name] extends string ? string : Words<Tree[Name]> };

/** What the other languages have to hold: every key of the English table, and no more. */
export type TranslationTable = { translation: Words<(typeof translate)['translation']> };
