/*
 * Compares whole results of the list, text, distance and ordinal helpers with literal values. The
 * expected texts are English, so the cases count on English being the current language. The test
 * of ordinals is the one that switches it, and it sets English again when it is done.
 */
import { SharedUtils } from '#/core/SharedUtils';
import { setLanguage } from '#/i18n/I18n';

const { ArrayEx, StringEx, ListEx, IntEx, Distance, Fun } = SharedUtils;

test('lists', () => {
  // The separators are made from their own places in the result, so they read 1 and 3 and not 0
  // and 1.
  expect(ArrayEx.intersperseBy(['a', 'b', 'c'], String)).toEqual(['a', '1', 'b', '3', 'c']);
  expect(ArrayEx.chunk([1, 2, 3, 4, 5], 2)).toEqual([[1, 2], [3, 4], [5]]);
  // The records are separate objects, so they are equal by content. The first `{ id: 1 }` goes and
  // the later one stays, which puts 2 in front.
  expect(ListEx.uniq([{ id: 1 }, { id: 2 }, { id: 1 }, { id: 3 }])).toEqual([
    { id: 2 },
    { id: 1 },
    { id: 3 },
  ]);
  // Index 2 is one past the end: nothing is added.
  expect(ArrayEx.replaceAt([1, 2], 2, 9)).toEqual([1, 2]);
  const isTwo = (n: number) => n === 2;
  const double = (n: number) => 2 * n;
  // Where 2 is found, `double` makes 4 of it and 9 goes unused. Where it is missing, 9 is appended
  // as it is, not doubled.
  expect([
    ArrayEx.addOrReplace([1, 2], isTwo, 9, double),
    ArrayEx.addOrReplace([1], isTwo, 9, double),
  ]).toEqual([
    [1, 4],
    [1, 9],
  ]);
});

test('groups come in the order of their keys, days in that of time', () => {
  const day = (date: number) => new Date(2024, 2, date);
  // Each shift gets a `Date` object of its own, so the two of the 10th only meet when days are
  // compared by time.
  const shifts = [10, 9, 10].map((date, index) => ({ index, day: day(date) }));
  expect(ArrayEx.groupBy(shifts, (shift) => shift.day)).toEqual([
    [day(9), [shifts[1]]],
    [day(10), [shifts[0], shifts[2]]],
  ]);
  const keys = <K extends string | boolean | number>(items: K[]) =>
    ArrayEx.groupBy(items, (item) => item).map(([key]) => key);
  // Capitals sort before small letters, and numbers by value: as texts, "10" would come before
  // "9".
  expect([keys(['b', 'a', 'B']), keys([true, false]), keys([10, 9])]).toEqual([
    ['B', 'a', 'b'],
    [false, true],
    [9, 10],
  ]);
});

test.each([
  ['', false, 'All'],
  ['A', false, 'A'],
  ['AB', true, 'A and B'],
  ['ABC', true, 'A, B and C'],
  ['ABCD', false, 'A, B, C, and D'],
  ['ABCDE', true, 'A, B, C and 2 employees'],
])('the names of %s in a text, shortened %s: %s', (names, shortened, text) => {
  expect(ArrayEx.toString([...names], shortened, 'employeeWithCount', 'All')).toBe(text);
});

test('texts', () => {
  // The suffix counts: 27 letters and three dots make 30.
  expect([StringEx.truncate('x'.repeat(30)), StringEx.truncate('x'.repeat(31))]).toEqual([
    'x'.repeat(30),
    `${'x'.repeat(27)}...`,
  ]);
  expect([StringEx.toTitleCase('on  shift'), StringEx.capitalize('')]).toEqual(['On  Shift', '']);
  expect([250, 999, 1000, 1234].map(Distance.toRelativeString)).toEqual(['250m', '999m', '1km', '1.234km']);
  expect(Fun.colorsSource).toContain(Fun.color());
});

test('ordinals', () => {
  expect([0, 1, 2, 3, 4, 11, 12, 13, 20, 21, 22, 23, 101, 111, -2].map(IntEx.ordinal).join(' ')).toBe(
    '0th 1st 2nd 3rd 4th 11th 12th 13th 20th 21st 22nd 23rd 101st 111th -2nd',
  );
  const inLanguage = (['vi', 'de', 'fr', 'es'] as const).map((language) => {
    setLanguage(language);
    return [1, 21].map(IntEx.ordinal).join(' ');
  });
  expect(inLanguage).toEqual(['Ngày 1 Ngày 21', '1. 21.', '1er 21', '1 21']);
  // The language outlives a test, so it is set back.
  setLanguage('en');
});
