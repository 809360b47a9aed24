import { EmployeeShiftsQuery } from '#/features/shifts/employee/EmployeeShiftsOperations.generated';
import { makeFetchMoreVariables } from '#/features/shifts/MyShiftsOperations';
import { NorkQuery } from '#/graphql/NorkQuery';

/** `items1` to `items4` are shifts, leave requests, availabilities and schedule photos. */
export const EmployeeShiftsNorkQuery = NorkQuery.MakeConnection4({
  Query: EmployeeShiftsQuery,
  getQueryResult1: (data) => data?.shifts,
  getQueryResult2: (data) => data?.leaveRequests,
  getQueryResult3: (data) => data?.availabilities,
  getQueryResult4: (data) => data?.schedulePhotos,
  makeFetchMoreVariables,
});
