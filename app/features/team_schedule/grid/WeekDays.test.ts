/*
 * Checks that days are counted on each record's own clock, near midnight, far from UTC and across
 * a clock change.
 */
import { WeekDays } from '#/features/team_schedule/grid/WeekDays';

// From Monday, 24 March 2025. Europe's clocks change on its last day.
const { dayOf, covers } = WeekDays.of(new Date(2025, 2, 24));

// Kiritimati is 14 hours ahead of UTC, so 10:00 on Sunday is already Monday's midnight there, day
// 0, and a minute earlier is still day -1.
test.each([
  ['2025-03-23T10:00:00Z', 'Pacific/Kiritimati', 0],
  ['2025-03-23T09:59:00Z', 'Pacific/Kiritimati', -1],
  ['2025-03-31T10:59:00Z', 'Pacific/Pago_Pago', 6],
  ['2025-03-26T02:00:00Z', 'America/New_York', 1],
  ['2025-03-29T22:59:00Z', 'Europe/Berlin', 5],
  ['2025-03-30T21:59:00Z', 'Europe/Berlin', 6],
  ['2025-03-30T22:00:00Z', 'Europe/Berlin', 7],
  ['2025-03-24T00:00:00Z', '', 0],
])('a shift at %s in "%s" stands in day %i', (start, timezone, day) => {
  expect(dayOf({ startTime: new Date(start), timezone })).toBe(day);
});

// In the first case both times are midnight in Berlin, and the day that begins at the end isn't
// marked.
test.each([
  ['that ends at midnight', '2025-03-24T23:00:00Z', '2025-03-26T23:00:00Z', [1, 2]],
  ['from the week before', '2025-03-20T08:00:00Z', '2025-03-24T08:00:00Z', [0]],
  ['that ends before it begins', '2025-03-27T08:00:00Z', '2025-03-25T08:00:00Z', [3]],
])('an absence %s marks its days', (_name, from, to, days) => {
  const period = { from: new Date(from), to: new Date(to), timezone: 'Europe/Berlin' };
  expect([0, 1, 2, 3, 4, 5, 6].filter((day) => covers(period, day))).toEqual(days);
});
