/*
 * Provides the approve, cancel and destroy mutations for shift offers, each with a cache update
 * that passes the outcome to `ShiftRequestLists`. Approving also passes the current user's id,
 * because the pending list leaves out that user's own requests.
 */
import {
  ApproveShiftOfferRequestNorkMutation,
  CancelShiftOfferNorkMutation,
  DestroyShiftOfferNorkMutation,
} from '#/features/shift_requests/ShiftOfferOperations';
import { ShiftRequestLists } from '#/features/shift_requests/ShiftRequestLists';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';

function useApproveShiftOfferRequest() {
  const me = CurrentUserHooks.useCurrentUser();
  return ApproveShiftOfferRequestNorkMutation.use({
    update: (cache, data) =>
      ShiftRequestLists.approved(cache, data.approveShiftOfferRequest?.result?.shiftOffer, me.id),
  });
}

const useCancelShiftOffer = () =>
  CancelShiftOfferNorkMutation.use({
    update: (cache, data) => ShiftRequestLists.follow(cache, data.cancelShiftOffer?.result),
  });

const useDestroyShiftOffer = () =>
  DestroyShiftOfferNorkMutation.use({
    // The id comes from the input of the mutation, so nothing in the answer is needed.
    update: (cache, _, { input }) => ShiftRequestLists.remove(cache, input.shiftOfferId),
  });

export const ShiftOfferCacheEdits = {
  useApproveShiftOfferRequest,
  useCancelShiftOffer,
  useDestroyShiftOffer,
};
