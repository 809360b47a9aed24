/*
 * Shows the form for a new leave request, or a notice when the workspace has paid time off
 * disabled. The route's parameters decide whose leave it is, and with the workspace and the
 * current user they shape the starting input. The approval form hook joins that input to the
 * submit and draft mutations, and the shared leave view draws the result.
 */
import { useState } from 'react';
import { useNewApprovalForm } from '#/features/approvals/useNewApprovalForm';
import { LeaveForm } from '#/features/leave_requests/form/LeaveForm';
import { LeaveInputs } from '#/features/leave_requests/form/LeaveInputs';
import { Nork__LeaveFormView } from '#/features/leave_requests/form/Nork__LeaveFormView';
import { LeaveHooks } from '#/features/leave_requests/LeaveHooks';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { Nork__UI_FeatureDisabled } from '#/ui/status/Nork__UI_FeatureDisabled';

function NewLeaveContent() {
  // A missing forCurrentUser counts as true, so a caller has to pass false to enter somebody
  // else's leave.
  const { forCurrentUser = true, newLeaveFromScreenName } = useRouteParams<'NEW_LEAVE_SCREEN'>();
  const workspace = CurrentWorkspaceHooks.useCurrentWorkspace();
  const me = CurrentUserHooks.useCurrentUserWithSetting();
  const [submit] = LeaveHooks.useSubmitLeave();
  const [draft] = LeaveHooks.useDraftLeave();
  // The initializer runs once per mount, so later renders keep the same starting input and don't
  // read the clock again.
  const [initialInput] = useState(() => {
    // The user's membershipSettings are dropped from the copy that goes in as notifyManager.
    const { membershipSettings: _, ...user } = me;
    return LeaveInputs.forNew(new Date(), workspace, {
      employee: forCurrentUser ? me : undefined,
      notifyManager: forCurrentUser ? undefined : { ...user, dataState: 'COMPLETE' },
    });
  });
  const form = useNewApprovalForm(LeaveForm, initialInput, {
    kind: 'leave_request',
    forCurrentUser,
    list: newLeaveFromScreenName,
    toInput: (output) => LeaveInputs.toCreate(output, workspace.timezone),
    submit,
    draft,
  });
  return <Nork__LeaveFormView form={form} forCurrentUser={forCurrentUser} />;
}

/** Asks for leave, or enters it for an employee as its approver. */
export function Nork__NewLeaveScreen() {
  // Checked outside NewLeaveContent, so that none of its hooks run while the feature is disabled.
  // Any value other than 'DISABLED' opens the form.
  const isOff = CurrentWorkspaceHooks.useFeatureEnabled('PAID_TIME_OFF') === 'DISABLED';
  return isOff ? <Nork__UI_FeatureDisabled /> : <NewLeaveContent />;
}
