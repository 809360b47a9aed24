/*
 * Checks the texts of every language against the English ones. Each table is flattened to dotted
 * keys, the value names in each text are compared with those of the English text under the same
 * key, and leftover signs are looked for. English runs too, where only the second check can fail.
 */
import type { LanguageCode } from '#/i18n/Language';
import { translate as de } from '#/i18n/TranslationDe';
import { translate as en } from '#/i18n/TranslationEn';
import { translate as es } from '#/i18n/TranslationEs';
import { translate as fr } from '#/i18n/TranslationFr';
import { translate as vi } from '#/i18n/TranslationVi';

/** Texts that do without a value on purpose. */
const leavesOut: Partial<Record<LanguageCode, string[]>> = {
  vi: ['flash_message.success.description.archived', 'flash_message.success.description.unarchived'],
  es: [
    'form.validations.string.phone.long',
    'leaves_screen.approve_all_confirmation',
    'leaves_screen.approve_all_confirmation_plural',
  ],
  fr: ['shifts_schedule_screen.copy_select_week'],
  de: ['shifts_schedule_screen.copy_select_week'],
};

/**
 * Nested names are joined by dots: { a: { b: 'x' } } gives [['a.b', 'x']].
 */
const flatten = (tree: object, path = ''): [string, string][] =>
  Object.entries(tree).flatMap(([name, node]) =>
    typeof node === 'string' ? [[path + name, node]] : flatten(node, `${path}${name}.`),
  );
/**
 * Repeats and order don't count: '{{count}} of {{- name}}, {{count}}' gives ['count', 'name'].
 */
const valuesIn = (text: string) =>
  [...new Set([...text.matchAll(/\{\{(?:- )?(\w+)\}\}/g)].map((match) => match[1]))].sort();

const english = new Map(flatten(en.translation));

// The compiler sees to the keys.
test.each(Object.entries({ en, vi, fr, es, de }) as [LanguageCode, typeof en][])(
  'the texts of "%s" take the values that the English ones take',
  (code, table) => {
    // Collected rather than thrown, so that one run lists every fault of a language.
    const faults: string[] = [];
    for (const [key, text] of flatten(table.translation)) {
      const [values, expected] = [text, english.get(key) ?? ''].map(valuesIn);
      if (String(values) !== String(expected) && !leavesOut[code]?.includes(key))
        faults.push(`${key}: has the values ${values}, not ${expected}`);
      // Anything left of a brace or a backslash would be seen by people.
      if (/[{}\\]/.test(text.replace(/\{\{(- )?\w+\}\}/g, ''))) faults.push(`${key}: stray signs`);
    }
    expect(faults).toEqual([]);
  },
);
