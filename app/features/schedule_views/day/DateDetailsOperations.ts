import {
  DateShiftsQuery,
  DestroyShiftsMutation,
} from '#/features/schedule_views/day/DateDetailsOperations.generated';
import { makeFetchMoreVariables } from '#/features/shifts/MyShiftsOperations';
import { NorkMutation } from '#/graphql/NorkMutation';
import { NorkQuery } from '#/graphql/NorkQuery';

/** `items1` is shifts, `items2` leave, `items3` availability, `items4` photos. */
export const DateShiftsNorkQuery = NorkQuery.MakeConnection4({
  Query: DateShiftsQuery,
  getQueryResult1: (data) => data?.shifts,
  getQueryResult2: (data) => data?.leaveRequests,
  getQueryResult3: (data) => data?.availabilities,
  getQueryResult4: (data) => data?.schedulePhotos,
  makeFetchMoreVariables,
});

export const DestroyShiftsNorkMutation = NorkMutation.Make({ Mutation: DestroyShiftsMutation });
