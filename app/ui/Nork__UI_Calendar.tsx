import { eachDayOfInterval, endOfWeek, startOfWeek } from 'date-fns';
import { useEffect, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { CalendarDay } from '#/core/CalendarDay';
import { ClockHooks } from '#/core/ClockHooks';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import type { CalendarMark, CalendarMarkingType } from './CalendarMarks';
import { CalendarMonths } from './CalendarMonths';
import { ColorTools } from './ColorTools';
import { MonthCalendar, type MonthCalendarProps } from './MonthCalendar';
import { Theme, type ThemePalette } from './Theme';

type Marks = Readonly<Record<CalendarDay, CalendarMark>>;

type CalendarProps = Pick<MonthCalendarProps, 'onDayPress' | 'onMonthChange'> & {
  style?: StyleProp<ViewStyle>;
  markingType?: CalendarMarkingType;
  markedDates?: Marks;
  minDate?: Date;
  maxDate?: Date;
  /** Pressing a neighbouring month's day stays in the month. */
  disableMonthChange?: boolean;
  /** Opens on its month. Without it, on the current one. */
  initialDate?: CalendarDay;
};

const noMarks: Marks = {};

/** The month calendar. Its weeks start as the workspace's do, and its days are those of the device's clock. */
function Calendar({
  markingType = 'dot',
  markedDates = noMarks,
  minDate,
  maxDate,
  disableMonthChange = false,
  initialDate,
  ...props
}: CalendarProps) {
  const { weekStartsOn } = CurrentWorkspaceHooks.useCurrentWorkspace().settings;
  const today = CalendarDay.of(ClockHooks.useToday());
  return (
    <MonthCalendar
      {...props}
      weekStartsOn={weekStartsOn}
      today={today}
      initialMonth={CalendarMonths.of(initialDate ?? today)}
      markingType={markingType}
      markedDates={markedDates}
      minDay={minDate && CalendarDay.of(minDate)}
      maxDay={maxDate && CalendarDay.of(maxDate)}
      disableMonthChange={disableMonthChange}
    />
  );
}

/** A start and an end, each of which may be missing. */
export type CalendarRange = readonly [start: Date | undefined, end: Date | undefined];

function periodMarks([start, end]: CalendarRange, { white, blue, lightText }: ThemePalette): Marks {
  if (!start) return noMarks;
  const first = CalendarDay.of(start);
  const last = end && CalendarDay.of(end);
  const edge = (startingDay: boolean, endingDay: boolean) => ({
    startingDay,
    endingDay,
    textColor: white,
    color: blue,
  });
  const between = { textColor: lightText, color: ColorTools.withAlpha(blue, 0.5) };
  if (!end || first === last) return { [first]: edge(true, !!end) };
  const days = eachDayOfInterval({ start, end }).map(CalendarDay.of);
  return {
    ...Object.fromEntries(days.map((day) => [day, between])),
    [first]: edge(true, false),
    [last!]: edge(false, true),
  };
}

type Limits = Pick<CalendarProps, 'minDate' | 'maxDate'>;

type PickerProps = Limits & {
  initial: CalendarRange;
  onChange: (range: CalendarRange) => void;
  /** The selection that a press leads to. The day is its midnight on the device's clock. */
  next: (day: Date, held: CalendarRange) => CalendarRange;
  /** What is marked, when it isn't the selection itself. */
  marked?: (held: CalendarRange) => CalendarRange;
  initialDate?: CalendarDay;
};

/** Keeps its own selection, and tells it once drawn and after every press. */
function Picker({ initial, onChange, next, marked = (held) => held, ...props }: PickerProps) {
  const [held, setHeld] = useState(initial);
  const report = useRef(onChange);
  useEffect(() => {
    report.current = onChange;
  });
  useEffect(() => {
    report.current(held);
  }, [held]);
  return (
    <Calendar
      {...props}
      markingType="period"
      markedDates={periodMarks(marked(held), Theme.useColors())}
      disableMonthChange
      onDayPress={(day) => setHeld(next(CalendarDay.toDate(day), held))}
    />
  );
}

type RangeSelectProps = Limits & {
  start?: Date;
  end?: Date;
  onRangeChange: (range: CalendarRange) => void;
};

function nextRange(day: Date, [start, end]: CalendarRange): CalendarRange {
  if (!start || end) return [day, undefined];
  return CalendarDay.of(day) < CalendarDay.of(start) ? [undefined, undefined] : [start, day];
}

/** The first press starts a range, the second ends it. One before the start clears it. */
function CalendarRangeSelect({ start, end, onRangeChange, ...limits }: RangeSelectProps) {
  return (
    <Picker
      {...limits}
      initial={[start, end]}
      onChange={onRangeChange}
      next={nextRange}
      initialDate={start && CalendarDay.of(start)}
    />
  );
}

/** From the first to the last instant of the week that was pressed. */
function CalendarWeekSelect({ start, end, onRangeChange, ...limits }: RangeSelectProps) {
  return (
    <Picker
      {...limits}
      initial={[start, end]}
      onChange={onRangeChange}
      next={(day) => [startOfWeek(day), endOfWeek(day)]}
    />
  );
}

type DateSelectProps = Limits & {
  date?: Date;
  /** The second of the pair is always missing. */
  onDateChange: (date: CalendarRange) => void;
};

function CalendarDateSelect({ date, onDateChange, ...limits }: DateSelectProps) {
  return (
    <Picker
      {...limits}
      initial={[date, undefined]}
      onChange={onDateChange}
      next={(day) => [day, undefined]}
      marked={([day]) => [day, day]}
    />
  );
}

export const Nork__UI_Calendar = {
  Calendar,
  CalendarRangeSelect,
  CalendarWeekSelect,
  CalendarDateSelect,
};
