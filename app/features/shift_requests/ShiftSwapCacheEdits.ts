/*
 * Provides the approve, cancel and destroy mutations for shift swaps, each with a cache update
 * that passes the outcome to `ShiftRequestLists`. Approving also passes the current user's id,
 * because the pending list leaves out that user's own requests.
 */
import { ShiftRequestLists } from '#/features/shift_requests/ShiftRequestLists';
import {
  ApproveShiftSwapRequestNorkMutation,
  CancelShiftSwapNorkMutation,
  DestroyShiftSwapNorkMutation,
} from '#/features/shift_requests/ShiftSwapOperations';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';

function useApproveShiftSwapRequest() {
  const me = CurrentUserHooks.useCurrentUser();
  return ApproveShiftSwapRequestNorkMutation.use({
    update: (cache, data) =>
      ShiftRequestLists.approved(cache, data.approveShiftSwapRequest?.result?.shiftSwap, me.id),
  });
}

const useCancelShiftSwap = () =>
  CancelShiftSwapNorkMutation.use({
    update: (cache, data) => ShiftRequestLists.follow(cache, data.cancelShiftSwap?.result),
  });

const useDestroyShiftSwap = () =>
  DestroyShiftSwapNorkMutation.use({
    // The swap to remove is known from the mutation's input; its answer isn't read.
    update: (cache, _, { input }) => ShiftRequestLists.remove(cache, input.shiftSwapId),
  });

export const ShiftSwapCacheEdits = { useApproveShiftSwapRequest, useCancelShiftSwap, useDestroyShiftSwap };
