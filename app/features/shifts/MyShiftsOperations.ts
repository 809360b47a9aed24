import {
  ConfirmShiftMutation,
  MyShiftsQuery,
  RejectShiftMutation,
  type ScheduleLists,
} from '#/features/shifts/MyShiftsOperations.generated';
import type { GraphQLDocument } from '#/graphql/GraphQLDocument';
import { NorkMutation } from '#/graphql/NorkMutation';
import { NorkQuery } from '#/graphql/NorkQuery';

/**
 * An accessor for a query of `ScheduleLists`: `items1` to `items4` are shifts, leave requests, availabilities and schedule
 * photos. While one of them has a next page, each is asked from its own end.
 */
export const makeScheduleQuery = <Variables>(Query: GraphQLDocument<ScheduleLists, Variables>) =>
  NorkQuery.MakeConnection4({
    Query,
    getQueryResult1: (data) => data?.shifts,
    getQueryResult2: (data) => data?.leaveRequests,
    getQueryResult3: (data) => data?.availabilities,
    getQueryResult4: (data) => data?.schedulePhotos,
    makeFetchMoreVariables: (shifts, leaves, availabilities, photos, variables) =>
      [shifts, leaves, availabilities, photos].some((page) => page?.hasNextPage)
        ? {
            ...variables,
            shiftAfter: shifts?.endCursor ?? undefined,
            leaveAfter: leaves?.endCursor ?? undefined,
            availabilityAfter: availabilities?.endCursor ?? undefined,
            schedulePhotoAfter: photos?.endCursor ?? undefined,
          }
        : undefined,
  });

export const MyShiftsNorkQuery = makeScheduleQuery(MyShiftsQuery);

export const ConfirmShiftNorkMutation = NorkMutation.Make({ Mutation: ConfirmShiftMutation });
export const RejectShiftNorkMutation = NorkMutation.Make({ Mutation: RejectShiftMutation });
