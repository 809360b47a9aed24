import {
  addMinutes,
  type Context,
  fromWallClock,
  isoTime,
  movedAlike,
  type New,
  type WorkspaceContext,
  wallClock,
  withoutAbsent,
} from '#server/core';
import type { Shift } from '#server/records';
import { occurrences } from './recurrence';
import { isStarted, removeShift } from './shiftClock';

type Scope = 'ALL' | 'THIS' | 'THIS_AND_FOLLOWING' | null | undefined;

/** Series are planned ahead this far, and further when somebody looks further. */
const planned = 120 * 24 * 60;
const furthest = 2 * 366 * 24 * 60;
const day = 24 * 60 * 60_000;

const earliest = (...times: string[]) => times.sort()[0] ?? '';
export const byStart = (one: Shift, other: Shift) =>
  one.startTime.localeCompare(other.startTime) || one.id.localeCompare(other.id);
const latest = (...times: string[]) => times.sort().at(-1) ?? '';

/** The same hours of the clock, from another time on. */
const at = (
  startTime: string,
  { startTime: start, endTime: end, timezone }: Pick<Shift, 'startTime' | 'endTime' | 'timezone'>,
) => ({ startTime, endTime: movedAlike(end, start, startTime, timezone) });

const patternOf = ({ id: _id, createdAt: _created, updatedAt: _updated, ...fields }: Shift): New<Shift> => ({
  ...fields,
  state: 'DRAFT',
});

/** Begins a series with a shift. */
export function startSeries(context: WorkspaceContext, first: Shift, rrule: string): void {
  const { db, now } = context;
  const recurrence = db.Recurrence.add({ rrule, series: null });
  const pattern = patternOf(db.Shift.update(first, { recurrenceId: recurrence.id }));
  const { startTime } = first;
  db.Recurrence.update(recurrence, { series: { pattern, ruleStart: startTime, plannedUntil: startTime } });
  planSeries(context, addMinutes(latest(startTime, now()), planned));
}

/** Adds the shifts of all series up to a time. */
export function planSeries(context: WorkspaceContext, until: string | null | undefined): void {
  const { db, now } = context;
  const wanted = latest(until ?? '', addMinutes(now(), planned));
  // In whole days, so that not every look adds something.
  const to = isoTime(Math.ceil(Date.parse(earliest(wanted, addMinutes(now(), furthest))) / day) * day);
  for (const recurrence of db.Recurrence.list(({ series }) => series !== null && series.plannedUntil < to)) {
    const { rrule, series } = recurrence;
    if (!series) continue;
    const { pattern, ruleStart, plannedUntil } = series;
    const repeated = { start: pattern.startTime, ruleStart, timezone: pattern.timezone };
    for (const startTime of occurrences(rrule, repeated, isoTime(Date.parse(plannedUntil) + 1), to))
      db.Shift.add({ ...pattern, ...at(startTime, pattern) });
    db.Recurrence.update(recurrence, { series: { ...series, plannedUntil: to } });
  }
}

/** The shifts that a change is for. Those that somebody has clocked in to stay as they are. */
export function inScope(context: WorkspaceContext, shift: Shift, scope: Scope): Shift[] {
  const { db } = context;
  if (!shift.recurrenceId || !scope || scope === 'THIS') return [shift];
  return db.Shift.list(
    (other) =>
      other.recurrenceId === shift.recurrenceId &&
      (scope === 'ALL' || other.startTime >= shift.startTime) &&
      (other.id === shift.id || !isStarted(context, other)),
  );
}

/** Plans no more shifts of the series to which this one belongs. */
export function endSeries({ db }: WorkspaceContext, shift: Shift): void {
  const recurrence = db.Recurrence.get(shift.recurrenceId);
  if (recurrence) db.Recurrence.update(recurrence, { series: null });
}

/**
 * Carries a change of one shift over to the others of its series, and gives those. With another rule the coming ones
 * are planned anew; without one the repetition ends.
 */
export function changeSeries(
  context: Context,
  shift: Shift,
  before: Shift,
  change: Partial<Shift>,
  rrule: string | null | undefined,
  scope: Scope,
): Shift[] {
  const { db, may, now } = context;
  const recurrence = db.Recurrence.get(shift.recurrenceId);
  if (!recurrence) {
    if (rrule) startSeries(context, shift, rrule);
    return [];
  }
  if (!scope || scope === 'THIS') return [];

  const others = inScope(context, before, scope).filter(
    (other) => other.id !== shift.id && may.shift(other, 'update'),
  );
  const { startTime = before.startTime, endTime = before.endTime, assigneeId, ...rest } = change;
  const moved = (time: string) => movedAlike(time, before.startTime, startTime, before.timezone);
  const changed = (other: Pick<Shift, 'startTime' | 'endTime'>): Partial<Shift> => ({
    ...rest,
    startTime: moved(other.startTime),
    endTime: movedAlike(other.endTime, before.endTime, endTime, before.timezone),
  });
  if (rrule !== recurrence.rrule) {
    const coming = others.filter((other) => other.startTime > now());
    const [earlier] = rrule ? coming.filter((other) => other.startTime < before.startTime).sort(byStart) : [];
    for (const other of coming) if (other !== earlier) removeShift(context, other);
    endSeries(context, shift);
    if (earlier) db.Shift.update(earlier, changed(earlier));
    db.Shift.update(shift, { recurrenceId: null });
    if (rrule) startSeries(context, earlier ?? shift, rrule);
    if (!earlier) return [];
    // The shift at hand keeps its place in the series, under the id that is on the screen.
    const { recurrenceId } = earlier;
    const double = db.Shift.find({ recurrenceId, startTime: shift.startTime });
    if (double) db.Shift.remove(double);
    db.Shift.update(shift, { recurrenceId });
    return [earlier];
  }
  for (const other of others) db.Shift.update(other, changed(other));
  const { series } = recurrence;
  if (series) {
    const pattern = { ...series.pattern, ...withoutAbsent({ assigneeId, ...changed(series.pattern) }) };
    const plannedUntil = moved(series.plannedUntil);
    db.Recurrence.update(recurrence, { series: { ...series, pattern, plannedUntil } });
  }
  return others;
}

/** The same shift again, `days` later by the clock. */
export function repeated(shift: Shift, days: number): New<Shift> {
  const startTime = fromWallClock(wallClock(shift.startTime, shift.timezone) + days * day, shift.timezone);
  return { ...patternOf(shift), ...at(startTime, shift), recurrenceId: null };
}
