/*
 * Checks that `settle` brings a period to a length of at most one day on the clock, and that
 * `onDay` moves one to another day with its clock times kept. Dates are built and printed in a
 * named zone, so the machine's own zone doesn't matter.
 */
import { TZDate } from '@date-fns/tz';
import { format } from 'date-fns';
import { PeriodRules } from '#/form/time/PeriodRules';

const at = (shown: string, zone: string) => {
  // Splits at whatever isn't a digit: '2025-01-06 22:00' gives 2025, 1, 6, 22 and 0. The month is
  // lowered by one below, as dates count months from 0.
  const [year = 0, month = 0, day = 0, hour = 0, minute = 0] = shown.split(/\D/).map(Number);
  return new TZDate(year, month - 1, day, hour, minute, zone);
};
const show = ({ from, to }: { from: Date; to: Date }) =>
  [from, to].map((date) => format(date, 'MM-dd HH:mm')).join(' to ');

// In 2025 the clocks change on 30 March and 26 October in Berlin, and at midnight of 7 September in Santiago.
test.each([
  [
    'an end before the start is one of the next day',
    'UTC',
    '2025-01-06 22:00',
    '2025-01-06 06:00',
    '01-06 22:00 to 01-07 06:00',
  ],
  ['so is one at the start', 'UTC', '2025-01-06 22:00', '2025-01-06 22:00', '01-06 22:00 to 01-07 22:00'],
  ['a night stays', 'UTC', '2025-01-06 22:00', '2025-01-07 21:00', '01-06 22:00 to 01-07 21:00'],
  [
    'more than a day ends on the first one',
    'UTC',
    '2025-01-06 22:00',
    '2025-01-07 23:00',
    '01-06 22:00 to 01-06 23:00',
  ],
  [
    'days later and earlier on the clock',
    'UTC',
    '2025-01-06 22:00',
    '2025-01-09 06:00',
    '01-06 22:00 to 01-07 06:00',
  ],
  [
    'a day of 25 hours is a day',
    'Europe/Berlin',
    '2025-10-25 22:00',
    '2025-10-26 22:00',
    '10-25 22:00 to 10-26 22:00',
  ],
  [
    'a day of 23 hours is one too',
    'Europe/Berlin',
    '2025-03-29 22:00',
    '2025-03-30 23:00',
    '03-29 22:00 to 03-29 23:00',
  ],
])('%s', (_, zone, from, to, settled) => {
  const period = PeriodRules.settle({ from: at(from, zone), to: at(to, zone) });
  expect(show(period)).toBe(settled);
  // Settling a settled period must change nothing.
  expect(show(PeriodRules.settle(period))).toBe(settled);
});

// The Berlin and Santiago nights lose an hour, so they last seven. Adding the usual eight hours to
// 22:00 would end at 07:00 instead of 06:00. The target's own time, be it 12:00, 00:00 or 23:30,
// must not show in the result.
test.each([
  ['Asia/Tokyo', '2025-01-08 12:00', '01-08 22:00 to 01-09 06:00'],
  ['Europe/Berlin', '2025-03-29 00:00', '03-29 22:00 to 03-30 06:00'],
  ['America/Santiago', '2025-09-06 23:30', '09-06 22:00 to 09-07 06:00'],
])('a period moves to another day by the clock of %s', (zone, day, moved) => {
  const night = { from: at('2025-01-06 22:00', zone), to: at('2025-01-07 06:00', zone) };
  expect(show(PeriodRules.onDay(night, at(day, zone)))).toBe(moved);
});
