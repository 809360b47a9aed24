import { StoredApproval } from '#/features/approvals/StoredApproval';
import { useStoredApprovalForm } from '#/features/approvals/useStoredApprovalForm';
import { Nork__TimesheetFormView } from '#/features/timesheets/form/Nork__TimesheetFormView';
import { TimesheetForm } from '#/features/timesheets/form/TimesheetForm';
import { TimesheetInputs } from '#/features/timesheets/form/TimesheetInputs';
import { TimesheetHooks } from '#/features/timesheets/TimesheetHooks';
import { TimesheetNorkQuery } from '#/features/timesheets/TimesheetOperations';
import type { FullTimesheet } from '#/graphql/Fragments';

type Props = { action: 'update' | 'resubmit'; forCurrentUser: boolean };

function LoadedForm({ timesheet, action, forCurrentUser }: Props & { timesheet: FullTimesheet }) {
  const [update] = TimesheetHooks.useUpdateTimesheet();
  const [resubmit] = TimesheetHooks.useResubmitTimesheet();
  const form = useStoredApprovalForm(TimesheetForm, TimesheetInputs.ofTimesheet(timesheet), {
    kind: 'timesheet',
    action,
    updatedAt: timesheet.updatedAt,
    toInput: (output) => TimesheetInputs.toChange(output, timesheet),
    save: action === 'update' ? update : resubmit,
  });
  return <Nork__TimesheetFormView form={form} forCurrentUser={forCurrentUser} />;
}

/** All of the edit screen and of the resubmit screen. */
export function StoredTimesheetForm({ id, ...props }: Props & { id: string }) {
  return (
    <StoredApproval query={TimesheetNorkQuery.use({ id })}>
      {(timesheet) => <LoadedForm timesheet={timesheet} {...props} />}
    </StoredApproval>
  );
}
