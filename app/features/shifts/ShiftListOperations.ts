/*
 * Wraps the generated shift list query as a connection, for lists of shifts.
 */
import { ShiftsQuery } from '#/features/shifts/ShiftListOperations.generated';
import { NorkQuery } from '#/graphql/NorkQuery';

export { ShiftsQuery };

export const ShiftsNorkQuery = NorkQuery.MakeConnection({ Query: ShiftsQuery });
