/*
 * Turns the generated day query and deletion mutation into objects with a `use` hook.
 */
import {
  DateShiftsQuery,
  DestroyShiftsMutation,
} from '#/features/schedule_views/day/DateDetailsOperations.generated';
import { makeScheduleQuery } from '#/features/shifts/MyShiftsOperations';
import { NorkMutation } from '#/graphql/NorkMutation';

/**
 * The day hook reads four lists from its result, `items1` to `items4`.
 */
export const DateShiftsNorkQuery = makeScheduleQuery(DateShiftsQuery);

export const DestroyShiftsNorkMutation = NorkMutation.Make({ Mutation: DestroyShiftsMutation });
