import { addDays, addMonths, startOfMonth, startOfWeek } from 'date-fns';
import { type Context, dayStart, defineRules, isoTime, touches, zoned } from '#server/core';
import type { Shift, ShiftState } from '#server/records';
import { completionOf, visibleAssignments } from './checklists';
import { scopeOf } from './filters';
import { seesLeave } from './leave';
import { periodOf, seesShift } from './shifts';
import { fitsTimeCard, seesTimeCard } from './time_cards';

/** The shifts of a period, as the lists behind the counters show them. */
function shiftsIn(context: Context, from: string, to: string): Shift[] {
  const isSeen = seesShift(context);
  return context.db.Shift.list((shift) => touches(periodOf(context, shift), from, to) && isSeen(shift));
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
      const isSeen = seesTimeCard(context);
      const isToday = fitsTimeCard(context);
      const unscheduled = db.TimeCard.list(
        (card) => isToday({ unscheduled: true, date: now() }, card) && isSeen(card),
      );
      const isLeaveSeen = seesLeave(context);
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
            isLeaveSeen(leave),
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
      const today = zoned(now(), timezone);
      const start = startOfWeek(today, { weekStartsOn });
      const shifts = shiftsIn(context, isoTime(+start), isoTime(+addDays(start, 7) - 1));
      const { keepsPayroll } = scopeOf(context);
      // What begins later isn't pending yet.
      const monthEnd = isoTime(+startOfMonth(addMonths(today, 1)));
      const pending = db.Timesheet.list(({ state, from }) => state === 'SUBMITTED' && from < monthEnd);
      return {
        id: workspace.id,
        scheduledShifts: shifts.length,
        assignedShifts: count(shifts, 'ASSIGNED'),
        openShifts: count(shifts, 'OPENING'),
        unfinishedShifts: count(shifts, 'UNFINISHED'),
        pendingTimesheets: keepsPayroll ? pending.length : 0,
      };
    },
  },
});
