import { StoredTimesheetForm } from '#/features/timesheets/form/StoredTimesheetForm';
import { useRouteParams } from '#/navigation/api/useRouteParams';

/** Also works while timesheets are switched off: what was rejected before can still be put right. */
export function Nork__ResubmitTimesheetScreen() {
  const { id } = useRouteParams<'RESUBMIT_TIMESHEET_SCREEN'>();
  return <StoredTimesheetForm id={id} action="resubmit" forCurrentUser />;
}
