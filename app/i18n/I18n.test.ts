/*
 * Checks how texts are looked up and filled in: the choice between one and several, the insertion
 * of values, the fallback for unknown keys, letters within a sentence and the decimal mark. The
 * current language is state of the module under test, so the tests switch it and it is set back to
 * English after each. The last test is as much for the compiler as for the run, through its
 * expected type errors.
 */
import { currentLanguage, formatNumber, inSentence, setLanguage, t } from '#/i18n/I18n';
import type { LanguageCode } from '#/i18n/Language';

afterEach(() => setLanguage('en'));

/**
 * Leaves the language switched after reading. What is to be read in the language before must
 * therefore be read first.
 */
const inLanguage = <Text>(code: LanguageCode, read: () => Text): Text => {
  setLanguage(code);
  return read();
};

// The rows hold the edges of the rules: French counts everything below 2 as one, so 0 and 1.5 too;
// Vietnamese has a single form; the others take only exactly 1 as one.
test.each<[LanguageCode, number, 'one' | 'several']>([
  ['en', 0, 'several'],
  ['en', 1, 'one'],
  ['en', 1.5, 'several'],
  ['en', 2, 'several'],
  ['fr', 0, 'one'],
  ['fr', 1.5, 'one'],
  ['fr', 2, 'several'],
  ['vi', 5, 'one'],
  ['es', 0, 'several'],
  ['de', 1, 'one'],
])('%s counts %d as %s', (code, count, form) => {
  const [one, several] = ['message_board', 'message_board_plural'] as const;
  // Both sides are read in the same language, so the test depends on which key is chosen and not
  // on the wording.
  expect(inLanguage(code, () => t('message_board', { count }))).toBe(
    inLanguage(code, () => t(form === 'one' ? one : several)),
  );
});

test('values go in as they were typed, as often as the text names them', () => {
  // Holds characters that HTML escaping would change, and "$&", which a replacement given as a
  // string would turn into the matched placeholder. The lookup replaces through a function, so it
  // goes in unchanged.
  const name = `O'Neil & <Sons> "$&"`;
  expect(t('employee_screen.archive_member_confirmation', { employeeName: name })).toBe(`Archive ${name}?`);
  expect(t('new_shift_screen.add_group_to_assignee', { groupName: 'R&D', assigneeName: name })).toBe(
    `Add "R&D" to ${name}'s positions`,
  );
  expect(t('relative_distance.kilometer', { count: 1.5 })).toBe('1.5km');
  // An empty value takes away only the placeholder. The spaces on both sides of it stay, hence two
  // in a row.
  expect(t('people_screen.people_tab.all_employees', { state: '' })).toBe('All  employees');
});

test('a key without a plural ignores the count, and a plural key is taken as it stands', () => {
  // There is no `cancel_plural`, so the count has nothing to choose.
  expect(t('cancel', { count: 2 })).toBe('Cancel');
  // The lookup would need `member_plural_plural` to choose again. As there is none, the key is
  // used as given, even with a count of 1.
  expect(t('member_plural', { count: 1 })).toBe('Members');
});

// The search goes from the current language to English and ends with the key itself. `form` does
// lead somewhere, but to a group of texts, which counts as not found.
test('a text that no table holds comes back as it is', () => {
  setLanguage('de');
  // @ts-expect-error the compiler knows all keys
  expect(t('No Contacts Found')).toBe('No Contacts Found');
  // @ts-expect-error neither does a group have a text
  expect(t('form')).toBe('form');
});

test('within a sentence a text has small letters, and German nouns their capitals', () => {
  // English is put in small letters as a whole. In German only listed first words are, so "Nicht
  // angegeben" loses its capital and "Telefonnummer" keeps it.
  const read = () => `${inSentence(t('phone'))} ${inSentence(t('not_set'))}`;
  expect(read()).toBe('phone number not added');
  expect(inLanguage('de', read)).toBe('Telefonnummer nicht angegeben');
});

test('a fraction has the decimal mark of its language', () => {
  // The first number goes through a placeholder, which keeps its own decimals; the second is fixed
  // to one decimal, so 7 becomes 7.0.
  const read = () => [t('relative_distance.kilometer', { count: 1.234 }), formatNumber(7, 1)];
  // The English reading stands first because `inLanguage` leaves German set.
  expect([read(), inLanguage('de', read)]).toEqual([
    ['1.234km', '7.0'],
    ['1,234km', '7,0'],
  ]);
});

test('a change of language holds for the next text', () => {
  setLanguage('fr');
  expect([currentLanguage(), t('yesterday')]).toEqual(['fr', 'Hier']);
});

test('the compiler asks for the values of a text', () => {
  // The assertion keeps the union. Without it the constant would have the type 'created', and the
  // key built from it would be checked for that one text only.
  const verb = 'created' as 'created' | 'copied';
  // The expected errors below fail the type check as soon as the compiler accepts those lines. At
  // run time the calls pass, since a value that is not given becomes an empty string.
  expect(t(`flash_message.success.description.${verb}`, { model: 'Shift', count: 1 })).toBe('Shift created');
  // @ts-expect-error the name is missing
  t('employee_screen.archive_member_confirmation');
  // @ts-expect-error the name is misspelt
  t('employee_screen.archive_member_confirmation', { employeName: 'Ann' });
});
