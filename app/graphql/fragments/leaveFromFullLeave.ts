import type { FullLeaveRequest, LeaveRequest } from '#/graphql/fragments/leave.generated';

/** The request as lists hold it. */
export function leaveFromFullLeave(full: FullLeaveRequest): LeaveRequest {
  const { days, draftAt, submittedAt, ...leave } = full;
  return leave;
}
