/*
 * Shows one shift swap with a card for each shift that it asks for in return. The screen loads the
 * swap by the id from the route and hands the query to `TradePage`, together with a function that
 * draws the cards. Each card shows the colleague's shift and a sentence on the state of the
 * request, and gets a bar with a button if `useAnswer` offers an action. Pressing elsewhere on the
 * card opens the target shift.
 */
import { StyleSheet, View } from 'react-native';
import { Nork__ShiftSwapDetailsScreen_HeaderRightButton } from '#/features/shift_requests/details/Nork__ShiftSwapDetailsScreen_HeaderRightButton';
import { TradePage } from '#/features/shift_requests/details/TradePage';
import { useAnswer } from '#/features/shift_requests/details/useAnswer';
import {
  AcceptShiftSwapRequestNorkMutation,
  ApproveShiftSwapRequestNorkMutation,
  ShiftSwapNorkQuery,
} from '#/features/shift_requests/ShiftSwapOperations';
import { StateMark } from '#/features/shift_requests/StateMark';
import { TargetShiftItem } from '#/features/shift_requests/TargetShiftItem';
import { TradeCard } from '#/features/shift_requests/TradeCard';
import type { FullShiftSwap, FullShiftSwapRequest } from '#/graphql/fragments/shifts.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useHeader } from '#/navigation/api/useHeader';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_RowItem } from '#/ui/lists/Nork__UI_RowItem';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { Body, Headline } = Nork__UI_Text;

/**
 * Shared by the status row, the empty strip in the card and the button laid over that strip. The
 * last two must have the same height, or the button would cover part of the status.
 */
const barHeight = 54;
const texts = 'shift_swap_details_screen.status_description';

/**
 * Puts the state of a request into words, naming the receiver for what the receiver does and the
 * approver for an approval or a rejection. The approver may be absent, which leaves the name
 * empty. An unknown state gives an empty text.
 */
function describe({ state, receiver, approver }: FullShiftSwapRequest): string {
  switch (state) {
    case 'APPROVED':
      return t(`${texts}.approved`, { approverName: approver?.name ?? '' });
    case 'REFUSED':
      return t(`${texts}.refused`, { refuserName: receiver.name });
    case 'REJECTED':
      return t(`${texts}.rejected`, { rejecterName: approver?.name ?? '' });
    case 'ACCEPTED':
      return t(`${texts}.accepted`, { accepterName: receiver.name });
    case 'PENDING':
      return t(`${texts}.pending`, { accepterName: receiver.name });
    case 'CANCELED':
      return t('canceled');
    default:
      return '';
  }
}

type ItemProps = { shiftSwapRequest: FullShiftSwapRequest; shiftSwap: FullShiftSwap };

function ShiftSwapRequestItem({ shiftSwapRequest, shiftSwap }: ItemProps) {
  const { id, state, receiver, targetShift } = shiftSwapRequest;
  const { systemGroupedBackground, indigo } = Theme.useColors();
  // A canceled swap overrides the state of its requests: the status says so and the button goes,
  // even if `useAnswer` still returns something.
  const isCanceled = shiftSwap.state === 'CANCELED';
  // Both shifts are passed, the one given away and the one asked for, as a swap moves both; an
  // offer passes just one. The call stands before any condition because it runs hooks.
  const answer = useAnswer({
    kind: 'swap',
    input: { shiftSwapRequestId: id },
    can: PolicyHooks.useNorkShiftSwapRequestPolicy(shiftSwapRequest),
    shifts: [shiftSwap.shift, targetShift],
    accept: AcceptShiftSwapRequestNorkMutation.use(),
    approve: ApproveShiftSwapRequestNorkMutation.use(),
  });
  // TypeScript remembers the check on `answer` in this constant, so `answer.loading` can be read
  // below without another test. That works only while both are `const`.
  const hasBar = answer !== undefined && !isCanceled;
  return (
    <View style={styles.item}>
      <TradeCard flat onPress={() => navigate.push('SHIFT_DETAILS_SCREEN', { id: targetShift.id })}>
        <TargetShiftItem shift={targetShift} employee={receiver} />
        <Nork__UI_RowItem
          hasSeparator={false}
          containerStyle={styles.status}
          renderLeftIcon={() => <StateMark state={state} />}
          renderBody={() => (
            <Body color="secondaryLabel">{isCanceled ? t('canceled') : describe(shiftSwapRequest)}</Body>
          )}
        />
        {hasBar && <View style={{ height: barHeight, backgroundColor: systemGroupedBackground }} />}
      </TradeCard>
      {/* Over the card, which is a button itself. */}
      {hasBar && (
        <View style={styles.answer}>
          <Nork__UI_Button.TextButton
            style={styles.button}
            loading={answer.loading}
            loadingColor={indigo}
            onPress={answer.onPress}
          >
            <StateMark state="ACCEPTED" style={styles.mark} />
            <Headline color="indigo">{answer.text}</Headline>
          </Nork__UI_Button.TextButton>
        </View>
      )}
    </View>
  );
}

/**
 * The requests appear in the order in which the query returns them; unlike those of an offer, they
 * aren't ranked by state.
 */
export function Nork__ShiftSwapDetailsScreen() {
  const { id } = useRouteParams<'SHIFT_SWAP_DETAILS_SCREEN'>();
  const query = ShiftSwapNorkQuery.use({ id });
  // Until the swap is loaded there is no item to build the menu from, and the header has no
  // button.
  useHeader({
    right: query.item && <Nork__ShiftSwapDetailsScreen_HeaderRightButton shiftSwap={query.item} />,
  });
  return (
    <TradePage kind="swap" query={query}>
      {(shiftSwap) =>
        shiftSwap.shiftSwapRequests.map((request) => (
          <ShiftSwapRequestItem key={request.id} shiftSwapRequest={request} shiftSwap={shiftSwap} />
        ))
      }
    </TradePage>
  );
}

/**
 * `answer` is placed against the item, not the card. The card is inset by
 * `GridMetrics.marginSize`, so `right` adds that margin to the padding. `bottom: 0` meets the
 * card's lower edge because `marginBottom` lies outside the item's box.
 */
const styles = StyleSheet.create({
  item: { marginBottom: Spacing.s5 },
  status: { minHeight: barHeight, alignItems: 'center', paddingVertical: Spacing.s2 },
  answer: { position: 'absolute', right: GridMetrics.marginSize + Spacing.s4, bottom: 0 },
  button: { height: barHeight, flexDirection: 'row' },
  mark: { marginRight: Spacing.s2 },
});
