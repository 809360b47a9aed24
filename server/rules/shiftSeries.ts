import { addMinutes, minutesBetween, type New, type WorkspaceContext } from '#server/core';
import type { Shift } from '#server/records';
import { fromWallClock, movedAlike, occurrences, wallClock } from './recurrence';
import { isStarted } from './shiftClock';

type Scope = 'ALL' | 'THIS' | 'THIS_AND_FOLLOWING' | null | undefined;

/** Series are planned ahead this far, and further when somebody looks further. */
const planned = 120 * 24 * 60;
const furthest = 2 * 366 * 24 * 60;

const earliest = (...times: string[]) => times.sort()[0] ?? '';
const latest = (...times: string[]) => times.sort().at(-1) ?? '';

/** Begins a series with a shift. */
export function startSeries(context: WorkspaceContext, first: Shift, rrule: string): void {
  const { db, now } = context;
  const { id: _id, createdAt: _created, updatedAt: _updated, ...pattern } = first;
  const recurrence = db.Recurrence.add({ rrule, series: null });
  db.Shift.update(first, { recurrenceId: recurrence.id });
  db.Recurrence.update(recurrence, {
    series: {
      pattern: { ...pattern, state: 'DRAFT', recurrenceId: recurrence.id },
      plannedUntil: first.startTime,
    },
  });
  planSeries(context, addMinutes(latest(first.startTime, now()), planned));
}

/** Adds the shifts of all series up to a time. */
export function planSeries(context: WorkspaceContext, until: string | null | undefined): void {
  const { db, now } = context;
  const wanted = latest(until ?? '', addMinutes(now(), planned));
  const to = earliest(wanted, addMinutes(now(), furthest));
  for (const recurrence of db.Recurrence.list(({ series }) => series !== null && series.plannedUntil < to)) {
    const { rrule, series } = recurrence;
    if (!series) continue;
    const { pattern, plannedUntil } = series;
    const length =
      wallClock(pattern.endTime, pattern.timezone) - wallClock(pattern.startTime, pattern.timezone);
    const times = { start: pattern.startTime, timezone: pattern.timezone };
    for (const startTime of occurrences(rrule, times, addMinutes(plannedUntil, 1), to)) {
      const endTime = fromWallClock(wallClock(startTime, pattern.timezone) + length, pattern.timezone);
      db.Shift.add({ ...pattern, startTime, endTime });
    }
    db.Recurrence.update(recurrence, { series: { pattern, plannedUntil: to } });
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
 * Carries a change of one shift over to the others of its series. With a new rule the following ones are planned
 * anew.
 */
export function changeSeries(
  context: WorkspaceContext,
  shift: Shift,
  before: Shift,
  change: Partial<Shift>,
  rrule: string | null | undefined,
  scope: Scope,
): Shift[] {
  const { db } = context;
  const recurrence = db.Recurrence.get(shift.recurrenceId);
  if (!recurrence) {
    if (rrule) startSeries(context, shift, rrule);
    return [];
  }
  if (!scope || scope === 'THIS') return [];

  const others = inScope(context, before, scope).filter(({ id }) => id !== shift.id);
  if (rrule && rrule !== recurrence.rrule) {
    for (const other of others) if (other.startTime > before.startTime) db.Shift.remove(other);
    endSeries(context, shift);
    startSeries(context, shift, rrule);
    return [];
  }

  const { startTime, endTime, ...rest } = change;
  const moved = (other: Pick<Shift, 'startTime' | 'endTime'>): Partial<Shift> => ({
    ...rest,
    startTime: startTime && movedAlike(other.startTime, before.startTime, startTime, before.timezone),
    endTime: endTime && movedAlike(other.endTime, before.endTime, endTime, before.timezone),
  });
  for (const other of others) db.Shift.update(other, moved(other));
  const { series } = recurrence;
  if (series) {
    const pattern = withChange(series.pattern, moved(series.pattern));
    db.Recurrence.update(recurrence, { series: { ...series, pattern } });
  }
  return others;
}

const withChange = (pattern: New<Shift>, change: Partial<Shift>): New<Shift> => ({
  ...pattern,
  ...Object.fromEntries(Object.entries(change).filter(([, value]) => value !== undefined)),
});

/** The same shift again, `days` later by the clock. */
export function repeated(shift: Shift, days: number): New<Shift> {
  const { id: _id, createdAt: _created, updatedAt: _updated, ...fields } = shift;
  const startTime = fromWallClock(
    wallClock(shift.startTime, shift.timezone) + days * 86_400_000,
    shift.timezone,
  );
  return {
    ...fields,
    state: 'DRAFT',
    recurrenceId: null,
    startTime,
    endTime: addMinutes(startTime, minutesBetween(shift.startTime, shift.endTime)),
  };
}
