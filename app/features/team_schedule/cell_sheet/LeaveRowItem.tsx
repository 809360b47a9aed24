/*
 * Shows one leave request as a grey card that opens its details.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { PeriodCard } from '#/features/team_schedule/cell_sheet/PeriodCard';
import type { LeaveRequest } from '#/graphql/fragments/leave.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { PolicyHooks } from '#/session/PolicyHooks';

type Props = { leave: LeaveRequest; containerStyle?: StyleProp<ViewStyle> };

export function LeaveRowItem({ leave, containerStyle }: Props) {
  // The right is checked for this very request; without it the card is still listed but can't be
  // pressed. The minutes come from the record's `totalDuration`, not from the span between its
  // dates.
  const can = PolicyHooks.useNorkLeaveRequestPolicy(leave);
  return (
    <PeriodCard
      period={leave}
      title={t('time_off')}
      color="secondaryLabel"
      minutes={leave.totalDuration}
      withTotal
      disabled={!can('show')}
      onPress={() => navigate('LEAVE_DETAILS_SCREEN', { id: leave.id })}
      containerStyle={containerStyle}
    />
  );
}
