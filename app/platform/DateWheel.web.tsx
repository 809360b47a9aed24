/*
 * Draws the date wheel in a browser as a row of columns. The clock is rounded down to a step of
 * minutes, and makeColumns derives from it each column's index and the text for any other index.
 * When a column reports a turn, DateWheelTurn works out the new clock, which goes to onTurn. The
 * component keeps no state, so the columns get new indexes only once the parent passes a new
 * clock.
 */
import type { DateWheelProps } from '#/platform/DateWheel';
import { DateWheelTurn, type WheelColumnName } from '#/platform/DateWheelTurn';
import { WheelColumn, type WheelColumnProps } from '#/platform/WheelColumn.web';

type Column = Omit<WheelColumnProps, 'onTurn' | 'index'> & { name: WheelColumnName; index: number };

const day = 86_400_000;

const upperFirst = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

const countsTo12 = (locale: string) =>
  new Intl.DateTimeFormat(locale, { hour: 'numeric' }).resolvedOptions().hour12 ?? false;

function makeColumns(
  clock: Date,
  locale: string,
  { mode, minuteInterval = 1, minimum, maximum }: DateWheelProps,
): Column[] {
  // The clock is counted as if it stood in UTC, so formatting in the browser's own zone could show
  // another day.
  const inUtc = (options: Intl.DateTimeFormatOptions) => {
    const format = new Intl.DateTimeFormat(locale, { ...options, timeZone: 'UTC' });
    return (time: number) => format.format(time);
  };
  const names = new Intl.DisplayNames(locale, { type: 'dateTimeField' });
  const label = (field: string) => upperFirst(names.of(field) ?? field);
  const year = clock.getUTCFullYear();
  // Day 0 of the next month is the last of this one: for February 2024 it gives 29.
  const daysInMonth = new Date(Date.UTC(year, clock.getUTCMonth() + 1, 0)).getUTCDate();
  const monthName = inUtc({ month: 'long' });
  const dayName = inUtc({ weekday: 'short', day: 'numeric', month: 'short' });
  const now = new Date();
  // The browser's local date as a count of days since 1970, to compare with the indexes of the day
  // column.
  const today = Date.UTC(now.getFullYear(), now.getMonth(), now.getDate()) / day;
  const hour12 = countsTo12(locale);
  const hour = clock.getUTCHours();

  const dateColumns: Record<string, Column> = {
    year: {
      name: 'year',
      label: label('year'),
      index: year,
      min: minimum === undefined ? 1900 : new Date(minimum).getUTCFullYear(),
      max: maximum === undefined ? 2100 : new Date(maximum).getUTCFullYear(),
      text: String,
      width: 64,
    },
    month: {
      name: 'month',
      label: label('month'),
      index: clock.getUTCMonth(),
      size: 12,
      text: (index) => upperFirst(monthName(Date.UTC(2000, index))),
      width: 130,
    },
    day: {
      name: 'date',
      label: label('day'),
      index: clock.getUTCDate() - 1,
      size: daysInMonth,
      text: (index) => String(index + 1),
      width: 50,
    },
  };
  if (mode === 'date') {
    // Only the order of the parts matters: month, day, year for en-US, but day, month, year for
    // de-DE. The literals between them have no column and drop out.
    const order = new Intl.DateTimeFormat(locale, { dateStyle: 'long' }).formatToParts();
    return order.flatMap(({ type }) => dateColumns[type] ?? []);
  }

  const columns: Column[] = [
    {
      name: 'hour',
      label: label('hour'),
      index: hour12 ? hour % 12 : hour,
      size: hour12 ? 12 : 24,
      // Noon and midnight both have index 0, written as 12; 15:00 has index 3.
      text: (index) => (hour12 ? String(index || 12) : String(index).padStart(2, '0')),
      width: 50,
    },
    {
      name: 'minute',
      label: label('minute'),
      index: Math.floor(clock.getUTCMinutes() / minuteInterval),
      size: 60 / minuteInterval,
      text: (index) => String(index * minuteInterval).padStart(2, '0'),
      width: 50,
    },
  ];
  if (mode === 'datetime') {
    // Counts whole days since 1970, so turning it runs on across months: 2026-06-10 is 20614.
    // Without limits, min and max stay undefined.
    columns.unshift({
      name: 'day',
      label: label('day'),
      index: Math.floor(+clock / day),
      min: minimum && Math.floor(minimum / day),
      max: maximum && Math.floor(maximum / day),
      text: (index) =>
        index === today
          ? upperFirst(new Intl.RelativeTimeFormat(locale, { numeric: 'auto' }).format(0, 'day'))
          : dayName(index * day),
      width: 120,
    });
  }
  if (hour12) {
    columns.push({
      name: 'dayPeriod',
      label: label('dayPeriod'),
      index: hour < 12 ? 0 : 1,
      min: 0,
      max: 1,
      text: (index) => (index === 0 ? 'AM' : 'PM'),
      width: 50,
    });
  }
  return columns;
}

/** The phone's wheel. It turns by mouse, finger, mouse wheel and keyboard. */
export function DateWheel(props: DateWheelProps) {
  const { clock, onTurn, mode, minuteInterval = 1 } = props;
  // Intl throws a RangeError on a name like en_US and wants en-US.
  const locale = props.locale.replace('_', '-');
  const shown = DateWheelTurn.atStep(clock, minuteInterval);
  const turn = (column: WheelColumnName, index: number) => {
    // The minute column counts steps, not minutes: with an interval of 5, index 11 is minute 55.
    const to = column === 'minute' ? index * minuteInterval : index;
    // hour12 must come from the same locale as the columns, or an afternoon's index 4 would be
    // taken for 04:00 instead of 16:00.
    onTurn(DateWheelTurn.turn(clock, { column, to }, { ...props, hour12: countsTo12(locale) }));
  };
  return (
    <div
      style={{
        display: 'flex',
        justifyContent: 'center',
        gap: 10,
        width: mode === 'time' ? 240 : 310,
        height: 180,
        color: props.textColor,
      }}
    >
      {makeColumns(new Date(shown), locale, props).map(({ name, ...column }) => (
        <WheelColumn
          {...column}
          key={name}
          dividerColor={props.dividerColor}
          onTurn={(index) => turn(name, index)}
        />
      ))}
    </div>
  );
}
