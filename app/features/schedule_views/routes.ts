/*
 * Registers the routes of the schedule views: the day, the week, the exports and the calendar
 * address. `Params` states what each route accepts; it types the table here and is merged into the
 * app-wide `RouteParams`, from which screens read the types of their own params.
 */
import { DateFormat } from '#/core/time/DateFormat';
import { Nork__ShiftScheduleIcalUrlScreen } from '#/features/schedule_views/calendar_address/Nork__ShiftScheduleIcalUrlScreen';
import type { DateDetailsSectionKey } from '#/features/schedule_views/day/DateDetailsSections';
import { Nork__ShiftsDateDetailsScreen } from '#/features/schedule_views/day/Nork__ShiftsDateDetailsScreen';
import { Nork__ShiftScheduleExportScreen } from '#/features/schedule_views/export/Nork__ShiftScheduleExportScreen';
import { Nork__ShiftScheduleExportScreen_Message } from '#/features/schedule_views/export/Nork__ShiftScheduleExportScreen_Message';
import { Nork__ShiftScheduleExportToFileScreen } from '#/features/schedule_views/export/Nork__ShiftScheduleExportToFileScreen';
import { Nork__ShiftsWeekDetailsScreen } from '#/features/schedule_views/week/Nork__ShiftsWeekDetailsScreen';
import type { Schedule } from '#/graphql/fragments/schedules.generated';
import type { ShiftState } from '#/graphql/schema.generated';
import { t } from '#/i18n/I18n';
import type { NoParams } from '#/navigation/api/RouteParams';
import type { RouteTable } from '#/navigation/api/RouteTable';
import { ScreenOptions } from '#/navigation/api/ScreenOptions';

type Params = {
  SHIFTS_DATE_DETAILS_SCREEN: {
    date: string;
    schedule?: Schedule;
    sectionKeys?: readonly DateDetailsSectionKey[];
  };
  /**
   * Without `states` the week screen filters by no state and takes its title for all scheduled
   * shifts.
   */
  SHIFTS_WEEK_DETAILS_SCREEN: { states?: readonly ShiftState[] };
  SHIFT_SCHEDULE_EXPORT_SCREEN: NoParams;
  SHIFT_SCHEDULE_EXPORT_MESSAGE_SCREEN: NoParams;
  SHIFT_SCHEDULE_EXPORT_TO_FILE_SCREEN: { format?: 'SPREADSHEET' | 'IMAGE' };
  SHIFT_SCHEDULE_ICAL_URL_SCREEN: { smso?: boolean };
};

/**
 * Only an interface can be merged into one of another module, a type alias can't. Hence the empty
 * one that extends `Params`.
 */
declare module '#/navigation/api/RouteParams' {
  interface RouteParams extends Params {}
}

export const scheduleViewRoutes: RouteTable<Params> = {
  SHIFTS_DATE_DETAILS_SCREEN: {
    stacks: ['main'],
    // Wrapped in a function, the component is read when that is called and not while the table is
    // built, so modules that import each other in a circle can still load.
    screen: () => Nork__ShiftsDateDetailsScreen,
    keyParam: 'date',
    // `date` should carry a time: `new Date` reads a bare '2026-06-10' as midnight in UTC, which
    // is still 9 June in New York.
    options: ({ date }) => ({ title: DateFormat.format(new Date(date), 'cccc, dd LLLL') }),
  },
  SHIFTS_WEEK_DETAILS_SCREEN: {
    stacks: ['main'],
    screen: () => Nork__ShiftsWeekDetailsScreen,
    // No title here, because the week screen sets its own from `states` through `useHeader`.
    options: () => ({ headerBackTitle: t('home') }),
  },
  SHIFT_SCHEDULE_EXPORT_SCREEN: {
    stacks: ['main'],
    screen: () => Nork__ShiftScheduleExportScreen,
    title: 'shift_schedule_export_screen.title',
    options: ScreenOptions.unseenTitle,
  },
  SHIFT_SCHEDULE_EXPORT_MESSAGE_SCREEN: {
    stacks: ['main'],
    screen: () => Nork__ShiftScheduleExportScreen_Message,
  },
  SHIFT_SCHEDULE_EXPORT_TO_FILE_SCREEN: {
    stacks: ['main'],
    screen: () => Nork__ShiftScheduleExportToFileScreen,
    title: 'shift_schedule_export_screen.title',
  },
  SHIFT_SCHEDULE_ICAL_URL_SCREEN: {
    stacks: ['main'],
    screen: () => Nork__ShiftScheduleIcalUrlScreen,
  },
};
