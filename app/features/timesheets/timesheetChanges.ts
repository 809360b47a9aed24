import { DateFormat } from '#/core/time/DateFormat';
import { Duration } from '#/core/time/Duration';
import { ZonedTime } from '#/core/time/ZonedTime';
import type { CommentDataEntry } from '#/graphql/fragments/documents.generated';
import type { FullTimesheet } from '#/graphql/fragments/timesheets.generated';

type Version = Pick<FullTimesheet, 'from' | 'to' | 'timezone' | 'totalDuration'> & {
  /** A kind of break that this version doesn't know has neither. */
  unpaidBreaks: readonly { id?: string; duration?: number }[];
};

const entry = (field: string, before: string, after: string): CommentDataEntry => ({
  __typename: 'CommentDataEntry',
  field,
  before,
  after,
});

const durationText = (minutes: number | undefined) =>
  minutes === undefined ? '_' : Duration.minutesToShortString(minutes);

function momentText(version: Version, end: 'from' | 'to'): string {
  const time = ZonedTime.utcToZonedTime(version[end], version.timezone);
  return `${DateFormat.format(time, DateFormat.inLocalOrder('ccc, MMM dd'))}\n${DateFormat.formatHourMin12h(time)}`;
}

const breaksOf = ({ unpaidBreaks }: Version) =>
  new Map(unpaidBreaks.map(({ id = '', duration = 0 }) => [id, duration]));

/** What differs between two versions of a timesheet, in the form and with the English labels of the server's comments. */
export function timesheetChanges(before: Version, after: Version): CommentDataEntry[] | undefined {
  const [old, now] = [breaksOf(before), breaksOf(after)];
  const ids = [...new Set([...old.keys(), ...now.keys()])];
  const entries = ids.flatMap((id, index) => {
    const label = ids.length > 1 ? `Break duration ${index + 1}` : 'Break duration';
    return old.get(id) === now.get(id)
      ? []
      : entry(label, durationText(old.get(id)), durationText(now.get(id)));
  });
  if (+before.from !== +after.from)
    entries.push(entry('From', momentText(before, 'from'), momentText(after, 'from')));
  if (+before.to !== +after.to) entries.push(entry('To', momentText(before, 'to'), momentText(after, 'to')));
  if (before.totalDuration !== after.totalDuration) {
    entries.push(
      entry('Total duration', durationText(before.totalDuration), durationText(after.totalDuration)),
    );
  }
  return entries.length > 0 ? entries : undefined;
}
