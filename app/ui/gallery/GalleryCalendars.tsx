/*
 * Shows the calendars: a week with indicators, the pickers with what they last reported, and a
 * month for each way of marking days. Pickers and marks are plain data that the component maps
 * over, so a new example is a new entry. What a picker reports goes through `tell` into the state
 * of its own `Told` and comes back as text in the title above it.
 */
import { addDays, startOfMonth } from 'date-fns';
import { useState } from 'react';
import { View } from 'react-native';
import { CalendarDay } from '#/core/time/CalendarDay';
import { DateFormat } from '#/core/time/DateFormat';
import type { CalendarMark, CalendarMarkingType } from '#/ui/calendar/CalendarMarks';
import { type CalendarRange, Nork__UI_Calendar } from '#/ui/calendar/Nork__UI_Calendar';
import { Nork__UI_Calendar_WeekList } from '#/ui/calendar/Nork__UI_Calendar_WeekList';
import { Block } from '#/ui/gallery/Blocks';
import { Theme } from '#/ui/theme/Theme';

const { Calendar, CalendarRangeSelect, CalendarWeekSelect, CalendarDateSelect } = Nork__UI_Calendar;
const { WeekView } = Nork__UI_Calendar_WeekList;

/**
 * Read once when the module loads, so the examples keep this day even if the app stays open past
 * midnight.
 */
const today = new Date();
/**
 * Counts from the first of the current month, which is 0: `inMonth(8)` is the 9th. The examples
 * are therefore in sight in whichever month they are opened.
 */
const inMonth = (days: number) => CalendarDay.of(addDays(startOfMonth(today), days));
/**
 * An end that is not chosen yet is written as an ellipsis, so the title reads "… – …" before the
 * first choice.
 */
const write = (range: CalendarRange) =>
  range.map((date) => (date ? DateFormat.formatShortDate(date) : '…')).join(' – ');

/**
 * The titles also serve as React keys, so they have to differ.
 */
const pickers = [
  {
    title: 'Range',
    draw: (tell: (range: CalendarRange) => void) => <CalendarRangeSelect onRangeChange={tell} />,
  },
  {
    title: 'Week',
    draw: (tell: (range: CalendarRange) => void) => <CalendarWeekSelect onRangeChange={tell} />,
  },
  {
    title: 'Day, none before today',
    draw: (tell: (range: CalendarRange) => void) => (
      <CalendarDateSelect date={today} minDate={today} onDateChange={tell} />
    ),
  },
];

/**
 * One component per picker, so that each has a range of its own and a choice in one leaves the
 * others' titles alone.
 */
function Told({ title, draw }: (typeof pickers)[number]) {
  const [range, setRange] = useState<CalendarRange>([undefined, undefined]);
  return (
    <Block title={`${title}: ${write(range)}`} wide>
      {draw(setRange)}
    </Block>
  );
}

export function GalleryCalendars() {
  const { green, gray, indigo, teal, red } = Theme.useColors();
  const [pressed, setPressed] = useState('none');
  // The `Record` type demands an entry for every marking type. Days in a list follow one another
  // from the 9th on. In `multiPeriod`, green runs from the 9th to the 10th and indigo from the
  // 10th to the 11th; the transparent period on the 11th holds the first place, so that indigo
  // stays in the second.
  const marks: Record<CalendarMarkingType, CalendarMark[]> = {
    dot: [{ marked: true }, { marked: true, selected: true }],
    multiDot: [
      { dots: [{ color: green }, { color: gray }] },
      { dots: [{ color: green }, { color: red }, { color: gray }], selected: true },
    ],
    period: [{ startingDay: true, color: teal }, { color: teal }, { endingDay: true, color: teal }],
    multiPeriod: [
      { periods: [{ startingDay: true, color: green }] },
      {
        periods: [
          { endingDay: true, color: green },
          { startingDay: true, color: indigo },
        ],
      },
      { periods: [{ color: 'transparent' }, { endingDay: true, color: indigo }] },
    ],
    custom: [{ customStyles: { container: { borderWidth: 1, borderColor: red }, text: { color: red } } }],
  };
  return (
    <View>
      <Block title={`Week: pressed ${pressed}`} wide>
        <WeekView
          indicators={[
            { date: today, color: 'red' },
            { date: today, color: 'green' },
            { date: addDays(today, 1), color: 'indigo' },
          ]}
          onDatePress={(date) => setPressed(DateFormat.formatShortDate(date))}
        />
      </Block>
      {pickers.map((picker) => (
        <Told key={picker.title} {...picker} />
      ))}
      {Object.entries(marks).map(([markingType, days]) => (
        <Block key={markingType} title={`Marks: ${markingType}`} wide>
          <Calendar
            markingType={markingType as CalendarMarkingType}
            markedDates={Object.fromEntries(days.map((mark, index) => [inMonth(index + 8), mark]))}
          />
        </Block>
      ))}
    </View>
  );
}
