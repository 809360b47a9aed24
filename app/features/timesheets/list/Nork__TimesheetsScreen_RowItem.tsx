/*
 * Draws one timesheet of the team's list, headed by the employee's name and picture, inside a row
 * that swipes to reveal what an approver may do. The policy decides which of the three actions are
 * offered, and a press on one is handled by the shared swipe buttons and not here.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { SharedUtils } from '#/core/SharedUtils';
import { AppAction } from '#/core/store/AppAction';
import { AppStore } from '#/core/store/AppStore';
import { SwipeRow } from '#/features/approvals/SwipeRow';
import { Nork__MyTimesheetsScreen_SwipeButtons } from '#/features/timesheets/Nork__MyTimesheetsScreen_SwipeButtons';
import { TimesheetRowBody } from '#/features/timesheets/TimesheetRowBody';
import { useTimesheetActions } from '#/features/timesheets/useTimesheetActions';
import type { Timesheet } from '#/graphql/fragments/timesheets.generated';
import { Nork__UI_AvatarCircle } from '#/ui/images/Nork__UI_AvatarCircle';
import { GridMetrics } from '#/ui/theme/GridMetrics';

const avatarSize = 64;
const avatarStyle = { marginRight: GridMetrics.marginSize };
/**
 * Filtering keeps this order, so someone who may not round gets reject and then approve.
 */
const actions = ['reject', 'round', 'approve'] as const;

type Props = {
  timesheet: Timesheet;
  inActiveTab: boolean;
  /** The row shows once, by itself, that it can be swiped. */
  showSwipeButtons?: boolean;
};

function RowItem({ timesheet, inActiveTab, showSwipeButtons = false }: Props) {
  const can = useTimesheetActions(timesheet);
  const dispatch = AppStore.useDispatch();
  // Records in the store that the swipe hint was seen. It is handed to the row only if
  // showSwipeButtons is set, and the other rows get undefined.
  const markHintSeen = () => dispatch(AppAction.Walkthrough.MarkTimesheetItemSwipeButtonViewed());
  const { name, avatarUrl } = timesheet.employee;
  return (
    <SwipeRow
      record={timesheet}
      buttons={Nork__MyTimesheetsScreen_SwipeButtons}
      actions={actions.filter(can)}
      inActiveTab={inActiveTab}
      onHintSeen={showSwipeButtons ? markHintSeen : undefined}
    >
      <TimesheetRowBody
        timesheet={timesheet}
        title={SharedUtils.StringEx.truncate(name, 24)}
        avatar={
          <View style={avatarStyle}>
            <Nork__UI_AvatarCircle size={avatarSize} imageUrl={avatarUrl} name={name} />
          </View>
        }
      />
    </SwipeRow>
  );
}

/**
 * The static field lets a list align with the text without measuring a row: 64 for the picture
 * plus two margins. It has to follow avatarSize, which is why it is computed from it.
 */
export const Nork__TimesheetsScreen_RowItem = Object.assign(memo(RowItem), {
  textInset: avatarSize + 2 * GridMetrics.marginSize,
});
