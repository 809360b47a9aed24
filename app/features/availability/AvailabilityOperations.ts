/*
 * Wraps the generated GraphQL documents in the app's query and mutation helpers, so that whoever
 * needs an operation shares one object for it. The list is made as a connection, the two other
 * queries as plain ones.
 */
import {
  AvailabilityQuery,
  CreateAvailabilityMutation,
  DestroyAvailabilityMutation,
  MyAvailabilitiesQuery,
  ShiftTemplatesQuery,
  UpdateAvailabilityMutation,
} from '#/features/availability/AvailabilityOperations.generated';
import { NorkMutation } from '#/graphql/NorkMutation';
import { NorkQuery } from '#/graphql/NorkQuery';

export const MyAvailabilitiesNorkQuery = NorkQuery.MakeConnection({ Query: MyAvailabilitiesQuery });
export const AvailabilityNorkQuery = NorkQuery.Make({ Query: AvailabilityQuery });
export const ShiftTemplatesNorkQuery = NorkQuery.Make({ Query: ShiftTemplatesQuery });

/** Screens change entries through `AvailabilityHooks`, which keeps the lists up to date. */
export const CreateAvailabilityNorkMutation = NorkMutation.Make({ Mutation: CreateAvailabilityMutation });
export const UpdateAvailabilityNorkMutation = NorkMutation.Make({ Mutation: UpdateAvailabilityMutation });
/**
 * `AvailabilityHooks` sends the entry's id and, optionally, a `recurrenceEditType` for how much of
 * a series goes.
 */
export const DestroyAvailabilityNorkMutation = NorkMutation.Make({ Mutation: DestroyAvailabilityMutation });
