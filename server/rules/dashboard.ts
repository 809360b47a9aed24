import { type Context, defineRules, touches } from '#server/core';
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

const isWorkday = ({ minutes }: { minutes: number }) => minutes > 0;

export const dashboardRules = defineRules({
  queries: {
    dashboardOverview({ filter }, context) {
      const { db, must } = context;
      must.general('Company_Manage');
      const isTimely = ({
        startTime,
        endTime,
        timezone,
      }: {
        startTime: string;
        endTime: string;
        timezone: string;
      }) => touches({ start: startTime, end: endTime, timezone }, filter?.fromTime, filter?.toTime);
      const shifts = db.Shift.list(isTimely);
      const cards = new Map(db.TimeCard.list().map((card) => [card.shiftId, card]));
      const wasLate = (shiftId: string) =>
        db.TimeCardPunch.list({ timeCardId: cards.get(shiftId)?.id }).some(({ warnings }) =>
          warnings.some(({ type }) => type === 'LATE_CLOCKED_IN'),
        );
      const late = new Set(
        shifts.filter(({ id, state }) => state === 'LATE' || (cards.has(id) && wasLate(id))),
      );
      const of = (userId: string) => shifts.filter(({ assigneeId }) => assigneeId === userId);
      const isDone = (state: string) => state === 'FINISHED' || state === 'PROCESSED';
      return {
        mostReliable: most(context, filter?.scheduleIds, (id) =>
          of(id).reduce(
            (sum, shift) =>
              sum + (late.has(shift) || shift.state === 'ABSENT' ? -1 : Number(isDone(shift.state))),
            0,
          ),
        ),
        mostLate: most(
          context,
          filter?.scheduleIds,
          (id) => of(id).filter((shift) => late.has(shift)).length,
        ),
        mostAbsent: most(
          context,
          filter?.scheduleIds,
          (id) => of(id).filter(({ state }) => state === 'ABSENT').length,
        ),
        mostLeaveDays: most(
          context,
          filter?.scheduleIds,
          (employeeId) =>
            db.LeaveRequest.list({ employeeId })
              .filter(({ state }) => state === 'APPROVED' || state === 'PROCESSED')
              .flatMap(({ days }) => days.filter(isWorkday))
              .filter(({ date }) => touches({ start: date, end: date }, filter?.fromTime, filter?.toTime))
              .length,
        ),
      };
    },
    /** Everybody gets their own figures. */
    timesheetsReport({ filter }, { db, me }) {
      const matches = matching(
        filter,
        (each: TimesheetReportFilter, sheet: ReturnType<typeof db.Timesheet.list>[0]) =>
          hasId(each.scheduleIds, sheet.scheduleId) &&
          touches({ start: sheet.from, end: sheet.to, timezone: sheet.timezone }, each.fromTime, each.toTime),
      );
      const own = db.Timesheet.list({ employeeId: me.id }).filter(matches);
      const minutes = (wanted: string) =>
        own
          .filter(({ state }) => state === wanted)
          .reduce((sum, { totalDuration }) => sum + totalDuration, 0);
      return { workingHoursApproved: minutes('APPROVED'), workingHoursSubmitted: minutes('SUBMITTED') };
    },
    /** Days of leave, counted for each kind. */
    leaveRequestsReport({ filter }, { db, me }) {
      const own = scheduleIdsOf(db, me.id);
      const days = (isPaid: boolean) =>
        db.LeaveRequest.list({ employeeId: me.id, paid: isPaid })
          .filter(({ state }) => state === 'APPROVED' || state === 'PROCESSED')
          .flatMap(({ days: all }) => all.filter(isWorkday))
          .filter(({ date }) => touches({ start: date, end: date }, filter?.fromTime, filter?.toTime)).length;
      if (filter?.scheduleIds && !hasId(filter.scheduleIds, ...own))
        return { paidLeaves: 0, unpaidLeaves: 0 };
      return { paidLeaves: days(true), unpaidLeaves: days(false) };
    },
  },
});
