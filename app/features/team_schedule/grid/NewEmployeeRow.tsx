/*
 * Shows the last grid row's button for adding people, which opens a bottom sheet with two ways to
 * do it. One leads to the screen for a new member, the other to a picker of existing employees
 * whose result is saved as an update of the schedule. The schedule is read by the selected id, and
 * the row stays empty until it is there.
 */
import { memo, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { buildSchedulesUsersInput } from '#/features/company/buildSchedulesUsersInput';
import { useUpdateSchedule } from '#/features/company/ScheduleOperations';
import { ScheduleGridMetrics } from '#/features/team_schedule/grid/ScheduleGridMetrics';
import { SchedulingHooks } from '#/features/team_schedule/SchedulingHooks';
import { ScheduleNorkQuery } from '#/features/team_schedule/SchedulingOperations';
import { usePicker } from '#/form/pickers/usePicker';
import type { FullSchedule } from '#/graphql/Fragments';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Nork__UI_BottomSheet } from '#/ui/overlays/Nork__UI_BottomSheet';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

/**
 * The bottom inset of the device is added to this. With an inset of 34 the sheet is 208 + 34 = 242
 * high, and 242 - 64 = 178 remain for the content under the header.
 */
const bottomSheetContentHeight = 208;
const headerHeight = 64;

function AddNewAndExisting({ schedule }: { schedule: FullSchedule }) {
  const palette = Theme.useColors();
  const height = bottomSheetContentHeight + useSafeAreaInsets().bottom;
  const [isOpen, setOpen] = useState(false);
  const [updateSchedule, isUpdating] = useUpdateSchedule();
  // Somebody who joins while the picker is open was never deselected, and must not be removed.
  const [offered, setOffered] = useState(schedule);
  // The picked users are compared with the members at the time of opening. Say A and B were
  // offered, C joins meanwhile, and A and D are picked: B is removed and D added, while C is left
  // alone. Comparing with the current schedule would make C look deselected.
  const openPicker = usePicker('EMPLOYEES_SELECT_SCREEN', (users) => {
    const schedulesUsers = buildSchedulesUsersInput(offered, users);
    void updateSchedule({ variables: { input: { scheduleId: schedule.id, schedulesUsers } } });
  });
  // The snapshot and the preselected users have to come from the same schedule, since a member
  // missing from either one would distort the comparison when the picker returns.
  const addExisting = () => {
    setOffered(schedule);
    openPicker({
      title: t('employee_plural'),
      value: schedule.schedulesUsers.map(({ user }) => user),
      type_: 'all',
    });
  };

  const title = t('shifts_schedule_screen.add_employees_to_schedule.title', { scheduleName: schedule.name });
  // Builds either row of the sheet; `name` also selects the translated title.
  const choice = (name: 'add_new' | 'add_existing', icon: ReactNode, action: () => void) => (
    <Nork__UI_TableView.Row
      title={t(`shifts_schedule_screen.add_employees_to_schedule.${name}`)}
      content="labelOnly"
      imageView={<View style={styles.icon}>{icon}</View>}
      onPress={() => {
        // The sheet is closed before the action, so that it does not stay open over the screen
        // that follows.
        setOpen(false);
        action();
      }}
    />
  );
  // The button toggles the sheet and shows the progress of the update, which goes on after the
  // picker has closed.
  return (
    <View style={[styles.row, NorkStyles.separator(palette)]}>
      <Nork__UI_Button.BaseButton
        accessibilityLabel={title}
        pressColor="revertButtonBackground"
        loading={isUpdating}
        onPress={() => setOpen(!isOpen)}
        style={[styles.button, { borderColor: palette.separator }]}
      >
        <Nork__UI_Icon.UserPlusIcon width={24} height={24} fill="none" stroke="indigo" />
      </Nork__UI_Button.BaseButton>
      <Nork__UI_BottomSheet
        isOpen={isOpen}
        close={() => setOpen(false)}
        snapPoints={[height]}
        contentHeight={height - headerHeight}
        enableContentPanningGesture={false}
        rowPadding={false}
        renderHeader={() => (
          <Nork__UI_Text.Headline accessibilityRole="header">{title}</Nork__UI_Text.Headline>
        )}
        renderContent={() => (
          <View style={styles.choices}>
            {choice(
              'add_new',
              <Nork__UI_Icon.PersonBadgePlus width={24} height={24} fill="secondaryLabel" stroke="none" />,
              () => navigate('NEW_MEMBER_SCREEN', { selectedSchedule: schedule }),
            )}
            {choice(
              'add_existing',
              <Nork__UI_Icon.UserGroupIcon width={26} height={28} fill="secondaryLabel" stroke="none" />,
              addExisting,
            )}
          </View>
        )}
      />
    </View>
  );
}

/** Adds people to the selected schedule, which the week around it has loaded. */
export const NewEmployeeRow = memo(function NewEmployeeRow() {
  const id = SchedulingHooks.useSelectedScheduleId() ?? '';
  // 'cache-first' takes the schedule from the cache when it is complete there, and asks the server
  // only otherwise.
  const { item: schedule } = ScheduleNorkQuery.use({ id }, { fetchPolicy: 'cache-first' });
  // The key makes a change of schedule start afresh. Without it, an open sheet or the `offered`
  // members of one schedule could be carried into the next.
  return schedule && <AddNewAndExisting key={schedule.id} schedule={schedule} />;
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', height: ScheduleGridMetrics.rowHeight },
  button: { width: ScheduleGridMetrics.employeeWidth, borderRightWidth: StyleSheet.hairlineWidth },
  choices: { paddingVertical: Spacing.s2 },
  icon: { width: 32, marginRight: Spacing.s2, alignItems: 'center' },
});
