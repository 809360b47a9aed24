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

const maxCopies = 10;

function checkCopies({ numOfCopies }: ShiftFormInput) {
  const { greaterThan, lessThan } = Form.Validation.Int;
  const message = t('new_shift_screen.num_of_copies_error');
  const result = greaterThan(numOfCopies, -1, undefined, message);
  return result.ok ? lessThan(numOfCopies, maxCopies + 1, undefined, message) : result;
}

/** The one form of the screens that create, edit and reassign a shift. */
export const ShiftForm = Form.Make<ShiftFormInput>()({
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

export type ShiftFormHandle = ReturnType<typeof ShiftForm.useForm>;
