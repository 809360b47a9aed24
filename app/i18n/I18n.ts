import type { LanguageCode } from '#/i18n/Language';
import { translate as de } from '#/i18n/TranslationDe';
import { translate as en } from '#/i18n/TranslationEn';
import { translate as es } from '#/i18n/TranslationEs';
import { translate as fr } from '#/i18n/TranslationFr';
import { translate as vi } from '#/i18n/TranslationVi';

/** Every text of a tree as a pair of its key and itself. */
type Rows<Tree, Path extends string = ''> = {
  [Name in keyof Tree & string]: Tree[Name] extends string
    ? [`${Path}${Name}`, Tree[Name]]
    : Rows<Tree[Name], `${Path}${Name}.`>;
}[keyof Tree & string];

type Row = Rows<(typeof en)['translation']>;
type EnglishTexts = { [Each in Row as Each[0]]: Each[1] };

/** The key of a text. Keys built at run time are template strings over a union: `new_updates_modal.title.${kind}`. */
export type TextKey = keyof EnglishTexts;

/** A key whose text takes no values: the type for a key that waits in a table, a property or a parameter. */
export type PlainTextKey = keyof {
  [Each in Row as Each[1] extends `${string}{{${string}` ? never : Each[0]]: true;
};

type NamesIn<Text> = Text extends `${string}{{${infer Name}}}${infer Rest}`
  ? (Name extends `- ${infer Plain}` ? Plain : Name) | NamesIn<Rest>
  : never;
type Values<Name extends string> = { [Key in Name]: Key extends 'count' ? number : string | number };
type AnyValues = Partial<Values<NamesIn<Row[1]>>>;

/** What `t` needs for a key: every value that its English text names. Values of other texts may come along. */
type TextValues<Key extends TextKey> = Values<NamesIn<EnglishTexts[Key]>> & AnyValues;

/** A misspelt key leaves `Key` at all keys: then the compiler is to complain of the key, not of its values. */
type IsEveryKey<Key extends TextKey> = [TextKey] extends [Key] ? true : false;
type CheckedKey<Key extends TextKey> = IsEveryKey<Key> extends true ? PlainTextKey : Key;
type CheckedValues<Key extends TextKey> =
  IsEveryKey<Key> extends true
    ? [values?: AnyValues]
    : [Key] extends [PlainTextKey]
      ? [values?: AnyValues]
      : [values: TextValues<Key>];

type TextTree = { readonly [name: string]: string | TextTree };

/** Finds a text when it is first asked for: a start shows few of them. */
function finder(tree: TextTree) {
  const found = new Map<string, string | undefined>();
  return (key: string): string | undefined => {
    if (!found.has(key)) {
      const step = (node: TextTree | string | undefined, name: string) =>
        typeof node === 'object' ? node[name] : undefined;
      const text = key.split('.').reduce(step, tree as TextTree | string | undefined);
      found.set(key, typeof text === 'string' ? text : undefined);
    }
    return found.get(key);
  };
}

/** Functions, so that a language is loaded when somebody speaks it. */
const tables: Record<LanguageCode, () => TextTree> = {
  en: () => en.translation,
  vi: () => vi.translation,
  fr: () => fr.translation,
  es: () => es.translation,
  de: () => de.translation,
};
const findEnglish = finder(tables.en());

let language: LanguageCode = 'en';
let find = findEnglish;

/** Whole CLDR cardinal rules come down to "one or not" here. Written out, since not every phone's engine has Intl.PluralRules. */
function isSingular(count: number): boolean {
  if (language === 'vi') return true;
  const size = Math.abs(count);
  return language === 'fr' ? size < 2 : size === 1;
}

/** Call it through the session's `SetLanguage` action, which also builds the screens anew. */
export function setLanguage(code: LanguageCode): void {
  language = code;
  find = finder(tables[code]());
}

export function currentLanguage(): LanguageCode {
  return language;
}

/** The text for a key in the current language. `count` also chooses between the key and its `_plural`. */
export function t<Key extends TextKey>(key: CheckedKey<Key>, ...[values]: CheckedValues<Key>): string {
  return lookUp(key, values);
}

/** What German texts begin with when it is not a noun, as far as the texts get into sentences. */
const germanSmallWords =
  /^(Abgelehnt|Abgeschlossen|Abwesend|Alle|Aus|Ausstehend|Beginnt|Bestätigt|Genehmigt|Im|In|Manuell|Nicht|Offen|Ohne|Storniert|Verarbeitet|Verspätet|Wartet)(?= |$)/;

/** A text as it reads within a sentence: in small letters, but German nouns keep their capitals. */
export function inSentence(text: string): string {
  return language === 'de'
    ? text.replace(germanSmallWords, (word) => word.toLowerCase())
    : text.toLowerCase();
}

/** "7.5" in English, "7,5" in the other languages. Without `decimals` it has as many as the number. */
export function formatNumber(number: number, decimals?: number): string {
  const text = decimals === undefined ? String(number) : number.toFixed(decimals);
  return language === 'en' ? text : text.replace('.', ',');
}

function lookUp(key: string, values: Record<string, string | number | undefined> = {}): string {
  const pluralKey = `${key}_plural`;
  const isPlural =
    typeof values.count === 'number' && findEnglish(pluralKey) !== undefined && !isSingular(values.count);
  const chosenKey = isPlural ? pluralKey : key;
  const text = find(chosenKey) ?? findEnglish(chosenKey) ?? key;
  return text.replace(/\{\{(?:- )?(\w+)\}\}/g, (_, name: string) => {
    const value = values[name] ?? '';
    return typeof value === 'number' ? formatNumber(value) : value;
  });
}
