/*
 * Draws one offer or swap as a card: title, state and shift on top, and a row of receivers below.
 * The type of the request is looked up in `kinds`, which gives the title, the page to open and the
 * field that holds the individual requests. Those are sorted by state so that the most telling
 * ones come first, the first four are drawn as avatars, and the rest become a number.
 */
import { StyleSheet, View } from 'react-native';
import { ShiftSummary } from '#/features/shift_requests/ShiftSummary';
import { markColorOf, StateMark } from '#/features/shift_requests/StateMark';
import { TradeCard } from '#/features/shift_requests/TradeCard';
import type { FullShiftRequest } from '#/graphql/fragments/shifts.generated';
import type { User } from '#/graphql/fragments/users.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_AvatarCircle } from '#/ui/images/Nork__UI_AvatarCircle';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';
import { Nork__UI_Label } from '#/ui/status/Nork__UI_Label';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { Footnote } = Nork__UI_Text;

const avatarSize = 36;
const mostReceivers = 4;

/**
 * Ties each type to everything that depends on it. `as const` keeps the field names literal, so
 * that `shiftRequest[kind.requests]` and the route are checked by the compiler.
 */
const kinds = [
  {
    type: 'SHIFT_OFFER',
    title: 'shift_offer_details_screen.title',
    route: 'SHIFT_OFFER_DETAILS_SCREEN',
    requests: 'shiftOfferRequests',
  },
  {
    type: 'SHIFT_SWAP',
    title: 'shift_swap_details_screen.title',
    route: 'SHIFT_SWAP_DETAILS_SCREEN',
    requests: 'shiftSwapRequests',
  },
] as const;

/** After the approved one. A state that this version doesn't know comes before these. */
const order = ['ACCEPTED', 'CANCELED', 'PENDING', 'REFUSED', 'REJECTED'];
/**
 * `indexOf` gives -1 for an unknown state, which is why the approved one needs -2 to stay ahead.
 * PENDING, APPROVED and ACCEPTED rank 2, -2 and 0, and so are drawn as APPROVED, ACCEPTED,
 * PENDING.
 */
const rank = ({ state }: { state: string }) => (state === 'APPROVED' ? -2 : order.indexOf(state));

function Receiver({ receiver, state }: { receiver: User; state: string }) {
  const palette = Theme.useColors();
  // The ring is about the receiver, and rejecting is a manager's doing.
  const color = state === 'REJECTED' ? undefined : markColorOf(state);
  // Without a colour there is neither ring nor badge, but the view keeps its size, so avatars with
  // and without a ring line up.
  return (
    <View style={[styles.ring, color && { backgroundColor: palette[color] }]}>
      <Nork__UI_AvatarCircle size={avatarSize} imageUrl={receiver.avatarUrl} name={receiver.name} />
      {color && <StateMark state={state} style={styles.badge} />}
    </View>
  );
}

function RemainingCount({ count }: { count: number }) {
  const { indigo } = Theme.useColors();
  // The caller subtracts without looking, so three receivers arrive here as -1.
  if (count <= 0) return null;
  return (
    <View style={[styles.count, { backgroundColor: indigo }]}>
      <Footnote color="white">{`+${count}`}</Footnote>
    </View>
  );
}

type Props = { shiftRequest: FullShiftRequest; showsRequester: boolean };

export function RequestCard({ shiftRequest, showsRequester }: Props) {
  const { id, type, state, requester, shift } = shiftRequest;
  // Undefined for a type that isn't in the table. The card then still shows the state and the
  // shift, but has no title, no receivers and nothing to open.
  const kind = kinds.find((one) => one.type === type);
  // Sorting works in place, so it is done on a copy; the array belongs to the query's data.
  // Requests of equal rank keep their order.
  const requests = kind ? [...shiftRequest[kind.requests]].sort((a, b) => rank(a) - rank(b)) : [];
  return (
    <TradeCard onPress={kind && (() => navigate(kind.route, { id }))}>
      <View style={styles.top}>
        {showsRequester && (
          <Nork__UI_AvatarCircle size={avatarSize} imageUrl={requester.avatarUrl} name={requester.name} />
        )}
        <View style={NorkStyles.flex}>
          <View style={styles.title}>
            <Footnote color="secondaryLabel" style={NorkStyles.flex}>
              {kind ? t(kind.title) : ''}
            </Footnote>
            <Nork__UI_Label.ShiftRequestStateLabel state={state} />
          </View>
          <ShiftSummary shift={shift} dimsMarker={!showsRequester} />
        </View>
      </View>
      <Nork__UI_SeparatorLine marginLeft={showsRequester ? 2 * Spacing.s3 + avatarSize : 0} />
      <View style={styles.receivers}>
        <View style={showsRequester && styles.underAvatar}>
          <Nork__UI_Icon.ArrowLeftArrowRightIcon width={16} height={20} fill="tertiaryLabel" stroke="none" />
        </View>
        {requests.slice(0, mostReceivers).map((request) => (
          <Receiver key={request.id} receiver={request.receiver} state={request.state} />
        ))}
        <RemainingCount count={requests.length - mostReceivers} />
      </View>
    </TradeCard>
  );
}

/**
 * Half the size as radius makes a circle. The ring is 38 wide around an avatar of 36, which leaves
 * a rim of 1 on each side.
 */
const disc = (size: number) => ({ ...NorkStyles.center, width: size, height: size, borderRadius: size / 2 });

/**
 * The separator's margin in the card repeats the sizes used here: padding, avatar and gap, that is
 * twice `Spacing.s3` plus 36. It starts where the text does, so these values have to change
 * together.
 */
const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'flex-start', gap: Spacing.s3, padding: Spacing.s3 },
  title: { flexDirection: 'row', alignItems: 'center', gap: Spacing.s2, marginBottom: Spacing.s2 },
  receivers: {
    height: 64,
    flexDirection: 'row',
    alignItems: 'center',
    // So that the number of the others fits on a narrow phone.
    gap: GridMetrics.isNarrow ? Spacing.s2 : Spacing.s3,
    paddingHorizontal: Spacing.s3,
  },
  underAvatar: { width: avatarSize, alignItems: 'center' },
  ring: disc(avatarSize + 2),
  badge: { position: 'absolute', right: -4, bottom: 0 },
  count: disc(avatarSize),
});
