import {
  addMinutes,
  type Context,
  dayStart,
  fromWallClock,
  isoTime,
  movedAlike,
  type New,
  type WorkspaceContext,
  wallClock,
  withoutAbsent,
} from '#server/core';
import type { Shift, Tables } from '#server/records';
import { isActive } from './members';
import { occurrences, ruleAfterMove, rulesAround } from './recurrence';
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

/** Nobody who has left the company is planned again, nor a job site that was deleted. */
const stillThere = ({ db }: WorkspaceContext, { assigneeId, jobSiteId }: New<Shift>) => ({
  assigneeId: isActive(db, assigneeId ?? '') ? assigneeId : null,
  jobSiteId: db.JobSite.get(jobSiteId) ? jobSiteId : null,
});

/** Begins a series with a shift, and plans the others for the same person, or for another one. */
export function startSeries(
  context: WorkspaceContext,
  first: Shift,
  rrule: string,
  assigneeId = first.assigneeId,
): string {
  const { db, now } = context;
  const recurrence = db.Recurrence.add({ rrule, series: null });
  const pattern = { ...patternOf(db.Shift.update(first, { recurrenceId: recurrence.id })), assigneeId };
  const { startTime } = first;
  db.Recurrence.update(recurrence, { series: { pattern, plannedUntil: startTime } });
  planSeries(context, addMinutes(latest(startTime, now()), planned));
  return recurrence.id;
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
    const { pattern, plannedUntil } = series;
    const repeated = { start: pattern.startTime, timezone: pattern.timezone };
    for (const startTime of occurrences(rrule, repeated, isoTime(Date.parse(plannedUntil) + 1), to))
      db.Shift.add({ ...pattern, ...at(startTime, pattern), ...stillThere(context, pattern) });
    db.Recurrence.update(recurrence, { series: { ...series, plannedUntil: to } });
  }
}

/** By which the shifts of a series are known, also where it was changed from some time on. */
export const seriesOf = ({ db }: WorkspaceContext, { recurrenceId }: Shift): string | null =>
  db.Recurrence.get(recurrenceId)?.continues ?? recurrenceId;

const inSeries = ({ db }: WorkspaceContext, { recurrenceId, startTime }: Shift, scope: Scope): Shift[] =>
  db.Shift.list(
    (other) => other.recurrenceId === recurrenceId && (scope === 'ALL' || other.startTime >= startTime),
  );

/** The shifts that a change is for. Those that somebody has clocked in to stay as they are. */
export function inScope(context: WorkspaceContext, shift: Shift, scope: Scope): Shift[] {
  if (!shift.recurrenceId || !scope || scope === 'THIS') return [shift];
  return inSeries(context, shift, scope).filter(
    (other) => other.id === shift.id || !isStarted(context, other),
  );
}

/** Ends the series of a shift before it: no more are planned, and its rule says so. */
export function endSeries({ db }: WorkspaceContext, { recurrenceId, startTime }: Shift): void {
  const recurrence = db.Recurrence.get(recurrenceId);
  if (!recurrence?.series) return;
  const { startTime: start, timezone } = recurrence.series.pattern;
  const [rrule] = rulesAround(recurrence.rrule, { start, timezone }, startTime);
  db.Recurrence.update(recurrence, { rrule });
}

type Start = Pick<Shift, 'startTime' | 'timezone'>;

/** When the shifts of a series were planned to begin. Some may be deleted since, or moved on their own. */
export function plannedStarts({ rrule, series }: Tables['Recurrence']): Start[] {
  if (!series) return [];
  const { startTime: start, timezone } = series.pattern;
  return occurrences(rrule, { start, timezone }, start, series.plannedUntil).map((startTime) => ({
    startTime,
    timezone,
  }));
}

const dayOf = ({ startTime, timezone }: Start) => dayStart(startTime, timezone);

interface Coming {
  shifts: Shift[];
  /** Those of them that may be changed or deleted. */
  others: Shift[];
  /** For which days a shift had been planned. */
  days: string[];
}

/**
 * Gives the coming shifts of a series another rule. What was planned for a day that it names as well stays, with people's
 * answers, or stays deleted. So does what was moved on its own. Gives the others that are left.
 */
function changeRule(
  context: Context,
  shift: Shift,
  { shifts, others, days }: Coming,
  rrule: string,
  assigneeId: string | null | undefined,
): Shift[] {
  const { db } = context;
  const [first = shift] = others.filter(({ startTime }) => startTime < shift.startTime).sort(byStart);
  const recurrenceId = startSeries(context, first, rrule, assigneeId);
  planSeries(context, latest(...shifts.map(({ startTime }) => startTime)));
  const added = db.Shift.list((each) => each.recurrenceId === recurrenceId && each !== first);
  const named = added.map(dayOf);
  const taken = [...days, ...[shift, ...shifts].map(dayOf)];
  for (const each of added) if (taken.includes(dayOf(each))) db.Shift.remove(each);
  // The shift at hand keeps its place in the series, under the id that is on the screen.
  db.Shift.update(shift, { recurrenceId });
  for (const each of shifts.filter((one) => one !== first)) {
    const day = dayOf(each);
    if (named.includes(day) || !days.includes(day)) db.Shift.update(each, { recurrenceId });
    else if (others.includes(each)) removeShift(context, each);
  }
  return others.filter(({ id }) => db.Shift.get(id));
}

/** Carries a change of one shift over to the others of its series, and gives those. What is over stays as it was. */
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
  const continues = seriesOf(context, shift) ?? undefined;
  if (!recurrence) {
    if (rrule) startSeries(context, shift, rrule);
    return [];
  }
  if (!scope || scope === 'THIS') return [];

  const others = inScope(context, before, scope).filter(
    (other) => other.id !== shift.id && other.endTime > now() && may.shift(other, 'update'),
  );
  const { startTime = before.startTime, endTime = before.endTime, assigneeId, ...rest } = change;
  const moved = (time: string) => movedAlike(time, before.startTime, startTime, before.timezone);
  const changed = (other: Pick<Shift, 'startTime' | 'endTime'>): Partial<Shift> => ({
    ...rest,
    startTime: moved(other.startTime),
    endTime: movedAlike(other.endTime, before.endTime, endTime, before.timezone),
  });
  if (rrule !== recurrence.rrule) {
    const shifts = inSeries(context, before, scope).filter(
      (other) => other.id !== shift.id && other.startTime > now(),
    );
    const coming = shifts.filter((other) => others.includes(other));
    const starts = plannedStarts(recurrence);
    endSeries(context, before);
    if (!rrule) {
      for (const other of coming) removeShift(context, other);
      db.Shift.update(shift, { recurrenceId: null });
      return [];
    }
    for (const other of coming) db.Shift.update(other, changed(other));
    const days = starts.map(({ startTime }) => dayStart(moved(startTime), before.timezone));
    const left = changeRule(context, shift, { shifts, others: coming, days }, rrule, assigneeId);
    db.Recurrence.update(shift.recurrenceId ?? '', { continues });
    return left;
  }
  for (const other of others) db.Shift.update(other, changed(other));
  const series = recurrence.series && {
    pattern: {
      ...recurrence.series.pattern,
      ...withoutAbsent({ assigneeId, ...changed(recurrence.series.pattern) }),
    },
    plannedUntil: moved(recurrence.series.plannedUntil),
  };
  const moving = { rrule: ruleAfterMove(rrule, before.startTime, startTime, before.timezone), series };
  if (moving.rrule === rrule || scope === 'ALL') {
    db.Recurrence.update(recurrence, moving);
    return others;
  }
  // On other days it is a series of its own: the earlier shifts keep theirs.
  endSeries(context, before);
  const { id: recurrenceId } = db.Recurrence.add({ ...moving, continues });
  if (series)
    db.Recurrence.update(recurrenceId, {
      series: { ...series, pattern: { ...series.pattern, recurrenceId } },
    });
  for (const each of [shift, ...others]) db.Shift.update(each, { recurrenceId });
  return others;
}

/** The same shift again, `days` later by the clock. */
export function repeated(context: WorkspaceContext, shift: Shift, days: number): New<Shift> {
  const startTime = fromWallClock(wallClock(shift.startTime, shift.timezone) + days * day, shift.timezone);
  return { ...patternOf(shift), ...at(startTime, shift), ...stillThere(context, shift), recurrenceId: null };
}
