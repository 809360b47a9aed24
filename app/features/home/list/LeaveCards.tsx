/*
 * Draws the two leave request cards of the home list, one for a request waiting for this user's
 * answer and one for a request this user sent. Both take a single `leaveRequest`, open its details
 * when the card is pressed, and leave the dates and hours to `Period`, so the two cannot differ in
 * how they show time. The received card also carries `ApproveButton`, which passes the record to
 * `useRecordChange` and runs the approval from its own press. Nothing is kept in state here beyond
 * what those hooks hold.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '#/core/AnalyticEvents';
import { Analytics } from '#/core/Analytics';
import { DateFormat } from '#/core/time/DateFormat';
import { TimeFormatHooks } from '#/core/time/TimeFormatHooks';
import { ZonedTime } from '#/core/time/ZonedTime';
import { useRecordChange } from '#/features/approvals/useRecordChange';
import { LeaveHooks } from '#/features/leave_requests/LeaveHooks';
import { TradeCard } from '#/features/shift_requests/TradeCard';
import type { LeaveRequest } from '#/graphql/Fragments';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_AvatarCircle } from '#/ui/images/Nork__UI_AvatarCircle';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { Body, Footnote, Headline } = Nork__UI_Text;

const avatarSize = 36;
/**
 * Where the text beside the avatar begins: the row's left padding, the avatar's 36 and the gap
 * after it. The reason and the line above it use the same inset, so they stay aligned with the
 * title when the avatar's size changes.
 */
const bodyInset = avatarSize + 2 * Spacing.s3;
/**
 * Shared by the empty strip at the foot of the received card and by the approve button's wrapper
 * laid over it. If the two heights differed, the button would reach over the text or sit off the
 * strip's centre.
 */
const bottomHeight = 54;
const texts = 'home_screen.shifts_and_requests';

type Props = { leaveRequest: LeaveRequest };

const open = ({ id }: LeaveRequest) => navigate('LEAVE_DETAILS_SCREEN', { id });

/** On the request's own clock, and with its last day: two weeks must not be approved as one day. */
function Period({ leaveRequest: { from, to, allDay, timezone } }: Props) {
  const formatTime = TimeFormatHooks.useFormatHourMin();
  const start = ZonedTime.utcToZonedTime(from, timezone);
  const end = ZonedTime.utcToZonedTime(to, timezone);
  // The days are compared after the change of zone, as the date can differ there: 22:30 UTC on 3
  // June is already 4 June two hours further east. A set drops the second label when both are
  // equal and keeps insertion order, so one day gives a single label and 3 to 14 June gives two,
  // start first. With two labels each goes through `unbroken` before they are joined.
  const days = new Set([start, end].map((date) => DateFormat.formatShortDate(date)));
  return (
    <>
      <Headline>
        {[...days].map((day) => (days.size > 1 ? DateFormat.unbroken(day) : day)).join(' - ')}
      </Headline>
      <Body>{allDay ? t('all_day') : `${formatTime(start)} - ${formatTime(end)}`}</Body>
    </>
  );
}

function ApproveButton({ leaveRequest }: Props) {
  const { indigo, white } = Theme.useColors();
  const input = { leaveIds: [leaveRequest.id] };
  // The approval hook and its input are set up while rendering, and the press does no more than
  // call `run`. The analytics event hangs on the success callback, so a press alone is not counted
  // as an approval.
  const { run, loading } = useRecordChange('approve', leaveRequest, LeaveHooks.useApproveLeaves(), input, {
    question: 'leaves_screen.approve_confirmation',
    onSuccess: () => Analytics.logEvent(AnalyticEvents.approveLeaveRequestSuccess),
  });
  return (
    <View style={styles.approveButtonWrapper}>
      <Nork__UI_Button
        onPress={() => run()}
        loading={loading}
        loadingColor={white}
        hitSlop={{ top: 4, bottom: 4 }}
        style={[styles.approveButton, { backgroundColor: indigo }]}
      >
        <Nork__UI_Icon.Checkmark width={12} height={12} fill="white" stroke="none" />
        <Headline color="white" style={styles.approveText}>
          {t('approve')}
        </Headline>
      </Nork__UI_Button>
    </View>
  );
}

/** The button lies over the card, which is a button itself. */
function ReceivedLeaveRequest({ leaveRequest }: Props) {
  // A missing or empty reason drops both the line and the text. The `!!` matters for an empty
  // string, which would otherwise be handed to React Native as bare text outside a text component.
  const { requester, reason } = leaveRequest;
  const { systemGroupedBackground } = Theme.useColors();
  return (
    <View>
      <TradeCard onPress={() => open(leaveRequest)}>
        <View style={styles.requester}>
          <Nork__UI_AvatarCircle size={avatarSize} imageUrl={requester.avatarUrl} name={requester.name} />
          <View style={[NorkStyles.flex, styles.lines]}>
            <Body>{t(`${texts}.received_leave_request.title`, { employeeName: requester.name })}</Body>
            <Period leaveRequest={leaveRequest} />
          </View>
        </View>
        {!!reason && (
          <>
            <Nork__UI_SeparatorLine marginLeft={bodyInset} />
            <Body color="secondaryLabel" style={styles.reason}>
              {reason}
            </Body>
          </>
        )}
        <View style={{ height: bottomHeight, backgroundColor: systemGroupedBackground }} />
      </TradeCard>
      <ApproveButton leaveRequest={leaveRequest} />
    </View>
  );
}

function SentLeaveRequest({ leaveRequest }: Props) {
  // A request may have no approver, or one without a name; the sentence then gets an empty string
  // instead of undefined.
  const approverName = leaveRequest.approver?.name ?? '';
  return (
    <TradeCard onPress={() => open(leaveRequest)}>
      <View style={[styles.padded, styles.lines]}>
        <Footnote>{t(`${texts}.sent_leave_request.title`)}</Footnote>
        <Period leaveRequest={leaveRequest} />
      </View>
      <Nork__UI_SeparatorLine marginLeft={0} />
      <View style={[styles.padded, styles.awaiting]}>
        <Nork__UI_Icon.ArrowTurnDownRightIcon width={18} height={16} fill="secondaryLabel" stroke="none" />
        <Body color="secondaryLabel" style={NorkStyles.flex}>
          {t(`${texts}.sent_leave_request.content`, { approverName })}
        </Body>
      </View>
    </TradeCard>
  );
}

/**
 * The wrapper is taken out of the flow and pinned to the bottom right of the view around the card,
 * so it adds no height of its own. The button is 36 high, with a radius of half that for round
 * ends, and its hit slop of 4 above and below makes 44 to touch, which still fits in the strip of
 * 54.
 */
const styles = StyleSheet.create({
  padded: { padding: Spacing.s3 },
  lines: { gap: Spacing.s1 },
  requester: { flexDirection: 'row', alignItems: 'flex-start', gap: Spacing.s3, padding: Spacing.s3 },
  reason: { padding: Spacing.s3, paddingLeft: bodyInset },
  awaiting: { flexDirection: 'row', alignItems: 'center', gap: Spacing.s3, minHeight: bottomHeight },
  approveButtonWrapper: {
    position: 'absolute',
    right: GridMetrics.marginSize + Spacing.s3,
    bottom: 0,
    height: bottomHeight,
    justifyContent: 'center',
  },
  approveButton: {
    flexDirection: 'row',
    minWidth: 120,
    height: 36,
    borderRadius: 18,
    paddingHorizontal: Spacing.s3,
  },
  approveText: { marginLeft: Spacing.s2 },
});

export const LeaveCards = {
  ReceivedLeaveRequest: memo(ReceivedLeaveRequest),
  SentLeaveRequest: memo(SentLeaveRequest),
};
