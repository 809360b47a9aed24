import type { DateWheelProps } from '#/platform/DateWheel';
import { WheelColumn, type WheelColumnProps } from '#/platform/WheelColumn.web';

type Field = 'year' | 'month' | 'date' | 'day' | 'hour' | 'minute' | 'dayPeriod';
type Column = Omit<WheelColumnProps, 'onTurn' | 'index'> & { field: Field; index: number };

const day = 86_400_000;

/** What the device's clock shows, as if it stood in UTC: there no hour is skipped while the wheel passes it. */
const toClock = (date: Date) =>
  Date.UTC(date.getFullYear(), date.getMonth(), date.getDate(), date.getHours(), date.getMinutes());

function fromClock(clock: number): Date {
  const date = new Date(clock);
  return new Date(
    date.getUTCFullYear(),
    date.getUTCMonth(),
    date.getUTCDate(),
    date.getUTCHours(),
    date.getUTCMinutes(),
  );
}

/** Short months end earlier: the 31st becomes their last day. */
function withMonth(clock: Date, year: number, month: number): number {
  const lastDate = new Date(Date.UTC(year, month + 1, 0)).getUTCDate();
  return new Date(clock).setUTCFullYear(year, month, Math.min(clock.getUTCDate(), lastDate));
}

function turned(clock: Date, field: Field, index: number): number {
  const next = new Date(clock);
  switch (field) {
    case 'year':
      return withMonth(clock, index, clock.getUTCMonth());
    case 'month':
      return withMonth(clock, clock.getUTCFullYear(), index);
    case 'date':
      return next.setUTCDate(index + 1);
    case 'day':
      return index * day + (+clock % day);
    case 'hour':
      return next.setUTCHours(index);
    case 'minute':
      return next.setUTCMinutes(index);
    default:
      return next.setUTCHours((clock.getUTCHours() % 12) + index * 12);
  }
}

const upperFirst = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

function makeColumns(
  clock: Date,
  locale: string,
  { mode, minuteInterval = 1, minimumDate, maximumDate }: DateWheelProps,
): Column[] {
  const inUtc = (options: Intl.DateTimeFormatOptions) => {
    const format = new Intl.DateTimeFormat(locale, { ...options, timeZone: 'UTC' });
    return (time: number) => format.format(time);
  };
  const names = new Intl.DisplayNames(locale, { type: 'dateTimeField' });
  const name = (field: string) => upperFirst(names.of(field) ?? field);
  const year = clock.getUTCFullYear();
  const daysInMonth = new Date(Date.UTC(year, clock.getUTCMonth() + 1, 0)).getUTCDate();
  const monthName = inUtc({ month: 'long' });
  const dayName = inUtc({ weekday: 'short', day: 'numeric', month: 'short' });
  const today = Math.floor(toClock(new Date()) / day);
  const { hour12 } = new Intl.DateTimeFormat(locale, { hour: 'numeric' }).resolvedOptions();
  const hour = clock.getUTCHours();

  const dateColumns: Record<string, Column> = {
    year: {
      field: 'year',
      label: name('year'),
      index: year,
      min: minimumDate?.getFullYear() ?? 1900,
      max: maximumDate?.getFullYear() ?? 2100,
      text: String,
      width: 64,
    },
    month: {
      field: 'month',
      label: name('month'),
      index: clock.getUTCMonth(),
      size: 12,
      text: (index) => upperFirst(monthName(Date.UTC(2000, index))),
      width: 130,
    },
    day: {
      field: 'date',
      label: name('day'),
      index: clock.getUTCDate() - 1,
      size: daysInMonth,
      text: (index) => String(index + 1),
      width: 50,
    },
  };
  if (mode === 'date') {
    const order = new Intl.DateTimeFormat(locale, { dateStyle: 'long' }).formatToParts();
    return order.flatMap(({ type }) => dateColumns[type] ?? []);
  }

  const columns: Column[] = [
    {
      field: 'hour',
      label: name('hour'),
      index: hour12 ? hour % 12 : hour,
      size: hour12 ? 12 : 24,
      text: (index) => (hour12 ? String(index || 12) : String(index).padStart(2, '0')),
      width: 50,
    },
    {
      field: 'minute',
      label: name('minute'),
      index: Math.floor(clock.getUTCMinutes() / minuteInterval),
      size: 60 / minuteInterval,
      text: (index) => String(index * minuteInterval).padStart(2, '0'),
      width: 50,
    },
  ];
  if (mode === 'datetime') {
    columns.unshift({
      field: 'day',
      label: name('day'),
      index: Math.floor(+clock / day),
      min: minimumDate && Math.floor(toClock(minimumDate) / day),
      max: maximumDate && Math.floor(toClock(maximumDate) / day),
      text: (index) =>
        index === today
          ? upperFirst(new Intl.RelativeTimeFormat(locale, { numeric: 'auto' }).format(0, 'day'))
          : dayName(index * day),
      width: 120,
    });
  }
  if (hour12) {
    columns.push({
      field: 'dayPeriod',
      label: name('dayPeriod'),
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
  const { date, onDateChange, mode, minimumDate, maximumDate, minuteInterval = 1 } = props;
  const clock = new Date(toClock(date));
  const turn = (field: Field, index: number) => {
    const wanted = turned(clock, field, field === 'minute' ? index * minuteInterval : index);
    const latest = maximumDate ? Math.min(wanted, toClock(maximumDate)) : wanted;
    onDateChange(fromClock(minimumDate ? Math.max(latest, toClock(minimumDate)) : latest));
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
      {makeColumns(clock, props.locale.replace('_', '-'), props).map(({ field, ...column }) => (
        <WheelColumn
          {...column}
          key={field}
          dividerColor={props.dividerColor}
          onTurn={(index) => turn(field, index)}
        />
      ))}
    </div>
  );
}
