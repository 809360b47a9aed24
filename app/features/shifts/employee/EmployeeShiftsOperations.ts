/*
 * Builds the employee shifts query with the factory that MyShiftsOperations provides.
 */
import { EmployeeShiftsQuery } from '#/features/shifts/employee/EmployeeShiftsOperations.generated';
import { makeScheduleQuery } from '#/features/shifts/MyShiftsOperations';

export const EmployeeShiftsNorkQuery = makeScheduleQuery(EmployeeShiftsQuery);
