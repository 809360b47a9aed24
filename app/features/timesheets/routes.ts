/*
 * Ties each timesheet route to its screen, the stacks it belongs to and its title, and declares
 * the params that a caller has to pass. The same Params type checks the table here and, merged
 * into the app's RouteParams, describes these routes to the rest of the app. A new route therefore
 * needs an entry in both Params and timesheetRoutes.
 */
import { Nork__TimesheetDetailsScreen } from '#/features/timesheets/details/Nork__TimesheetDetailsScreen';
import { Nork__TimesheetsExportScreen } from '#/features/timesheets/export/Nork__TimesheetsExportScreen';
import { Nork__TimesheetsExportScreen_Message } from '#/features/timesheets/export/Nork__TimesheetsExportScreen_Message';
import { Nork__TimesheetsFilterScreen } from '#/features/timesheets/filter/Nork__TimesheetsFilterScreen';
import { Nork__EditTimesheetScreen } from '#/features/timesheets/form/Nork__EditTimesheetScreen';
import { Nork__NewTimesheetScreen } from '#/features/timesheets/form/Nork__NewTimesheetScreen';
import { Nork__ResubmitTimesheetScreen } from '#/features/timesheets/form/Nork__ResubmitTimesheetScreen';
import { Nork__TimesheetsScreen } from '#/features/timesheets/list/Nork__TimesheetsScreen';
import { Nork__MyTimesheetsScreen } from '#/features/timesheets/my_list/Nork__MyTimesheetsScreen';
import type { NoParams } from '#/navigation/api/RouteParams';
import type { RouteTable } from '#/navigation/api/RouteTable';

/**
 * A route's name is what callers give to navigate, so renaming one here means changing those calls
 * too.
 */
type Params = {
  TIMESHEETS_SCREEN: { tabIndex?: number };
  MY_TIMESHEETS_SCREEN: { tabIndex?: number };
  TIMESHEETS_FILTER_SCREEN: { filterType?: 'pending' | 'all' };
  TIMESHEET_DETAILS_SCREEN: { id: string };
  TIMESHEETS_EXPORT_SCREEN: NoParams;
  TIMESHEETS_EXPORT_MESSAGE_SCREEN: NoParams;
  /**
   * Both fields may be missing. openNewTimesheet sends forCurrentUser as false from the team's
   * list and leaves it out from one's own, so a missing value must not be treated like false.
   */
  NEW_TIMESHEET_SCREEN: {
    forCurrentUser?: boolean;
    /**
     * These are names of routes in this same table, the list from which the form was opened.
     */
    newTimesheetFromScreenName?: 'MY_TIMESHEETS_SCREEN' | 'TIMESHEETS_SCREEN';
  };
  EDIT_TIMESHEET_SCREEN: { id: string; forCurrentUser?: boolean };
  RESUBMIT_TIMESHEET_SCREEN: { id: string };
};

/**
 * An interface merges with the one declared in that module, where a type alias would clash. This
 * adds these routes to it without that module having to import this feature.
 */
declare module '#/navigation/api/RouteParams' {
  interface RouteParams extends Params {}
}

export const timesheetRoutes: RouteTable<Params> = {
  TIMESHEETS_SCREEN: {
    stacks: ['everyTab'],
    // A function and not the component itself, so the import is read when the screen is asked for
    // and not while this table is being built. That matters if a screen's own imports lead back
    // here.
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
    screen: () => Nork__TimesheetDetailsScreen,
    ground: 'systemGroupedBackground',
    keyParam: 'id',
    title: 'timesheet_details_screen.title',
  },
  TIMESHEETS_EXPORT_SCREEN: {
    stacks: ['main'],
    screen: () => Nork__TimesheetsExportScreen,
    title: 'timesheets_export_screen.title',
  },
  TIMESHEETS_EXPORT_MESSAGE_SCREEN: {
    stacks: ['main'],
    screen: () => Nork__TimesheetsExportScreen_Message,
  },
  NEW_TIMESHEET_SCREEN: {
    stacks: ['app'],
    screen: () => Nork__NewTimesheetScreen,
    title: 'timesheet_form_screen.new_timesheet',
  },
  EDIT_TIMESHEET_SCREEN: {
    stacks: ['app'],
    screen: () => Nork__EditTimesheetScreen,
    keyParam: 'id',
    title: 'timesheet_form_screen.edit_timesheet',
  },
  RESUBMIT_TIMESHEET_SCREEN: {
    stacks: ['app'],
    screen: () => Nork__ResubmitTimesheetScreen,
    keyParam: 'id',
    title: 'resubmit_timesheet_screen.title',
  },
};
