/*
 * Turns an employee and a span of hours into notes on leave, unavailability, preferred hours and
 * other shifts. `useEmployeeUnavailableNotes` converts the start and end to UTC, `useCommitments`
 * queries with them and holds on to the last answer meanwhile, and what it finds becomes text on
 * the clock of the same time zone. Without an employee, or with an end that isn't after the start,
 * there are no notes.
 */
import { useState } from 'react';
import { TimeFormatHooks } from '#/core/time/TimeFormatHooks';
import { ZonedTime } from '#/core/time/ZonedTime';
import { EmployeeShiftsNorkQuery } from '#/features/shift_editing/ShiftCreationOperations';
import type { EmployeeShiftsQueryVariables } from '#/features/shift_editing/ShiftCreationOperations.generated';
import { GraphQLScalars } from '#/graphql/GraphQLScalars';
import { t } from '#/i18n/I18n';

export type AvailabilityNote = { kind: 'danger' | 'warning' | 'success'; text: string };

type Period = { from: Date; to: Date };
type Entry = Period & { allDay: boolean };

const { serialize } = GraphQLScalars.ISO8601DateTime;
const day = 86_400_000;

/**
 * A start that is an exact multiple of 86,400,000 ms, so midnight in UTC, is sent 1 ms later;
 * other starts go unchanged. The end is never shifted.
 */
function makeVariables(id: string, { from, to }: Period): EmployeeShiftsQueryVariables {
  // The server takes midnight in UTC for a calendar day, which in America has not begun by then.
  const period = {
    fromTime: serialize(+from % day === 0 ? new Date(+from + 1) : from),
    toTime: serialize(to),
  };
  return {
    shiftFilter: {
      userIds: [id],
      shiftStates: ['DRAFT', 'ASSIGNED', 'CONFIRMED', 'READY', 'ON_SHIFT', 'ON_BREAK', 'LATE'],
      ...period,
    },
    availabilityFilter: { employeeIds: [id], original: false, ...period },
    leaveFilter: { employeeIds: [id], leaveStates: ['APPROVED'], ...period },
  };
}

/**
 * What somebody has on within some hours. While the answer is on its way, whatever of their last one reaches into
 * these hours stays, so that the form doesn't jump under a date wheel that is being turned.
 */
function useCommitments(id: string | undefined, hours: Period) {
  const skip = id === undefined || hours.to <= hours.from;
  const query = EmployeeShiftsNorkQuery.use(skip ? {} : makeVariables(id, hours), { skip });
  const [last, setLast] = useState<{ id: string; query: typeof query }>();
  const { data } = query.result;
  // Setting state during a render makes React render again at once. The comparison ends this: once
  // `last` holds the same `data`, it is false.
  if (!skip && data && data !== last?.query.result.data) setLast({ id, query });

  // The fresh answer wins. The last one fills in only for the same employee, so that nobody is
  // shown with another person's commitments.
  const known = skip ? undefined : data ? query : last?.id === id ? last.query : undefined;
  // Spans that merely touch don't overlap: a shift that ends at 12:00 is no obstacle to hours that
  // start at 12:00.
  const overlaps = ({ from, to }: Period) => from < hours.to && to > hours.from;
  // Leaves and availabilities in a fresh answer are taken as the server chose them; those left
  // from an earlier answer must reach into the present hours. Shifts are tested in both cases.
  const applies = (entry: Period) => data !== undefined || overlaps(entry);
  return {
    shifts: known?.items1.filter((shift) => overlaps({ from: shift.startTime, to: shift.endTime })) ?? [],
    leaves: known?.items2.filter(applies) ?? [],
    availabilities: known?.items3.filter(applies) ?? [],
  };
}

/** What speaks against, or for, giving a shift to somebody. All times are on the clock of `timezone`. */
export function useEmployeeUnavailableNotes(
  employee: { id: string } | undefined,
  start: Date,
  end: Date,
  timezone: string,
  editedShiftId?: string,
): AvailabilityNote[] {
  const formatHourMin = TimeFormatHooks.useFormatHourMin();
  const { shifts, leaves, availabilities } = useCommitments(employee?.id, {
    from: ZonedTime.zonedTimeToUtc(start, timezone),
    to: ZonedTime.zonedTimeToUtc(end, timezone),
  });

  const clock = (time: Date) => formatHourMin(ZonedTime.utcToZonedTime(time, timezone));
  // No entries give an empty string, which suppresses the note below. A single all-day entry
  // replaces all the times. The list is copied because `sort` would reorder the caller's array.
  const timesOf = (entries: Entry[]) =>
    entries.some(({ allDay }) => allDay)
      ? t('new_shift_screen.availability_note.all_day')
      : [...entries]
          .sort((one, other) => +one.from - +other.from)
          .map(({ from, to }) =>
            t('new_shift_screen.availability_note.from_to', { fromTime: clock(from), toTime: clock(to) }),
          )
          .join(', ');
  const leaveTime = timesOf(leaves);
  const unavailableTime = timesOf(availabilities.filter(({ type }) => type === 'UNAVAILABILITY'));
  const preferredTime = timesOf(availabilities.filter(({ type }) => type === 'PREFERRED_WORKING_TIME'));

  const notes: AvailabilityNote[] = [];
  const add = (kind: AvailabilityNote['kind'], text: string) => notes.push({ kind, text });
  if (leaveTime) add('danger', t('new_shift_screen.availability_note.on_leave_note', { leaveTime }));
  if (unavailableTime) {
    add('warning', t('new_shift_screen.availability_note.unavailable_note', { unavailableTime }));
  }
  if (preferredTime)
    add('success', t('new_shift_screen.availability_note.preferred_note', { preferredTime }));
  // The shift being edited doesn't count against its own employee. Without `editedShiftId` any
  // shift counts, since no id equals undefined.
  if (shifts.some(({ id }) => id !== editedShiftId)) {
    add('danger', t('new_shift_screen.availability_note.already_has_shifts_note'));
  }
  return notes;
}
