import { addDays, endOfDay, isSameDay, startOfDay, startOfMinute } from 'date-fns';
import { ZonedTime } from '#/core/time/ZonedTime';
import type { AvailabilityFormInput as Input } from '#/features/availability/form/AvailabilityForm';
import { RecurrenceRule } from '#/form/time/RecurrenceRule';
import type { Availability } from '#/graphql/fragments/availability.generated';
import type { User } from '#/graphql/fragments/users.generated';
import { GraphQLScalars } from '#/graphql/GraphQLScalars';
import type { CreateAvailabilityInput } from '#/graphql/schema.generated';

const { utcToZonedTime, zonedTimeToUtc } = ZonedTime;

/** Unavailable all day, in `timezone`, on the day that `day` shows on the device's clock. */
function forDay(day: Date, timezone: string, user?: User): Input {
  const date = startOfDay(utcToZonedTime(zonedTimeToUtc(day, timezone), timezone));
  return {
    user,
    type_: 'UNAVAILABILITY',
    allDay: true,
    date,
    fromTime: date,
    toTime: startOfMinute(endOfDay(date)),
    note: '',
  };
}

function fromEntry({ user, type, allDay, from, to, timezone, note, recurrence }: Availability): Input {
  const date = utcToZonedTime(from, timezone);
  return {
    user,
    type_: type,
    allDay,
    date,
    fromTime: date,
    toTime: startOfMinute(utcToZonedTime(to, timezone)),
    note: note ?? '',
    rRule: recurrence ? RecurrenceRule.parse(recurrence.rrule) : undefined,
  };
}

/** Only an entry within one day repeats. It may end with that day's midnight. */
const canRepeat = ({ fromTime, toTime }: Input) =>
  isSameDay(fromTime, toTime) || +toTime === +startOfDay(addDays(fromTime, 1));

/** Hours that ran past midnight become one whole day, not two. */
function withAllDay(input: Input, allDay: boolean): Input {
  const { fromTime, toTime } = input;
  const isOvernight = allDay && !isSameDay(fromTime, toTime);
  return { ...input, allDay, toTime: startOfMinute(isOvernight ? endOfDay(fromTime) : toTime) };
}

/**
 * The form keeps its rule while the times are being changed, and sends it only where it can have one. A stored series of
 * nights keeps its own.
 */
function ruleText(input: Input, stored?: Input): string | undefined {
  const repeats = canRepeat(input) || (stored !== undefined && !canRepeat(stored));
  return repeats && input.rRule ? RecurrenceRule.toString(input.rRule) : undefined;
}

/** While "All Day" is on, the form still holds the hours that it had before. */
const periodOf = ({ allDay, fromTime, toTime }: Input) =>
  allDay ? { from: startOfDay(fromTime), to: endOfDay(toTime) } : { from: fromTime, to: toTime };

const toWire = ({ from, to }: { from: Date; to: Date }) => ({
  from: GraphQLScalars.ISO8601DateTime.serialize(new Date(+from)),
  to: GraphQLScalars.ISO8601DateTime.serialize(new Date(+to)),
});

const toCreate = (input: Input, timezone: string): CreateAvailabilityInput => ({
  type: input.type_ === 'UNAVAILABILITY' ? 'UNAVAILABILITY' : 'PREFERRED_WORKING_TIME',
  note: input.note.trim() || undefined,
  allDay: input.allDay,
  ...toWire(periodOf(input)),
  recurrenceRule: ruleText(input),
  timezone,
  userId: input.user?.id,
});

/** Of a stored entry, without its repetition. */
const toSent = (input: Input) => ({
  // A type that this version doesn't know stays until another is chosen.
  type:
    input.type_ === 'UNAVAILABILITY' || input.type_ === 'PREFERRED_WORKING_TIME' ? input.type_ : undefined,
  note: input.note,
  allDay: input.allDay,
  ...toWire(periodOf(input)),
});

/** From a day or a stored entry to the form, and from the form to each mutation's input. */
export const AvailabilityInputs = { forDay, fromEntry, canRepeat, withAllDay, ruleText, toCreate, toSent };
