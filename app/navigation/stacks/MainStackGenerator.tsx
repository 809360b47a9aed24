import { type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Nork__AboutScreen } from '#/features/user_settings/Nork__AboutScreen';
import { type PlainTextKey, t } from '#/i18n/I18n';
import type { RouteName } from '#/navigation/api/Routes';
import { fadeIn } from '#/navigation/stacks/fadeIn';
import { type ScreenEntry, type ScreenTable, StackOfScreens } from '#/navigation/stacks/StackOfScreens';
import { useDefaultScreenOptions } from '#/navigation/stacks/useDefaultScreenOptions';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';

function Nork__ShiftsHomeScreen() {
  return <ScrollView contentContainerStyle={{ paddingVertical: Spacing.s6 }} />;
}

const NullComponent = () => null;

/** The lists and overviews that open inside the tab in which one is. */
const shared: ScreenTable = {
  PEOPLE_SEARCH_SCREEN: { header: 'hidden', options: { cardStyleInterpolator: fadeIn } },
  SHIFTS_HOME_SCREEN: {
    screen: Nork__ShiftsHomeScreen,
    title: 'shift_plural',
    ground: 'systemGroupedBackground',
  },
  ANNOUNCEMENTS_SCREEN: { screen: NullComponent, title: 'announcement' },
  ANNOUNCEMENT_DETAILS_SCREEN: { screen: NullComponent, title: 'announcement' },
  COMPANY_MANAGEMENT_SCREEN: {
    title: 'company_management_screen.title',
    header: 'without line',
    options: { headerTitle: '' },
  },
  COMPANY_MANAGEMENT_SCHEDULES_SCREEN: { header: 'without line' },
  COMPANY_MANAGEMENT_PAYROLL_SETUP_SCREEN: { header: 'without line', ground: 'systemGroupedBackground' },
  COMPANY_MANAGEMENT_GROUPS_SCREEN: { header: 'without line' },
  COMPANY_MANAGEMENT_JOB_SITES_SCREEN: { header: 'without line' },
  TIMESHEETS_SCREEN: { title: 'timesheets_screen.title' },
  MY_TIMESHEETS_SCREEN: { title: 'shifts_home_screen.my_timesheets' },
  COMPANY_MANAGEMENT_ACCESS_MANAGEMENT_SCREEN: { header: 'without line' },
  COMPANY_DASHBOARD_SCREEN: {
    title: 'company_dashboard_screen.title',
    header: 'without line',
    options: {
      headerRight: () => (
        <Nork__UI_Button.MoreButton onPress={() => {}} style={{ marginRight: GridMetrics.marginSize }} />
      ),
    },
  },
  PEOPLE_SCREEN: { title: 'workspace_screen.people' },
  ABOUT_SCREEN: { screen: Nork__AboutScreen, title: 'about_screen.title', header: 'without line' },
  LEAVES_SCREEN: { title: 'leaves_screen.title' },
  MY_LEAVES_SCREEN: { title: 'shifts_home_screen.my_leaves' },
  SHIFT_REQUESTS_SCREEN: { title: 'shift_requests_screen.title' },
  MY_SHIFT_REQUESTS_SCREEN: { title: 'my_shift_requests_screen.title' },
  TASK_LISTS_SCREEN: { title: 'task_lists_screen.title' },
};

/** A large title at the left takes the room of the centred one. */
function leftTitle(weight: number, title?: PlainTextKey, width?: number): StackNavigationOptions {
  return {
    headerLeft: title
      ? () => <Nork__UI_Text.Title2 style={[styles.leftTitle, { width }]}>{t(title)}</Nork__UI_Text.Title2>
      : undefined,
    headerLeftContainerStyle: { flexGrow: weight },
    headerTitleContainerStyle: { marginHorizontal: 0, padding: 0 },
  };
}

/** The header of the screen on which a tab opens. */
const headerOptions: ScreenTable = {
  HOME_SCREEN: { title: 'home', header: 'hidden' },
  SHIFTS_SCHEDULE_SCREEN: { options: leftTitle(4) },
  INBOX_SCREEN: { options: leftTitle(3, 'inbox') },
  NOTIFICATION_SCREEN: { options: leftTitle(3) },
  WORKSPACE_SCREEN: { options: leftTitle(3, 'menu', 80) },
};

const styles = StyleSheet.create({
  leftTitle: { marginLeft: GridMetrics.marginSize },
});

type Props = { initTabName: RouteName; initTabScreen: ComponentType };

function Generator({ initTabName, initTabScreen }: Props) {
  const root: ScreenEntry = { ...headerOptions[initTabName], screen: initTabScreen };
  return (
    <StackOfScreens
      screens={{ [initTabName]: root, ...shared }}
      options={{ ...TransitionPresets.SlideFromRightIOS, ...useDefaultScreenOptions() }}
    />
  );
}

/** The stack of one tab: its own first screen, and the lists that every tab has. */
export const MainStackGenerator = Object.assign(Generator, { headerOptions });
