/*
 * Lays out a leave request as three lines: when it is, how long with its category, and who with
 * the state. The stored times are first moved to the request's own time zone, and the date line
 * and the duration both work from those moved values. A press anywhere on the body goes to the
 * details by id.
 */
import { StyleSheet, View } from 'react-native';
import { SharedUtils } from '#/core/SharedUtils';
import { ZonedTime } from '#/core/time/ZonedTime';
import { ApprovalRowBody } from '#/features/approvals/ApprovalRowBody';
import { useRowLooks } from '#/features/approvals/useRowLooks';
import { buildLeaveTimeInfo } from '#/features/leave_requests/buildLeaveTimeInfo';
import { categoryText } from '#/features/leave_requests/categoryText';
import { DaysDuration } from '#/form/time/DaysDuration';
import type { LeaveRequest } from '#/graphql/Fragments';
import { navigate } from '#/navigation/api/navigate';
import { Nork__UI_AvatarCircle } from '#/ui/images/Nork__UI_AvatarCircle';
import { Nork__UI_Label } from '#/ui/status/Nork__UI_Label';
import { PlainText } from '#/ui/text/PlainText';
import { Spacing } from '#/ui/theme/Spacing';

/** What a row of the team's leave shows, without its swipe buttons. It opens the request. */
export function RowItemContent({ leave }: { leave: LeaveRequest }) {
  // Text styles shared with the date line, which calls the same hook for itself.
  const looks = useRowLooks();
  const { id, timezone, allDay, state, employee, totalDuration } = leave;
  // Use `from` and `to` below, not the fields of `leave`, or the day may be wrong: 15:00 UTC on 4
  // March is already midnight of 5 March in Tokyo.
  const from = ZonedTime.utcToZonedTime(leave.from, timezone);
  const to = ZonedTime.utcToZonedTime(leave.to, timezone);
  // The state stands beside the name: on a small phone it would cut "Unpaid" off the line above.
  return (
    <ApprovalRowBody onPress={() => navigate('LEAVE_DETAILS_SCREEN', { id })}>
      {buildLeaveTimeInfo(from, to, allDay)}
      <PlainText numberOfLines={1} style={looks.line}>
        {DaysDuration.totalDurationShortText(from, to, totalDuration)}
        <PlainText style={looks.faint}> • {categoryText(leave)}</PlainText>
      </PlainText>
      <View style={styles.line}>
        <Nork__UI_AvatarCircle size={18} imageUrl={employee.avatarUrl} name={employee.name} />
        <PlainText numberOfLines={1} style={looks.filling}>
          {SharedUtils.StringEx.truncate(employee.name, 24)}
        </PlainText>
        <Nork__UI_Label.LeaveStateLabel state={state} />
      </View>
    </ApprovalRowBody>
  );
}

/**
 * Keeps the avatar, the name and the state label side by side. The name is cut to 24 characters
 * and held to one line, so a long one doesn't make the row taller.
 */
const styles = StyleSheet.create({ line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.s1 } });
