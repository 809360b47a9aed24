import { CalendarDay } from '#/core/time/CalendarDay';
import type { Week } from '#/core/time/WeekMonth';
import { ZonedTime } from '#/core/time/ZonedTime';

type Start = { startTime: Date; timezone: string };
type Period = { from: Date; to: Date; timezone: string };

const day = 86_400_000;

/** Finds the days of records in a week, each on the record's own clock. The week's first day is 0. */
function of(week: Week) {
  const first = +CalendarDay.toWire(CalendarDay.of(week));
  const dayAt = (time: Date | number, zone: string) =>
    Math.floor((ZonedTime.clockTime(time, zone) - first) / day);

  const dayOf = ({ startTime, timezone }: Start) => dayAt(startTime, timezone);
  /** A period that ends at midnight doesn't reach into the day that begins then. */
  const covers = ({ from, to, timezone }: Period, firstDay: number, lastDay = firstDay) =>
    dayAt(from, timezone) <= lastDay && dayAt(Math.max(+to - 1, +from), timezone) >= firstDay;

  return {
    dayOf,
    covers,
    holds: (shift: Start) => dayOf(shift) >= 0 && dayOf(shift) < 7,
    overlaps: (period: Period) => covers(period, 0, 6),
  };
}

export const WeekDays = { of };
