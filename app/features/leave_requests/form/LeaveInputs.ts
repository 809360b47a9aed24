/*
 * Turns leave requests into form input, and form input back into what the mutations send. In
 * between, dates stand on the wall clock of the request's zone: reading goes through
 * `utcToZonedTime`, writing through `zonedTimeToUtc`, and a different zone on the way back would
 * move the leave. Days without an entry need care: `fromLeave` adds them with no hours and
 * `toSent` takes them out again, both by way of `gapsOf`.
 */
import { set } from 'date-fns';
import { CalendarDay } from '#/core/time/CalendarDay';
import { ZonedTime } from '#/core/time/ZonedTime';
import { LeaveDays } from '#/features/leave_requests/form/LeaveDays';
import type { LeaveFormInput, LeaveFormOutput } from '#/features/leave_requests/form/LeaveForm';
import type { FullLeaveRequest } from '#/graphql/Fragments';
import { GraphQLScalars } from '#/graphql/GraphQLScalars';
import { LeaveCategoriesNorkableQuery } from '#/graphql/SharedOperations';

const { utcToZonedTime, zonedTimeToUtc } = ZonedTime;
const { prepareLeaveCategoryWithPaidId, extractPaidAndIdFromLeaveCategory } = LeaveCategoriesNorkableQuery;

const minutesOfDay = 24 * 60;
const nineOClock = 9 * 60;

type Workspace = {
  timezone: string;
  settings: { typicalWorkDuration: number; shiftStartTimeOffset: number; shiftEndTimeOffset: number };
};

/** One whole day: the device's today, with the workspace's usual hours on the workspace's clock. */
function forNew(
  today: Date,
  { timezone, settings }: Workspace,
  people: Pick<LeaveFormInput, 'employee' | 'notifyManager'>,
): LeaveFormInput {
  const { typicalWorkDuration, shiftStartTimeOffset, shiftEndTimeOffset } = settings;
  // A shift that ends after midnight doesn't fit one calendar day, so nine o'clock and the usual
  // duration replace it: 1320 to 1800 with 450 minutes becomes 540 to 990, which is 09:00 to
  // 16:30.
  const [start, end] =
    shiftEndTimeOffset > minutesOfDay
      ? [nineOClock, nineOClock + typicalWorkDuration]
      : [shiftStartTimeOffset, shiftEndTimeOffset];
  // Reads the device's wall clock as if it were the workspace's, so the calendar day stays: 23:30
  // on the 5th on the phone is still the 5th in the workspace's zone.
  const date = utcToZonedTime(zonedTimeToUtc(today, timezone), timezone);
  function at(offset: number) {
    // An end of 1440 would be hour 24 and so the next day; capped at 1439 it is 23:59.
    const minute = Math.min(offset, minutesOfDay - 1);
    return set(date, { hours: Math.floor(minute / 60), minutes: minute % 60, seconds: 0, milliseconds: 0 });
  }
  const from = at(start);
  const input: LeaveFormInput = {
    ...people,
    leaveId: undefined,
    allDay: true,
    date,
    from,
    to_: LeaveDays.endOn(at(end), from),
    days: [],
    leaveCategory: undefined,
    reason: '',
    showWarning: false,
  };
  return LeaveDays.rebuild(input, typicalWorkDuration);
}

/** The days of a stored period that have no entry, as a weekend may. */
function gapsOf({ allDay, from, to, days, timezone }: FullLeaveRequest): Date[] {
  // Both sides are compared as calendar days, since an entry may stand at midnight and a slot at
  // the start time. From Friday to Monday with entries for those two, Saturday and Sunday are
  // left.
  const stored = new Set(days.map(({ date }) => CalendarDay.inZone(date, timezone)));
  const period = { allDay, from: utcToZonedTime(from, timezone), to_: utcToZonedTime(to, timezone) };
  return LeaveDays.slots(period).filter((date) => !stored.has(CalendarDay.of(date)));
}

/** A day without an entry shows with no hours, so that opening and saving adds none. */
function fromLeave(leave: FullLeaveRequest): LeaveFormInput {
  const { paid, state, timezone } = leave;
  const from = utcToZonedTime(leave.from, timezone);
  const days = [
    ...leave.days.map(({ date, minutes }) => ({ date: utcToZonedTime(date, timezone), minutes })),
    ...gapsOf(leave).map((date) => ({ date, minutes: 0 })),
  ].sort((one, other) => +one.date - +other.date);
  // Stored hours count as set by hand, so a later rebuild keeps them, as far as they fit the
  // leave, and doesn't put the usual duration in their place.
  return {
    leaveId: leave.id,
    allDay: leave.allDay,
    date: from,
    from,
    to_: utcToZonedTime(leave.to, timezone),
    days: days.map((day) => ({ ...day, type_: 'manuallySet' })),
    leaveCategory: prepareLeaveCategoryWithPaidId(leave.leaveCategory, paid),
    employee: leave.employee,
    notifyManager: leave.approver,
    reason: leave.reason ?? '',
    showWarning: paid && (state === 'SUBMITTED' || state === 'APPROVED'),
  };
}

/** For a submission or a draft. */
function toCreate(output: LeaveFormOutput, timezone: string) {
  const [leaveCategoryId, paid] = extractPaidAndIdFromLeaveCategory(output.leaveCategory);
  const write = (date: Date) => GraphQLScalars.ISO8601DateTime.serialize(zonedTimeToUtc(date, timezone));
  return {
    employeeId: output.employee.id,
    approverId: output.notifyManager.id,
    leaveCategoryId,
    from: write(output.from),
    to: write(output.to_),
    allDay: output.allDay,
    days: output.days.map(({ date, minutes }) => ({ date: write(date), minutes })),
    timezone,
    paid,
    reason: output.reason.trim() || undefined,
  };
}

/** For an update or a resubmission. */
function toSent(input: LeaveFormInput, leave: FullLeaveRequest) {
  // A gap that still has no hours is dropped, but one that was given hours is sent, and so is a
  // day that had an entry, even at zero.
  const gaps = new Set(gapsOf(leave).map(CalendarDay.of));
  const days = input.days.filter(({ date, minutes }) => minutes > 0 || !gaps.has(CalendarDay.of(date)));
  // A stored request has its employee, its approver and its category.
  return toCreate({ ...(input as LeaveFormOutput), days }, leave.timezone);
}

export const LeaveInputs = { forNew, fromLeave, toCreate, toSent };
