/*
 * Checks the times proposed for a new shift, above all around midnight and changes of the clock.
 */
import { format } from 'date-fns';
import { CalendarDay } from '#/core/time/CalendarDay';
import { type Offsets, ShiftDefaults } from '#/features/shift_editing/ShiftDefaults';

/**
 * 09:00 to 17:00.
 */
const office: Offsets = [540, 1020];
/**
 * 22:00 to 06:00; an end above 1440 lies on the next day.
 */
const night: Offsets = [1320, 1800];

// In the first row 14:20 UTC is 10:20 in New York, so the shift starts at 11:00 and keeps the
// office's 480 minutes, until 19:00.
test.each<[string, day: string | undefined, Offsets, now: string, times: string, zone?: string]>([
  ['today: the next hour', '2026-06-10', office, '2026-06-10T14:20Z', '10 11:00 - 10 19:00'],
  ['late today, when it is tomorrow in UTC', undefined, office, '2026-06-11T03:10Z', '11 00:00 - 11 08:00'],
  ['another day', '2026-06-11', office, '2026-06-11T03:10Z', '11 09:00 - 11 17:00'],
  ['the day on which the clock changes', '2026-03-08', office, '2026-03-01T12:00Z', '08 09:00 - 08 17:00'],
  ['the night in which it changes', '2026-10-31', night, '2026-03-01T12:00Z', '31 22:00 - 01 06:00'],
  ['a day without midnight', '2026-03-29', office, '2026-03-01T12:00Z', '29 09:00 - 29 17:00', 'Asia/Beirut'],
])('a new shift, %s', (_, day, offsets, now, times, zone = 'America/New_York') => {
  const date = day ? CalendarDay.toDate(day) : undefined;
  const { startTime, endTime } = ShiftDefaults.timesOn(date, offsets, zone, new Date(now));
  expect([startTime, endTime].map((time) => format(time, 'dd HH:mm')).join(' - ')).toBe(times);
});
