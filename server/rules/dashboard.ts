import { type Context, defineRules, startsIn } from '#server/core';
import type { Shift } from '#server/records';
import type { TimesheetReportFilter } from '#server/schema.generated';
import { hasId, matching } from './filters';
import { activeMembers, scheduleIdsOf } from './members';

type Count = (userId: string) => number;

/** Whoever has the most of something; nobody where nobody has any. */
function most({ db }: Context, scheduleIds: readonly string[] | null | undefined, count: Count) {
  const people = activeMembers(db).filter(
    ({ id }) => !scheduleIds || hasId(scheduleIds, ...scheduleIdsOf(db, id)),
  );
  const ranked = people.map((user) => ({ user, value: count(user.id) })).filter(({ value }) => value > 0);
  return ranked.sort((one, other) => other.value - one.value)[0]?.user ?? null;
}

type Period = { fromTime?: string | null; toTime?: string | null } | null | undefined;

/** The days that somebody was away in a period, on the clock of each request. */
const daysAway = ({ db }: Context, employeeId: string, period: Period, isPaid?: boolean): number =>
  db.LeaveRequest.list({ employeeId })
    .filter(({ state, paid }) => ['APPROVED', 'PROCESSED'].includes(state) && paid === (isPaid ?? paid))
    .flatMap(({ days, timezone }) => days.map((each) => ({ ...each, timezone })))
    .filter(
      ({ date, minutes, timezone }) =>
        minutes > 0 && startsIn({ start: date, timezone }, period?.fromTime, period?.toTime),
    ).length;

export const dashboardRules = defineRules({
  queries: {
    dashboardOverview({ filter }, context) {
      const { db, must } = context;
      must.general('Company_Manage');
      const shifts = db.Shift.list(
        ({ startTime, timezone, scheduleId }) =>
          hasId(filter?.scheduleIds, scheduleId) &&
          startsIn({ start: startTime, timezone }, filter?.fromTime, filter?.toTime),
      );
      const latePunches = db.TimeCardPunch.list(({ warnings }) =>
        warnings.some(({ type }) => type === 'LATE_CLOCKED_IN'),
      );
      const lateCards = new Set(latePunches.map(({ timeCardId }) => db.TimeCard.get(timeCardId)?.shiftId));
      const wasLate = ({ id, state }: Shift) => state === 'LATE' || lateCards.has(id);
      const late = new Set(shifts.filter(wasLate));
      const isAbsent = ({ state }: Shift) => state === 'ABSENT';
      const isDone = ({ state }: Shift) => state === 'FINISHED' || state === 'PROCESSED';
      const count = (userId: string, fits: (shift: Shift) => boolean) =>
        shifts.filter((shift) => shift.assigneeId === userId && fits(shift)).length;
      const champion = (score: Count) => most(context, filter?.scheduleIds, score);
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
    timesheetsReport({ filter }, { db, me }) {
      const matches = matching(
        filter,
        (each: TimesheetReportFilter, sheet: ReturnType<typeof db.Timesheet.list>[0]) =>
          hasId(each.scheduleIds, sheet.scheduleId) &&
          startsIn({ start: sheet.from, timezone: sheet.timezone }, each.fromTime, each.toTime),
      );
      const own = db.Timesheet.list({ employeeId: me.id }).filter(matches);
      const minutes = (wanted: string) =>
        own
          .filter(({ state }) => state === wanted)
          .reduce((sum, { totalDuration }) => sum + totalDuration, 0);
      return { workingHoursApproved: minutes('APPROVED'), workingHoursSubmitted: minutes('SUBMITTED') };
    },
    /** Days of leave, counted for each kind. */
    leaveRequestsReport({ filter }, context) {
      const { db, me } = context;
      const isMine = !filter?.scheduleIds || hasId(filter.scheduleIds, ...scheduleIdsOf(db, me.id));
      const days = (isPaid: boolean) => (isMine ? daysAway(context, me.id, filter, isPaid) : 0);
      return { paidLeaves: days(true), unpaidLeaves: days(false) };
    },
  },
});
