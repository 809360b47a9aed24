import { addDays, startOfDay } from 'date-fns';
import { ArrayEx } from '#/core/ArrayEx';
import { CalendarDay } from '#/core/time/CalendarDay';
import { type Week, WeekMonth } from '#/core/time/WeekMonth';
import { wholeDays } from '#/core/time/wholeDays';
import type { Availability, LeaveRequest, SchedulePhoto, Shift } from '#/graphql/Fragments';

/** The days that a list shows, from the day of `start` to the day of `end` on the device's clock. */
export type DayWindow = { start: Date; end: Date };
/** The same for a query's filter. */
export type Bounds = { fromTime?: string; toTime?: string };

/** `date` is the day's midnight on the device's clock. */
export type LeaveDate = { date: Date; leave: LeaveRequest };
export type AvailabilityDate = { date: Date; availability: Availability };

export type ScheduleLists = {
  shifts: readonly Shift[];
  onLeaveDates?: readonly LeaveDate[];
  availabilityDates?: readonly AvailabilityDate[];
  schedulePhotos?: readonly SchedulePhoto[];
  /** The first day that is shown: photos of an earlier week stand in its week. */
  firstDay?: CalendarDay;
};

type Entry = { id: string; day: CalendarDay } & (
  | { kind: 'SchedulePhoto'; photo: SchedulePhoto; index: number }
  | { kind: 'Shift'; shift: Shift }
  | ({ kind: 'Leave' } & LeaveDate)
  | ({ kind: 'Availability' } & AvailabilityDate)
);
export type ScheduleRow = Entry & { firstItemOfDay: boolean };
export type WeekSection = { key: string; week: Week; data: ScheduleRow[] };

type Period = { from: Date; to: Date; timezone: string };

const weekOf = (day: CalendarDay) => WeekMonth.Week.make(CalendarDay.toDate(day));
const dayOf = ({ startTime, timezone }: Shift) => CalendarDay.inZone(startTime, timezone);

/** A day more on each side, since a record belongs to a week by its own zone. The screen drops what lies outside. */
const boundsAround = ({ start, end }: DayWindow) => wholeDays(addDays(start, -1), addDays(end, 1));

function weekWindow(date: Date): DayWindow {
  const start = WeekMonth.Week.make(date);
  return { start, end: WeekMonth.Week.endOfWeek(start) };
}

function shiftsIn(shifts: readonly Shift[], { start, end }: DayWindow): Shift[] {
  const [first, last] = [CalendarDay.of(start), CalendarDay.of(end)];
  return shifts.filter((shift) => dayOf(shift) >= first && dayOf(shift) <= last);
}

/**
 * The days of a period that lie in the window, each on the period's own clock. One that ends at midnight doesn't reach
 * into the day that begins then, and one that ends before it begins has a single day.
 */
function daysIn({ from, to, timezone }: Period, { start, end }: DayWindow): Date[] {
  const midnight = (moment: number) => +CalendarDay.toDate(CalendarDay.inZone(new Date(moment), timezone));
  const first = Math.max(midnight(+from), +CalendarDay.toDate(CalendarDay.of(start)));
  const last = Math.min(midnight(Math.max(+to - 1, +from)), +end);
  const days: Date[] = [];
  for (let day = new Date(first); +day <= last; day = startOfDay(addDays(day, 1))) days.push(day);
  return days;
}

const leaveDates = (leaves: readonly LeaveRequest[], window: DayWindow): LeaveDate[] =>
  leaves.flatMap((leave) => daysIn(leave, window).map((date) => ({ date, leave })));

const availabilityDates = (entries: readonly Availability[], window: DayWindow): AvailabilityDate[] =>
  entries.flatMap((availability) => daysIn(availability, window).map((date) => ({ date, availability })));

function entriesOf(lists: ScheduleLists): Entry[] {
  const { shifts, onLeaveDates = [], availabilityDates = [], schedulePhotos = [], firstDay = '' } = lists;
  const onDay = ({ id }: { id: string }, date: Date) => ({ id: `${id}/${+date}`, day: CalendarDay.of(date) });
  return [
    ...schedulePhotos.map((photo, index): Entry => {
      const from = CalendarDay.inZone(photo.from, photo.timezone);
      const isEarlier = from < firstDay;
      const day = CalendarDay.of(weekOf(isEarlier ? firstDay : from));
      return { kind: 'SchedulePhoto', id: photo.id, day, photo, index };
    }),
    ...shifts.map((shift): Entry => ({ kind: 'Shift', id: shift.id, day: dayOf(shift), shift })),
    ...onLeaveDates.map((entry): Entry => ({ kind: 'Leave', ...onDay(entry.leave, entry.date), ...entry })),
    ...availabilityDates.map(
      (entry): Entry => ({ kind: 'Availability', ...onDay(entry.availability, entry.date), ...entry }),
    ),
  ];
}

/**
 * One section a week: its photos, then day by day shifts, leave and availability. While more shifts are to come it ends
 * with the day of the last one, since later days would look as if they had none.
 */
function sections(lists: ScheduleLists, hasMoreShifts = false): WeekSection[] {
  const lastShift = hasMoreShifts ? lists.shifts.at(-1) : undefined;
  const lastDay = lastShift && dayOf(lastShift);
  const rows = ArrayEx.groupBy(entriesOf(lists), ({ day }) => day)
    .filter(([day]) => !lastDay || day <= lastDay)
    .flatMap(([, entries]) => {
      const first = entries.find(({ kind }) => kind !== 'SchedulePhoto');
      return entries.map((entry) => ({ ...entry, firstItemOfDay: entry === first }));
    });
  return ArrayEx.groupBy(rows, ({ day }) => weekOf(day)).map(([week, data]) => ({
    key: CalendarDay.of(week),
    week,
    data,
  }));
}

/** Sorts what a person's schedule holds into days and weeks, each record by its own clock. */
export const ScheduleDays = {
  boundsAround,
  weekWindow,
  shiftsIn,
  daysIn,
  leaveDates,
  availabilityDates,
  sections,
};
