/*
 * Shows one shift offer with a row for each request made to a receiver. The screen loads the offer
 * by the id from the route and hands the query to `TradePage`, together with a function that draws
 * the rows from the loaded offer. Each row asks `useAnswer` whether there is something to press,
 * and falls back to a label for the state of the request.
 */
import { StyleSheet, View } from 'react-native';
import { Nork__ShiftOfferDetailsScreen_HeaderRightButton } from '#/features/shift_requests/details/Nork__ShiftOfferDetailsScreen_HeaderRightButton';
import { TradePage } from '#/features/shift_requests/details/TradePage';
import { type Answer, useAnswer } from '#/features/shift_requests/details/useAnswer';
import { ReceiverSection } from '#/features/shift_requests/ReceiverSection';
import {
  AcceptShiftOfferRequestNorkMutation,
  ApproveShiftOfferRequestNorkMutation,
  ShiftOfferNorkQuery,
} from '#/features/shift_requests/ShiftOfferOperations';
import type { FullShiftOffer, FullShiftOfferRequest } from '#/graphql/fragments/shifts.generated';
import { type PlainTextKey, t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useHeader } from '#/navigation/api/useHeader';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_UserRow } from '#/ui/lists/Nork__UI_UserRow';
import { Nork__UI_Label } from '#/ui/status/Nork__UI_Label';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme, type ThemePalette } from '#/ui/theme/Theme';

/**
 * Each entry holds a translation key and the name of a palette colour, which is looked up at
 * render time so that the label follows the theme. A state that isn't listed gets no label.
 */
const labels: Partial<Record<string, readonly [PlainTextKey, keyof ThemePalette]>> = {
  APPROVED: ['approved', 'green'],
  REFUSED: ['refused', 'red'],
  REJECTED: ['rejected', 'red'],
  ACCEPTED: ['awaiting_approval', 'indigo'],
  PENDING: ['shift_offer_details_screen.not_accepted_yet', 'secondaryLabel'],
};

/**
 * Takes the object from `useAnswer` as its props, so the text, the loading state and the action
 * stay together.
 */
function AnswerButton({ text, loading, onPress }: Answer) {
  const { indigo, white } = Theme.useColors();
  return (
    <Nork__UI_Button.RectButton
      containerStyle={styles.pill}
      style={[styles.button, { backgroundColor: indigo }]}
      loading={loading}
      loadingColor={white}
      onPress={onPress}
    >
      <Nork__UI_Text.Headline color="white">{text}</Nork__UI_Text.Headline>
    </Nork__UI_Button.RectButton>
  );
}

type ItemProps = {
  shiftOfferRequest: FullShiftOfferRequest;
  shiftOffer: FullShiftOffer;
};

function ShiftOfferRequestItem({ shiftOfferRequest, shiftOffer }: ItemProps) {
  const { id, state, receiver } = shiftOfferRequest;
  const palette = Theme.useColors();
  // The hooks in this call run for each row, even if the offer is canceled, since React needs the
  // same hooks in the same order on each render. Whether the answer is shown is decided in
  // `renderOutcome`.
  const answer = useAnswer({
    kind: 'offer',
    input: { shiftOfferRequestId: id },
    can: PolicyHooks.useNorkShiftOfferRequestPolicy(shiftOfferRequest),
    shifts: [shiftOffer.shift],
    accept: AcceptShiftOfferRequestNorkMutation.use(),
    approve: ApproveShiftOfferRequestNorkMutation.use(),
  });

  // The order matters. A canceled offer hides whatever state its requests still have, and an
  // available answer comes before the label: an ACCEPTED request shows its button if there is one,
  // and "awaiting_approval" if not.
  function renderOutcome() {
    if (shiftOffer.state === 'CANCELED') return <Nork__UI_Label.ShiftRequestStateLabel state="CANCELED" />;
    if (answer) return <AnswerButton {...answer} />;
    const label = labels[state];
    return label && <Nork__UI_Label text={t(label[0])} color={palette[label[1]]} />;
  }

  // Only an approved request leads on to the shift, so only its row gets the chevron and the
  // touchable container.
  const isApproved = state === 'APPROVED';
  const row = (
    <GridLayout.Row style={styles.row}>
      <View style={NorkStyles.flex}>
        <Nork__UI_UserRow name={receiver.name} avatarUrl={receiver.avatarUrl} fluid showAccessory={false} />
      </View>
      {renderOutcome()}
      {isApproved && <Nork__UI_Icon.RightChevron width={8} height={14} fill="separator" stroke="none" />}
    </GridLayout.Row>
  );
  if (!isApproved) return row;
  return (
    <Nork__UI_TouchableContainer
      touchableType="highlight"
      onPress={() => navigate.push('SHIFT_DETAILS_SCREEN', { id: shiftOffer.shift.id })}
    >
      {row}
    </Nork__UI_TouchableContainer>
  );
}

/**
 * Sorts approved requests first, accepted ones next and the rest last. As `sort` is stable, equals
 * keep their order: PENDING, APPROVED, ACCEPTED, REFUSED rank 2, 0, 1, 2 and come out as APPROVED,
 * ACCEPTED, PENDING, REFUSED.
 */
const rank = ({ state }: FullShiftOfferRequest) => (state === 'APPROVED' ? 0 : state === 'ACCEPTED' ? 1 : 2);

/**
 * The requests are copied before sorting, because `sort` works in place and the array belongs to
 * the query's result.
 */
export function Nork__ShiftOfferDetailsScreen() {
  const { id } = useRouteParams<'SHIFT_OFFER_DETAILS_SCREEN'>();
  const query = ShiftOfferNorkQuery.use({ id });
  // The button needs a loaded offer, so `right` stays empty until the query has an item.
  useHeader({
    right: query.item && <Nork__ShiftOfferDetailsScreen_HeaderRightButton shiftOffer={query.item} />,
  });
  return (
    <TradePage kind="offer" query={query}>
      {(shiftOffer) => (
        <ReceiverSection>
          {[...shiftOffer.shiftOfferRequests]
            .sort((a, b) => rank(a) - rank(b))
            .map((request) => (
              <ShiftOfferRequestItem key={request.id} shiftOfferRequest={request} shiftOffer={shiftOffer} />
            ))}
        </ReceiverSection>
      )}
    </TradePage>
  );
}

/**
 * The radius of 22 is half the button's height of 44, which gives it round ends; change both
 * together.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: Spacing.s2 },
  pill: { borderRadius: 22 },
  button: { height: 44, minWidth: 100, paddingHorizontal: Spacing.s4 },
});
