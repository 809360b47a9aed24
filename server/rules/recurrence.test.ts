/*
 * Checks how a recurrence rule becomes a list of times, and which texts count as rules at all.
 * Each case runs through occurrences, mostly by way of daysOf, which starts on Tuesday 7 January
 * 2025 in UTC and keeps just the dates.
 */
import { isRule, occurrences } from './recurrence';

test.each([
  ['Asia/Tokyo', '2025-01-06T13:00:00.000Z', 'UNTIL=20250108T145959Z'],
  ['America/New_York', '2025-01-07T03:00:00.000Z', 'UNTIL=20250109T045959Z'],
])('a night shift in %s also takes place on its last day', (timezone, start, until) => {
  // In Tokyo the start is 22:00 on 6 January and the end 23:59:59 on 8 January, so the nights of
  // the 6th, 7th and 8th count.
  const nights = occurrences(`FREQ=DAILY;${until}`, { start, timezone }, start, '2025-02-01T00:00:00.000Z');
  expect(nights).toHaveLength(3);
});

const tuesday = '2025-01-07T09:00:00.000Z';
const daysOf = (rule: string, from = tuesday, to = '9999-12-31T00:00:00.000Z') =>
  occurrences(rule, { start: tuesday, timezone: 'UTC' }, from, to).map((time) => time.slice(0, 10));

test('the start is the first of a count, also on a day that the rule doesn’t name', () => {
  const mondays = 'FREQ=WEEKLY;BYDAY=MO;COUNT=4';
  expect(daysOf(mondays)).toEqual(['2025-01-07', '2025-01-13', '2025-01-20', '2025-01-27']);
  // The count runs from the start, not from the asked time: three of the four have passed by the
  // 21st.
  expect(daysOf(mondays, '2025-01-21T00:00:00.000Z')).toEqual(['2025-01-27']);
  expect(daysOf('FREQ=WEEKLY;BYDAY=TU;COUNT=2')).toEqual(['2025-01-07', '2025-01-14']);
});

test.each([
  'FREQ=DAILY;INTERVAL=-1',
  'FREQ=DAILY;INTERVAL=0',
  'FREQ=DAILY;COUNT=1000000000',
  'FREQ=SECONDLY',
  'FREQ=DAILY;BYHOUR=1,2,3',
  'FREQ=DAILY;BYMONTH=2;BYMONTHDAY=30',
])('%s is no rule, and repeats nothing where it was saved before', (rule) => {
  expect(isRule(rule)).toBe(false);
  expect(daysOf(rule)).toEqual(['2025-01-07']);
});

test('rules that have no end, seldom find a day or never do are expanded within bounds', () => {
  expect(daysOf('FREQ=DAILY')).toHaveLength(2000);
  // 2100 is no leap year, so eight years lie between these two.
  expect(daysOf('FREQ=YEARLY;BYMONTH=2;BYMONTHDAY=29', '2096-01-01T00:00:00.000Z').slice(0, 2)).toEqual([
    '2096-02-29',
    '2104-02-29',
  ]);
  // Steps of seven days from a Tuesday never reach a Monday, which leaves the start alone.
  expect(daysOf('FREQ=DAILY;INTERVAL=7;BYDAY=MO')).toEqual(['2025-01-07']);
});
