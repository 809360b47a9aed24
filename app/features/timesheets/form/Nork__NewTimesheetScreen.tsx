/*
 * Shows the form for a timesheet that does not exist yet, or a notice while the workspace has
 * timesheets switched off. Route parameters, workspace and user give the opening input, and the
 * form hook joins it with the submit and draft mutations. The handle that comes back drives the
 * shared view.
 */
import { useState } from 'react';
import { useNewApprovalForm } from '#/features/approvals/useNewApprovalForm';
import { Nork__TimesheetFormView } from '#/features/timesheets/form/Nork__TimesheetFormView';
import { TimesheetForm } from '#/features/timesheets/form/TimesheetForm';
import { TimesheetInputs } from '#/features/timesheets/form/TimesheetInputs';
import { TimesheetHooks } from '#/features/timesheets/TimesheetHooks';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { Nork__UI_FeatureDisabled } from '#/ui/status/Nork__UI_FeatureDisabled';

function NewTimesheet() {
  const { forCurrentUser = true, newTimesheetFromScreenName } = useRouteParams<'NEW_TIMESHEET_SCREEN'>();
  const workspace = CurrentWorkspaceHooks.useCurrentWorkspace();
  const me = CurrentUserHooks.useCurrentUserWithSetting();
  const [submit] = TimesheetHooks.useSubmitTimesheet();
  const [draft] = TimesheetHooks.useDraftTimesheet();
  // The initialiser runs once per mount, so a later render with a new workspace or user object
  // does not replace what was typed.
  const [initialInput] = useState(() =>
    TimesheetInputs.fresh(new Date(), workspace, forCurrentUser ? me : undefined),
  );
  const form = useNewApprovalForm(TimesheetForm, initialInput, {
    kind: 'timesheet',
    forCurrentUser,
    list: newTimesheetFromScreenName,
    toInput: (output) => TimesheetInputs.toCreate(output, workspace.timezone),
    submit,
    draft,
  });
  return <Nork__TimesheetFormView form={form} forCurrentUser={forCurrentUser} />;
}

export function Nork__NewTimesheetScreen() {
  // Checked outside `NewTimesheet`, so that none of its hooks run while the feature is off.
  const isEnabled = CurrentWorkspaceHooks.useFeatureEnabled('TIMESHEET') === 'ENABLED';
  return isEnabled ? <NewTimesheet /> : <Nork__UI_FeatureDisabled />;
}
