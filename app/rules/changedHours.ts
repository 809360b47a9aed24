import { ZonedTime } from '#/core/time/ZonedTime';

type Version = {
  from: Date | string;
  to: Date | string;
  timezone: string;
  totalDuration: number;
  breaks: readonly { id: string; duration: number }[];
};

/** Phone and server each write minutes, and a date on the timesheet's clock, in their own way. */
type Write = { duration: (minutes: number) => string; moment: (date: Date) => string };

/**
 * What differs between two versions of a timesheet, as a comment lists it. Seconds don't show. The labels are English in
 * every language.
 */
export function changedHours(before: Version, after: Version, write: Write) {
  const change = <Value>(
    field: string,
    old: Value,
    now: Value,
    read: (value: Value, of: Version) => string,
  ) => (old === now ? [] : [{ field, before: read(old, before), after: read(now, after) }]);
  const duration = (minutes: number | undefined) => (minutes === undefined ? '_' : write.duration(minutes));
  const moment = (time: number, { timezone }: Version) =>
    write.moment(ZonedTime.utcToZonedTime(new Date(time), timezone));

  const breakOf = ({ breaks }: Version, id: string) => breaks.find((each) => each.id === id)?.duration;
  const ids = [...new Set([...before.breaks, ...after.breaks].map(({ id }) => id))];
  const changes = [
    ...ids.flatMap((id, index) => {
      const field = ids.length > 1 ? `Break duration ${index + 1}` : 'Break duration';
      return change(field, breakOf(before, id), breakOf(after, id), duration);
    }),
    ...change('From', +new Date(before.from), +new Date(after.from), moment),
    ...change('To', +new Date(before.to), +new Date(after.to), moment),
    ...change('Total duration', before.totalDuration, after.totalDuration, duration),
  ];
  return changes.filter((each) => each.before !== each.after);
}
