/*
 * Keeps timesheets from draft to approval, whether entered by hand or made from a time card, and
 * exports the approved ones as a spreadsheet. Mutations on a stored timesheet first pass through
 * one gate that checks visibility and then the right to act; after that they change the row, leave
 * a system comment and, where it concerns the employee, notify them. Approval first makes sure
 * that the same hours aren't paid already. Decisions and corrections also settle the time card
 * behind the timesheet, so that punches arriving later no longer overwrite the hours. Because
 * updates change the row in place, code that compares old and new takes a copy beforehand.
 */
import type { TimesheetAction } from '#/rules/policies';
import {
  type Context,
  defineRules,
  minutesBetween,
  newId,
  page,
  refuse,
  startsIn,
  touches,
  zoned,
} from '#server/core';
import type { Row } from '#server/records';
import type { TimesheetBreakInput, TimesheetFilter, TimesheetSourceType } from '#server/schema.generated';
import { addSystemComment, allowComments, onComment } from './comments';
import { hasId, hasState, matching, scopeOf } from './filters';
import { positionId } from './groups';
import { daysOff, seesLeave } from './leave';
import { isActive, isMember, membershipOf } from './members';
import { notify } from './messages';
import { anySchedule } from './schedules';
import { cardOf } from './shiftClock';
import { timeOf } from './shiftNews';
import { sheetTime, spreadsheet } from './spreadsheet';
import { changesBetween, dayOf, tellApprovers } from './timesheetChanges';
import { paidTwice, timesheetFrom } from './timesheetOfCard';
import { breakTime, haveTimesChanged, roundedHours } from './timesheetRounding';

/**
 * Only a break with data has a place in time, so only such a break can be cut to rounded hours or
 * taken out of the overlap of two timesheets. The others are a mere length.
 */
export interface Break {
  /**
   * The id of the break's first punch, of the card for a deducted break, or a new one for a break
   * by hand. It stays the same when a card is worked out again, so changes can refer to it.
   */
  id: string;
  __typename: 'TimesheetAutoDeductBreak' | 'TimesheetManualBreak' | 'TimesheetPunchBreak';
  /**
   * In minutes. Rounding or payroll may have changed it, so it needn't match the punch times in
   * data.
   */
  duration: number;
  note: string | null;
  data?: { outPunchTime: string; inPunchTime: string };
}

export interface Timesheet extends Row {
  /**
   * Whoever entered the timesheet, which may be payroll on behalf of the employee.
   */
  creatorId: string;
  employeeId: string;
  /** A time card, a shift or a leave request; null for one made by hand. */
  referenceObjectId: string | null;
  from: string;
  to: string;
  timezone: string;
  state: 'APPROVED' | 'DRAFT' | 'PROCESSED' | 'REJECTED' | 'SUBMITTED';
  breaks: Break[];
  /**
   * Paid minutes, with breaks already taken off. Copied from a card it counts the seconds of the
   * punches, and so may differ slightly from what from, to and breaks add up to.
   */
  totalDuration: number;
  scheduleId: string | null;
  groupId: string | null;
  /**
   * Whoever approved or rejected it; a new submission that waits for approval clears it.
   */
  approverId: string | null;
  draftAt: string;
  /**
   * Null until the first submission. Withdrawing leaves it in place, so a draft that has it was
   * once handed in.
   */
  submittedAt: string | null;
}

/**
 * Adds the table to the shared record types, which is how db.Timesheet gets its type.
 */
declare module '#server/records' {
  interface Tables {
    Timesheet: Timesheet;
  }
}

/**
 * Employee and creator see a timesheet in every state. Others never see a draft, and one without a
 * schedule is open only to payroll, since no manager's scope can cover it.
 */
function visible(context: Context): (timesheet: Timesheet) => boolean {
  const { me } = context;
  const { manages, keepsPayroll } = scopeOf(context);
  return ({ employeeId, creatorId, state, scheduleId }) => {
    if (employeeId === me.id || creatorId === me.id) return true;
    return state !== 'DRAFT' && (keepsPayroll || (scheduleId !== null && manages(scheduleId)));
  };
}

/** A timesheet, with the right to do something with it. */
function demand(context: Context, id: string, action: TimesheetAction): Timesheet {
  const timesheet = context.db.Timesheet.get(id);
  if (!timesheet || !visible(context)(timesheet)) {
    // Payroll fails to see a timesheet only while it is a draft, so one with a submission time
    // must have been withdrawn. Everybody else gets the same answer as for an unknown id.
    const isWithdrawn = timesheet?.submittedAt && scopeOf(context).keepsPayroll;
    const name = context.db.User.get(timesheet?.employeeId)?.name;
    throw refuse('record_not_found', isWithdrawn ? `${name} has withdrawn a timesheet` : undefined);
  }
  // The right is checked after visibility, so a refusal here doesn't reveal a timesheet that the
  // caller can't see.
  context.must.timesheet(timesheet, action);
  return timesheet;
}

const sources: { [type: string]: TimesheetSourceType } = {
  LeaveRequest: 'LEAVE_REQUEST',
  Shift: 'SHIFT',
  TimeCard: 'TIME_CARD',
};

function fits({ company }: Context) {
  return (filter: TimesheetFilter, timesheet: Timesheet): boolean => {
    const { from: start, to: end, timezone, referenceObjectId } = timesheet;
    // Without a reference, or when its record is no longer found, the timesheet counts as NONE.
    const source = sources[company.store.find(referenceObjectId)?.type ?? ''] ?? 'NONE';
    return (
      touches({ start, end, timezone }, filter.fromTime, filter.toTime) &&
      hasState(filter.timesheetStates, timesheet.state) &&
      hasState(filter.referenceObjectTypes, source) &&
      hasId(filter.scheduleIds, timesheet.scheduleId) &&
      hasId(filter.groupIds, timesheet.groupId) &&
      hasId(filter.creatorIds, timesheet.creatorId) &&
      hasId(filter.employeeIds, timesheet.employeeId) &&
      hasId(filter.approverIds, timesheet.approverId)
    );
  };
}

/**
 * Equal starts are ordered by id, which keeps the order the same from one page to the next.
 */
const newestFirst = (one: Timesheet, other: Timesheet) =>
  other.from.localeCompare(one.from) || other.id.localeCompare(one.id);

/** The hours of a timesheet by the day on which they count: leave on each of its days, work on that of its start. */
export function hoursOf({ db }: Pick<Context, 'db'>, timesheet: Timesheet): ReturnType<typeof daysOff> {
  const { referenceObjectId, from, timezone, totalDuration } = timesheet;
  const leave = db.LeaveRequest.get(referenceObjectId);
  // Work past midnight isn't split: 22:00 to 06:00 with a break of 30 minutes gives one part of
  // 450 minutes on the first day.
  return leave ? daysOff(leave) : [{ start: from, timezone, minutes: totalDuration }];
}

export const sumOf = (hours: readonly { minutes: number }[]): number =>
  hours.reduce((sum, { minutes }) => sum + minutes, 0);

/**
 * From 09:00 to 17:00 with breaks of 30 and 15 minutes, this gives 480 − 45 = 435. Breaks as long
 * as the work give 0 and are accepted. Times are compared as text, so both must be written in the
 * same format.
 */
function totalOf({ from, to, breaks }: Pick<Timesheet, 'from' | 'to' | 'breaks'>): number {
  const total = minutesBetween(from, to) - breakTime(breaks);
  if (to <= from) throw refuse('invalid', 'The end must come after the start', 'to');
  if (total < 0) throw refuse('invalid', 'The breaks are longer than the work', 'breaks');
  return total;
}

/**
 * Applies the inputs one after another to a map by id. Breaks that no input names stay as they
 * are, and the order is kept, with new ones at the end. The given list and its breaks aren't
 * modified, which lets a copy of the old timesheet still show them.
 */
function changeBreaks(breaks: Break[], inputs: readonly TimesheetBreakInput[] | null | undefined): Break[] {
  const changed = new Map(breaks.map((each) => [each.id, each]));
  for (const { id, duration, note, _destroy } of inputs ?? []) {
    if (duration < 0) throw refuse('invalid', 'A break can’t be shorter than nothing', 'breaks');
    // Without an id the input adds a break by hand; with one it must name a break of this
    // timesheet, or it is refused below.
    const known = id
      ? changed.get(id)
      : { id: newId(), __typename: 'TimesheetManualBreak' as const, note: null };
    if (!known) throw refuse('record_not_found', undefined, 'breaks');
    // Only duration and note can change: type and punch times are carried over, and a missing note
    // keeps the old one.
    if (_destroy) changed.delete(known.id);
    else changed.set(known.id, { ...known, duration, note: note ?? known.note });
  }
  return [...changed.values()];
}

/**
 * Call this before the state becomes APPROVED, and with the stored row: paidTwice leaves out the
 * timesheet itself by identity, so a copy would clash with its own original.
 */
function mustCountOnce(context: Context, timesheet: Timesheet): void {
  const { db } = context;
  const other = paidTwice(context, timesheet);
  if (!other) return;
  const moment = (time: string) => timeOf(zoned(time, timesheet.timezone));
  // Both spans are shown on the clock of the timesheet at hand, even if the other was recorded in
  // another timezone, so that they can be compared.
  const [paid, again] = [other, timesheet].map(({ from, to }) => `${moment(from)} – ${moment(to)}`);
  const name = db.User.get(timesheet.employeeId)?.name;
  throw refuse(
    'invalid',
    `${name} would be paid twice on ${dayOf(timesheet)}, for ${paid} and for ${again}. Please correct or delete one of the two timesheets.`,
  );
}

/** Owners need nobody's approval; everybody else waits for it. */
function submit(
  context: Context,
  timesheet: Timesheet,
  comment: string,
  data?: ReturnType<typeof changesBetween>,
) {
  const { db, may, me, now } = context;
  const approved = may.general('Company_Manage');
  if (approved) mustCountOnce(context, timesheet);
  // An earlier submission time means that approvers may know the old hours. This has to be read
  // before the update below sets it anew.
  if (timesheet.submittedAt && !approved) tellApprovers(context, timesheet, me.id);
  // Clearing the approver matters on resubmission, when the field still names whoever rejected the
  // timesheet.
  db.Timesheet.update(timesheet, {
    state: approved ? 'APPROVED' : 'SUBMITTED',
    submittedAt: now(),
    approverId: approved ? me.id : null,
  });
  addSystemComment(context, 'TIMESHEET', timesheet.id, comment, data ?? null);
  if (approved) {
    addSystemComment(context, 'TIMESHEET', timesheet.id, 'Approved the timesheet');
    tell(context, timesheet, 'Your timesheet was approved');
  }
  return timesheet;
}

interface NewTimesheet {
  employeeId: string;
  from: string;
  to: string;
  timezone: string;
  scheduleId?: string | null;
  groupId?: string | null;
  breaks?: readonly TimesheetBreakInput[] | null;
}

/**
 * The result is always a draft; submitTimesheet passes it on to submit, which sets the real state.
 */
function create(context: Context, { employeeId, breaks: inputs, ...input }: NewTimesheet): Timesheet {
  const { db, me, must, now } = context;
  if (employeeId !== me.id) must.general('Timesheet_Manage');
  if (!isMember(context, employeeId)) throw refuse('record_not_found', undefined, 'employeeId');
  const { from, to, timezone, scheduleId = null } = input;
  if (scheduleId && !db.Schedule.get(scheduleId)) throw refuse('record_not_found', undefined, 'scheduleId');
  // Starting from no breaks, an input that brings an id is refused, as there is nothing it could
  // refer to.
  const breaks = changeBreaks([], inputs);
  // The null reference marks hours by hand, for which settle finds no card. An invalid span is
  // refused while these fields are put together, before anything is stored.
  return db.Timesheet.add({
    creatorId: me.id,
    employeeId,
    referenceObjectId: null,
    from,
    to,
    timezone,
    state: 'DRAFT',
    breaks,
    totalDuration: totalOf({ from, to, breaks }),
    scheduleId,
    groupId: positionId(context, input.groupId ?? null),
    approverId: null,
    draftAt: now(),
    submittedAt: null,
  });
}

/** From now on somebody answers for the hours, and the phone's late punches change only the time card. */
export function settle({ db }: Pick<Context, 'db'>, { referenceObjectId }: Timesheet): void {
  // Timesheets by hand, for leave or for a shift find no card here, and nothing happens.
  const card = db.TimeCard.get(referenceObjectId);
  if (card) db.TimeCard.update(card, { isSettled: true });
}

type Change = Partial<NewTimesheet> & { timesheetId: string };

/**
 * Merges the input into the stored timesheet and returns the list of what changed, which the
 * callers attach to their comment. What the input leaves out keeps its stored value.
 */
function change(context: Context, timesheet: Timesheet, { breaks: inputs, ...input }: Change) {
  const { db } = context;
  const before = { ...timesheet };
  const { employeeId, scheduleId, timezone } = input;
  // Sending the present employee along needs no extra right; only giving the hours to somebody
  // else does.
  if (employeeId && employeeId !== timesheet.employeeId) {
    context.must.general('Timesheet_Manage');
    if (!isMember(context, employeeId)) throw refuse('record_not_found', undefined, 'employeeId');
  }
  const times = {
    from: input.from ?? timesheet.from,
    to: input.to ?? timesheet.to,
    breaks: changeBreaks(timesheet.breaks, inputs),
  };
  if (scheduleId && !db.Schedule.get(scheduleId)) throw refuse('record_not_found', undefined, 'scheduleId');
  // Compared before the update, since afterwards the row would equal the new times. A change of
  // schedule or position alone neither settles the card nor touches the total, which keeps the
  // seconds from the punches.
  const isCorrected = haveTimesChanged(timesheet, times);
  if (isCorrected) settle(context, timesheet);
  db.Timesheet.update(timesheet, {
    employeeId,
    scheduleId,
    groupId: positionId(context, input.groupId),
    timezone,
    ...times,
    totalDuration: isCorrected ? totalOf(times) : undefined,
  });
  return changesBetween(before, timesheet);
}

// Whoever sees a timesheet can comment on it, so a draft is closed to managers and payroll who
// neither own nor created it.
allowComments('TIMESHEET', (id, context) => {
  const timesheet = context.db.Timesheet.get(id);
  return Boolean(timesheet && visible(context)(timesheet));
});
onComment('TIMESHEET', (comment, context) => {
  const timesheet = context.db.Timesheet.get(comment.commentableId);
  if (timesheet) tell(context, timesheet, `${context.me.name} commented on your timesheet`, comment.content);
});

function tell(context: Context, timesheet: Timesheet, title: string, text?: string): void {
  const { id, employeeId } = timesheet;
  notify(context, [employeeId], {
    title,
    text: text ?? dayOf(timesheet),
    path: `timesheets/${id}`,
    by: context.me.id,
  });
}

/** For hours that a colleague has deleted, or given to somebody else. */
function tellOfLoss(context: Context, timesheet: Timesheet): void {
  // No path goes along, because the timesheet is gone or belongs to somebody else by now.
  const title = 'Your timesheet was deleted';
  notify(context, [timesheet.employeeId], { title, text: dayOf(timesheet), by: context.me.id });
}

export const timesheetRules = defineRules({
  types: {
    Timesheet: {
      unpaidBreaks: ({ breaks }) => breaks,
      referenceObject({ referenceObjectId: id }, context) {
        // A timesheet can go to another employee or schedule; the reason for a leave doesn't go with it.
        const leave = context.db.LeaveRequest.get(id);
        // Only leave is checked here. A time card is handed out as it is and hides its
        // confidential fields by its own rules.
        return leave && !seesLeave(context)(leave) ? null : context.company.store.find(id)?.record;
      },
    },
  },
  queries: {
    timesheets({ filter, ...paging }, context) {
      const matches = matching(filter, fits(context));
      const isSeen = visible(context);
      // The sort key given to page has to match newestFirst: by start, latest first.
      return page(
        context.db.Timesheet.list((each) => matches(each) && isSeen(each)).sort(newestFirst),
        paging,
        { sortedBy: { timeOf: ({ from }) => from, descending: true } },
      );
    },
    timesheet({ id }, context) {
      const timesheet = context.db.Timesheet.get(id);
      return timesheet && visible(context)(timesheet) ? timesheet : null;
    },
    timesheetByReferenceObject({ referenceObjectType, referenceObjectId }, context) {
      const { db } = context;
      // A shift's time is recorded on its card.
      const shift = referenceObjectType === 'SHIFT' ? db.Shift.get(referenceObjectId) : undefined;
      const cardId = shift && cardOf(context, shift)?.id;
      // A timesheet that refers to the object itself comes first; the one of the shift's card is
      // only the fallback.
      const timesheet =
        db.Timesheet.find({ referenceObjectId }) ??
        (cardId && db.Timesheet.find({ referenceObjectId: cardId }));
      return timesheet && visible(context)(timesheet) ? timesheet : null;
    },
  },
  mutations: {
    submitTimesheet: (input, context) => submit(context, create(context, input), 'Submitted the timesheet'),
    draftTimesheet: (input, context) => create(context, input),
    submitDraftTimesheet({ timesheetId }, context) {
      const timesheet = demand(context, timesheetId, 'submit');
      return submit(context, timesheet, 'Submitted the timesheet');
    },
    approveTimesheets({ timesheetIds }, context) {
      // Each one is approved before the next is checked. If two timesheets in one call hold the
      // same eight hours of a person, the first goes through and the second is refused, as 480
      // shared minutes are well over the 30 allowed for rounding.
      return timesheetIds.map((id) => {
        const timesheet = demand(context, id, 'approve');
        mustCountOnce(context, timesheet);
        context.db.Timesheet.update(timesheet, { state: 'APPROVED', approverId: context.me.id });
        settle(context, timesheet);
        addSystemComment(context, 'TIMESHEET', id, 'Approved the timesheet');
        tell(context, timesheet, 'Your timesheet was approved');
        return timesheet;
      });
    },
    rejectTimesheet({ timesheetId }, context) {
      const timesheet = demand(context, timesheetId, 'reject');
      // A rejection settles the hours, too: punches that come later don't replace what was
      // rejected.
      settle(context, timesheet);
      addSystemComment(context, 'TIMESHEET', timesheetId, 'Rejected the timesheet');
      tell(context, timesheet, 'Your timesheet was rejected');
      return context.db.Timesheet.update(timesheet, { state: 'REJECTED', approverId: context.me.id });
    },
    withdrawTimesheet({ timesheetId }, context) {
      const timesheet = demand(context, timesheetId, 'withdraw');
      addSystemComment(context, 'TIMESHEET', timesheetId, 'Withdrew the timesheet');
      // The submission time stays, and lets demand tell payroll later that the timesheet was
      // withdrawn.
      return context.db.Timesheet.update(timesheet, { state: 'DRAFT' });
    },
    roundTimesheet({ timesheetId }, context) {
      const timesheet = demand(context, timesheetId, 'round');
      const before = { ...timesheet };
      // roundedHours gives the same hours back if the rules change nothing or would leave nothing.
      // The card is settled either way.
      context.db.Timesheet.update(timesheet, roundedHours(context, timesheet));
      settle(context, timesheet);
      addSystemComment(
        context,
        'TIMESHEET',
        timesheetId,
        'Rounded the timesheet',
        changesBetween(before, timesheet),
      );
      return timesheet;
    },
    updateTimesheet(input, context) {
      const timesheet = demand(context, input.timesheetId, 'update');
      // The copy still knows the former employee, who is told of the loss after the row names the
      // new one.
      const before = { ...timesheet };
      const changes = change(context, timesheet, input);
      addSystemComment(context, 'TIMESHEET', timesheet.id, 'Updated the timesheet', changes);
      // Nobody has heard of it yet.
      if (!timesheet.submittedAt) return timesheet;
      if (before.employeeId !== timesheet.employeeId) {
        tellOfLoss(context, before);
        tell(context, timesheet, 'A timesheet was entered for you');
      } else if (changes.length > 0) tell(context, timesheet, 'Your timesheet was changed');
      return timesheet;
    },
    resubmitTimesheet(input, context) {
      const timesheet = demand(context, input.timesheetId, 'resubmit');
      // The changes are made while the arguments are evaluated, so submit already checks and
      // reports the new hours.
      return submit(context, timesheet, 'Resubmitted the timesheet', change(context, timesheet, input));
    },
    destroyTimesheet({ timesheetId }, context) {
      const timesheet = demand(context, timesheetId, 'destroy');
      // Without this the card would simply make the timesheet again. Once settled, it does so only
      // if no other submitted or paid timesheet holds these hours.
      settle(context, timesheet);
      context.db.Timesheet.remove(timesheet);
      // A draft that was never submitted disappears without a message.
      if (timesheet.submittedAt) tellOfLoss(context, timesheet);
      return timesheet;
    },
    exportTimesheet({ fromTime, toTime, scheduleId, employeeIds }, context) {
      const { db, me, must, send } = context;
      must.general('Timesheet_Oversee');
      // The period is left out of this filter, because it is applied below to single days and not
      // to whole timesheets.
      const filter = { scheduleIds: scheduleId ? [scheduleId] : undefined, employeeIds };
      const matches = fits(context);
      const isSeen = visible(context);
      /** Whoever has left is paid for what they did until then. */
      const worksHere = (employeeId: string, time: string) =>
        isActive(db, employeeId) || time < (membershipOf(db, employeeId)?.updatedAt ?? '');
      const found = db.Timesheet.list(
        (each) => each.state === 'APPROVED' && matches(filter, each) && isSeen(each),
      );
      const rows = found.sort(newestFirst).flatMap((each) => {
        // Leave can reach beyond the period. Of five days off at 480 minutes with two inside it,
        // the total is 960, while From and To still show the whole leave.
        const hours = hoursOf(context, each).filter(
          (part) => startsIn(part, fromTime, toTime) && worksHere(each.employeeId, part.start),
        );
        if (hours.length === 0) return [];
        return [
          [
            db.User.get(each.employeeId)?.name ?? '',
            ...[each.from, each.to].map((time) => sheetTime(time, each.timezone)),
            breakTime(each.breaks),
            sumOf(hours),
            anySchedule(db, each.scheduleId)?.name ?? '',
            db.Group.get(each.groupId)?.name ?? '',
          ],
        ];
      });
      // The titles must keep the order of the values in the rows above.
      const head = [
        'Employee',
        'From',
        'To',
        'Unpaid breaks (minutes)',
        'Total (minutes)',
        'Schedule',
        'Position',
      ];
      // The first ten characters of an ISO time are its date, which names the file.
      send.export(me, `timesheets-${fromTime.slice(0, 10)}.csv`, spreadsheet([head, ...rows]));
      return true;
    },
  },
  timeCardFinished: (card, context) => timesheetFrom(context, card),
});
