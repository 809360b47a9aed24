/*
 * Turns the chosen days, schedule and people into the input of the export mutation.
 */
import { wholeDays } from '#/core/time/wholeDays';
import type { Schedule, User } from '#/graphql/Fragments';
import type { ExportTimesheetInput } from '#/graphql/schema.generated';

export type TimesheetsExport = {
  fromTime: Date;
  toTime: Date;
  schedule?: Schedule;
  users: readonly User[];
};

/**
 * With no people chosen, employeeIds is undefined and not an empty list.
 */
export const toExportInput = (output: TimesheetsExport): ExportTimesheetInput => ({
  ...wholeDays(output.fromTime, output.toTime),
  scheduleId: output.schedule?.id,
  employeeIds: output.users.length > 0 ? output.users.map(({ id }) => id) : undefined,
});
