/*
 * Holds the list queries for leave and builds the filters they are called with. Building the
 * variables in one place gives screens that want the same list equal variables.
 */
import type { TeamLeaveFilter } from '#/core/store/ListFilterSlice';
import {
  LeaveRequestsQuery,
  MyLeaveRequestsQuery,
} from '#/features/leave_requests/LeaveRequestsListQuery.generated';
import { NorkQuery } from '#/graphql/NorkQuery';
import type { LeaveFilter } from '#/graphql/schema.generated';

export const LeaveRequestsNorkQuery = NorkQuery.MakeConnection({ Query: LeaveRequestsQuery });
export const MyLeaveRequestsNorkQuery = NorkQuery.MakeConnection({ Query: MyLeaveRequestsQuery });

type Variables = { filter: LeaveFilter };

/**
 * Turns the picked employee and schedules into ids. One that isn't picked stays undefined rather
 * than becoming an empty list. `approverIds` comes after the spread, so nothing in the filter can
 * replace it.
 */
function filtered(approverId: string, { employee, schedules, ...rest }: TeamLeaveFilter): Variables {
  return {
    filter: {
      ...rest,
      approverIds: [approverId],
      employeeIds: employee && [employee.id],
      scheduleIds: schedules?.map(({ id }) => id),
    },
  };
}

const all = (approverId: string) => filtered(approverId, {});

const pending = (approverId: string) => filtered(approverId, { leaveStates: ['SUBMITTED'] });

/**
 * The user's id comes last and wins over any `employeeIds` in the filter: `own('a', { employeeIds:
 * ['b'] })` asks for 'a'.
 */
const own = (userId: string, filter?: LeaveFilter): Variables => ({
  filter: { ...filter, employeeIds: [userId] },
});

/** The leave in somebody's schedule. */
const granted = (userId: string, { fromTime, toTime }: Pick<LeaveFilter, 'fromTime' | 'toTime'>) =>
  own(userId, { leaveStates: ['APPROVED'], fromTime, toTime });

/** The variables of the lists of leave. The Pending tab, the home screen and the count in the menu share `pending(me)`. */
export const LeaveVariables = { pending, all, filtered, own, granted };
