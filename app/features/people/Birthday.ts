import { CalendarDay } from '#/core/time/CalendarDay';

/** Whether a date of the device is the day and month of a stored birthday, which is the same day in every zone. */
const isToday = (birthday: Date | null | undefined, today = new Date()): boolean =>
  !!birthday && CalendarDay.fromWire(birthday).slice(5) === CalendarDay.of(today).slice(5);

export const Birthday = { isToday };
