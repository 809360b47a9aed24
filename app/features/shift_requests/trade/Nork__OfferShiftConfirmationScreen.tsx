/*
 * Confirms an offer: it lists the chosen receivers and sends one mutation with the shift's id and
 * all of theirs. `Confirmation` decides when to send and what follows.
 */
import { ReceiverSection } from '#/features/shift_requests/ReceiverSection';
import { Confirmation } from '#/features/shift_requests/trade/Confirmation';
import { OfferShiftNorkMutation } from '#/features/shift_requests/trade/TradeOperations';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { Nork__UI_UserRow } from '#/ui/lists/Nork__UI_UserRow';

export function Nork__OfferShiftConfirmationScreen() {
  const { shift, receivers } = useRouteParams<'OFFER_SHIFT_CONFIRMATION_SCREEN'>();
  const [offerShift, sending] = OfferShiftNorkMutation.use();
  // The route carries whole users, since the rows need names and pictures, but the server gets
  // just the ids. Three receivers make three ids and a `count` of 3.
  const input = { shiftId: shift.id, receiverIds: receivers.map(({ id }) => id) };
  return (
    <Confirmation
      kind="offer"
      shift={shift}
      count={receivers.length}
      sending={sending}
      send={(outcomes) => offerShift({ variables: { input }, ...outcomes })}
    >
      <ReceiverSection>
        {receivers.map(({ id, name, avatarUrl }) => (
          <Nork__UI_UserRow key={id} name={name} avatarUrl={avatarUrl} showAccessory={false} />
        ))}
      </ReceiverSection>
    </Confirmation>
  );
}
