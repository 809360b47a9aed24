import { changedHours } from '#/rules/changedHours';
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

const write = {
  duration: (minutes: number) => `${Math.floor(minutes / 60)}h ${minutes % 60}m`,
  moment(date: Date) {
    const day = date.toLocaleDateString('en', { weekday: 'short', month: 'short', day: '2-digit' });
    return `${day}\n${date.toLocaleTimeString('en', { hour: '2-digit', minute: '2-digit' })}`;
  },
};

/** What changed, as the comment about it shows it. */
export const changesBetween = (before: Timesheet, after: Timesheet) => changedHours(before, after, write);
