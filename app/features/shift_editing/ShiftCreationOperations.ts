import {
  CreateShiftBatchMutation,
  CreateShiftMutation,
  EmployeeShiftsQuery,
} from '#/features/shift_editing/ShiftCreationOperations.generated';
import { NorkMutation } from '#/graphql/NorkMutation';
import { NorkQuery } from '#/graphql/NorkQuery';

/** Screens create through `ShiftCreationHooks`, which keeps the lists up to date. */
export const CreateShiftNorkMutation = NorkMutation.Make({ Mutation: CreateShiftMutation });
export const CreateShiftBatchNorkMutation = NorkMutation.Make({ Mutation: CreateShiftBatchMutation });

/** What somebody has on within some hours: `items1` is shifts, `items2` leave, `items3` availability. */
export const EmployeeShiftsNorkQuery = NorkQuery.MakeConnection3({
  Query: EmployeeShiftsQuery,
  getQueryResult1: (data) => data?.shifts,
  getQueryResult2: (data) => data?.leaveRequests,
  getQueryResult3: (data) => data?.availabilities,
  makeFetchMoreVariables: () => undefined,
});
