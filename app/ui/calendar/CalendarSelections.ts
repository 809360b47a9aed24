import { eachDayOfInterval, endOfWeek, startOfWeek } from 'date-fns';
import { CalendarDay } from '#/core/time/CalendarDay';
import type { CalendarMark } from '#/ui/calendar/CalendarMarks';
import { ColorTools } from '#/ui/theme/ColorTools';
import type { ThemePalette } from '#/ui/theme/ThemePalette';

/** A start and an end, each of which may be missing. Days are their midnight on the device's clock. */
export type CalendarRange = readonly [start: Date | undefined, end: Date | undefined];

/** What a press on a day makes of the selection. */
export type CalendarSelection = (pressed: CalendarDay, held: CalendarRange) => CalendarRange;

/** The first press starts a range, the second ends it. One before the start clears it. */
const range: CalendarSelection = (pressed, [start, end]) => {
  const day = CalendarDay.toDate(pressed);
  if (!start || end) return [day, undefined];
  return pressed < CalendarDay.of(start) ? [undefined, undefined] : [start, day];
};

/** From the first to the last instant of the week. */
const week: CalendarSelection = (pressed) => {
  const day = CalendarDay.toDate(pressed);
  return [startOfWeek(day), endOfWeek(day)];
};

const day: CalendarSelection = (pressed) => [CalendarDay.toDate(pressed), undefined];

/** A period from the start to the end; of an open range its first day. */
function marks(
  [start, end]: CalendarRange,
  { white, blue, label }: ThemePalette,
): Record<CalendarDay, CalendarMark> {
  if (!start) return {};
  const first = CalendarDay.of(start);
  const last = end && CalendarDay.of(end);
  const days = end ? eachDayOfInterval({ start, end }).map(CalendarDay.of) : [first];
  return Object.fromEntries(
    days.map((day) => {
      const startingDay = day === first;
      const endingDay = day === last;
      const isEdge = startingDay || endingDay;
      const textColor = isEdge ? white : label;
      return [
        day,
        { startingDay, endingDay, textColor, color: isEdge ? blue : ColorTools.withAlpha(blue, 0.5) },
      ];
    }),
  );
}

export const CalendarSelections = { range, week, day, marks };
