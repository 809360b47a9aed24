import { overtime } from '#/rules/overtime';
import { PunchTimes } from '#/rules/PunchTimes';
import { opensBefore, stateByClock } from '#/rules/stateByClock';
import { addMinutes, type Context, type WorkspaceContext, zoned } from '#server/core';
import type { Shift, ShiftState, TimeCard, TimeCardPunch } from '#server/records';
import { awaitedAt } from './leave';
import { isActive } from './members';
import { sendEmail } from './messages';
import { newTimeCard } from './newTimeCard';
import { timeOf } from './shiftNews';
import { closeTrades, removeTrades } from './shiftTrades';

/** The states in which a shift waits for its assignee. */
const waiting: ShiftState[] = ['CONFIRMED', 'READY', 'LATE'];
export const isWaiting = ({ state }: Shift): boolean => waiting.includes(state);

const opensCard = ({ state }: Shift): boolean => state === 'READY' || state === 'LATE';

/** Cards are made once for each assignee, and stay: somebody may have clocked in without a connection. */
const storedCard = ({ db }: WorkspaceContext, { id: shiftId, assigneeId }: Shift): TimeCard | undefined =>
  assigneeId ? db.TimeCard.find({ shiftId, creatorId: assigneeId }) : undefined;

/** The card with which the assignee clocks in, or has done so. */
export function cardOf(context: WorkspaceContext, shift: Shift): TimeCard | undefined {
  const card = storedCard(context, shift);
  return card?.startTime || opensCard(shift) ? card : undefined;
}

/** Whether a card only waits for offline punches: the shift is yet to open, over, deleted, or somebody else's by now. */
export function isSetAside(context: WorkspaceContext, card: TimeCard): boolean {
  const shift = context.db.Shift.get(card.shiftId);
  return card.shiftId !== null && !card.startTime && (!shift || cardOf(context, shift) !== card);
}

export const isStarted = (context: WorkspaceContext, shift: Shift): boolean =>
  Boolean(cardOf(context, shift)?.startTime) ||
  ['ON_SHIFT', 'ON_BREAK', 'UNFINISHED', 'FINISHED', 'PROCESSED'].includes(shift.state);

/** Gives the assignee a card to clock in with, which keeps the times that their phone has been shown until they do. */
function keepCard(context: WorkspaceContext, shift: Shift, isShown = false): TimeCard | undefined {
  const { db } = context;
  const { id: shiftId, assigneeId: creatorId, timezone, groupId, scheduleId, startTime, endTime } = shift;
  if (!creatorId) return undefined;
  const place = { shiftId, creatorId, timezone, groupId, scheduleId };
  const card = storedCard(context, shift) ?? newTimeCard(db, place);
  const { plans = [], planned } = card;
  const isSame = planned?.startTime === startTime && planned.endTime === endTime;
  // After a correction of the time zone these are the hours that they have read.
  const isKnown = isShown || card.timezone !== timezone;
  if (card.startTime || isSame || (planned && !isKnown)) return db.TimeCard.update(card, place);
  const times = { startTime, endTime };
  return db.TimeCard.update(card, {
    ...place,
    planned: times,
    plans: [...plans, { ...times, since: context.now() }],
  });
}

/** The assignee of a shift that waits gets their card ahead of time: they may be offline when the shift opens. */
export function cardShownWith(context: Context, shift: Shift): TimeCard | undefined {
  const isAhead = isWaiting(shift) && shift.assigneeId === context.me.id;
  return isAhead ? keepCard(context, shift, true) : cardOf(context, shift);
}

/** Oldest first. */
export const punchesOf = ({ db }: WorkspaceContext, timeCardId: string): TimeCardPunch[] =>
  db.TimeCardPunch.list({ timeCardId }).sort((one, other) => one.atTime.localeCompare(other.atTime));

/** A time card as the rules of overtime see it. Its shifts may have been deleted, or moved to another day, since. */
export function clockOf(context: WorkspaceContext, card: TimeCard) {
  const { db, workspace } = context;
  const { id, shiftId, planned, alsoPlanned = {}, creatorId, startTime } = card;
  const shift = db.Shift.get(shiftId) ?? planned;
  const isNext = (each: Shift) => each.assigneeId === creatorId && each.endTime > (startTime ?? '');
  const others = db.Shift.list((each) => isNext(each) && overtime.mayBeElsewhere(each));
  const { autoClockOutAfterShiftEndTimeDuration: limit } = workspace.settings;
  return {
    punches: punchesOf(context, id),
    shift,
    others: [...others, ...Object.values(alsoPlanned)],
    ...(shift && { limit }),
  };
}

/** Whether somebody was at work on a time card during a shift, or seemed to be before their punches had all come. */
const isDuring = (
  { now }: WorkspaceContext,
  { startTime, endTime, alsoPlanned = {} }: TimeCard,
  shift: Shift,
): boolean =>
  (startTime !== null && startTime < shift.endTime && (endTime ?? now()) > shift.startTime) ||
  shift.id in alsoPlanned;

/** Where somebody was at work during a shift without having clocked in to it. */
const otherCards = (context: WorkspaceContext, shift: Shift): TimeCard[] =>
  context.db.TimeCard.list(
    (card) =>
      card.creatorId === shift.assigneeId && card.shiftId !== shift.id && isDuring(context, card, shift),
  );

/** From when on the assignee of a shift was late at `time`: whoever had been at work elsewhere comes after that. */
export function lateFrom(context: WorkspaceContext, shift: Shift, time: string): string {
  const ends = otherCards(context, shift).map(({ id }) => PunchTimes.endOfWork(punchesOf(context, id)) ?? '');
  return [awaitedAt(context, shift), ...ends.filter((end) => end <= time)].sort().at(-1)!;
}

/** The time card on which somebody works a shift that they haven't clocked in to. */
const workedOn = (context: WorkspaceContext, shift: Shift): TimeCard | undefined =>
  otherCards(context, shift).find((card) => {
    const clock = clockOf(context, card);
    const isLeft = card.endTime === null && overtime.isForgotten(clock, context.now());
    return !isLeft && overtime.isWorkedOn(clock, shift);
  });

function stateNow(context: WorkspaceContext, shift: Shift, card: TimeCard | undefined): ShiftState {
  const { now } = context;
  const isOver = now() >= shift.endTime;
  if (card?.endTime && isOver) return 'FINISHED';
  if (shift.state === 'ASSIGNED') return isOver && !card ? 'ABSENT' : 'ASSIGNED';
  return card ? 'READY' : stateByClock(shift, now(), lateFrom(context, shift, now()));
}

/**
 * Brings a published shift that nobody has clocked in to into the state that the clock demands. Nobody is late for what
 * they work on another clock, or misses it.
 */
export function followClock(context: WorkspaceContext, shift: Shift): Shift {
  const { db } = context;
  const isFinishedElsewhere = shift.state === 'FINISHED' && !storedCard(context, shift)?.startTime;
  if (overtime.isUnworked(shift) || isFinishedElsewhere) {
    const { id, startTime, endTime } = shift;
    const card = workedOn(context, shift);
    if (card) {
      // As it was when they began to work it: it may be moved since.
      const planned = card.alsoPlanned?.[id] ?? { startTime, endTime };
      db.TimeCard.update(card, { alsoPlanned: { ...card.alsoPlanned, [id]: planned } });
    }
    db.Shift.update(shift, { state: stateNow(context, shift, card) });
  }
  if (opensCard(shift)) keepCard(context, shift);
  return shift;
}

/** After punches: who seemed to be late for a shift, or to have missed it, may work it on this time card. */
export function followWork(context: WorkspaceContext, card: TimeCard): void {
  for (const shift of context.db.Shift.list({ assigneeId: card.creatorId }))
    if (shift.id !== card.shiftId && isDuring(context, card, shift)) followClock(context, shift);
}

/** Who works a shift today may come again to it tomorrow: what they have begun stays on their card, without a shift. */
export function followNewTimes(context: WorkspaceContext, shift: Shift): Shift {
  const { db } = context;
  const card = storedCard(context, shift);
  if (card?.startTime && card.state !== 'FINISHED' && overtime.wasMoved(shift, card.startTime)) {
    db.TimeCard.update(card, { shiftId: null });
    db.Shift.update(shift, { state: 'CONFIRMED' });
  }
  return followClock(context, shift);
}

/** Gives a shift to somebody, or to nobody. What else was asked about it is settled with that. */
export function handOver(context: WorkspaceContext, shift: Shift, assigneeId: string | null): Shift {
  const { db } = context;
  if (shift.state === 'DRAFT') return db.Shift.update(shift, { assigneeId });
  // Where the last one's answer was awaited, or was a no, the next one's is awaited too.
  const assigned = ['ASSIGNED', 'REJECTED'].includes(shift.state) ? 'ASSIGNED' : 'CONFIRMED';
  db.Shift.update(shift, { assigneeId, state: assigneeId ? assigned : 'OPENING' });
  closeTrades(context, shift.id);
  return followClock(context, shift);
}

/** Deletes a shift with everything that only made sense with it. Work that was done stays on its card. */
export function removeShift(context: WorkspaceContext, shift: Shift): void {
  const { db } = context;
  const { id } = shift;
  for (const card of db.TimeCard.list({ shiftId: id }))
    if (card.startTime) db.TimeCard.update(card, { shiftId: null });
  for (const each of db.ChecklistAssignment.list({ assignableId: id })) db.ChecklistAssignment.remove(each);
  removeTrades(context, id);
  db.Shift.remove(shift);
}

export function followClocks(context: WorkspaceContext): void {
  const { db } = context;
  const moving = [...waiting, 'ASSIGNED'];
  // Whatever begins later is only looked at when its time comes.
  const soon = addMinutes(context.now(), opensBefore);
  for (const shift of db.Shift.list(({ state, startTime }) => startTime <= soon && moving.includes(state))) {
    const { state, assigneeId } = shift;
    followClock(context, shift);
    const isOpening = state === 'CONFIRMED' && shift.state === 'READY';
    const isAwaited = awaitedAt(context, shift) <= shift.startTime;
    if (isOpening && assigneeId && isActive(db, assigneeId) && isAwaited) {
      const text = `It begins at ${timeOf(zoned(shift.startTime, shift.timezone))}.`;
      sendEmail(context, assigneeId, 'emailShiftReminder', 'Your shift is about to start', text);
    }
  }
}
