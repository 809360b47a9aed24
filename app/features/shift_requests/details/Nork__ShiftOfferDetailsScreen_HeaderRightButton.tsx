import { RequesterMenu } from '#/features/shift_requests/details/RequesterMenu';
import { ShiftOfferCacheEdits } from '#/features/shift_requests/ShiftOfferCacheEdits';
import type { FullShiftOffer } from '#/graphql/fragments/shifts.generated';
import { PolicyHooks } from '#/session/PolicyHooks';

type Props = { shiftOffer: FullShiftOffer; onRefused: () => void };

export function Nork__ShiftOfferDetailsScreen_HeaderRightButton({ shiftOffer, onRefused }: Props) {
  return (
    <RequesterMenu
      kind="offer"
      input={{ shiftOfferId: shiftOffer.id }}
      can={PolicyHooks.useNorkShiftOfferPolicy(shiftOffer)}
      destroy={ShiftOfferCacheEdits.useDestroyShiftOffer()}
      cancel={ShiftOfferCacheEdits.useCancelShiftOffer()}
      onRefused={onRefused}
    />
  );
}
