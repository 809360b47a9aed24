import { differenceInSeconds, max, min } from 'date-fns';
import { PunchTimes } from '#/rules/PunchTimes';
import { Rounding } from '#/rules/Rounding';
import { shortestTimesheet } from '#/rules/shortestTimesheet';
import { minutesBetween, type WorkspaceContext } from '#server/core';
import type { TimeCard } from '#server/records';
import { addSystemComment } from './comments';
import { holdersOf } from './members';
import { punchesOf } from './shiftClock';
import { changesBetween, tellApprovers } from './timesheetChanges';
import { haveTimesChanged, roundedHours } from './timesheetRounding';
import type { Break, Timesheet } from './timesheets';

/** The breaks that a finished card shows, and the one deducted by the workspace's rules. Each keeps its id. */
function breaksOf(context: WorkspaceContext, card: TimeCard): Break[] {
  const breaks = PunchTimes.breaksOf(punchesOf(context, card.id)).map(
    ({ first, second, seconds }): Break => ({
      id: first.id,
      __typename: 'TimesheetPunchBreak',
      duration: Math.trunc(seconds / 60),
      note: null,
      data: { outPunchTime: first.atTime, inPunchTime: second.atTime },
    }),
  );
  const duration = card.autoDeductedUnpaidBreakDuration;
  if (duration === 0) return breaks;
  return [...breaks, { id: card.id, __typename: 'TimesheetAutoDeductBreak', duration, note: null }];
}

type Work = Pick<
  Timesheet,
  'breaks' | 'employeeId' | 'from' | 'referenceObjectId' | 'timezone' | 'to' | 'totalDuration'
>;
type Times = { from: string | Date; to: string | Date };

const inBoth = (one: Times, other: Times) => ({
  from: max([one.from, other.from]),
  to: min([one.to, other.to]),
});
const lengthOf = ({ from, to }: ReturnType<typeof inBoth>) => Math.max(differenceInSeconds(to, from), 0);

/** Somebody may have worked elsewhere while their clock stood still for a break. */
function minutesInBoth(one: Work, other: Work): number {
  const both = inBoth(one, other);
  const breaks = [...one.breaks, ...other.breaks].flatMap(({ data }) =>
    data ? inBoth(both, { from: data.outPunchTime, to: data.inPunchTime }) : [],
  );
  return Math.trunc(breaks.reduce((seconds, each) => seconds - lengthOf(each), lengthOf(both)) / 60);
}

/** How many minutes two shifts of a person can reach into each other by rounding alone. */
const longestRounding = 30;

/** And hours by hand: whoever clocked out at 5:31 PM can only enter what they did next from 5:30. */
const longestSlip = Rounding.formStep - 1;

/** The hours as they were clocked, if rounding alone has made others of them. What payroll has entered stays. */
function unrounded(context: WorkspaceContext, work: Work): Work {
  const { startTime: from, endTime: to } = context.db.TimeCard.get(work.referenceObjectId) ?? {};
  if (!from || !to) return work;
  const clocked = { ...work, from, to };
  const rounded = roundedHours(context, clocked);
  return rounded.from === work.from && rounded.to === work.to ? clocked : work;
}

/** Timesheets for the same hours of a person. */
function sameHours(context: WorkspaceContext, work: Work): Timesheet[] {
  const { db } = context;
  return db.Timesheet.list({ employeeId: work.employeeId }).filter((other) => {
    if (db.LeaveRequest.get(other.referenceObjectId)) return false;
    const minutes = minutesInBoth(work, other);
    if (minutes > longestRounding) return true;
    if (minutes <= longestSlip || (work.referenceObjectId && other.referenceObjectId)) return false;
    return minutesInBoth(unrounded(context, work), unrounded(context, other)) > longestSlip;
  });
}

const isPaid = ({ state }: Timesheet): boolean => state === 'APPROVED' || state === 'PROCESSED';

/** What is paid already for the same hours: who forgot to clock out enters them by hand, and then their phone comes back. */
export const paidTwice = (context: WorkspaceContext, timesheet: Timesheet): Timesheet | undefined =>
  sameHours(context, timesheet).find((other) => other !== timesheet && isPaid(other));

/** A phone without a connection may have kept hours until now. */
function tellOfLateHours(context: WorkspaceContext, before: Timesheet, after: Timesheet): void {
  if (!haveTimesChanged(before, after)) return;
  const { id, employeeId } = before;
  const author = { db: context.db, me: { id: employeeId } };
  const changes = changesBetween(before, after);
  addSystemComment(author, 'TIMESHEET', id, 'Clocked other hours, which came later', changes);
  tellApprovers(context, after, employeeId);
}

/** Makes the timesheet of a finished card, or brings it up to date until somebody has settled the hours. */
export function timesheetFrom(context: WorkspaceContext, card: TimeCard): void {
  const { db, workspace, now } = context;
  const { startTime, endTime, totalDuration, creatorId } = card;
  const stored = db.Timesheet.find({ referenceObjectId: card.id });
  if (!startTime || !endTime) return;
  const author = { db, me: { id: creatorId } };
  const clocked = { from: startTime, to: endTime, breaks: breaksOf(context, card), totalDuration };
  const work = { ...clocked, employeeId: creatorId, referenceObjectId: card.id, timezone: card.timezone };
  const fields = workspace.settings.timesheetAutoRound ? roundedHours(context, work) : clocked;
  const others = sameHours(context, work).filter((each) => each.state === 'SUBMITTED' || isPaid(each));
  if (card.isSettled || stored?.state === 'PROCESSED') {
    // What somebody has settled stays: these are for the approvers to add.
    if (stored) tellOfLateHours(context, stored, { ...stored, ...fields });
    // Where they have deleted the timesheet, and no other holds these hours, it waits for them again.
    if (stored || others.length > 0) return;
    db.TimeCard.update(card, { isSettled: false });
  }
  if (totalDuration < shortestTimesheet) {
    if (stored) db.Timesheet.remove(stored);
    return;
  }
  // Who forgot to clock out may have handed in these hours before the server finished the card. The hours of another
  // round, or of a way, may only touch them: then both wait for an approver.
  const handedIn = others
    .filter(({ referenceObjectId }) => !referenceObjectId)
    .reduce((minutes, each) => minutes + minutesInBoth(work, each), 0);
  const isHandedIn = handedIn > minutesBetween(startTime, endTime) / 2;
  if (!stored && isHandedIn && punchesOf(context, card.id).at(-1)?.automatic) return;
  const before = stored && { ...stored };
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
  if (before) {
    if (timesheet.state === 'SUBMITTED') tellOfLateHours(context, before, timesheet);
    return;
  }
  addSystemComment(author, 'TIMESHEET', timesheet.id, 'Submitted the timesheet');
  const isOwner = holdersOf(db, 'OWNER').some(({ id }) => id === creatorId);
  if (isOwner && !paidTwice(context, timesheet)) {
    db.Timesheet.update(timesheet, { state: 'APPROVED', approverId: creatorId });
    addSystemComment(author, 'TIMESHEET', timesheet.id, 'Approved the timesheet');
  }
}
