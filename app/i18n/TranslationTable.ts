import type { translate } from '#/i18n/TranslationEn';

type Words<Tree> = { [Name in keyof Tree]: Tree[Name] extends string ? string : Words<Tree[Name]> };
type SomeWords<Tree> = { [Name in keyof Tree]?: Tree[Name] extends string ? string : SomeWords<Tree[Name]> };

/** A whole table: every key of the English one. */
export type TranslationTable = { translation: Words<(typeof translate)['translation']> };

/** A table that is still being translated; English stands in for what it lacks. */
export type UnfinishedTranslationTable = { translation: SomeWords<(typeof translate)['translation']> };
