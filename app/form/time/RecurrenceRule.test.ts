/*
 * Checks that a rule's text survives reading and editing unless something it says has changed, and
 * that it reads well in words. The tests go from text through `parse` to a rule, on through
 * `toOptions` and `withOptions`, and back to text or words. They compare exact strings, so the
 * order of the parts counts as well.
 */
import { TZDate } from '@date-fns/tz';
import type { RRule } from 'rrule';
import { RecurrenceRule } from '#/form/time/RecurrenceRule';
import { setLanguage } from '#/i18n/I18n';

const { parse, toOptions, withOptions, toWords, Frequency, Days } = RecurrenceRule;
const toText = (rule: RRule) => RecurrenceRule.toString(rule);

test.each([
  ['FREQ=DAILY;INTERVAL=2', 'Every 2 days'],
  ['FREQ=WEEKLY;INTERVAL=3;BYDAY=WE,MO', 'Every 3 weeks: Monday, Wednesday'],
  ['FREQ=WEEKLY', 'Every week'],
  [
    'FREQ=WEEKLY;INTERVAL=1;BYDAY=SU;UNTIL=20250402T035959Z',
    'Every week: Sunday (until 01\u00a0April,\u00a02025)',
  ],
  ['UNTIL=20250401T120000Z;FREQ=DAILY', 'Every day (until 01\u00a0April,\u00a02025)'],
  ['FREQ=MONTHLY;BYMONTHDAY=31;COUNT=1', 'Every month: day 31 (after 1 occurrence)'],
  ['FREQ=MONTHLY;BYDAY=1MO', 'Every month on the 1st Monday'],
  ['FREQ=YEARLY', 'Every year'],
])('%s keeps its text and reads: %s', (text, words) => {
  const rule = parse(text)!;
  expect(toText(rule)).toBe(text);
  expect(toWords(rule, 'America/New_York')).toBe(words);
  // The very same object must come back, not an equal one: the text as it was read is remembered
  // per rule object, and a new one would be printed afresh.
  expect(withOptions(rule, toOptions(rule))).toBe(rule);
});

test('a rule speaks the language of the screen', () => {
  const rule = parse('FREQ=WEEKLY;INTERVAL=2;BYDAY=MO;COUNT=3')!;
  setLanguage('vi');
  expect(toWords(rule, 'UTC')).toBe('Mỗi 2 tuần: Thứ hai (sau 3 lần)');
  setLanguage('en');
});

test('only what is changed changes', () => {
  const yearly = parse('FREQ=YEARLY')!;
  expect(toText(withOptions(yearly, { ...toOptions(yearly), count: 3 }))).toBe('FREQ=YEARLY;COUNT=3');
  const firstMonday = parse('FREQ=MONTHLY;BYDAY=1MO;COUNT=4')!;
  // Month 3 is April. New York is four hours behind UTC then, so the last second of 1 April is
  // 03:59:59Z on 2 April.
  const until = new TZDate(2025, 3, 1, 23, 59, 59, 'America/New_York');
  expect(toText(withOptions(firstMonday, { ...toOptions(firstMonday), count: undefined, until }))).toBe(
    'FREQ=MONTHLY;BYDAY=+1MO;UNTIL=20250402T035959Z',
  );
  // Without a rule to start from, the days keep the order of the list: 2, 4, 0 gives WE,FR,MO.
  expect(toText(withOptions(undefined, { freq: Frequency.WEEKLY, interval: 1, byweekday: [2, 4, 0] }))).toBe(
    'FREQ=WEEKLY;INTERVAL=1;BYDAY=WE,FR,MO',
  );
  expect([parse('every day'), parse(''), Days.fromDate(new Date(Number.NaN))]).toEqual([
    undefined,
    undefined,
    -1,
  ]);
});
