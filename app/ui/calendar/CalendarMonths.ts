import type { CalendarDay } from '#/core/time/CalendarDay';

/** "2024-03" */
export type CalendarMonth = string;

// Only dates of UTC are computed with here: they know no zone and no clock that jumps.
const toText = (year: number, month: number, date: number): CalendarDay =>
  new Date(Date.UTC(year, month, date)).toISOString().slice(0, 10);

const parse = (month: CalendarMonth) => {
  const [year = 0, number = 1] = month.split('-').map(Number);
  return { year, index: number - 1 };
};

const of = (day: CalendarDay): CalendarMonth => day.slice(0, 7);

function after(month: CalendarMonth, count: number): CalendarMonth {
  const { year, index } = parse(month);
  return of(toText(year, index + count, 1));
}

/** The whole weeks that the month touches. */
function weeks(month: CalendarMonth, weekStartsOn: number): CalendarDay[][] {
  const { year, index } = parse(month);
  const lead = (new Date(Date.UTC(year, index, 1)).getUTCDay() - weekStartsOn + 7) % 7;
  const length = new Date(Date.UTC(year, index + 1, 0)).getUTCDate();
  return Array.from({ length: Math.ceil((lead + length) / 7) }, (_, week) =>
    Array.from({ length: 7 }, (_, day) => toText(year, index, week * 7 + day - lead + 1)),
  );
}

export const CalendarMonths = { parse, of, after, weeks };
