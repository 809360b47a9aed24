/*
 * Wraps the generated operations for shift swaps into one query and four mutations, which
 * components call through `use`. The approve, cancel and destroy mutations get their cache updates
 * in `ShiftSwapCacheEdits`, whereas accepting has none there.
 */
import {
  AcceptShiftSwapRequestMutation,
  ApproveShiftSwapRequestMutation,
  CancelShiftSwapMutation,
  DestroyShiftSwapMutation,
  ShiftSwapQuery,
} from '#/features/shift_requests/ShiftSwapOperations.generated';
import { NorkMutation } from '#/graphql/NorkMutation';
import { NorkQuery } from '#/graphql/NorkQuery';

export const ShiftSwapNorkQuery = NorkQuery.Make({ Query: ShiftSwapQuery });

export const AcceptShiftSwapRequestNorkMutation = NorkMutation.Make({
  Mutation: AcceptShiftSwapRequestMutation,
});
export const ApproveShiftSwapRequestNorkMutation = NorkMutation.Make({
  Mutation: ApproveShiftSwapRequestMutation,
});
export const CancelShiftSwapNorkMutation = NorkMutation.Make({ Mutation: CancelShiftSwapMutation });
export const DestroyShiftSwapNorkMutation = NorkMutation.Make({ Mutation: DestroyShiftSwapMutation });
