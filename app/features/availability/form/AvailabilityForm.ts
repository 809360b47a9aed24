import type { RRule } from 'rrule';
import { Form } from '#/form/engine/Form';
import type { Availability } from '#/graphql/fragments/availability.generated';
import type { User } from '#/graphql/fragments/users.generated';
import type { RecurrenceEditType } from '#/graphql/schema.generated';

/** All dates are on the clock of the entry's zone. */
export type AvailabilityFormInput = {
  /** Absent for the signed-in user. */
  user?: User;
  type_: Availability['type'];
  allDay: boolean;
  /** The day of a part-day entry. It is never sent. */
  date: Date;
  fromTime: Date;
  toTime: Date;
  note: string;
  rRule?: RRule;
  recurrenceEditType?: RecurrenceEditType;
};

export const AvailabilityForm = Form.Make<AvailabilityFormInput>()({
  user: undefined,
  type_: undefined,
  allDay: undefined,
  date: undefined,
  fromTime: undefined,
  toTime: undefined,
  note: undefined,
  rRule: undefined,
  recurrenceEditType: undefined,
});

export type AvailabilityFormHandle = ReturnType<typeof AvailabilityForm.useForm>;
