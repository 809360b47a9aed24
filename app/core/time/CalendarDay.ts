import { format } from 'date-fns';
import { ZonedTime } from '#/core/time/ZonedTime';

/**
 * A date without a time, such as a birthday or a day of leave: "2024-03-05". Being text it is the same day wherever it
 * is read, and days compare and sort as they are.
 */
export type CalendarDay = string;

const hour = 3_600_000;

/** The day that the date's own clock shows. */
const of = (date: Date): CalendarDay => format(date, 'yyyy-MM-dd');

/** The day of a moment in a zone: the one answer to which day, and so which week, a record belongs to. */
const inZone = (date: Date, zone: string): CalendarDay =>
  new Date(ZonedTime.clockTime(date, zone)).toISOString().slice(0, 10);

/** The server keeps a day as its midnight in UTC. Some older records were saved at a phone's own midnight instead. */
const fromWire = (date: Date): CalendarDay => new Date(+date + 12 * hour).toISOString().slice(0, 10);

/** The last day of a range, which ends with that day or with its midnight. */
const fromWireEnd = (date: Date): CalendarDay => date.toISOString().slice(0, 10);

const toWire = (day: CalendarDay): Date => new Date(`${day}T00:00:00.000Z`);

/** The last moment of a range's last day. */
const toWireEnd = (day: CalendarDay): Date => new Date(`${day}T23:59:59.999Z`);

/** Midnight of the day on the device's clock, for calendars and for formatting. */
function toDate(day: CalendarDay): Date {
  const [year = 0, month = 1, date = 1] = day.split('-').map(Number);
  return new Date(year, month - 1, date);
}

export const CalendarDay = { of, inZone, fromWire, fromWireEnd, toWire, toWireEnd, toDate };
