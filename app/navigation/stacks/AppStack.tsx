import { type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { StatusBar } from 'react-native';
import { SharedUtils } from '#/core/SharedUtils';
import { Nork__ContactsSelectScreen } from '#/features/people/Nork__ContactsSelectScreen';
import { Nork__EmployeeSelectScreen } from '#/form/pickers/Nork__EmployeeSelectScreen';
import { Nork__EmployeesSelectScreen } from '#/form/pickers/Nork__EmployeesSelectScreen';
import { Nork__EmployeeWithSettingSelectScreen } from '#/form/pickers/Nork__EmployeeWithSettingSelectScreen';
import { Nork__GroupSelectScreen } from '#/form/pickers/Nork__GroupSelectScreen';
import { Nork__GroupsSelectScreen } from '#/form/pickers/Nork__GroupsSelectScreen';
import { Nork__JobSiteSelectScreen } from '#/form/pickers/Nork__JobSiteSelectScreen';
import { Nork__LeaveCategorySelectScreen } from '#/form/pickers/Nork__LeaveCategorySelectScreen';
import { Nork__LRApproverSelectScreen } from '#/form/pickers/Nork__LRApproverSelectScreen';
import { Nork__ScheduleSelectScreen } from '#/form/pickers/Nork__ScheduleSelectScreen';
import { Nork__SchedulesSelectScreen } from '#/form/pickers/Nork__SchedulesSelectScreen';
import { useRequestNotificationPermission } from '#/hooks/useRequestNotificationPermission';
import { t } from '#/i18n/I18n';
import { HeaderButtons } from '#/navigation/api/HeaderButtons';
import { AddEmployeesStack } from '#/navigation/stacks/AddEmployeesStack';
import { developerScreens } from '#/navigation/stacks/developerScreens';
import { MainStack } from '#/navigation/stacks/MainStack';
import { ScreenToCome } from '#/navigation/stacks/ScreenToCome';
import { type ScreenTable, StackOfScreens } from '#/navigation/stacks/StackOfScreens';
import { TimeClock } from '#/navigation/stacks/TimeClock';
import { TradeShiftStack } from '#/navigation/stacks/TradeShiftStack';
import { UserMenuStack } from '#/navigation/stacks/UserMenuStack';
import { useDefaultScreenOptions } from '#/navigation/stacks/useDefaultScreenOptions';
import { Nork__WhoAmI_Provider } from '#/session/Nork__WhoAmI_Provider';
import { Nork__RequestNotificationScreen } from '#/shell/Nork__RequestNotificationScreen';
import { Nork__VideoScreen } from '#/shell/Nork__VideoScreen';
import { Nork__WebViewScreen } from '#/shell/Nork__WebViewScreen';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { isIOS } = SharedUtils.PlatformEx;

const stacks: ScreenTable = {
  MAIN_STACK: { screen: MainStack, header: 'hidden', options: TransitionPresets.SlideFromRightIOS },
  USER_MENU_STACK: { screen: UserMenuStack, header: 'hidden' },
  TRADE_SHIFT_STACK: { screen: TradeShiftStack, header: 'hidden' },
  GET_STARTED_STEPS_STACK: { screen: AddEmployeesStack, header: 'hidden' },
  TIME_CLOCK_INIT: { screen: TimeClock, header: 'hidden' },
};

const forms: ScreenTable = {
  NEW_TODO_SCREEN: {},
  SELECT_CHANNEL_SCREEN: {},
  EDIT_USER_PROFILE_SCREEN: {},
  ADD_AVAILABILITY_SCREEN: { title: 'add_availability_screen.title' },
  EDIT_AVAILABILITY_SCREEN: { title: 'edit_availability_screen.title' },
  NEW_SHIFT_SCREEN: { title: 'new_shift_screen.new_shift' },
  EDIT_SHIFT_SCREEN: { title: 'edit_shift_screen.title' },
  REASSIGN_SHIFT_SCREEN: { title: 'shift_details_screen.reassign_shift' },
  COMPANY_MANAGEMENT_NEW_SCHEDULE_SCREEN: { title: 'company_management_new_schedule_screen.title' },
  COMPANY_MANAGEMENT_EDIT_SCHEDULE_SCREEN: { title: 'company_management_edit_schedule_screen.title' },
  COMPANY_MANAGEMENT_NEW_GROUP_SCREEN: { title: 'company_management_new_group_screen.title' },
  COMPANY_MANAGEMENT_NEW_PAY_PERIOD_SCREEN: { title: 'company_management_new_pay_period_screen.title' },
  COMPANY_MANAGEMENT_EDIT_PAY_PERIOD_SCREEN: { title: 'company_management_edit_pay_period_screen.title' },
  COMPANY_MANAGEMENT_EDIT_GROUP_SCREEN: { title: 'company_management_edit_group_screen.title' },
  EDIT_TIMESHEET_SCREEN: { title: 'timesheet_form_screen.edit_timesheet' },
  RESUBMIT_TIMESHEET_SCREEN: { title: 'resubmit_timesheet_screen.title' },
  NEW_TIMESHEET_SCREEN: { title: 'timesheet_form_screen.new_timesheet' },
  EDIT_LEAVE_SCREEN: { title: 'edit_leave_screen.title' },
  RESUBMIT_LEAVE_SCREEN: { title: 'resubmit_leave_screen.title' },
  NEW_LEAVE_SCREEN: { title: 'new_leave_screen.title' },
  NEW_MESSAGE_CHANNEL_SCREEN: { title: 'new_message_channel_screen.title' },
  INVITE_TO_CHANNEL_SCREEN: {
    options: ({ title }) => ({ title: title ? String(title) : t('invite_to_channel_screen.title') }),
  },
  EDIT_MESSAGE_CHANNEL_SCREEN: { title: 'edit_message_channel_screen.title' },
  NEW_MEMBER_SCREEN: { title: 'new_user_screen.title' },
  NEW_JOB_SITE_SCREEN: { title: 'new_job_site_screen.title' },
  EDIT_JOB_SITE_SCREEN: { title: 'edit_job_site_screen.title' },
};

const pickers: ScreenTable = {
  SCHEDULE_SELECT_SCREEN: { screen: Nork__ScheduleSelectScreen },
  SCHEDULES_SELECT_SCREEN: { screen: Nork__SchedulesSelectScreen },
  EMPLOYEE_SELECT_SCREEN: { screen: Nork__EmployeeSelectScreen },
  EMPLOYEES_SELECT_SCREEN: { screen: Nork__EmployeesSelectScreen },
  EMPLOYEE_WITH_SETTING_SELECT_SCREEN: { screen: Nork__EmployeeWithSettingSelectScreen },
  CONTACTS_SELECT_SCREEN: { screen: Nork__ContactsSelectScreen },
  LR_APPROVER_SELECT_SCREEN: { screen: Nork__LRApproverSelectScreen },
  JOB_SITE_SELECT_SCREEN: { screen: Nork__JobSiteSelectScreen },
  LEAVE_CATEGORY_SELECT_SCREEN: { screen: Nork__LeaveCategorySelectScreen },
  GROUP_SELECT_SCREEN: { screen: Nork__GroupSelectScreen },
  GROUPS_SELECT_SCREEN: { screen: Nork__GroupsSelectScreen },
};

const others: ScreenTable = {
  REQUEST_NOTIFICATION_SCREEN: { screen: Nork__RequestNotificationScreen, header: 'hidden' },

  LEAVES_FILTER_SCREEN: {},
  TIMESHEETS_FILTER_SCREEN: {},
  SCHEDULING_SHIFTS_FILTER_SCREEN: {},
  COPY_SHIFTS_SCREEN: {},
  DASHBOARD_FILTER_SCREEN: {},

  EMPLOYEE_SCREEN: { header: 'hidden' },
  FINISH_TIME_CARD_SCREEN: {},
  WEB_VIEW_SCREEN: { screen: Nork__WebViewScreen },
  VIDEO_SCREEN: {
    screen: Nork__VideoScreen,
    header: 'hidden',
    options: { presentation: 'transparentModal', cardStyle: { backgroundColor: 'transparent' } },
  },
  CHECK_IN_SCREEN: { header: 'hidden' },
  ONBOARDING_SURVEY_SCREEN: { header: 'hidden', options: TransitionPresets.ModalSlideFromBottomIOS },

  NEW_TIMECARD_SCREEN: { title: 'home_menu.start_unscheduled_shift.title' },
  NEW_MESSAGE_BOARD_SCREEN: { title: 'new_message_board_screen.title' },
  EDIT_MESSAGE_BOARD_SCREEN: { title: 'message_board_screen.menu.edit' },
  NEW_MESSAGE_BOARD_POST_SCREEN: { title: 'new_message_board_post_screen.title' },
  EDIT_MESSAGE_BOARD_POST_SCREEN: { title: 'edit_message_board_post_screen.title' },
};

/** A sheet of iOS leaves the status bar over the black ground behind it. */
function withLightContentStatusBarHOC(Screen: ComponentType = ScreenToCome): ComponentType {
  if (!isIOS) return Screen;
  return function SheetScreen() {
    return (
      <>
        <StatusBar animated barStyle="light-content" />
        <Screen />
      </>
    );
  };
}

const withoutSheet = ['MAIN_STACK', 'TIME_CLOCK_INIT', 'COMPANY_MANAGEMENT_EDIT_GROUP_SCREEN'];

const screens: ScreenTable = Object.fromEntries(
  Object.entries({ ...stacks, ...forms, ...pickers, ...others, ...developerScreens }).map(([name, entry]) => [
    name,
    withoutSheet.includes(name) ? entry : { ...entry, screen: withLightContentStatusBarHOC(entry.screen) },
  ]),
);

const transition = isIOS ? TransitionPresets.ModalPresentationIOS : TransitionPresets.RevealFromBottomAndroid;

function AppStackContent() {
  useRequestNotificationPermission();
  const defaults = useDefaultScreenOptions();
  const { navigationBackground } = Theme.useColors();
  const options: StackNavigationOptions = {
    ...defaults,
    ...transition,
    presentation: 'modal',
    cardOverlayEnabled: isIOS,
    headerStyle: { ...defaults.headerStyle, backgroundColor: navigationBackground },
    headerStatusBarHeight: isIOS ? HeaderButtons.HEADER_STATUS_BAR_HEIGHT : undefined,
    headerLeft: HeaderButtons.IosCancelButton,
    // The buttons are words: a long title gives way to them.
    headerLeftContainerStyle: { minWidth: 100 },
    headerTitleContainerStyle: { flexShrink: 1, marginHorizontal: Spacing.s1 },
    headerRightContainerStyle: { minWidth: 60 },
  };
  return <StackOfScreens screens={screens} options={options} />;
}

/** The signed-in application: the tabs with all that lies over them, and over that whatever interrupts. */
export function AppStack() {
  return (
    <Nork__WhoAmI_Provider>
      <AppStackContent />
    </Nork__WhoAmI_Provider>
  );
}
