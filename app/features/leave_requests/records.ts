/*
 * Describes leave requests to the GraphQL cache: which queries hold them, which record field each
 * filter is matched with, who may see them and which other lists a change affects.
 */
import { CurrentSession } from '#/graphql/CurrentSession';
import { RecordKind } from '#/graphql/cache/RecordKind';
import type { LeaveRequest } from '#/graphql/fragments/leave.generated';
import type { LeaveFilter } from '#/graphql/schema.generated';

export const leaveRecords = RecordKind.make<LeaveRequest, LeaveFilter>({
  type: 'LeaveRequest',
  pages: ['leaveRequest'],
  list: 'leaveRequests',
  hasNotifications: true,
  inputs: ['leaveId'],
  filter: {
    leaveStates: RecordKind.among('state'),
    leaveCategoryIds: RecordKind.id('leaveCategory'),
    employeeIds: RecordKind.id('employee'),
    approverIds: RecordKind.id('approver'),
    scheduleIds: RecordKind.untold('employee'),
    ...RecordKind.period('from', 'to'),
  },
  seen: {
    reads: ['state', 'requester'],
    // A draft passes only for the person who requested it. When there is no session owner, the id
    // is undefined and no draft passes.
    passes: (_, { state, requester }) =>
      state !== 'DRAFT' || requester.id === CurrentSession.getOwner()?.userId,
  },
  // The server makes a timesheet of approved leave, and removes it with the approval.
  affects: (...states) => (states.some((leave) => leave?.state === 'APPROVED') ? ['timesheets'] : []),
});
