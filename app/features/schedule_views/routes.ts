import { DateFormat } from '#/core/time/DateFormat';
import type { Schedule } from '#/graphql/fragments/schedules.generated';
import type { ShiftState } from '#/graphql/schema.generated';
import type { NoParams } from '#/navigation/api/RouteParams';
import type { RouteTable } from '#/navigation/api/RouteTable';
import { ScreenOptions } from '#/navigation/api/ScreenOptions';

type Params = {
  SHIFTS_DATE_DETAILS_SCREEN: { date: string; schedule?: Schedule; sectionKeys?: readonly string[] };
  SHIFTS_WEEK_DETAILS_SCREEN: { states?: readonly ShiftState[] };
  SHIFT_SCHEDULE_EXPORT_SCREEN: NoParams;
  SHIFT_SCHEDULE_EXPORT_MESSAGE_SCREEN: NoParams;
  SHIFT_SCHEDULE_EXPORT_TO_FILE_SCREEN: { format: 'SPREADSHEET' | 'IMAGE' };
  SHIFT_SCHEDULE_ICAL_URL_SCREEN: { smso: boolean };
};

declare module '#/navigation/api/RouteParams' {
  interface RouteParams extends Params {}
}

export const scheduleViewRoutes: RouteTable<Params> = {
  SHIFTS_DATE_DETAILS_SCREEN: {
    stacks: ['main'],
    keyParam: 'date',
    options: ({ date }) => ({ title: DateFormat.format(new Date(date), 'cccc, dd LLLL') }),
  },
  SHIFTS_WEEK_DETAILS_SCREEN: {
    stacks: ['main'],
  },
  SHIFT_SCHEDULE_EXPORT_SCREEN: {
    stacks: ['main'],
    title: 'shift_schedule_export_screen.title',
    options: ScreenOptions.unseenTitle,
  },
  SHIFT_SCHEDULE_EXPORT_MESSAGE_SCREEN: {
    stacks: ['main'],
  },
  SHIFT_SCHEDULE_EXPORT_TO_FILE_SCREEN: {
    stacks: ['main'],
    title: 'shift_schedule_export_screen.title',
  },
  SHIFT_SCHEDULE_ICAL_URL_SCREEN: {
    stacks: ['main'],
  },
};
