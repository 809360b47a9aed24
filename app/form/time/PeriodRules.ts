import { addDays, constructFrom, isSameDay } from 'date-fns';

/** The same time of day on another day. */
function moveToDay(time: Date, day: Date): Date {
  const moved = constructFrom(time, +time);
  moved.setFullYear(day.getFullYear(), day.getMonth(), day.getDate());
  return moved;
}

type Period = { from: Date; to: Date };

/** An end that is not after the start is one of the next day, and no period is longer than a day. */
function settle({ from, to }: Period): Period {
  // By the clock: the day on which it changes is shorter or longer, but still one day.
  const sameDay = to > addDays(from, 1) ? moveToDay(to, from) : to;
  return { from, to: isSameDay(from, sameDay) && from >= sameDay ? addDays(sameDay, 1) : sameDay };
}

const onDay = ({ from, to }: Period, day: Date): Period =>
  settle({ from: moveToDay(from, day), to: moveToDay(to, day) });

/** How start and end follow each other in a period that is entered as a day and two times. */
export const PeriodRules = { moveToDay, settle, onDay };
