/*
 * Translates between a stored shift, the form's input and the inputs of the mutations. `fromShift`
 * puts the times on the clock of the shift's timezone and `times` takes them back to UTC, so the
 * two must change together. New shifts are built from `newShift` and `newRow`, singly or as a
 * batch, while `toSent` describes a stored shift and writes an explicit value for what was
 * cleared.
 */
import { ZonedTime } from '#/core/time/ZonedTime';
import { type ShiftAssignee, ShiftForm, type ShiftFormInput } from '#/features/shift_editing/form/ShiftForm';
import { RecurrenceRule } from '#/form/time/RecurrenceRule';
import type { FullShift } from '#/graphql/fragments/shifts.generated';
import { GraphQLScalars } from '#/graphql/GraphQLScalars';
import type { CreateShiftBatchInput, CreateShiftInput } from '#/graphql/schema.generated';

/** Takes a record away, where an absent id would keep it. */
const none = 'NULL';

/**
 * Gives exactly one assignee entry, even for an open shift, where its `user` is undefined. An end
 * type other than the two the form knows becomes undefined, which `toSent` writes as 'NONE'.
 */
function fromShift(shift: FullShift): ShiftFormInput {
  const { endType, timezone } = shift;
  return {
    shiftId: shift.id,
    startTime: ZonedTime.utcToZonedTime(shift.startTime, timezone),
    endTime: ZonedTime.utcToZonedTime(shift.endTime, timezone),
    endType: endType === 'CLOSE' || endType === 'BUSINESS_DECLINE' ? endType : undefined,
    timezone,
    assignees: [
      { user: shift.assignee ?? undefined, group: shift.group ?? undefined, addGroupToAssignee: false },
    ],
    jobSite: shift.jobSite ?? undefined,
    rRule: shift.recurrence ? RecurrenceRule.parse(shift.recurrence.rrule) : undefined,
    note: shift.note ?? '',
    breakDuration: shift.breakDuration,
    requireClaimApproval: shift.requireClaimApproval,
    numOfCopies: 0,
  };
}

/** A shift with copies doesn't repeat. */
const ruleText = (input: ShiftFormInput) =>
  input.rRule && ShiftForm.copiesOf(input) === 0 ? RecurrenceRule.toString(input.rRule) : undefined;

function times({ startTime, endTime, timezone, breakDuration }: ShiftFormInput) {
  // The form's dates carry the clock time of `timezone`, so they must be converted before they are
  // written: 09:00 in a zone two hours ahead of UTC goes out as 07:00 UTC.
  const write = (time: Date) =>
    GraphQLScalars.ISO8601DateTime.serialize(ZonedTime.zonedTimeToUtc(time, timezone));
  return { startTime: write(startTime), endTime: write(endTime), timezone, breakDuration };
}

/**
 * The part that a single shift and a batch share. An empty note or a missing site is simply left
 * undefined, since a new shift has no earlier value to take away, unlike in `toSent`.
 */
const newShift = (input: ShiftFormInput, scheduleId: string) => ({
  ...times(input),
  scheduleId,
  jobSiteId: input.jobSite?.id,
  note: input.note || undefined,
  recurrenceRule: ruleText(input),
});

/**
 * An open shift gives an undefined `assigneeId`. The approval flag belongs to the whole form, so
 * in a batch it is repeated in each row.
 */
const newRow = ({ requireClaimApproval }: ShiftFormInput, assignee: ShiftAssignee | undefined) => ({
  groupId: assignee?.group?.id,
  assigneeId: assignee?.user?.id,
  requireClaimApproval,
  addGroupToAssignee: assignee?.addGroupToAssignee,
});

/**
 * Reads the first assignee alone, so input with several belongs in `toCreateBatch`. The copies
 * pass through `copiesOf`: a 3 that was typed before a person was chosen is sent as 0.
 */
const toCreate = (input: ShiftFormInput, scheduleId: string): CreateShiftInput => ({
  ...newShift(input, scheduleId),
  ...newRow(input, input.assignees[0]),
  numOfCopies: ShiftForm.copiesOf(input),
  endType: input.endType ?? 'NONE',
});

/**
 * Has no number of copies, because those need a single, open assignee.
 */
const toCreateBatch = (input: ShiftFormInput, scheduleId: string): CreateShiftBatchInput => ({
  ...newShift(input, scheduleId),
  assignees: input.assignees.map((assignee) => newRow(input, assignee)),
  endType: input.endType,
});

/** Of a stored shift, without its repetition. */
const toSent = (input: ShiftFormInput) => ({
  ...times(input),
  assigneeId: input.assignees[0]?.user?.id ?? none,
  groupId: input.assignees[0]?.group?.id,
  jobSiteId: input.jobSite?.id ?? none,
  note: input.note,
  endType: input.endType ?? ('NONE' as const),
  requireClaimApproval: input.requireClaimApproval,
});

/** From a stored shift to the form, and from the form to each mutation's input. */
export const ShiftInputs = { fromShift, ruleText, toCreate, toCreateBatch, toSent };
