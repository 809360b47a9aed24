import { RRule } from 'rrule';
import { CalendarDay } from '#/core/time/CalendarDay';
import { movedRule } from '#/rules/movedRule';
import { dayStart, fromWallClock, isoTime, type New, wallClock } from '#server/core';
import type { Row, Shift } from '#server/records';

interface Recurrence extends Row {
  /** As it was sent, until the series is moved or cut. */
  rrule: string;
  /** For a series of shifts: what is repeated, and until when it is planned. */
  series: { pattern: New<Shift>; plannedUntil: string } | null;
  /** The series that this one continues, since it was changed from some time on. */
  continues?: string;
}

/** What a rule repeats. */
interface Repeated {
  start: string;
  timezone: string;
}

declare module '#server/records' {
  interface Tables {
    Recurrence: Recurrence;
  }
}

const mostOccurrences = 2000;
const longestInterval = 1000;
const year = 365.2425 * 24 * 60 * 60_000;
const longestSeries = 100 * year;
/** After 400 years the calendar repeats, with its weekdays. */
const cycle = 146_097 * 24 * 60 * 60_000;
/** Where the engine gives up. */
const endOfTime = Date.UTC(9999, 11, 31);

const isUpTo = (most: number, value = 1) => Number.isInteger(value) && value >= 1 && value <= most;

/** Whether a text is a rule that repeats at most once a day, and on days that exist. It needs no end. */
export function isRule(text: string): boolean {
  try {
    if (text.length > 500 || /BY(HOUR|MINUTE|SECOND|EASTER)/i.test(text)) return false;
    const { freq, interval, count, until: _, ...days } = RRule.parseString(text);
    if (freq === undefined || freq > RRule.DAILY) return false;
    if (!isUpTo(longestInterval, interval) || !isUpTo(mostOccurrences, count ?? undefined)) return false;
    // Every kind of year comes within 28 of them.
    const dtstart = new Date(Date.UTC(9972, 0, 1));
    return new RRule({ ...days, freq, dtstart, tzid: null }).after(dtstart, true) !== null;
  } catch {
    return false;
  }
}

/** When a series takes place within a time, both ends included. It repeats by the clock, also when that changes. */
export function occurrences(
  rrule: string,
  { start, timezone }: Repeated,
  from: string,
  to: string,
): string[] {
  const first = wallClock(start, timezone);
  const [after, before] = [from, to].map((time) => wallClock(time, timezone)) as [number, number];
  const shown = new Set([first]);
  if (isRule(rrule)) {
    const { until, count, ...parts } = RRule.parseString(rrule);
    const last = Math.min(
      before,
      first + longestSeries,
      until ? wallClock(isoTime(until), timezone) : before,
    );
    // The engine looks at an end only when it has found a day, and from some starts a rule never finds one (every
    // seventh day, if it is a Monday). So it searches in the last centuries before it gives up by itself.
    const later = Math.max(0, Math.floor((endOfTime - Math.max(first, last)) / cycle)) * cycle;
    const dtstart = new Date(first + later);
    new RRule({ ...parts, dtstart, until: new Date(last + later), tzid: null }).all((date) => {
      // The start is the first of the count, also on a day that the rule doesn't name.
      if (shown.size >= (count ?? mostOccurrences)) return false;
      if (count || +date - later >= after) shown.add(+date - later);
      return true;
    });
  }
  return [...shown]
    .map((time) => (time === first ? start : fromWallClock(time, timezone)))
    .filter((time) => time >= from && time <= to);
}

function withPart(rrule: string, name: string, value: string | number | undefined): string {
  const others = rrule.split(';').filter((part) => !part.startsWith(`${name}=`));
  return [...others, ...(value === undefined ? [] : [`${name}=${value}`])].join(';');
}

const withEnd = (rrule: string, until: string) => withPart(rrule, 'UNTIL', until.replace(/\.\d+|[-:]/g, ''));

/** The rule of a series that has moved by as much as from one time to another. It takes place as often as before. */
export function ruleAfterMove(rrule: string, from: string, to: string, timezone: string): string {
  const [first, last] = [from, to].map((time) => CalendarDay.inZone(new Date(time), timezone));
  if (!first || !last || first === last) return rrule;
  const moved = movedRule(rrule, first, last);
  const { until } = RRule.parseString(rrule);
  if (!until) return moved;
  const days = Date.parse(last) - Date.parse(first);
  return withEnd(moved, fromWallClock(wallClock(isoTime(until), timezone) + days, timezone));
}

/** The rule of a series that goes on by the clock of another zone. Its last day stays. */
export function ruleOnClock(rrule: string, from: string, to: string): string {
  const { until } = RRule.parseString(rrule);
  return until ? withEnd(rrule, fromWallClock(wallClock(isoTime(until), from), to)) : rrule;
}

/** The rules of a series that is cut at one of its times: of what came before, and of the rest. */
export function rulesAround(rrule: string, repeated: Repeated, time: string): [before: string, rest: string] {
  const { count } = RRule.parseString(rrule);
  const passed = count && occurrences(rrule, repeated, repeated.start, time).length - 1;
  const dayBefore = isoTime(Date.parse(dayStart(time, repeated.timezone)) - 1000);
  return [
    withEnd(withPart(rrule, 'COUNT', undefined), dayBefore),
    count && passed ? withPart(rrule, 'COUNT', count - passed) : rrule,
  ];
}
