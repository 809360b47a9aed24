import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { CalendarDay } from '#/core/time/CalendarDay';
import { useLatest } from '#/core/useLatest';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import type { CalendarMark, CalendarMarkingType } from '#/ui/calendar/CalendarMarks';
import { CalendarMonths } from '#/ui/calendar/CalendarMonths';
import {
  type CalendarRange,
  type CalendarSelection,
  CalendarSelections,
} from '#/ui/calendar/CalendarSelections';
import { MonthCalendar, type MonthCalendarProps } from '#/ui/calendar/MonthCalendar';
import { Theme } from '#/ui/theme/Theme';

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

/** The month calendar. Its today and the start of its weeks are the workspace's. A `Date` stands for the day that it shows. */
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
  const today = CalendarDay.of(CurrentWorkspaceHooks.useWorkspaceToday());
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

type Limits = Pick<CalendarProps, 'minDate' | 'maxDate'>;

type PickerProps = Limits & {
  initial: CalendarRange;
  onChange: (range: CalendarRange) => void;
  next: CalendarSelection;
  /** What is marked, when it isn't the selection itself. */
  marked?: (held: CalendarRange) => CalendarRange;
};

const nothing: CalendarRange = [undefined, undefined];

/**
 * Opens on its selection, keeps it, and tells it once drawn and after every press. What it opens on is finished, also
 * without an end: the first press begins anew.
 */
function Picker({ initial, onChange, next, marked = (held) => held, ...limits }: PickerProps) {
  const [preset] = useState(initial);
  const [held, setHeld] = useState(preset);
  const report = useLatest(onChange);
  useEffect(() => void report(held), [held]);
  return (
    <Calendar
      {...limits}
      initialDate={initial[0] && CalendarDay.of(initial[0])}
      markingType="period"
      markedDates={CalendarSelections.marks(marked(held), Theme.useColors())}
      disableMonthChange
      onDayPress={(day) => setHeld(next(day, held === preset ? nothing : held))}
    />
  );
}

type RangeSelectProps = Limits & {
  start?: Date;
  end?: Date;
  onRangeChange: (range: CalendarRange) => void;
};

/** A press starts a range, the next one ends it. */
function CalendarRangeSelect({ start, end, onRangeChange, ...limits }: RangeSelectProps) {
  return (
    <Picker {...limits} initial={[start, end]} onChange={onRangeChange} next={CalendarSelections.range} />
  );
}

/** A press picks the whole week. */
function CalendarWeekSelect({ start, end, onRangeChange, ...limits }: RangeSelectProps) {
  return (
    <Picker {...limits} initial={[start, end]} onChange={onRangeChange} next={CalendarSelections.week} />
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
      next={CalendarSelections.day}
      marked={([day]) => [day, day]}
    />
  );
}

export type { CalendarRange } from '#/ui/calendar/CalendarSelections';

export const Nork__UI_Calendar = {
  Calendar,
  CalendarRangeSelect,
  CalendarWeekSelect,
  CalendarDateSelect,
};
