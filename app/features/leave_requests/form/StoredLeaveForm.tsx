/*
 * Builds the leave form from a request that already exists, for updating as well as for
 * resubmitting. The stored leave is turned into form input, and on saving the changed fields go to
 * the caller's save function, so the screen decides which mutation runs. The same view as for a
 * new request draws the form.
 */
import type { Outcome } from '#/features/approvals/Outcome';
import { useStoredApprovalForm } from '#/features/approvals/useStoredApprovalForm';
import { LeaveForm } from '#/features/leave_requests/form/LeaveForm';
import { LeaveInputs } from '#/features/leave_requests/form/LeaveInputs';
import { Nork__LeaveFormView } from '#/features/leave_requests/form/Nork__LeaveFormView';
import { LeaveRequestNorkQuery } from '#/features/leave_requests/LeaveRequestOperations';
import type { FullLeaveRequest } from '#/graphql/Fragments';
import type { UpdateLeaveInput } from '#/graphql/schema.generated';

type Props = {
  leave: FullLeaveRequest;
  action: 'update' | 'resubmit';
  forCurrentUser: boolean;
  save: (call: Outcome & { variables: { input: UpdateLeaveInput } }) => Promise<void>;
};

/** The form, filled from a stored request. */
export function StoredLeaveForm({ leave, action, forCurrentUser, save }: Props) {
  // Each group under together holds fields that describe one thing: the time span with its days
  // and zone, or the category with whether it is paid.
  const form = useStoredApprovalForm(LeaveForm, leave, {
    kind: 'leave_request',
    action,
    toInput: LeaveInputs.fromLeave,
    toSent: (input) => LeaveInputs.toSent(input, leave),
    together: [
      ['allDay', 'date', 'from', 'to_', 'to', 'days', 'timezone'],
      ['leaveCategoryId', 'paid'],
    ],
    readNewest: (read) =>
      read(LeaveRequestNorkQuery.Query, { id: leave.id }, ({ leaveRequest }) => leaveRequest),
    save(changes, { input }, outcome) {
      // The server takes a missing reason as cleared.
      const reason = input.reason.trim() || undefined;
      // The order of the spread matters: reason comes after the changes and overrides theirs, so
      // it is passed on even when it wasn't edited. A reason of only spaces trims to an empty
      // string and becomes undefined.
      return save({ variables: { input: { leaveId: leave.id, ...changes, reason } }, ...outcome });
    },
  });
  return <Nork__LeaveFormView form={form} forCurrentUser={forCurrentUser} />;
}
