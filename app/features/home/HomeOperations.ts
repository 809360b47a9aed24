/*
 * Defines the queries of the home and the variables for its requests. Leave and shift requests
 * come from a single query with two filters, so a caller picks received or sent requests by the
 * variables it passes to the same RequestsNorkQuery.
 */
import {
  ChecklistAssignmentsQuery,
  EmployeeGetStartedStepsQuery,
  RequestsQuery,
  type RequestsQueryVariables,
  ThisWeekSnapshotQuery,
  TodaySnapshotQuery,
  WorkspaceGetStartedStepsQuery,
} from '#/features/home/HomeOperations.generated';
import { LeaveVariables } from '#/features/leave_requests/LeaveRequestsListQuery';
import { ShiftRequestVariables } from '#/features/shift_requests/ShiftRequestsListQuery';
import { NorkQuery } from '#/graphql/NorkQuery';
import { useTodayFilter } from '#/session/useTodayFilter';

/**
 * Passed on so that other modules can take the generated documents from here, next to the queries
 * built on them.
 */
export {
  ChecklistAssignmentsQuery,
  EmployeeGetStartedStepsQuery,
  RequestsQuery,
  ThisWeekSnapshotQuery,
  TodaySnapshotQuery,
  WorkspaceGetStartedStepsQuery,
};

export const WorkspaceGetStartedStepsNorkQuery = NorkQuery.Make({ Query: WorkspaceGetStartedStepsQuery });
export const EmployeeGetStartedStepsNorkQuery = NorkQuery.Make({ Query: EmployeeGetStartedStepsQuery });
export const TodaySnapshotNorkQuery = NorkQuery.Make({ Query: TodaySnapshotQuery });
export const ThisWeekSnapshotNorkQuery = NorkQuery.Make({ Query: ThisWeekSnapshotQuery });
export const ChecklistAssignmentsNorkQuery = NorkQuery.Make({ Query: ChecklistAssignmentsQuery });

/** `items1` is leave, `items2` offers and swaps of shifts. The home shows only their first page. */
export const RequestsNorkQuery = NorkQuery.MakeConnection2({
  Query: RequestsQuery,
  // There is no data before the first answer, hence the optional access in both getters.
  getQueryResult1: (data) => data?.leaveRequests,
  getQueryResult2: (data) => data?.shiftRequests,
  makeFetchMoreVariables: () => undefined,
});

/** What waits for this person's answer. */
export const receivedRequestsVariables = (userId: string): RequestsQueryVariables => ({
  leaveFilter: LeaveVariables.pending(userId).filter,
  shiftRequestFilter: ShiftRequestVariables.pending().filter,
});

/** What this person waits for. */
export const sentRequestsVariables = (userId: string): RequestsQueryVariables => ({
  leaveFilter: LeaveVariables.own(userId, { leaveStates: ['SUBMITTED'] }).filter,
  shiftRequestFilter: ShiftRequestVariables.ownPending(userId).filter,
});

/**
 * Calls a hook, so it must itself be called as one. Today's filter is spread last and would win if
 * it had a key assigneeIds too.
 */
export const useOwnTasksFilter = (userId: string) => ({ assigneeIds: [userId], ...useTodayFilter() });
