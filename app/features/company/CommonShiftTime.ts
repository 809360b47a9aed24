import { endAfter } from '#/rules/endAfter';

const minutesPerDay = 1440;

/** On a day on which no clock changes. */
const timeAt = (offset: number) => new Date(2001, 0, 15, 0, offset % minutesPerDay);

const offsetOf = (time: Date) => time.getHours() * 60 + time.getMinutes();

/** The end lies after the start, by a day at most. */
const withEndAfterStart = ({ start, end }: { start: number; end: number }) => ({
  start,
  end: endAfter(start, end % minutesPerDay),
});

/** A workspace's usual shift, as minutes on its clock after midnight. They depend on no date and no zone. */
export const CommonShiftTime = { minutesPerDay, timeAt, offsetOf, withEndAfterStart };
