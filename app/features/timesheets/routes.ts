import { Nork__TimesheetsFilterScreen } from '#/features/timesheets/filter/Nork__TimesheetsFilterScreen';
import { Nork__TimesheetsScreen } from '#/features/timesheets/list/Nork__TimesheetsScreen';
import { Nork__MyTimesheetsScreen } from '#/features/timesheets/my_list/Nork__MyTimesheetsScreen';
import type { NoParams } from '#/navigation/api/RouteParams';
import type { RouteName } from '#/navigation/api/Routes';
import type { RouteTable } from '#/navigation/api/RouteTable';

type Params = {
  TIMESHEETS_SCREEN: { tabIndex?: number };
  MY_TIMESHEETS_SCREEN: { tabIndex?: number };
  TIMESHEETS_FILTER_SCREEN: { filterType?: 'pending' | 'all' };
  TIMESHEET_DETAILS_SCREEN: { id: string };
  TIMESHEETS_EXPORT_SCREEN: NoParams;
  TIMESHEETS_EXPORT_MESSAGE_SCREEN: NoParams;
  NEW_TIMESHEET_SCREEN: { forCurrentUser?: boolean; newTimesheetFromScreenName?: RouteName };
  EDIT_TIMESHEET_SCREEN: { id: string; forCurrentUser?: boolean };
  RESUBMIT_TIMESHEET_SCREEN: { id: string };
};

declare module '#/navigation/api/RouteParams' {
  interface RouteParams extends Params {}
}

export const timesheetRoutes: RouteTable<Params> = {
  TIMESHEETS_SCREEN: {
    stacks: ['everyTab'],
    screen: () => Nork__TimesheetsScreen,
    title: 'timesheets_screen.title',
  },
  MY_TIMESHEETS_SCREEN: {
    stacks: ['everyTab'],
    screen: () => Nork__MyTimesheetsScreen,
    title: 'shifts_home_screen.my_timesheets',
  },
  TIMESHEETS_FILTER_SCREEN: {
    stacks: ['app'],
    screen: () => Nork__TimesheetsFilterScreen,
  },
  TIMESHEET_DETAILS_SCREEN: {
    stacks: ['main'],
    keyParam: 'id',
    title: 'timesheet_details_screen.title',
  },
  TIMESHEETS_EXPORT_SCREEN: {
    stacks: ['main'],
    title: 'timesheets_export_screen.title',
  },
  TIMESHEETS_EXPORT_MESSAGE_SCREEN: {
    stacks: ['main'],
  },
  NEW_TIMESHEET_SCREEN: {
    stacks: ['app'],
    title: 'timesheet_form_screen.new_timesheet',
  },
  EDIT_TIMESHEET_SCREEN: {
    stacks: ['app'],
    keyParam: 'id',
    title: 'timesheet_form_screen.edit_timesheet',
  },
  RESUBMIT_TIMESHEET_SCREEN: {
    stacks: ['app'],
    keyParam: 'id',
    title: 'resubmit_timesheet_screen.title',
  },
};
