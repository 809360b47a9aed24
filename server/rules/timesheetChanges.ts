import { type WorkspaceContext, zoned } from '#server/core';
import { holdersOf } from './members';
import { notify } from './messages';
import type { Timesheet } from './timesheets';

export const dayOf = ({ from, timezone }: Timesheet): string =>
  zoned(from, timezone).toLocaleDateString('en', { weekday: 'long', month: 'long', day: 'numeric' });

/** Approvers may have the hours as they were on their screens: their pages and lists follow notifications. */
export function tellApprovers(context: WorkspaceContext, timesheet: Timesheet, by: string): void {
  const { db } = context;
  const approvers = [...holdersOf(db, 'OWNER'), ...holdersOf(db, 'PAYROLL_ADMIN')].map(({ id }) => id);
  const title = `${db.User.get(by)?.name} has changed a timesheet`;
  notify(context, approvers, { title, text: dayOf(timesheet), path: `timesheets/${timesheet.id}`, by });
}

const inWords = (minutes: number) => `${Math.floor(minutes / 60)}h ${minutes % 60}m`;

/** What changed, as the comment about it shows it. */
export function changesBetween(before: Timesheet, after: Timesheet) {
  const moment = (time: string, { timezone }: Timesheet) => {
    const date = zoned(time, timezone);
    const day = date.toLocaleDateString('en', { weekday: 'short', month: 'short', day: '2-digit' });
    return `${day}\n${date.toLocaleTimeString('en', { hour: '2-digit', minute: '2-digit' })}`;
  };
  const breakOf = (sheet: Timesheet, id: string) => {
    const found = sheet.breaks.find((each) => each.id === id);
    return found ? inWords(found.duration) : '_';
  };
  const ids = [...new Set([...before.breaks, ...after.breaks].map(({ id }) => id))];
  const entries = [
    ...ids.map((id, index) => ({
      field: ids.length > 1 ? `Break duration ${index + 1}` : 'Break duration',
      before: breakOf(before, id),
      after: breakOf(after, id),
    })),
    { field: 'From', before: moment(before.from, before), after: moment(after.from, after) },
    { field: 'To', before: moment(before.to, before), after: moment(after.to, after) },
    { field: 'Total duration', before: inWords(before.totalDuration), after: inWords(after.totalDuration) },
  ];
  return entries.filter((entry) => entry.before !== entry.after);
}
