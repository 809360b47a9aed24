import { addDays, startOfWeek } from 'date-fns';
import { type Context, dayStart, defineRules, isoTime, touches, zoned } from '#server/core';
import type { Shift, ShiftState } from '#server/records';
import { completionOf, visibleAssignments } from './checklists';
import { scopeOf } from './filters';

/** The shifts that I manage and that touch a period. */
function shiftsIn({ db, ...context }: Context, from: string, to: string): Shift[] {
  const { manages } = scopeOf({ db, ...context });
  return db.Shift.list(
    ({ startTime, endTime, timezone, scheduleId }) =>
      touches({ start: startTime, end: endTime, timezone }, from, to) && manages(scheduleId),
  );
}

const count = (shifts: Shift[], state: ShiftState) => shifts.filter((shift) => shift.state === state).length;

/** The counters of the manager's home: each counts what the list behind it shows. */
export const snapshotRules = defineRules({
  queries: {
    todaySnapshot(_, context) {
      const { db, workspace, now } = context;
      const from = dayStart(now(), workspace.timezone);
      const to = dayStart(now(), workspace.timezone, 1);
      const shifts = shiftsIn(context, from, to);
      const { managesPerson } = scopeOf(context);
      const unscheduled = db.TimeCard.list(
        ({ shiftId, creatorId, startTime }) =>
          !shiftId && startTime !== null && startTime >= from && managesPerson(creatorId),
      );
      const lists = visibleAssignments(context, { fromTime: from, toTime: to });
      return {
        id: workspace.id,
        currentlyClockedIn:
          count(shifts, 'ON_SHIFT') + unscheduled.filter(({ state }) => state === 'CLOCKED_IN').length,
        currentlyOnBreak:
          count(shifts, 'ON_BREAK') + unscheduled.filter(({ state }) => state === 'CLOCKED_OUT').length,
        currentlyLate: count(shifts, 'LATE'),
        timeOffs: db.LeaveRequest.list(
          (leave) =>
            leave.state === 'APPROVED' &&
            touches({ start: leave.from, end: leave.to, timezone: leave.timezone }, from, to) &&
            managesPerson(leave.employeeId),
        ).length,
        checklistAssignments: {
          done: lists.filter((assignment) => completionOf(context, assignment) === 100).length,
          total: lists.length,
        },
      };
    },
    thisWeekSnapshot(_, context) {
      const { db, workspace, now } = context;
      const { timezone, settings } = workspace;
      const weekStartsOn = settings.weekStartsOn === 0 ? 0 : 1;
      const start = startOfWeek(zoned(now(), timezone), { weekStartsOn });
      const shifts = shiftsIn(context, isoTime(+start), isoTime(+addDays(start, 7)));
      const { keepsPayroll } = scopeOf(context);
      return {
        id: workspace.id,
        scheduledShifts: shifts.length,
        assignedShifts: count(shifts, 'ASSIGNED'),
        openShifts: count(shifts, 'OPENING'),
        unfinishedShifts: count(shifts, 'UNFINISHED'),
        pendingTimesheets: keepsPayroll ? db.Timesheet.list({ state: 'SUBMITTED' }).length : 0,
      };
    },
  },
});
