/*
 * Supplies the shared `RequesterMenu` with what is particular to an offer: its id as the mutation
 * input, the policy for it, and the mutations to destroy or cancel it. The offer must already be
 * loaded.
 */
import { RequesterMenu } from '#/features/shift_requests/details/RequesterMenu';
import {
  CancelShiftOfferNorkMutation,
  DestroyShiftOfferNorkMutation,
} from '#/features/shift_requests/ShiftOfferOperations';
import type { FullShiftOffer } from '#/graphql/fragments/shifts.generated';
import { PolicyHooks } from '#/session/PolicyHooks';

type Props = { shiftOffer: FullShiftOffer };

export function Nork__ShiftOfferDetailsScreen_HeaderRightButton({ shiftOffer }: Props) {
  return (
    <RequesterMenu
      kind="offer"
      input={{ shiftOfferId: shiftOffer.id }}
      can={PolicyHooks.useNorkShiftOfferPolicy(shiftOffer)}
      destroy={DestroyShiftOfferNorkMutation.use()}
      cancel={CancelShiftOfferNorkMutation.use()}
    />
  );
}
