import { StyleSheet, View } from 'react-native';
import { SharedUtils } from '#/core/SharedUtils';
import { ZonedTime } from '#/core/time/ZonedTime';
import { ApprovalRowBody } from '#/features/approvals/ApprovalRowBody';
import { buildLeaveTimeInfo } from '#/features/leave_requests/buildLeaveTimeInfo';
import { categoryText } from '#/features/leave_requests/categoryText';
import { DaysDuration } from '#/form/time/DaysDuration';
import type { LeaveRequest } from '#/graphql/Fragments';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { Nork__UI_AvatarCircle } from '#/ui/images/Nork__UI_AvatarCircle';
import { Nork__UI_Label } from '#/ui/status/Nork__UI_Label';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

const { Footnote } = Nork__UI_Text;
const { LeaveStateLabel } = Nork__UI_Label;

type Props = {
  leave: LeaveRequest;
  /** In one's own list the row names nobody. */
  list?: 'team' | 'own';
};

/** What a row of leave shows, without its swipe buttons. It opens the request. */
export function RowItemContent({ leave, list = 'team' }: Props) {
  const { id, timezone, allDay, state, employee } = leave;
  const from = ZonedTime.utcToZonedTime(leave.from, timezone);
  const to = ZonedTime.utcToZonedTime(leave.to, timezone);
  const total = DaysDuration.totalDurationShortText(from, to, leave.totalDuration);
  const open = () => navigate('LEAVE_DETAILS_SCREEN', { id });

  if (list === 'own') {
    return (
      <ApprovalRowBody onPress={open}>
        {buildLeaveTimeInfo(from, to, allDay, 'iii, MMM dd')}
        <View style={styles.line}>
          <Footnote numberOfLines={1} style={NorkStyles.flex}>
            {total}
          </Footnote>
          <LeaveStateLabel state={state} text={state === 'SUBMITTED' ? t('awaiting_approval') : undefined} />
        </View>
        <Footnote color="secondaryLabel" numberOfLines={1}>
          {categoryText(leave)}
        </Footnote>
      </ApprovalRowBody>
    );
  }
  // The state stands beside the name: on a small phone it would cut "Unpaid" off the line above.
  return (
    <ApprovalRowBody onPress={open}>
      {buildLeaveTimeInfo(from, to, allDay)}
      <Footnote numberOfLines={1}>
        {total}
        <Footnote color="secondaryLabel"> • {categoryText(leave)}</Footnote>
      </Footnote>
      <View style={styles.line}>
        <Nork__UI_AvatarCircle size={18} imageUrl={employee.avatarUrl} name={employee.name} />
        <Footnote numberOfLines={1} style={NorkStyles.flex}>
          {SharedUtils.StringEx.truncate(employee.name, 24)}
        </Footnote>
        <LeaveStateLabel state={state} />
      </View>
    </ApprovalRowBody>
  );
}

const styles = StyleSheet.create({ line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.s1 } });
