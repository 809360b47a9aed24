import { StyleSheet } from 'react-native';
import { SharedUtils } from '#/core/SharedUtils';
import { ZonedTime } from '#/core/time/ZonedTime';
import { ApprovalRowBody } from '#/features/approvals/ApprovalRowBody';
import { useRowLooks } from '#/features/approvals/useRowLooks';
import { buildLeaveTimeInfo } from '#/features/leave_requests/buildLeaveTimeInfo';
import { categoryText } from '#/features/leave_requests/categoryText';
import { DaysDuration } from '#/form/time/DaysDuration';
import type { LeaveRequest } from '#/graphql/Fragments';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { PlainAvatar } from '#/ui/images/PlainAvatar';
import { Nork__UI_Label } from '#/ui/status/Nork__UI_Label';
import { PlainText } from '#/ui/text/PlainText';
import { PlainView } from '#/ui/theme/PlainView';
import { Spacing } from '#/ui/theme/Spacing';

const { LeaveStateLabel } = Nork__UI_Label;

type Props = {
  leave: LeaveRequest;
  /** In one's own list the row names nobody. */
  list?: 'team' | 'own';
};

/** What a row of leave shows, without its swipe buttons. It opens the request. */
export function RowItemContent({ leave, list = 'team' }: Props) {
  const looks = useRowLooks();
  const { id, timezone, allDay, state, employee } = leave;
  const from = ZonedTime.utcToZonedTime(leave.from, timezone);
  const to = ZonedTime.utcToZonedTime(leave.to, timezone);
  const total = DaysDuration.totalDurationShortText(from, to, leave.totalDuration);
  const open = () => navigate('LEAVE_DETAILS_SCREEN', { id });

  if (list === 'own') {
    return (
      <ApprovalRowBody onPress={open}>
        {buildLeaveTimeInfo(from, to, allDay, 'iii, MMM dd')}
        <PlainView style={styles.line}>
          <PlainText numberOfLines={1} style={looks.filling}>
            {total}
          </PlainText>
          <LeaveStateLabel state={state} text={state === 'SUBMITTED' ? t('awaiting_approval') : undefined} />
        </PlainView>
        <PlainText numberOfLines={1} style={looks.faint}>
          {categoryText(leave)}
        </PlainText>
      </ApprovalRowBody>
    );
  }
  // The state stands beside the name: on a small phone it would cut "Unpaid" off the line above.
  return (
    <ApprovalRowBody onPress={open}>
      {buildLeaveTimeInfo(from, to, allDay)}
      <PlainText numberOfLines={1} style={looks.line}>
        {total}
        <PlainText style={looks.faint}> • {categoryText(leave)}</PlainText>
      </PlainText>
      <PlainView style={styles.line}>
        <PlainAvatar size={18} imageUrl={employee.avatarUrl} name={employee.name} />
        <PlainText numberOfLines={1} style={looks.filling}>
          {SharedUtils.StringEx.truncate(employee.name, 24)}
        </PlainText>
        <LeaveStateLabel state={state} />
      </PlainView>
    </ApprovalRowBody>
  );
}

const styles = StyleSheet.create({ line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.s1 } });
