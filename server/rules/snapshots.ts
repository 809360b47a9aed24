/*
 * Answers two queries with numbers for one workspace: what goes on today, and how this week's
 * shifts and the submitted timesheets stand. Both first turn the current instant into a calendar
 * day on the workspace's clock, then pick the rows that fit that day, week or month. Shifts, time
 * cards and leave also pass the predicates that their own rules build for this viewer, so two
 * people may get different numbers.
 */
import { addDays, endOfMonth, startOfWeek } from 'date-fns';
import { CalendarDay } from '#/core/time/CalendarDay';
import { shiftTouches } from '#/rules/shiftTouches';
import { type Context, defineRules, isoTime, startsIn, touches, zoned } from '#server/core';
import type { Shift, ShiftState } from '#server/records';
import { completionOf, visibleAssignments } from './checklists';
import { scopeOf } from './filters';
import { seesLeave } from './leave';
import { seesShift } from './shifts';
import { fitsTimeCard, seesTimeCard } from './time_cards';

function visibleShifts(context: Context, isWanted: (shift: Shift) => boolean): Shift[] {
  const isSeen = seesShift(context);
  // The wish is tested first, so visibility is worked out only for shifts that would count.
  return context.db.Shift.list((shift) => isWanted(shift) && isSeen(shift));
}

const count = (shifts: Shift[], state: ShiftState) => shifts.filter((shift) => shift.state === state).length;

/** The counters of the manager's home: each counts what the list behind it shows. */
export const snapshotRules = defineRules({
  queries: {
    todaySnapshot(_, context) {
      const { db, workspace, now } = context;
      const today = CalendarDay.inZone(new Date(now()), workspace.timezone);
      const here = { now: now(), timezone: workspace.timezone };
      const shifts = visibleShifts(context, (shift) => shiftTouches(shift, today, today, here));
      const isSeen = seesTimeCard(context);
      const isToday = fitsTimeCard(context);
      // Cards matched as unscheduled are added to the shifts' counts below, so that people at work
      // without a shift show up too.
      const unscheduled = db.TimeCard.list(
        (card) => isToday({ unscheduled: true, date: now() }, card) && isSeen(card),
      );
      const isLeaveSeen = seesLeave(context);
      const lists = visibleAssignments(context, {
        fromTime: isoTime(CalendarDay.toWire(today)),
        toTime: isoTime(CalendarDay.toWireEnd(today)),
      });
      // A card that is clocked out but not finished counts as a break. A checklist counts as done
      // only at exactly 100, and `total` includes the done ones.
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
            touches({ start: leave.from, end: leave.to, timezone: leave.timezone }, today, today) &&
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
      // On Wednesday 10 June 2026 the week runs from 8 to 14 June, or from 7 to 13 June if
      // `weekStartsOn` is 0. Any other setting means Monday.
      const [first, last] = [CalendarDay.of(start), CalendarDay.of(addDays(start, 6))];
      // This `timezone` is the shift's own and hides the workspace's. A shift belongs to the week
      // in which it starts, so one that began the night before the first day is left out.
      const shifts = visibleShifts(context, ({ startTime, timezone }) =>
        startsIn({ start: startTime, timezone }, first, last),
      );
      const { keepsPayroll } = scopeOf(context);
      // What begins later isn't pending yet.
      const monthEnd = CalendarDay.of(endOfMonth(today));
      // There is no first day: a timesheet from an earlier month stays pending until its state
      // changes.
      const pending = db.Timesheet.list(
        ({ state, from, timezone }) =>
          state === 'SUBMITTED' && startsIn({ start: from, timezone }, undefined, monthEnd),
      );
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
