import { CalendarDay } from '#/core/time/CalendarDay';
import type { Schedule, User } from '#/graphql/Fragments';
import type { ExportTimesheetInput } from '#/graphql/schema.generated';

export type TimesheetsExport = {
  fromTime: Date;
  toTime: Date;
  schedule?: Schedule;
  users: readonly User[];
};

/** Whole days, so that each timesheet counts by its own clock and not by the phone's. */
export const toExportInput = (output: TimesheetsExport): ExportTimesheetInput => ({
  fromTime: CalendarDay.toWire(CalendarDay.of(output.fromTime)).toISOString(),
  toTime: CalendarDay.toWireEnd(CalendarDay.of(output.toTime)).toISOString(),
  scheduleId: output.schedule?.id,
  employeeIds: output.users.length > 0 ? output.users.map(({ id }) => id) : undefined,
});
