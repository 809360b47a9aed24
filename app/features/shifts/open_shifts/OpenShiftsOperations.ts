/*
 * Wraps the generated query for open shifts as a connection, which `useOpenShifts` reads.
 */
import { OpenShiftsQuery } from '#/features/shifts/open_shifts/OpenShiftsOperations.generated';
import { NorkQuery } from '#/graphql/NorkQuery';

export const OpenShiftsNorkQuery = NorkQuery.MakeConnection({ Query: OpenShiftsQuery });
