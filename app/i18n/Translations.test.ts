import type { LanguageCode } from '#/i18n/Language';
import { translate as de } from '#/i18n/TranslationDe';
import { translate as en } from '#/i18n/TranslationEn';
import { translate as es } from '#/i18n/TranslationEs';
import { translate as fr } from '#/i18n/TranslationFr';
import { translate as vi } from '#/i18n/TranslationVi';

/** Tables that may still lack texts. */
const unfinished: LanguageCode[] = [];

/** Texts that do without a value on purpose. */
const leavesOut: Partial<Record<LanguageCode, string[]>> = {
  vi: ['flash_message.success.description.archived', 'flash_message.success.description.unarchived'],
  fr: ['shifts_schedule_screen.copy_select_week'],
  es: [
    'leaves_screen.approve_all_confirmation',
    'leaves_screen.approve_all_confirmation_plural',
    'form.validations.string.phone.long',
  ],
  de: ['shifts_schedule_screen.copy_select_week'],
};

const flatten = (tree: object, path = ''): [string, string][] =>
  Object.entries(tree).flatMap(([name, node]) =>
    typeof node === 'string' ? [[path + name, node]] : flatten(node, `${path}${name}.`),
  );
const valuesIn = (text: string) =>
  [...new Set([...text.matchAll(/\{\{(?:- )?(\w+)\}\}/g)].map((match) => match[1]))].sort();
const partner = (key: string) => (key.endsWith('_plural') ? key.slice(0, -7) : `${key}_plural`);

const english = new Map(flatten(en.translation));

test.each(Object.entries({ en, vi, fr, es, de }) as [LanguageCode, typeof en][])(
  'the table "%s" fits the English one',
  (code, table) => {
    const texts = new Map(flatten(table.translation));
    const faults: string[] = [];
    for (const [key, text] of texts) {
      const reference = english.get(key);
      const isPaired = english.has(partner(key));
      if (reference === undefined) faults.push(`${key}: unknown`);
      else if (String(valuesIn(text)) !== String(valuesIn(reference)) && !leavesOut[code]?.includes(key))
        faults.push(`${key}: has the values ${valuesIn(text)}, not ${valuesIn(reference)}`);
      if (isPaired && !unfinished.includes(code) && !texts.has(partner(key)))
        faults.push(`${key}: lacks ${partner(key)}`);
      // Anything left of a brace or a backslash would be seen by people.
      if (/[{}\\]/.test(text.replace(/\{\{(- )?\w+\}\}/g, ''))) faults.push(`${key}: stray signs`);
    }
    if (!unfinished.includes(code))
      for (const key of english.keys()) if (!texts.has(key)) faults.push(`${key}: missing`);
    expect(faults).toEqual([]);
  },
);
