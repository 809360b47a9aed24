import { ApprovalLists } from '#/features/approvals/ApprovalLists';
import type { FullTimesheet, Timesheet } from '#/graphql/fragments/timesheets.generated';
import type { TimesheetFilter } from '#/graphql/schema.generated';

const { hasId, hasState } = ApprovalLists;

/** Only the full form names its schedule and its position. */
type Listed = Timesheet & Partial<Pick<FullTimesheet, 'schedule' | 'group'>>;

const sources: Record<string, string> = {
  LeaveRequest: 'LEAVE_REQUEST',
  Shift: 'SHIFT',
  TimeCard: 'TIME_CARD',
};

/** Every change of timesheets goes through here. Approving, editing or cancelling leave calls `reload`. */
export const TimesheetLists = ApprovalLists.make<Listed, TimesheetFilter>({
  field: 'timesheets',
  newestFirst: 'from',
  tests: (filter, { state, referenceObject, employee, creator, schedule, group }) => [
    hasState(filter.timesheetStates, state),
    hasState(filter.referenceObjectTypes, sources[referenceObject?.__typename ?? ''] ?? 'NONE'),
    hasId(filter.employeeIds, employee),
    hasId(filter.creatorIds, creator),
    hasId(filter.scheduleIds, schedule),
    hasId(filter.groupIds, group),
    hasId(filter.approverIds, undefined),
  ],
});
