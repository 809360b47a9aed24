import { ApprovalLists } from '#/features/approvals/ApprovalLists';
import type { LeaveRequest } from '#/graphql/Fragments';
import type { LeaveFilter } from '#/graphql/schema.generated';

const { hasId, hasState } = ApprovalLists;

/** Every change of leave goes through here. The week grid, a day and a person's shifts are among its lists. */
export const LeaveLists = ApprovalLists.make<LeaveRequest, LeaveFilter>({
  field: 'leaveRequests',
  newestFirst: 'created',
  tests: (filter, { state, leaveCategory, employee, approver }) => [
    hasState(filter.leaveStates, state),
    hasId(filter.leaveCategoryIds, leaveCategory),
    hasId(filter.employeeIds, employee),
    hasId(filter.approverIds, approver),
    hasId(filter.scheduleIds, undefined),
  ],
});
