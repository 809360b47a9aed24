import { overtime } from '#/rules/overtime';
import { shortestTimesheet } from '#/rules/shortestTimesheet';
import { addMinutes, type Context, isoTime, type WorkspaceContext } from '#server/core';
import type { TimeCard } from '#server/records';
import { addPunches, type NewPunch, recount } from './addPunches';
import { addSystemComment } from './comments';
import { notify } from './messages';
import { clockOf, punchesOf } from './shiftClock';
import { hoursOf } from './shiftNews';

const isRunning = ({ state }: TimeCard): boolean => state === 'CLOCKED_IN' || state === 'CLOCKED_OUT';

/** What is too short to be paid may have been a slip: it doesn't tell that somebody has left their shift. */
const isSlip = ({ state, totalDuration }: TimeCard): boolean =>
  state === 'FINISHED' && totalDuration < shortestTimesheet;

const news = 'Clocked out automatically';

/** Tells somebody, and payroll on their timesheet, when they went by the server's guess. */
function tellOfStop(context: WorkspaceContext, { id, creatorId }: TimeCard, isUnsure: boolean): void {
  const { db } = context;
  const timesheet = db.Timesheet.find({ referenceObjectId: id });
  if (!timesheet) return;
  const { id: timesheetId, from, to, timezone } = timesheet;
  const comment = isUnsure ? `${news}, and may have worked longer` : news;
  // What a phone had kept may have set the clock going again.
  const before = db.Comment.list({ commentableId: timesheetId }).map(({ content }) => content);
  if (!before.some((content) => content.startsWith(news)))
    notify(context, [creatorId], {
      title: 'You were clocked out automatically',
      text: hoursOf({ startTime: from, endTime: to, timezone }),
      path: `timesheets/${timesheetId}`,
    });
  if (!before.includes(comment))
    addSystemComment({ db, me: { id: creatorId } }, 'TIMESHEET', timesheetId, comment);
}

/** Finishes a card in place of its person, who is at work until `time` at the latest. */
function stopClock(context: WorkspaceContext, timeCard: TimeCard, time: string): void {
  const clock = clockOf(context, timeCard);
  const wasClockedIn = timeCard.state === 'CLOCKED_IN';
  const last = Date.parse(clock.punches.at(-1)?.atTime ?? time);
  // Their phone may speak of this clock only after they have clocked in elsewhere with another one.
  const elsewhere = context.db.TimeCard.list({ creatorId: timeCard.creatorId })
    .filter((card) => !isSlip(card))
    .map(({ startTime }) => Date.parse(startTime ?? ''))
    .filter((start) => start > last);
  const guessed = wasClockedIn ? Math.min(overtime.guessedEnd(clock, time), ...elsewhere) : last;
  const end = isoTime(Math.max(guessed, last + 60_000));
  const types = wasClockedIn ? (['CLOCK_OUT', 'FINISH'] as const) : (['FINISH'] as const);
  const punches = types.map((punchType, index) => ({
    timeCardId: timeCard.id,
    atTime: addMinutes(end, index),
    punchType,
    note: null,
  }));
  addPunches(context, timeCard, punches, { automatic: true });
  // They may have worked the next shift as well, or longer than the minute for which they came back.
  const isUnsure = end !== time && Date.parse(end) !== overtime.plannedEnd(clock);
  if (wasClockedIn) tellOfStop(context, timeCard, isUnsure);
}

/** Stops the clocks that people have left behind: at once where nothing was planned, else when the workspace says so. */
export function stopForgotten(context: WorkspaceContext, timeCards = context.db.TimeCard.list()): void {
  const { db, now } = context;
  for (const timeCard of timeCards.filter(isRunning)) {
    const clock = clockOf(context, timeCard);
    if (!overtime.isForgotten(clock, now())) continue;
    const { limit } = clock;
    const latest = limit === undefined ? now() : addMinutes(isoTime(overtime.plannedEnd(clock)), limit);
    if (latest <= now()) stopClock(context, timeCard, latest);
    else if (timeCard.shiftId) db.Shift.update(timeCard.shiftId, { state: 'UNFINISHED' });
  }
}

/** Stops all clocks of somebody who leaves the company: they can't clock out any more. */
export function stopClocksOf(context: WorkspaceContext, creatorId: string): void {
  for (const timeCard of context.db.TimeCard.list({ creatorId }))
    if (isRunning(timeCard)) stopClock(context, timeCard, context.now());
}

/** Where the server has guessed how long somebody stayed, they left at the latest when they clocked in elsewhere. */
export function stopBefore(context: Context, { timeCardId, atTime }: NewPunch): void {
  const { db, me } = context;
  if (isSlip(db.TimeCard.get(timeCardId)!)) return;
  for (const other of db.TimeCard.list({ creatorId: me.id, state: 'FINISHED' })) {
    const next = punchesOf(context, other.id).find((punch) => punch.atTime > atTime);
    if (other.id === timeCardId || next?.punchType !== 'CLOCK_OUT' || !next.automatic) continue;
    db.TimeCardPunch.update(next, { atTime });
    recount(context, other);
  }
}
