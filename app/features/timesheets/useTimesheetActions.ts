import type { Timesheet } from '#/graphql/fragments/timesheets.generated';
import type { TimesheetAction } from '#/rules/policies';
import { PolicyHooks } from '#/session/PolicyHooks';

/** What the policy allows, except that a timesheet made from leave is edited and withdrawn through that leave. */
export function useTimesheetActions(timesheet: Timesheet) {
  const can = PolicyHooks.useNorkTimesheetPolicy(timesheet);
  const isFromLeave = timesheet.referenceObject?.__typename === 'LeaveRequest';
  return (action: TimesheetAction) =>
    can(action) && !(isFromLeave && (action === 'update' || action === 'withdraw'));
}
