import { overtime } from '#/rules/overtime';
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

/** Gives the assignee a card to clock in with, which keeps the times that they see until they do. */
function keepCard(context: WorkspaceContext, shift: Shift): TimeCard | undefined {
  const { db } = context;
  const { id: shiftId, assigneeId: creatorId, timezone, groupId, scheduleId, startTime, endTime } = shift;
  if (!creatorId) return undefined;
  const place = { shiftId, creatorId, timezone, groupId, scheduleId };
  const card = storedCard(context, shift) ?? newTimeCard(db, place);
  return db.TimeCard.update(card, { ...place, ...(!card.startTime && { planned: { startTime, endTime } }) });
}

/** The assignee of a shift that waits gets their card ahead of time: they may be offline when the shift opens. */
export function cardShownWith(context: Context, shift: Shift): TimeCard | undefined {
  const isAhead = isWaiting(shift) && shift.assigneeId === context.me.id;
  return isAhead ? keepCard(context, shift) : cardOf(context, shift);
}

/** Oldest first. */
export const punchesOf = ({ db }: WorkspaceContext, timeCardId: string): TimeCardPunch[] =>
  db.TimeCardPunch.list({ timeCardId }).sort((one, other) => one.atTime.localeCompare(other.atTime));

/** A time card as the rules of overtime see it. Its shift may have been deleted, or moved to another day, since. */
export function clockOf(context: WorkspaceContext, { id, shiftId, planned, creatorId }: TimeCard) {
  const { db, workspace } = context;
  const shift = db.Shift.get(shiftId) ?? planned;
  const others = db.Shift.list({ assigneeId: creatorId }).filter(overtime.mayBeElsewhere);
  const { autoClockOutAfterShiftEndTimeDuration: limit } = workspace.settings;
  return { punches: punchesOf(context, id), shift, others, ...(shift && { limit }) };
}

/** Brings a published shift that nobody has clocked in to into the state that the clock demands. */
export function followClock(context: WorkspaceContext, shift: Shift): Shift {
  const { db, now } = context;
  if (isWaiting(shift))
    db.Shift.update(shift, { state: stateByClock(shift, now(), awaitedAt(context, shift)) });
  else if (shift.state === 'ASSIGNED' && now() >= shift.endTime) db.Shift.update(shift, { state: 'ABSENT' });
  if (opensCard(shift)) keepCard(context, shift);
  if (shift.state === 'ABSENT') {
    const isWorkedOn = (card: TimeCard): boolean =>
      card.creatorId === shift.assigneeId &&
      (card.endTime ?? '') > shift.startTime &&
      overtime.shiftsOn(clockOf(context, card)).includes(shift);
    if (db.TimeCard.find(isWorkedOn)) db.Shift.update(shift, { state: 'FINISHED' });
  }
  return shift;
}

/**
 * Somebody who was absent may come to a shift that was moved, and who works it today may come again tomorrow: what they
 * have begun stays on their card, without a shift.
 */
export function followNewTimes(context: WorkspaceContext, shift: Shift): Shift {
  const { db } = context;
  const card = storedCard(context, shift);
  if (card?.startTime && card.state !== 'FINISHED' && overtime.wasMoved(shift, card.startTime)) {
    db.TimeCard.update(card, { shiftId: null });
    db.Shift.update(shift, { state: 'CONFIRMED' });
  }
  if (['ABSENT', 'FINISHED'].includes(shift.state) && !card?.startTime)
    db.Shift.update(shift, { state: 'CONFIRMED' });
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
