/*
 * Shows the offers and swaps connected with a shift, oldest first, each as a row that opens its
 * details. Requests made for this shift and approved swaps that targeted it arrive as two lists,
 * are merged into one, and are then told apart again by a property that only the swaps of the
 * second list have.
 */
import { useMemo } from 'react';
import { DetailRow } from '#/features/shifts/details/DetailRow';
import type { FullShift, FullShiftSwapRequest, ShiftRequest } from '#/graphql/fragments/shifts.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';

/**
 * Each request type selects a group of translations and the screen to open.
 */
const kinds = {
  SHIFT_SWAP: { texts: 'shift_swap_state', route: 'SHIFT_SWAP_DETAILS_SCREEN' },
  SHIFT_OFFER: { texts: 'shift_offer_state', route: 'SHIFT_OFFER_DETAILS_SCREEN' },
} as const;

const states = ['approved', 'refused', 'rejected', 'accepted', 'pending'] as const;

function RequestRow({ text, onPress }: { text: string; onPress: () => void }) {
  return (
    <DetailRow
      line="above"
      icon={<Nork__UI_Icon.ArrowLeftArrowRightIcon width={20} height={20} fill="gray" stroke="none" />}
      onPress={onPress}
    >
      <Nork__UI_Text.Body color="secondaryLabel">{text}</Nork__UI_Text.Body>
    </DetailRow>
  );
}

/** An offer or a swap of this shift. */
function ShiftRequestInformation({
  shiftRequest: { id, type, state, requester },
}: {
  /**
   * For type SHIFT_OFFER and state REFUSED the key becomes
   * shift_details_screen.shift_offer_state.refused.
   */
  shiftRequest: ShiftRequest;
}) {
  // The type is checked at run time because it may be one this table does not list. Object.hasOwn
  // ignores inherited names, which makes the cast sound.
  const kind = Object.hasOwn(kinds, type) ? kinds[type as keyof typeof kinds] : undefined;
  // Yields undefined for a state without a translation; the text is then empty.
  const known = states.find((each) => each === state.toLowerCase());
  return (
    <RequestRow
      text={
        kind && known
          ? t(`shift_details_screen.${kind.texts}.${known}`, { requesterName: requester.name })
          : ''
      }
      onPress={() => kind && navigate(kind.route, { id })}
    />
  );
}

/** A swap in which this shift was given in return. */
function SwappedRequestInformation({ swapRequest }: { swapRequest: FullShiftSwapRequest }) {
  // The wording is fixed to approved, since only approved swaps are in this list, and it names the
  // receiver.
  return (
    <RequestRow
      text={t('shift_details_screen.shift_swap_state.approved', { requesterName: swapRequest.receiver.name })}
      onPress={() => navigate('SHIFT_SWAP_DETAILS_SCREEN', { id: swapRequest.shiftSwap.id })}
    />
  );
}

/**
 * Spreading into a new array keeps sort from reordering the shift's own data. Canceled requests
 * are dropped before sorting, and the result is recomputed only when one of the two lists changes.
 */
function Rows({ shift: { shiftRequests, approvedTargetedShiftSwapRequests } }: { shift: FullShift }) {
  const requests = useMemo(
    () =>
      [...shiftRequests, ...approvedTargetedShiftSwapRequests]
        .filter(({ state }) => state !== 'CANCELED')
        .sort((a, b) => +a.createdAt - +b.createdAt),
    [shiftRequests, approvedTargetedShiftSwapRequests],
  );
  // The "in" check narrows the union, so each component receives its own request type. With no
  // requests the array is empty and nothing is rendered.
  return requests.map((request) =>
    'shiftSwap' in request ? (
      <SwappedRequestInformation key={request.id} swapRequest={request} />
    ) : (
      <ShiftRequestInformation key={request.id} shiftRequest={request} />
    ),
  );
}

export const RequestRows = Object.assign(Rows, { ShiftRequestInformation, SwappedRequestInformation });
