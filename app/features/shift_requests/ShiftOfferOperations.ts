/*
 * Wraps the generated operations for shift offers into one query and four mutations, which
 * components call through `use`. `ShiftOfferCacheEdits` adds a cache update to the approve, cancel
 * and destroy mutations, while the details screen and its header button use them without options.
 */
import {
  AcceptShiftOfferRequestMutation,
  ApproveShiftOfferRequestMutation,
  CancelShiftOfferMutation,
  DestroyShiftOfferMutation,
  ShiftOfferQuery,
} from '#/features/shift_requests/ShiftOfferOperations.generated';
import { NorkMutation } from '#/graphql/NorkMutation';
import { NorkQuery } from '#/graphql/NorkQuery';

export const ShiftOfferNorkQuery = NorkQuery.Make({ Query: ShiftOfferQuery });

export const AcceptShiftOfferRequestNorkMutation = NorkMutation.Make({
  Mutation: AcceptShiftOfferRequestMutation,
});
export const ApproveShiftOfferRequestNorkMutation = NorkMutation.Make({
  Mutation: ApproveShiftOfferRequestMutation,
});
export const CancelShiftOfferNorkMutation = NorkMutation.Make({ Mutation: CancelShiftOfferMutation });
export const DestroyShiftOfferNorkMutation = NorkMutation.Make({ Mutation: DestroyShiftOfferMutation });
