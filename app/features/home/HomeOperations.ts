import { endOfDay, startOfDay } from 'date-fns';
import {
  ChecklistAssignmentsQuery,
  type ChecklistAssignmentsQueryVariables,
  EmployeeGetStartedStepsQuery,
  RequestsQuery,
  type RequestsQueryVariables,
  ThisWeekSnapshotQuery,
  TodaySnapshotQuery,
  WorkspaceGetStartedStepsQuery,
} from '#/features/home/HomeOperations.generated';
import { GraphQLScalars } from '#/graphql/GraphQLScalars';
import { NorkQuery } from '#/graphql/NorkQuery';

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
  getQueryResult1: (data) => data?.leaveRequests,
  getQueryResult2: (data) => data?.shiftRequests,
  makeFetchMoreVariables: () => undefined,
});

/** What waits for this person's answer. */
export const receivedRequestsVariables = (userId: string): RequestsQueryVariables => ({
  leaveFilter: { leaveStates: ['SUBMITTED'], approverIds: [userId] },
  shiftRequestFilter: { shiftRequestStates: ['PENDING', 'ACCEPTED'], excludeSelfCreated: true },
});

/** What this person waits for. */
export const sentRequestsVariables = (userId: string): RequestsQueryVariables => ({
  leaveFilter: { leaveStates: ['SUBMITTED'], employeeIds: [userId] },
  shiftRequestFilter: { shiftRequestStates: ['PENDING', 'ACCEPTED'], creatorIds: [userId] },
});

export function todayChecklistsVariables(userId: string, today: Date): ChecklistAssignmentsQueryVariables {
  const { serialize } = GraphQLScalars.ISO8601DateTime;
  return {
    filter: {
      assigneeIds: [userId],
      fromTime: serialize(startOfDay(today)),
      toTime: serialize(endOfDay(today)),
    },
  };
}
