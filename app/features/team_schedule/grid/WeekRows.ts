import { SharedUtils } from '#/core/SharedUtils';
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
  /** Somebody who doesn't belong to the schedule only has a row for the shifts they have there. */
  isGuest: boolean;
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
  isGuest: boolean;
  records: Records;
  /** Worked out when the row first shows. */
  readonly days: RowDay[];
  /** The shifts of the row's busiest day. */
  mostShifts: number;
  initials: string;
  /** Absent when no time is scheduled. */
  hours: string | undefined;
};

type Person = Pick<EmployeeRowData, 'employee' | 'isGuest' | 'records'>;

export type WeekRecords = { users: readonly User[] } & { [Kind in keyof Records]: Readonly<Records[Kind]> };

const calculateShiftsScheduledMinutes = (shifts: readonly Shift[]) =>
  shifts.reduce(
    (sum, { startTime, endTime, breakDuration }) =>
      sum + Math.trunc((+endTime - +startTime) / 60_000) - breakDuration,
    0,
  );

const formatMinutes = (minutes: number, separator: string) =>
  Duration.durationToShortString(0, 0, minutes, 0, 'hm', true, separator);

const isSameList = (one: readonly unknown[], other: readonly unknown[]) =>
  one.length === other.length && one.every((item, index) => item === other[index]);

/** The cache gives a new object for each record that has changed, and the same one for all others. */
const isSame = (one: Records, other: Records) =>
  isSameList(one.shifts, other.shifts) &&
  isSameList(one.leaves, other.leaves) &&
  isSameList(one.availabilities, other.availabilities);

/** Whoever has a shift has a row: also who has left the schedule or the company, or helps out from another one. */
function guestsAmong(shifts: readonly Shift[], members: readonly User[]): User[] {
  const memberIds = new Set(members.map(({ id }) => id));
  const guests = new Map<string, User>();
  for (const { assignee } of shifts)
    if (assignee && !memberIds.has(assignee.id)) guests.set(assignee.id, assignee);
  return [...guests.values()].sort((one, other) => one.name.localeCompare(other.name));
}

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

  function buildDays({ employee, isGuest, records }: Person): RowDay[] {
    const who = employee?.name ?? t('shifts_date_details_screen.open_shift');
    const days = dates.map(({ date, name }, column): RowDay => {
      const availabilities = records.availabilities.filter((entry) => covers(entry, column));
      return {
        date,
        column,
        employee,
        isGuest,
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

  function buildRow(person: Person): EmployeeRowData {
    const { employee, records } = person;
    const counts = dates.map(() => 0);
    for (const day of records.shifts.map(dayOf)) if (day in counts) counts[day]! += 1;
    const minutes = calculateShiftsScheduledMinutes(records.shifts);
    let days: RowDay[] | undefined;
    return {
      ...person,
      get days() {
        days ??= buildDays(person);
        return days;
      },
      mostShifts: Math.max(...counts),
      initials: SharedUtils.StringEx.initialsOf(employee?.name ?? ''),
      hours: minutes === 0 ? undefined : hoursText(minutes),
    };
  }

  return ({ users, shifts, leaves, availabilities }: WeekRecords): EmployeeRowData[] => {
    const people = new Map<string, Person>();
    const add = (employee: User | undefined, isGuest: boolean) =>
      people.set(employee?.id ?? '', {
        employee,
        isGuest,
        records: { shifts: [], leaves: [], availabilities: [] },
      });
    add(undefined, false);
    // On top, where the managers see whose shifts may have to go to others.
    for (const guest of guestsAmong(shifts, users)) add(guest, true);
    for (const employee of users) add(employee, false);
    for (const shift of shifts) people.get(shift.assignee?.id ?? '')?.records.shifts.push(shift);
    for (const leave of leaves.filter(overlaps)) people.get(leave.employee.id)?.records.leaves.push(leave);
    for (const entry of availabilities.filter(overlaps))
      people.get(entry.user.id)?.records.availabilities.push(entry);

    const before = known;
    known = new Map();
    for (const [id, person] of people) {
      const row = before.get(id);
      const isUnchanged =
        row?.employee === person.employee &&
        row?.isGuest === person.isGuest &&
        isSame(row.records, person.records);
      known.set(id, isUnchanged ? row : buildRow(person));
    }
    return [...known.values()];
  };
}

export const WeekRows = { makeBuilder, calculateShiftsScheduledMinutes, formatMinutes };
