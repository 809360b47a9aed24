/*
 * Adds system comments to a leave request by wrapping each plain text as a content object, in the
 * given order, for the shared approval hook.
 */
import { useAppendSystemComments } from '#/features/approvals/useAppendSystemComments';
import { LeaveRequestCommentsQuery } from '#/features/leave_requests/LeaveRequestOperations.generated';

/** `append(leave.id, ['Approved the leave request'])` */
export function useAppendSystemCommentToLeaveRequest() {
  const append = useAppendSystemComments('LEAVE_REQUEST', LeaveRequestCommentsQuery);
  return (id: string, texts: readonly string[]) =>
    append(
      id,
      texts.map((content) => ({ content })),
    );
}
