/*
 * Picks the company's champions for its managers, and gives each person who asks their own hours
 * and leave days. The overview narrows the shifts by the filter, marks the late ones, then hands
 * scoring functions to `most`, which runs them over the active members and keeps the highest. The
 * two reports take no user id from the request: both work from `me.id`.
 */
import { type Context, defineRules, startsIn } from '#server/core';
import type { Shift } from '#server/records';
import type { TimesheetReportFilter } from '#server/schema.generated';
import { hasId, matching } from './filters';
import { daysAway, isOnLeave } from './leave';
import { activeMembers, scheduleIdsOf } from './members';
import { hoursOf, sumOf } from './timesheets';

type Count = (userId: string) => number;

/** Whoever has the most of something; nobody where nobody has any. */
function most({ db }: Context, scheduleIds: readonly string[] | null | undefined, count: Count) {
  const people = activeMembers(db).filter(
    ({ id }) => !scheduleIds || hasId(scheduleIds, ...scheduleIdsOf(db, id)),
  );
  // A score of zero or less drops out here, so somebody with more failures than finished shifts
  // can't become the most reliable.
  const ranked = people.map((user) => ({ user, value: count(user.id) })).filter(({ value }) => value > 0);
  // The sort is stable: on a tie, whoever comes first in the list of members wins.
  return ranked.sort((one, other) => other.value - one.value)[0]?.user ?? null;
}

export const dashboardRules = defineRules({
  queries: {
    dashboardOverview({ filter }, context) {
      const { db, must } = context;
      must.general('Company_Manage');
      const shifts = db.Shift.list(
        (shift) =>
          hasId(filter?.scheduleIds, shift.scheduleId) &&
          startsIn({ start: shift.startTime, timezone: shift.timezone }, filter?.fromTime, filter?.toTime) &&
          !(shift.state === 'ABSENT' && isOnLeave(context, shift)),
      );
      const latePunches = db.TimeCardPunch.list(({ warnings }) =>
        warnings.some(({ type }) => type === 'LATE_CLOCKED_IN'),
      );
      // A punch whose card is gone or has no shift adds an empty entry, which matches no shift's
      // id.
      const lateCards = new Set(latePunches.map(({ timeCardId }) => db.TimeCard.get(timeCardId)?.shiftId));
      const wasLate = ({ id, state }: Shift) => state === 'LATE' || lateCards.has(id);
      // Holds the shift objects themselves, so it only works for shifts taken from this same list.
      const late = new Set(shifts.filter(wasLate));
      const isAbsent = ({ state }: Shift) => state === 'ABSENT';
      const isDone = ({ state }: Shift) => state === 'FINISHED' || state === 'PROCESSED';
      const count = (userId: string, fits: (shift: Shift) => boolean) =>
        shifts.filter((shift) => shift.assigneeId === userId && fits(shift)).length;
      const champion = (score: Count) => most(context, filter?.scheduleIds, score);
      // With five finished shifts, one of them late, and one absence, the score is 4 - 2 = 2. A
      // late shift is thus missing from the first count and also weighs in the second.
      return {
        mostReliable: champion(
          (id) =>
            count(id, (shift) => isDone(shift) && !late.has(shift)) -
            count(id, (shift) => isAbsent(shift) || late.has(shift)),
        ),
        mostLate: champion((id) => count(id, (shift) => late.has(shift))),
        mostAbsent: champion((id) => count(id, isAbsent)),
        mostLeaveDays: champion((id) => daysAway(context, id, filter)),
      };
    },
    /** Everybody gets their own figures. */
    timesheetsReport({ filter }, context) {
      const { db, me } = context;
      type Hours = ReturnType<typeof hoursOf>[number] & { scheduleId: string | null };
      const matches = matching(
        filter,
        (each: TimesheetReportFilter, hours: Hours) =>
          hasId(each.scheduleIds, hours.scheduleId) && startsIn(hours, each.fromTime, each.toTime),
      );
      // The schedule is known to the sheet and not to its hours, so it is added before the filter
      // sees them.
      const minutes = (state: 'APPROVED' | 'SUBMITTED') =>
        sumOf(
          db.Timesheet.list({ employeeId: me.id, state }).flatMap((sheet) =>
            hoursOf(context, sheet).filter((hours) => matches({ ...hours, scheduleId: sheet.scheduleId })),
          ),
        );
      return { workingHoursApproved: minutes('APPROVED'), workingHoursSubmitted: minutes('SUBMITTED') };
    },
    /** Days of leave, counted for each kind. */
    leaveRequestsReport({ filter }, context) {
      const { db, me } = context;
      // Whoever is in none of the wanted schedules gets zero for both kinds.
      const isMine = !filter?.scheduleIds || hasId(filter.scheduleIds, ...scheduleIdsOf(db, me.id));
      const days = (isPaid: boolean) => (isMine ? daysAway(context, me.id, filter, isPaid) : 0);
      return { paidLeaves: days(true), unpaidLeaves: days(false) };
    },
  },
});
