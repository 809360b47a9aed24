import { addDays, eachDayOfInterval, endOfDay, endOfMonth, startOfMonth, startOfWeek } from 'date-fns';
import { CalendarDay } from '#/core/time/CalendarDay';

/** The first instant of the week. Which weekday that is, the workspace decides. */
export type Week = Date;

/** Every day of the month, at midnight. */
export type Month = Date[];

const lastDay = (week: Week) => addDays(week, 6);

const Week = {
  make: (date: Date): Week => startOfWeek(date),
  days: (week: Week): Date[] => Array.from({ length: 7 }, (_, index) => addDays(week, index)),
  startOfWeek: (week: Week): Date => week,
  endOfWeek: (week: Week): Date => endOfDay(lastDay(week)),
  /** By the day that the date's own clock shows, so that a zoned date counts as a day of its zone. */
  includes(week: Week, date: Date): boolean {
    const day = CalendarDay.of(date);
    return day >= CalendarDay.of(week) && day <= CalendarDay.of(lastDay(week));
  },
  isSameWeek: (weekA: Week, weekB: Week): boolean => CalendarDay.of(weekA) === CalendarDay.of(weekB),
};

const Month = {
  make: (date: Date): Month => eachDayOfInterval({ start: startOfMonth(date), end: endOfMonth(date) }),
  days: (month: Month): Date[] => month,
};

export const WeekMonth = { Week, Month };
