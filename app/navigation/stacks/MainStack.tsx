import type { StackNavigationOptions } from '@react-navigation/stack';
import { DateFormat } from '#/core/time/DateFormat';
import { t } from '#/i18n/I18n';
import { fadeIn } from '#/navigation/stacks/fadeIn';
import { MainTab } from '#/navigation/stacks/MainTab';
import { type ScreenTable, StackOfScreens } from '#/navigation/stacks/StackOfScreens';
import { useDefaultScreenOptions } from '#/navigation/stacks/useDefaultScreenOptions';
import { useInitialRouteName } from '#/navigation/stacks/useInitialRouteName';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { GridMetrics } from '#/ui/theme/GridMetrics';

/** The title is read out, but the page shows a larger one of its own. */
const unseenTitle: StackNavigationOptions = { headerTitleStyle: { opacity: 0 } };

const screens: ScreenTable = {
  NEW_BUSSINESS_CONGRATS_SCREEN: { header: 'hidden' },
  NEW_BUSSINESS_UPDATE_WORKSPACE_SCREEN: { header: 'hidden' },
  NEW_BUSINESS_PURPOSE_AND_PAYROLL_SCREEN: {},
  NEW_BUSINESS_START_TIME_AND_REFERRER_SCREEN: {},
  NEW_WORKSPACE_GET_STARTED_STEPS_SCREEN: { header: 'hidden' },
  MAIN_BOTTOM_TAB: { screen: MainTab, header: 'hidden' },
  MESSAGES_SCREEN: { header: 'without line' },
  DIRECT_MESSAGES_SCREEN: { header: 'without line' },
  MESSAGE_BOARD_SCREEN: { header: 'without line' },
  MESSAGE_BOARD_POST_DETAIL_SCREEN: { header: 'without line' },
  TODO_DETAILS_SCREEN: {
    options: {
      headerRight: () => (
        <Nork__UI_Button.MoreButton onPress={() => {}} style={{ marginRight: GridMetrics.marginSize }} />
      ),
    },
  },
  SHIFT_DETAILS_SCREEN: {},
  TIMECARD_DETAILS_SCREEN: {},
  SHIFT_OFFER_DETAILS_SCREEN: { title: 'shift_offer_details_screen.title' },
  SHIFT_SWAP_DETAILS_SCREEN: { title: 'shift_swap_details_screen.title' },
  SHIFTS_DATE_DETAILS_SCREEN: {
    options: ({ date }) => ({ title: DateFormat.format(new Date(String(date)), 'cccc, dd LLLL') }),
  },
  SHIFTS_WEEK_DETAILS_SCREEN: {},
  EMPLOYEE_SHIFTS_SCREEN: {},
  EMPLOYEE_SCREEN: {
    header: 'hidden',
    // The photo travels from the list to the page, which appears around it.
    options: ({ transitionId }) => (transitionId ? { cardStyleInterpolator: fadeIn } : {}),
  },
  TIMESHEET_DETAILS_SCREEN: { title: 'timesheet_details_screen.title' },
  LEAVE_DETAILS_SCREEN: { title: 'leave_details_screen.title' },
  AVAILABILITY_DETAILS_SCREEN: {},
  PRODUCT_TOUR_MODAL_SCREEN: { header: 'hidden', options: { presentation: 'modal' } },
  ADD_YOUR_TEAM_SCREEN: { title: 'add_your_team_screen.title', options: unseenTitle },
  SHARE_JOIN_CODE_SCREEN: {},
  COMPANY_MANAGEMENT_EDIT_ACCESS_ROLE_SCREEN: { header: 'without line' },
  COMPANY_MANAGEMENT_GROUP_DETAILS_SCREEN: {},
  SHIFT_SCHEDULE_EXPORT_SCREEN: { title: 'shift_schedule_export_screen.title', options: unseenTitle },
  SHIFT_SCHEDULE_EXPORT_TO_FILE_SCREEN: { title: 'shift_schedule_export_screen.title' },
  SHIFT_SCHEDULE_ICAL_URL_SCREEN: {},
  SHIFT_SCHEDULE_EXPORT_MESSAGE_SCREEN: {},
  TIMESHEETS_EXPORT_SCREEN: { title: 'timesheets_export_screen.title' },
  TIMESHEETS_EXPORT_MESSAGE_SCREEN: {},
  MY_SHIFTS_SCREEN: {},
  TEAM_SHIFTS_SCREEN: {},
  OPEN_SHIFTS_SCREEN: { title: 'open_shifts_screen.title' },
  TODAY_TASKS_SCREEN: {
    options: ({ title }) => ({ title: title ? String(title) : t('today_tasks_screen.title') }),
  },
  MESSAGE_CHANNEL_DETAILS_SCREEN: { title: 'message_channel_details_screen.title', header: 'without line' },
  DOCUMENT_PREVIEW_SCREEN: { header: 'without line' },
  DOCUMENT_DETAILS_SCREEN: { header: 'without line' },
  CLIENT_DETAILS_SCREEN: { title: 'client_details_screen.title' },
  MY_AVAILABILITY_SCREEN: {},
};

/** The tabs, and over them the pages of single records. */
export function MainStack() {
  return (
    <StackOfScreens
      screens={screens}
      options={useDefaultScreenOptions()}
      initialRouteName={useInitialRouteName()}
    />
  );
}
