import { CalendarDay } from '#/core/time/CalendarDay';

type Moment = Date | string;
type Lasting = { start: Moment; end: Moment; timezone?: string | null };

/**
 * The edge of an asked period. A `Date` is a moment, a `CalendarDay` that whole day on each record's own clock. The texts
 * of a filter are read as they travel: days as the edges of a day in UTC, everything else as a moment.
 */
type Bound = Date | CalendarDay | null | undefined;

function read(bound: Bound, edgeOfDay: string): CalendarDay | number | undefined {
  if (!bound) return undefined;
  if (typeof bound !== 'string') return +bound;
  return bound.length === 10 || bound.endsWith(edgeOfDay) ? bound.slice(0, 10) : Date.parse(bound);
}

/** Whether something lies in a period, at least in part. What ends as the period begins doesn't. */
function touches({ start, end, timezone }: Lasting, from: Bound, to: Bound): boolean {
  const first = +new Date(start);
  const last = Math.max(+new Date(end) - 1, first);
  const [lower, upper] = [read(from, 'T00:00:00.000Z'), read(to, 'T23:59:59.999Z')];
  const dayOf = (time: number) => CalendarDay.inZone(new Date(time), timezone ?? '');
  const isBefore = typeof lower === 'string' ? dayOf(last) < lower : lower !== undefined && last < lower;
  const isAfter = typeof upper === 'string' ? dayOf(first) > upper : upper !== undefined && first >= upper;
  return !isBefore && !isAfter;
}

/** Whether something belongs to a period: the day of its start decides, so that no hour counts in two months. */
const startsIn = ({ start, timezone }: Omit<Lasting, 'end'>, from: Bound, to: Bound): boolean =>
  touches({ start, end: start, timezone }, from, to);

export const Periods = { touches, startsIn };
