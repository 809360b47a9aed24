import { DateFormat } from '#/core/time/DateFormat';
import { Duration } from '#/core/time/Duration';
import { type Week, WeekMonth } from '#/core/time/WeekMonth';
import { remembered } from '#/features/team_schedule/grid/remembered';
import { type Chip, type ChipStyle, ShiftChips } from '#/features/team_schedule/grid/ShiftChips';
import { WeekDays } from '#/features/team_schedule/grid/WeekDays';
import type { Availability, LeaveRequest, Shift, User } from '#/graphql/Fragments';
import { t } from '#/i18n/I18n';

/** One day of a row. */
export type RowDay = {
  date: Date;
  /** From 0. */
  column: number;
  employee: User | undefined;
  /** Whose day and which, for screen readers. */
  label: string;
  chips: Chip[];
  leaves: LeaveRequest[];
  availabilities: Availability[];
  isUnavailable: boolean;
  isPreferred: boolean;
};

type Records = { shifts: Shift[]; leaves: LeaveRequest[]; availabilities: Availability[] };

export type EmployeeRowData = {
  /** Absent in the row of the open shifts. */
  employee: User | undefined;
  records: Records;
  /** Worked out when the row first shows. */
  readonly days: RowDay[];
  /** The shifts of the row's busiest day. */
  mostShifts: number;
  initials: string;
  /** Absent when no time is scheduled. */
  hours: string | undefined;
};

export type WeekRecords = { users: readonly User[] } & { [Kind in keyof Records]: Readonly<Records[Kind]> };

const calculateShiftsScheduledMinutes = (shifts: readonly Shift[]) =>
  shifts.reduce(
    (sum, { startTime, endTime, breakDuration }) =>
      sum + Math.trunc((+endTime - +startTime) / 60_000) - breakDuration,
    0,
  );

const formatMinutes = (minutes: number, separator: string) =>
  Duration.durationToShortString(0, 0, minutes, 0, 'hm', true, separator);

export const initialsOf = (name: string) =>
  name
    .split(' ')
    .filter(Boolean)
    .slice(0, 2)
    .map(([letter]) => letter)
    .join('');

const isSameList = (one: readonly unknown[], other: readonly unknown[]) =>
  one.length === other.length && one.every((item, index) => item === other[index]);

/** The cache gives a new object for each record that has changed, and the same one for all others. */
const isSame = (one: Records, other: Records) =>
  isSameList(one.shifts, other.shifts) &&
  isSameList(one.leaves, other.leaves) &&
  isSameList(one.availabilities, other.availabilities);

/**
 * Gives the function that sorts a week's records into rows, with all that they show worked out. A row whose records are
 * those of the call before is the same object, and so doesn't render again.
 */
function makeBuilder(week: Week, style: ChipStyle) {
  const { dayOf, covers, overlaps } = WeekDays.of(week);
  const dates = WeekMonth.Week.days(week).map((date) => ({ date, name: DateFormat.format(date, 'cccc d') }));
  const makeChip = ShiftChips.makeBuilder(style);
  const hoursText = remembered((minutes: number) => formatMinutes(minutes, ''));
  let known = new Map<string, EmployeeRowData>();

  function buildDays(employee: User | undefined, records: Records): RowDay[] {
    const who = employee?.name ?? t('shifts_date_details_screen.open_shift');
    const days = dates.map(({ date, name }, column): RowDay => {
      const availabilities = records.availabilities.filter((entry) => covers(entry, column));
      return {
        date,
        column,
        employee,
        label: `${who}, ${name}`,
        chips: [],
        leaves: records.leaves.filter((leave) => covers(leave, column)),
        availabilities,
        isUnavailable: availabilities.some(({ type }) => type === 'UNAVAILABILITY'),
        isPreferred: availabilities.some(({ type }) => type === 'PREFERRED_WORKING_TIME'),
      };
    });
    for (const shift of records.shifts) {
      const day = days[dayOf(shift)];
      day?.chips.push(makeChip(shift, day.label));
    }
    return days;
  }

  function buildRow(employee: User | undefined, records: Records): EmployeeRowData {
    const counts = dates.map(() => 0);
    for (const day of records.shifts.map(dayOf)) if (day in counts) counts[day]! += 1;
    const minutes = calculateShiftsScheduledMinutes(records.shifts);
    let days: RowDay[] | undefined;
    return {
      employee,
      records,
      get days() {
        days ??= buildDays(employee, records);
        return days;
      },
      mostShifts: Math.max(...counts),
      initials: initialsOf(employee?.name ?? ''),
      hours: minutes === 0 ? undefined : hoursText(minutes),
    };
  }

  return ({ users, shifts, leaves, availabilities }: WeekRecords): EmployeeRowData[] => {
    const people = new Map(
      [undefined, ...users].map((employee) => [
        employee?.id ?? '',
        { employee, records: { shifts: [], leaves: [], availabilities: [] } as Records },
      ]),
    );
    for (const shift of shifts) people.get(shift.assignee?.id ?? '')?.records.shifts.push(shift);
    for (const leave of leaves.filter(overlaps)) people.get(leave.employee.id)?.records.leaves.push(leave);
    for (const entry of availabilities.filter(overlaps))
      people.get(entry.user.id)?.records.availabilities.push(entry);

    const before = known;
    known = new Map();
    for (const [id, { employee, records }] of people) {
      const row = before.get(id);
      const isUnchanged = row && row.employee === employee && isSame(row.records, records);
      known.set(id, isUnchanged ? row : buildRow(employee, records));
    }
    return [...known.values()];
  };
}

export const WeekRows = { makeBuilder, calculateShiftsScheduledMinutes, formatMinutes };
