import type { RRule } from 'rrule';
import { Form } from '#/form/engine/Form';
import type { Group } from '#/graphql/fragments/groups.generated';
import type { JobSite } from '#/graphql/fragments/schedules.generated';
import type { User } from '#/graphql/fragments/users.generated';
import type { RecurrenceEditType } from '#/graphql/schema.generated';
import { t } from '#/i18n/I18n';

/** Without a `user` it stands for an open shift. */
export type ShiftAssignee = { user?: User; group?: Group; addGroupToAssignee: boolean };

export type ShiftFormInput = {
  /** Absent while a shift is being created. */
  shiftId?: string;
  recurrenceEditType?: RecurrenceEditType;
  /** Both on the clock of `timezone`. */
  startTime: Date;
  endTime: Date;
  endType?: 'CLOSE' | 'BUSINESS_DECLINE';
  timezone: string;
  assignees: readonly ShiftAssignee[];
  jobSite?: JobSite;
  rRule?: RRule;
  note: string;
  breakDuration: number;
  requireClaimApproval: boolean;
  /** Beside the shift itself. */
  numOfCopies: number;
};

/** Copies are only made of an open shift. */
const takesCopies = ({ shiftId, assignees }: ShiftFormInput) =>
  shiftId === undefined && assignees.length === 1 && !assignees[0]?.user;

/** Those that were typed before somebody was chosen don't count until the shift is open again. */
const copiesOf = (input: ShiftFormInput) => (takesCopies(input) ? input.numOfCopies : 0);

const maxCopies = 10;

function checkCopies(input: ShiftFormInput) {
  const { greaterThan, lessThan } = Form.Validation.Int;
  const message = t('new_shift_screen.num_of_copies_error');
  const result = greaterThan(copiesOf(input), -1, undefined, message);
  return result.ok ? lessThan(copiesOf(input), maxCopies + 1, undefined, message) : result;
}

const FormOfShift = Form.Make<ShiftFormInput>()({
  shiftId: undefined,
  recurrenceEditType: undefined,
  startTime: undefined,
  endTime: undefined,
  endType: undefined,
  timezone: undefined,
  assignees: {
    entry: 'assignee',
    fields: { user: undefined, group: undefined, addGroupToAssignee: undefined },
  },
  jobSite: undefined,
  rRule: undefined,
  note: undefined,
  breakDuration: undefined,
  requireClaimApproval: undefined,
  numOfCopies: checkCopies,
});

/** The one form of the screens that create, edit and reassign a shift. */
export const ShiftForm = Object.assign(FormOfShift, { takesCopies, copiesOf });

export type ShiftFormHandle = ReturnType<typeof ShiftForm.useForm>;
