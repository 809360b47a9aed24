import { PunchTimes } from '#/rules/PunchTimes';
import { newId, touches, type WorkspaceContext } from '#server/core';
import type { TimeCard } from '#server/records';
import { addSystemComment } from './comments';
import { holdersOf } from './members';
import { punchesOf } from './punches';
import { round } from './timesheetRounding';
import type { Break, Timesheet } from './timesheets';

/** Shorter work makes no timesheet. */
const shortest = 15;

/** The breaks that a finished card shows, and the one deducted by the workspace's rules. */
function breaksOf(context: WorkspaceContext, card: TimeCard): Break[] {
  const breaks = PunchTimes.breaksOf(punchesOf(context, card.id)).map(
    ({ first, second, seconds }): Break => ({
      id: newId(),
      __typename: 'TimesheetPunchBreak',
      duration: Math.trunc(seconds / 60),
      note: null,
      data: { outPunchTime: first.atTime, inPunchTime: second.atTime },
    }),
  );
  const duration = card.autoDeductedUnpaidBreakDuration;
  if (duration === 0) return breaks;
  return [...breaks, { id: newId(), __typename: 'TimesheetAutoDeductBreak', duration, note: null }];
}

/** Nobody else has decided about it yet: an owner's own hours are approved without a look at them. */
const isOpen = ({ state, approverId, employeeId }: Timesheet): boolean =>
  state === 'SUBMITTED' || (state === 'APPROVED' && approverId === employeeId);

/** Makes the timesheet of a finished card, or brings it up to date while nobody has decided about it. */
export function timesheetFrom(context: WorkspaceContext, card: TimeCard): void {
  const { db, workspace, now } = context;
  const { startTime, endTime, totalDuration, creatorId } = card;
  const stored = db.Timesheet.find({ referenceObjectId: card.id });
  if (!startTime || !endTime || (stored && !isOpen(stored))) return;
  if (totalDuration < shortest) {
    if (stored) db.Timesheet.remove(stored);
    return;
  }
  // Who forgot to clock out may have handed in these hours before the server finished the card.
  const isHandedIn = ({ referenceObjectId, state, from: start, to: end, timezone }: Timesheet) =>
    !referenceObjectId &&
    ['SUBMITTED', 'APPROVED', 'PROCESSED'].includes(state) &&
    touches({ start, end, timezone }, startTime, endTime);
  const isForgotten = punchesOf(context, card.id).at(-1)?.automatic;
  if (!stored && isForgotten && db.Timesheet.list({ employeeId: creatorId }).some(isHandedIn)) return;
  const fields = { from: startTime, to: endTime, breaks: breaksOf(context, card), totalDuration };
  const timesheet = stored
    ? db.Timesheet.update(stored, fields)
    : db.Timesheet.add({
        ...fields,
        creatorId,
        employeeId: creatorId,
        referenceObjectId: card.id,
        timezone: card.timezone,
        state: 'SUBMITTED',
        scheduleId: card.scheduleId,
        groupId: card.groupId,
        approverId: null,
        draftAt: now(),
        submittedAt: now(),
      });
  if (workspace.settings.timesheetAutoRound) round(context, timesheet);
  if (stored) return;
  const author = { db, me: { id: creatorId } };
  addSystemComment(author, 'TIMESHEET', timesheet.id, 'Submitted the timesheet');
  if (holdersOf(db, 'OWNER').some(({ id }) => id === creatorId)) {
    db.Timesheet.update(timesheet, { state: 'APPROVED', approverId: creatorId });
    addSystemComment(author, 'TIMESHEET', timesheet.id, 'Approved the timesheet');
  }
}
