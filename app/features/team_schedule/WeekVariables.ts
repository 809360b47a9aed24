import { addDays } from 'date-fns';
import type { SchedulingState } from '#/core/store/SchedulingSlice';
import type { Week } from '#/core/time/WeekMonth';
import { wholeDays } from '#/core/time/wholeDays';
import type { FullSchedule } from '#/graphql/fragments/schedules.generated';

type WeekScope = {
  scheduleId?: string;
  /** Absent while the schedule is not loaded. */
  members?: FullSchedule['schedulesUsers'];
  filter?: SchedulingState['filter'];
};

/**
 * The variables of all that a week of the scheduler loads. They name calendar days, so they are the same in every
 * time zone, and one day more on each side, since a record belongs to the week by its own zone.
 */
function of(week: Week, { scheduleId, members, filter }: WeekScope) {
  const period = wholeDays(addDays(week, -1), addDays(week, 7));
  const scheduleIds = scheduleId === undefined ? undefined : [scheduleId];
  // "NULL" is nobody.
  const employeeIds = members && [...members.map(({ user }) => user.id).sort(), 'NULL'];
  const groupIds = filter?.group && [filter.group.id];
  return {
    // Everybody's: also who isn't a member can have a shift here.
    shifts: {
      filter: { scheduleIds, groupIds, shiftStates: filter?.shiftStates, ...period },
      first: 21 * (members?.length ?? 0) + 35,
    },
    weekSchedule: {
      leaveFilter: { leaveStates: ['APPROVED' as const], employeeIds, scheduleIds, ...period },
      availabilityFilter: { employeeIds, scheduleIds, original: false, ...period },
      schedulePhotoFilter: { scheduleId, ...period },
    },
    calendarEvents: { filter: { scheduleIds, ...period } },
  };
}

export const WeekVariables = { of };
