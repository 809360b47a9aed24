import { overtime } from '#/rules/overtime';
import { addMinutes, type Context, isoTime, type WorkspaceContext } from '#server/core';
import type { TimeCard } from '#server/records';
import { addPunches, type NewPunch, recount } from './addPunches';
import { addSystemComment } from './comments';
import { notify } from './messages';
import { clockOf, punchesOf } from './shiftClock';
import { hoursOf } from './shiftNews';

const isRunning = ({ state }: TimeCard): boolean => state === 'CLOCKED_IN' || state === 'CLOCKED_OUT';

/** Finishes a card in place of its person, who is at work until `time` at the latest, and says so on the timesheet. */
function stopClock(context: WorkspaceContext, timeCard: TimeCard, time: string): void {
  const { db } = context;
  const clock = clockOf(context, timeCard);
  const wasClockedIn = timeCard.state === 'CLOCKED_IN';
  const guessed = isoTime(overtime.guessedEnd(clock, time));
  const last = clock.punches.at(-1)?.atTime ?? '';
  const end = guessed > last ? guessed : addMinutes(last, 1);
  const punch = { timeCardId: timeCard.id, note: null };
  const clockOut = { ...punch, punchType: 'CLOCK_OUT' as const, atTime: end };
  const finish = { ...punch, punchType: 'FINISH' as const, atTime: addMinutes(end, wasClockedIn ? 1 : 0) };
  addPunches(context, timeCard, wasClockedIn ? [clockOut, finish] : [finish], { automatic: true });
  const timesheet = db.Timesheet.find({ referenceObjectId: timeCard.id });
  if (!timesheet || !wasClockedIn) return;
  const { id, from, to, timezone } = timesheet;
  const news = 'Clocked out automatically';
  // What a phone had kept may have set the clock going again.
  if (!db.Comment.list({ commentableId: id }).some(({ content }) => content.startsWith(news)))
    notify(context, [timeCard.creatorId], {
      title: 'You were clocked out automatically',
      text: hoursOf({ startTime: from, endTime: to, timezone }),
      path: `timesheets/${id}`,
    });
  // The next shift as well, or what they came back for after the end.
  const mayHaveStayed = end !== time && Date.parse(end) !== overtime.plannedEnd(clock);
  const comment = `${news}${mayHaveStayed ? ', and may have worked longer' : ''}`;
  addSystemComment({ db, me: { id: timeCard.creatorId } }, 'TIMESHEET', id, comment);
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
  for (const other of db.TimeCard.list({ creatorId: me.id, state: 'FINISHED' })) {
    const next = punchesOf(context, other.id).find((punch) => punch.atTime > atTime);
    if (other.id === timeCardId || next?.punchType !== 'CLOCK_OUT' || !next.automatic) continue;
    db.TimeCardPunch.update(next, { atTime });
    recount(context, other);
  }
}
