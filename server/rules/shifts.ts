/*
 * Holds the rules for shifts: who sees them, and how they are created, changed, published, copied
 * and deleted. A mutation that works on existing shifts by id first looks them up through
 * seesShift. A change is then written into the stored record itself, so a copy is taken beforehand
 * wherever old and new have to be compared. From there settle hands the shift to somebody or lets
 * it follow its new times, and tellOfChanges gets pairs of before and after. Repeating shifts are
 * planned only as far as a query or a copy needs them, which is why planSeries runs before the
 * lists are read.
 */
import { shiftTouches } from '#/rules/shiftTouches';
import {
  addMinutes,
  type Context,
  defineRules,
  isoTime,
  newId,
  page,
  refuse,
  wallClock,
  withoutAbsent,
} from '#server/core';
import type { Shift } from '#server/records';
import type { CreateShiftInput, ShiftFilter } from '#server/schema.generated';
import { hasId, hasState, matching, scopeOf } from './filters';
import { positionId } from './groups';
import { activeMembers, plannersOf } from './members';
import { notify } from './messages';
import { onNewClock } from './moveClocks';
import { isRule } from './recurrence';
import {
  cardShownWith,
  followClock,
  followClocks,
  followNewTimes,
  handOver,
  isStarted,
  isWaiting,
  removeShift,
} from './shiftClock';
import { hoursOf, type ShiftChange, tellOfChanges } from './shiftNews';
import {
  byStart,
  changeSeries,
  endSeries,
  inScope,
  plannedStarts,
  planSeries,
  repeated,
  seriesOf,
  startSeries,
} from './shiftSeries';
import { askAgain, closeTrades } from './shiftTrades';

/**
 * Managers see everything in their schedules, others what is published in theirs: all of it, or only their own and
 * open shifts where the workspace keeps schedules private.
 */
export function seesShift(context: Context): (shift: Shift) => boolean {
  // The scope is worked out once here, and the returned test can then run over a whole list.
  const { me, workspace } = context;
  const { manages, belongsTo, keepsPayroll } = scopeOf(context);
  return ({ scheduleId, state, assigneeId }) => {
    // The order of these tests matters. A draft stays hidden even from the person it is assigned
    // to, unless they manage the schedule, because the state is looked at before the assignee.
    if (manages(scheduleId)) return true;
    if (state === 'DRAFT') return false;
    // Whoever keeps payroll sees what is published in any schedule, whether they belong to it or
    // not.
    if (assigneeId === me.id || keepsPayroll) return true;
    return belongsTo(scheduleId) && (!assigneeId || !workspace.settings.privateScheduling);
  };
}

export function findShift(context: Context, id: string): Shift {
  const shift = context.db.Shift.get(id);
  // A shift that exists but is hidden gets the same answer as one that doesn't exist.
  if (!shift || !seesShift(context)(shift)) throw refuse('record_not_found');
  return shift;
}

/** A shift of one's own. It may have been given to somebody else a moment ago. */
export function findOwnShift(context: Context, id: string): Shift {
  const shift = findShift(context, id);
  // The lookup above has already succeeded, so this refusal only reaches people who may see the
  // shift.
  if (shift.assigneeId === context.me.id) return shift;
  throw refuse('not_authorized', 'This shift isn’t yours any more');
}

const fits =
  (context: Context) =>
  (filter: ShiftFilter, shift: Shift): boolean =>
    hasId(filter.scheduleIds, shift.scheduleId) &&
    hasId(filter.groupIds, shift.groupId) &&
    hasId(filter.userIds, shift.assigneeId) &&
    hasState(filter.shiftStates, shift.state) &&
    shiftTouches(shift, filter.fromTime, filter.toTime, {
      now: context.now(),
      timezone: context.workspace.timezone,
    });

/** What the inputs of shifts say, checked. */
function readShift(context: Context, input: Partial<CreateShiftInput>, before?: Shift): Partial<Shift> {
  const { db } = context;
  // An update may name only one of the two times, so the missing one comes from the stored shift.
  // Moving just the end of a shift from 10:00 to 14:00 to 09:00 is therefore refused. Equal times
  // are refused too.
  const startTime = input.startTime ?? before?.startTime ?? '';
  const endTime = input.endTime ?? before?.endTime ?? '';
  if (endTime <= startTime) throw refuse('invalid', 'The shift must end after it starts', 'endTime');
  if ((input.breakDuration ?? 0) < 0)
    throw refuse('invalid', 'A break can’t be shorter than nothing', 'breakDuration');
  const { assigneeId, jobSiteId, recurrenceRule } = input;
  // Only a new assignee has to be an active member. A shift that still belongs to somebody who has
  // left can be edited as long as its assignee stays the same.
  const isNew = assigneeId && assigneeId !== before?.assigneeId;
  if (isNew && !activeMembers(db).some(({ id }) => id === assigneeId)) {
    throw refuse('record_not_found', 'This employee is no longer a member', 'assigneeId');
  }
  if (jobSiteId && !db.JobSite.get(jobSiteId)) throw refuse('record_not_found', undefined, 'jobSiteId');
  if (recurrenceRule && !isRule(recurrenceRule)) {
    throw refuse('invalid', 'The rule of repetition can’t be read', 'recurrenceRule');
  }
  // In these fields undefined means that the input didn't mention it, and null that it is to be
  // emptied: endType NONE and an emptied note become null. The assignee and the rule of repetition
  // are checked above but left out here, because settle and the series functions deal with them.
  return {
    startTime: input.startTime,
    endTime: input.endTime,
    timezone: input.timezone,
    breakDuration: input.breakDuration,
    endType: input.endType === 'NONE' ? null : (input.endType ?? undefined),
    jobSiteId,
    groupId: positionId(context, input.groupId),
    color: input.color,
    note: input.note === undefined ? undefined : input.note || null,
    requireClaimApproval: input.requireClaimApproval ?? undefined,
  };
}

/**
 * The number of copies is left to the mutation, since createShift adds exactly one shift per call.
 */
type NewShift = Omit<CreateShiftInput, 'numOfCopies'>;

function createShift(context: Context, given: NewShift): Shift {
  const { db, me, must } = context;
  const input = onNewClock(context, given);
  const schedule = db.Schedule.get(input.scheduleId);
  if (!schedule)
    throw refuse(
      'record_not_found',
      input.scheduleId ? 'This schedule was deleted' : 'Choose a schedule first',
      'scheduleId',
    );
  must.general('Shift_Manage', schedule.id);
  const { startTime, endTime, timezone, breakDuration, assigneeId = null } = input;
  // The spread order carries meaning. The nulls come first as defaults, and withoutAbsent keeps
  // undefined fields from overwriting them. What follows the spread can't be changed by the
  // optional fields, so a new shift starts as a draft even when it has an assignee.
  const shift = db.Shift.add({
    endType: null,
    note: null,
    color: null,
    jobSiteId: null,
    groupId: null,
    requireClaimApproval: false,
    ...withoutAbsent(readShift(context, input)),
    startTime,
    endTime,
    timezone,
    breakDuration,
    assigneeId,
    state: 'DRAFT',
    systemNote: null,
    requesterId: me.id,
    scheduleId: schedule.id,
    recurrenceId: null,
    clientId: null,
  });
  const group = db.Group.get(shift.groupId);
  // The position gains the assignee only on request, and only once: somebody already in the list
  // isn't added again.
  if (input.addGroupToAssignee && group && assigneeId && !group.userIds.includes(assigneeId)) {
    db.Group.update(group, { userIds: [...group.userIds, assigneeId] });
  }
  if (input.saveAsTemplate) db.ShiftTemplate.add({ startTime, endTime, timezone, scheduleId: schedule.id });
  return shift;
}

function publish(context: Context, shift: Shift, isConfirmed: boolean): Shift {
  const { db, must } = context;
  // The permission is checked before the early return, so a shift that is already published still
  // refuses those who may not manage it.
  must.general('Shift_Manage', shift.scheduleId);
  // Asked again after a lost answer, or published by somebody else meanwhile.
  if (shift.state !== 'DRAFT') return shift;
  // Without an assignee the shift becomes OPENING whatever isConfirmed says. With one it is
  // CONFIRMED at once, or ASSIGNED while the answer is awaited.
  const assigned = isConfirmed ? 'CONFIRMED' : 'ASSIGNED';
  return followClock(context, db.Shift.update(shift, { state: shift.assigneeId ? assigned : 'OPENING' }));
}

/**
 * Milliseconds. It is counted on wall clock values, where each day has 24 hours, so a change to
 * summer time doesn't shift the weeks.
 */
const day = 24 * 60 * 60_000;

/** What the clock shows as the week begins that somebody chose: they send the first midnight on their own clock. */
function weekStart({ workspace }: Context, midnight: string): number {
  // Twelve hours are added so that the date survives a difference between the two clocks. If the
  // workspace is nine hours behind the sender, the midnight sent is 15:00 of the day before there,
  // and twelve hours later it is 03:00 on the chosen date.
  const noon = wallClock(addMinutes(midnight, 12 * 60), workspace.timezone);
  // Days since the week began, from 0 to 6. With weeks from Monday (1), a Wednesday gives (3 - 1 +
  // 7) % 7 = 2 and a Sunday (0 - 1 + 7) % 7 = 6. Adding 7 keeps the remainder from going negative.
  const past = (new Date(noon).getUTCDay() - workspace.settings.weekStartsOn + 7) % 7;
  return (Math.floor(noon / day) - past) * day;
}

function change(context: Context, shift: Shift, given: Partial<CreateShiftInput>): Partial<Shift> {
  const { db, must } = context;
  const input = onNewClock(context, given, shift);
  const fields = readShift(context, input, shift);
  if (input.scheduleId && input.scheduleId !== shift.scheduleId) {
    if (!db.Schedule.get(input.scheduleId)) throw refuse('record_not_found', undefined, 'scheduleId');
    // Moving a shift needs the right to manage the schedule it goes to. The right to change the
    // shift itself is checked by the callers.
    must.general('Shift_Manage', input.scheduleId);
    fields.scheduleId = input.scheduleId;
  }
  // This writes into the record the caller holds, so whoever needs the old values must copy them
  // first. The fields are returned so that the rest of a series can get the same change.
  db.Shift.update(shift, fields);
  return fields;
}

/** Whoever asked first for an open shift that needs no approval any more, and may still have it. */
function firstClaimer({ db, may }: Context, shift: Shift): string | undefined {
  // Nobody is picked while approval is still required; the requests then stay as they are.
  if (shift.requireClaimApproval || !may.shift(shift, 'claim')) return undefined;
  const { id: shiftId, scheduleId } = shift;
  const planners = plannersOf(db, scheduleId);
  const claimers = db.ShiftClaimRequest.list({ shiftId, state: 'PENDING' }).map((each) => each.requesterId);
  // A request may outlast the membership, so those who neither plan this schedule nor belong to it
  // any more are passed over. The first one left in the order of the list gets the shift.
  return claimers.find((userId) => planners.includes(userId) || db.ScheduleUser.find({ scheduleId, userId }));
}

/** After a change: the shift goes to whom it was given, or follows the clock with its new times. */
function settle(
  context: Context,
  shift: Shift,
  { assigneeId, isMoved }: { assigneeId: string | null | undefined; isMoved: boolean },
): void {
  const { db } = context;
  // Here undefined means that the assignee wasn't mentioned, while null takes the shift away from
  // whoever has it. Both null and a new id go through handOver, and the steps for new times below
  // are then skipped.
  if (assigneeId !== undefined && assigneeId !== shift.assigneeId) {
    handOver(context, shift, assigneeId);
    return;
  }
  const claimer = firstClaimer(context, shift);
  if (claimer) {
    handOver(context, shift, claimer);
    // They asked for other hours than these.
    if (isMoved) db.Shift.update(shift, { state: 'ASSIGNED' });
    return;
  }
  if (isMoved) {
    // Who can't come at one time may come at another.
    if (shift.state === 'REJECTED') db.Shift.update(shift, { state: 'ASSIGNED' });
    askAgain(context, shift);
  }
  followNewTimes(context, shift);
}

const hasNewTimes = (before: Shift, { startTime, endTime }: Shift): boolean =>
  before.startTime !== startTime || before.endTime !== endTime;

/** Deletes shifts, and gives them as they were. */
function remove(context: Context, shifts: readonly Shift[]): Shift[] {
  // The copies are made before anything is removed, as both the news and the answer need the
  // shifts as they were. In the pairs below, undefined stands for a shift that is gone.
  const before = shifts.map((shift) => ({ ...shift }));
  for (const shift of shifts) removeShift(context, shift);
  tellOfChanges(
    context,
    before.map((shift) => [shift, undefined]),
  );
  return before;
}

export const shiftRules = defineRules({
  types: {
    Shift: {
      timeCard: (shift, context) => cardShownWith(context, shift),
      shiftPartners(shift, context) {
        const isSeen = seesShift(context);
        // Partners are shifts whose hours overlap, and merely touching isn't enough: beside 09:00
        // to 13:00, one from 12:00 counts and one from 13:00 doesn't.
        return context.db.Shift.list(
          (other) =>
            other.id !== shift.id &&
            other.scheduleId === shift.scheduleId &&
            other.startTime < shift.endTime &&
            other.endTime > shift.startTime &&
            !['DRAFT', 'REJECTED', 'ABSENT'].includes(other.state) &&
            isSeen(other),
        ).sort(byStart);
      },
    },
  },
  queries: {
    shifts({ filter, ...paging }, context) {
      // The end may stand in the filter itself or in one of its alternatives, and the latest of
      // them decides how far to plan. Planning has to come before the list below, or repeated
      // shifts not yet planned would be absent from the page.
      const ends = [filter, ...(filter?._or ?? [])].flatMap((each) => each?.toTime ?? []);
      planSeries(context, ends.sort().at(-1));
      const isSeen = seesShift(context);
      const matches = matching(filter, fits(context));
      return page(context.db.Shift.list((shift) => matches(shift) && isSeen(shift)).sort(byStart), paging);
    },
    shift({ id }, context) {
      const shift = context.db.Shift.get(id);
      // A query answers null for a missing or hidden shift, where the mutations refuse through
      // findShift.
      return shift && seesShift(context)(shift) ? shift : null;
    },
  },
  mutations: {
    createShift({ numOfCopies, recurrenceRule, ...input }, context) {
      const shift = createShift(context, input);
      // Kept between 0 and 100 and counted on top of the first shift, so 3 makes four shifts. The
      // copies never save a template, and only the first shift starts the series.
      const copies = Math.min(Math.max(numOfCopies ?? 0, 0), 100);
      for (let copy = 0; copy < copies; copy += 1) createShift(context, { ...input, saveAsTemplate: false });
      if (recurrenceRule) startSeries(context, shift, checkedRule(recurrenceRule));
      return shift;
    },
    createShiftBatch({ assignees, recurrenceRule, ...input }, context) {
      // Rows marked _destroy are dropped before the rest are numbered, so the template comes from
      // the first row that remains. What a row says wins over the shared input.
      const shifts = assignees
        .filter(({ _destroy }) => !_destroy)
        .map(({ id: _id, _destroy, ...row }, index) => {
          const shift = createShift(context, {
            ...input,
            ...row,
            saveAsTemplate: index === 0 && input.saveAsTemplate,
          });
          if (recurrenceRule) startSeries(context, shift, checkedRule(recurrenceRule));
          return shift;
        });
      return { __typename: 'ShiftBatch', id: newId(), shifts };
    },
    updateShift({ shiftId, recurrenceEditType, recurrenceRule, ...input }, context) {
      const shift = findShift(context, shiftId);
      context.must.shift(shift, 'update');
      const { assigneeId, ...given } = input as Partial<CreateShiftInput>;
      // Once somebody has clocked in, only a change of assignee is refused; an input that names
      // the same assignee still passes.
      if (assigneeId !== undefined && assigneeId !== shift.assigneeId && isStarted(context, shift)) {
        throw refuse('invalid_action', 'Somebody has clocked in to this shift already', 'assigneeId');
      }
      // Both copies have to be taken before change, which overwrites the record. From here on,
      // shift holds the new values and before the old ones.
      const before = { ...shift };
      const series = inScope(context, shift, recurrenceEditType).map((each) => ({ ...each }));
      const fields = { ...change(context, shift, { ...given, assigneeId, recurrenceRule }), assigneeId };
      const settled = { assigneeId, isMoved: hasNewTimes(before, shift) };
      settle(context, shift, settled);
      const others = changeSeries(context, shift, before, fields, recurrenceRule, recurrenceEditType);
      // The other shifts of the series get the same assignee, and count as moved exactly when the
      // chosen one did.
      for (const other of others) settle(context, other, settled);
      tellOfChanges(
        context,
        series.map((each) => [each, context.db.Shift.get(each.id)]),
      );
      return shift;
    },
    reassignShift({ shiftId, ...input }, context) {
      const shift = findShift(context, shiftId);
      context.must.shift(shift, 'reassign');
      const before = { ...shift };
      // An assignee that isn't mentioned becomes the present one, so settle sees no handover and
      // goes on to the new times. Unlike updateShift, this touches a single shift and leaves its
      // series alone.
      const { assigneeId = shift.assigneeId } = input;
      change(context, shift, input as Partial<CreateShiftInput>);
      settle(context, shift, { assigneeId, isMoved: hasNewTimes(before, shift) });
      tellOfChanges(context, [[before, shift]]);
      return shift;
    },
    publishShifts({ shiftIds, publishShiftType }, context) {
      // A repeated id is published and told of once. All shifts are looked up before the first is
      // published, so an unknown id stops the call before anything changes.
      const shifts = [...new Set(shiftIds)].map((id) => findShift(context, id));
      const changes = shifts.map((shift): ShiftChange => {
        const before = { ...shift };
        return [before, publish(context, shift, publishShiftType !== 'NOTIFY_AND_REQUIRE_CONFIRMATION')];
      });
      if (publishShiftType !== 'NO_NOTIFY') tellOfChanges(context, changes);
      return shifts;
    },
    copyShifts({ scheduleId, states, fromWeek, toWeek }, context) {
      const { db, me, must } = context;
      must.general('Shift_Manage', scheduleId ?? undefined);
      if (!scheduleId) throw refuse('invalid', 'Choose a schedule', 'scheduleId');
      const target = weekStart(context, toWeek);
      const source = fromWeek ? weekStart(context, fromWeek) : target - 7 * day;
      if (source === target) throw refuse('invalid', 'Choose two different weeks', 'toWeek');
      // Both weeks must be filled with their repeated shifts before they are compared. The weeks
      // are wall clock values but are used as points in time here, so an eighth day covers the
      // difference between clocks.
      planSeries(context, isoTime(source + 8 * day));
      planSeries(context, isoTime(target + 8 * day));
      // Which week a shift belongs to is decided on its own clock.
      const isIn = (week: number, { startTime, timezone }: Pick<Shift, 'startTime' | 'timezone'>) => {
        // The start alone decides, from the first midnight up to but not including the one seven
        // days later. A shift that runs overnight into the next week still belongs to the week it
        // starts in.
        const start = wallClock(startTime, timezone);
        return start >= week && start < week + 7 * day;
      };
      // Shifts of all schedules are kept here, so a person who already works the same hours in
      // another one isn't given a second shift.
      const planned = db.Shift.list((shift) => isIn(target, shift));
      // A series goes on by itself, and what was deleted of it stays away.
      const goOn = new Set(
        db.Recurrence.list((recurrence) => plannedStarts(recurrence).some((each) => isIn(target, each))).map(
          ({ id, continues }) => continues ?? id,
        ),
      );
      const found = db.Shift.list(
        (shift) =>
          shift.scheduleId === scheduleId &&
          isIn(source, shift) &&
          hasState(states, shift.state) &&
          !goOn.has(seriesOf(context, shift) ?? ''),
      );
      for (const shift of found) {
        // Both weeks begin on whole days, so the distance is a whole number: 7 for the following
        // week, and negative when the target lies earlier.
        const copy = repeated(context, shift, (target - source) / day);
        // Nobody works the same hours twice, and an open shift is for as many as it was.
        const keys = ['startTime', 'endTime', 'assigneeId'] as const;
        const same = copy.assigneeId ? keys : ([...keys, 'scheduleId', 'jobSiteId', 'groupId'] as const);
        // Each match is used up by the splice below. With three equal open shifts in the source
        // week and one in the target, the first finds its match and the other two are added, so
        // copying the same weeks again doesn't double them.
        const index = planned.findIndex((each) => same.every((key) => each[key] === copy[key]));
        if (index < 0) db.Shift.add({ ...copy, requesterId: me.id });
        else planned.splice(index, 1);
      }
      return true;
    },
    confirmShift({ shiftId }, context) {
      const shift = findOwnShift(context, shiftId);
      // Asked again after a lost answer.
      if (isWaiting(shift)) return shift;
      context.must.shift(shift, 'confirm');
      return followClock(context, context.db.Shift.update(shift, { state: 'CONFIRMED' }));
    },
    rejectShift({ shiftId }, context) {
      const shift = findOwnShift(context, shiftId);
      // The early return also means that the planners aren't notified a second time.
      if (shift.state === 'REJECTED') return shift;
      // Whoever could give a confirmed shift away can also hand it back.
      if (!context.may.shift(shift, 'trade')) context.must.shift(shift, 'reject');
      context.db.Shift.update(shift, { state: 'REJECTED' });
      closeTrades(context, shiftId);
      notify(context, plannersOf(context.db, shift.scheduleId), {
        title: `${context.me.name} can’t work`,
        text: hoursOf(shift),
        path: `shifts/${shift.id}`,
        by: context.me.id,
      });
      return shift;
    },
    destroyShift({ shiftId, recurrenceEditType }, context) {
      const shift = findShift(context, shiftId);
      // The chosen shift must be deletable or the call fails, while others in the series that may
      // not be deleted are left out silently.
      context.must.shift(shift, 'destroy');
      // The rest of a series goes only as far as the same person may delete it.
      const doomed = inScope(context, shift, recurrenceEditType).filter(
        (each) => each === shift || context.may.shift(each, 'destroy'),
      );
      if (recurrenceEditType && recurrenceEditType !== 'THIS') endSeries(context, shift);
      // The answer is found by id because remove returns copies, not the records themselves.
      return remove(context, doomed).find(({ id }) => id === shiftId);
    },
    destroyShifts({ shiftIds }, context) {
      const shifts = [...new Set(shiftIds)].map((id) => findShift(context, id));
      // All permissions are checked before the first removal, so one refusal leaves the whole
      // selection in place.
      for (const shift of shifts) context.must.shift(shift, 'destroy');
      return remove(context, shifts);
    },
  },
  tick(context) {
    followClocks(context);
  },
});

/**
 * For createShift and createShiftBatch, which take the rule out of the input before readShift
 * could check it. An update keeps it in and is checked there.
 */
function checkedRule(rrule: string): string {
  if (!isRule(rrule)) throw refuse('invalid', 'The rule of repetition can’t be read', 'recurrenceRule');
  return rrule;
}
