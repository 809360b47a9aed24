/*
 * Draws one row of the user's own list: the time of the leave, its duration with a state label,
 * and its category. A press opens the details, and the swipe row around it offers the actions of
 * the request's owner. The times are converted to the request's own timezone before they are
 * formatted.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZonedTime } from '#/core/time/ZonedTime';
import { ApprovalRowBody } from '#/features/approvals/ApprovalRowBody';
import { useRowLooks } from '#/features/approvals/useRowLooks';
import { buildLeaveTimeInfo } from '#/features/leave_requests/buildLeaveTimeInfo';
import { categoryText } from '#/features/leave_requests/categoryText';
import { LeaveSwipeRow } from '#/features/leave_requests/LeaveSwipeRow';
import { DaysDuration } from '#/form/time/DaysDuration';
import type { LeaveRequest } from '#/graphql/Fragments';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { Nork__UI_Label } from '#/ui/status/Nork__UI_Label';
import { PlainText } from '#/ui/text/PlainText';
import { Spacing } from '#/ui/theme/Spacing';

/**
 * These are the actions that a row may offer, not what each one shows. An employee's draft, for
 * example, gets only Delete, Edit and Submit, and a processed request gets none.
 */
const actions = ['destroy', 'update', 'submit', 'withdraw', 'resubmit', 'cancel'] as const;

function RowItemContent({ leave }: { leave: LeaveRequest }) {
  const looks = useRowLooks();
  const { id, timezone, allDay, state, totalDuration } = leave;
  // Uses the zone stored with the request, not that of the device, so that each reader sees the
  // same day. 02:00 UTC on 5 March reads as 18:00 on 4 March for a request in Los Angeles.
  const from = ZonedTime.utcToZonedTime(leave.from, timezone);
  const to = ZonedTime.utcToZonedTime(leave.to, timezone);
  // Only a submitted request gets a text of its own, "awaiting approval"; for the other states the
  // text is undefined and the label is left to the component.
  return (
    <ApprovalRowBody onPress={() => navigate('LEAVE_DETAILS_SCREEN', { id })}>
      {buildLeaveTimeInfo(from, to, allDay, 'iii, MMM dd')}
      <View style={styles.line}>
        <PlainText numberOfLines={1} style={looks.filling}>
          {DaysDuration.totalDurationShortText(from, to, totalDuration)}
        </PlainText>
        <Nork__UI_Label.LeaveStateLabel
          state={state}
          text={state === 'SUBMITTED' ? t('awaiting_approval') : undefined}
        />
      </View>
      <PlainText numberOfLines={1} style={looks.faint}>
        {categoryText(leave)}
      </PlainText>
    </ApprovalRowBody>
  );
}

function RowItem({ leave, inActiveTab }: { leave: LeaveRequest; inActiveTab: boolean }) {
  return (
    <LeaveSwipeRow leave={leave} actions={actions} inActiveTab={inActiveTab}>
      <RowItemContent leave={leave} />
    </LeaveSwipeRow>
  );
}

/**
 * A row renders again only when leave or inActiveTab changes by reference, which keeps a long list
 * from redrawing for one changed request.
 */
export const Nork__MyLeavesScreen_RowItem = memo(RowItem);

/**
 * Placed after the components that use it, which works because they read it only when they render,
 * after the module has run.
 */
const styles = StyleSheet.create({ line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.s1 } });
