/*
 * Opens a stored timesheet for editing, unless the workspace has timesheets disabled.
 */
import { StoredTimesheetForm } from '#/features/timesheets/form/StoredTimesheetForm';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { Nork__UI_FeatureDisabled } from '#/ui/status/Nork__UI_FeatureDisabled';

export function Nork__EditTimesheetScreen() {
  // Without the parameter, the timesheet is taken to be the current user's own, so links to
  // somebody else's must pass false.
  const { id, forCurrentUser = true } = useRouteParams<'EDIT_TIMESHEET_SCREEN'>();
  if (CurrentWorkspaceHooks.useFeatureEnabled('TIMESHEET') === 'DISABLED')
    return <Nork__UI_FeatureDisabled />;
  return <StoredTimesheetForm id={id} action="update" forCurrentUser={forCurrentUser} />;
}
