import { useMemo } from 'react';
import type { Outcome } from '#/features/approvals/Outcome';
import { useStoredApprovalForm } from '#/features/approvals/useStoredApprovalForm';
import { LeaveForm } from '#/features/leave_requests/form/LeaveForm';
import { LeaveInputs } from '#/features/leave_requests/form/LeaveInputs';
import { Nork__LeaveFormView } from '#/features/leave_requests/form/Nork__LeaveFormView';
import type { FullLeaveRequest } from '#/graphql/Fragments';

type Props = {
  leave: FullLeaveRequest;
  action: 'update' | 'resubmit';
  forCurrentUser: boolean;
  save: (call: Outcome & { variables: { input: ReturnType<typeof LeaveInputs.toChange> } }) => Promise<void>;
};

/** The form, filled from a stored request. */
export function StoredLeaveForm({ leave, action, forCurrentUser, save }: Props) {
  const initialInput = useMemo(() => LeaveInputs.fromLeave(leave), [leave]);
  const form = useStoredApprovalForm(LeaveForm, initialInput, {
    kind: 'leave_request',
    action,
    updatedAt: leave.updatedAt,
    toInput: (output) => LeaveInputs.toChange(output, leave),
    save,
  });
  return <Nork__LeaveFormView form={form} forCurrentUser={forCurrentUser} />;
}
