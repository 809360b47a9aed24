import { addDays, differenceInCalendarDays, differenceInMinutes, set, subMilliseconds } from 'date-fns';
import { CalendarDay } from '#/core/time/CalendarDay';
import type { LeaveFormInput } from '#/features/leave_requests/form/LeaveForm';
import type { DayDuration } from '#/form/time/DaysDuration';
import { longestLeaveDay } from '#/rules/longestLeaveDay';

type Period = Pick<LeaveFormInput, 'allDay' | 'from' | 'to_'>;

/** Each day of the period, at the time of its start. A part-day leave counts on one day, also past midnight. */
function slots({ allDay, from, to_ }: Period): Date[] {
  // What ends at midnight doesn't reach into the day that begins then.
  const more = allDay ? Math.max(differenceInCalendarDays(subMilliseconds(to_, 1), from), 0) : 0;
  return Array.from({ length: more + 1 }, (_, index) => addDays(from, index));
}

const longestDayOf = ({ allDay, from, to_ }: Period) => longestLeaveDay({ allDay, from, to: to_ });

/**
 * Hours that were set by hand stay while their day is in the period, and no longer than the leave. The others follow the
 * times and the employee.
 */
function rebuild(input: LeaveFormInput, workspaceDuration: number): LeaveFormInput {
  const { allDay, from, to_, employee } = input;
  const typical = employee?.membershipSettings?.typicalWorkDuration ?? workspaceDuration;
  const minutes = allDay ? typical : Math.min(Math.max(differenceInMinutes(to_, from), 0), typical);
  const longest = longestDayOf(input);
  const byHand = input.days.filter(({ type_, minutes: kept }) => type_ === 'manuallySet' && kept <= longest);
  const kept = new Map(byHand.map((day) => [CalendarDay.of(day.date), day]));
  const days = slots(input).map(
    (date): DayDuration => kept.get(CalendarDay.of(date)) ?? { date, minutes, type_: 'autoCalculated' },
  );
  return { ...input, days };
}

/** The hours as somebody has entered them, as far as the leave lasts. */
function withHours(input: LeaveFormInput, days: readonly DayDuration[]): LeaveFormInput {
  const longest = longestDayOf(input);
  return { ...input, days: days.map((day) => ({ ...day, minutes: Math.min(day.minutes, longest) })) };
}

const minuteOfDay = (date: Date) => date.getHours() * 60 + date.getMinutes();
const lastMinute = (day: Date) => set(day, { hours: 23, minutes: 59, seconds: 0, milliseconds: 0 });

/**
 * The end of an all-day leave whose last day is that of `day`. Its time doesn't show, so it mustn't be one that comes
 * before the start, or a midnight that drops the day.
 */
const endOn = (day: Date, from: Date): Date => (minuteOfDay(day) > minuteOfDay(from) ? day : lastMinute(day));

/** A night's leave becomes one whole day, not two. */
function withAllDay(input: LeaveFormInput, allDay: boolean): LeaveFormInput {
  const { from, to_ } = input;
  const isOvernight = allDay && CalendarDay.of(to_) !== CalendarDay.of(from);
  return { ...input, allDay, to_: isOvernight ? lastMinute(from) : to_ };
}

export const LeaveDays = { slots, rebuild, withHours, endOn, withAllDay };
