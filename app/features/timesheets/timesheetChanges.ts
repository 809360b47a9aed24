import { DateFormat } from '#/core/time/DateFormat';
import { Duration } from '#/core/time/Duration';
import type { CommentDataEntry } from '#/graphql/fragments/documents.generated';
import type { FullTimesheet } from '#/graphql/fragments/timesheets.generated';
import { changedHours } from '#/rules/changedHours';

type Version = Pick<FullTimesheet, 'from' | 'to' | 'timezone' | 'totalDuration'> & {
  /** A kind of break that this version doesn't know has neither. */
  unpaidBreaks: readonly { id?: string; duration?: number }[];
};

const withBreaks = ({ unpaidBreaks, ...version }: Version) => ({
  ...version,
  breaks: unpaidBreaks.map(({ id = '', duration = 0 }) => ({ id, duration })),
});

const moment = (date: Date) =>
  `${DateFormat.format(date, DateFormat.inLocalOrder('ccc, MMM dd'))}\n${DateFormat.formatHourMin12h(date)}`;

/** What differs between two versions of a timesheet, as the server's comment will list it, in the person's language. */
export function timesheetChanges(before: Version, after: Version): CommentDataEntry[] | undefined {
  const write = { duration: Duration.minutesToShortString, moment };
  const changes = changedHours(withBreaks(before), withBreaks(after), write);
  return changes.length > 0
    ? changes.map((change) => ({ __typename: 'CommentDataEntry', ...change }))
    : undefined;
}
