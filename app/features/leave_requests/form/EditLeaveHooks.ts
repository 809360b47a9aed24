/*
 * Gives the mutations that update or resubmit a leave request a follow-up: once an answer holds
 * the changed request, a system comment is appended to it. The two hooks differ in mutation and
 * text and share the rest.
 */
import {
  ResubmitLeaveNorkMutation,
  UpdateLeaveNorkMutation,
} from '#/features/leave_requests/form/EditLeaveOperations';
import { useAppendSystemCommentToLeaveRequest } from '#/features/leave_requests/useAppendSystemCommentToLeaveRequest';
import type { FullLeaveRequest } from '#/graphql/Fragments';

function useEdited(before: FullLeaveRequest, content: string) {
  const append = useAppendSystemCommentToLeaveRequest();
  return (after: FullLeaveRequest | null | undefined) => {
    if (!after) return;
    // What is resubmitted may come back approved.
    const isApprovedAtOnce = after.state === 'APPROVED' && before.state === 'REJECTED';
    // A request that went from REJECTED to APPROVED gets two texts, in this order: 'Resubmitted
    // the leave request', then 'Approved the leave request'. One that comes back SUBMITTED gets
    // the first alone.
    append(after.id, isApprovedAtOnce ? [content, 'Approved the leave request'] : [content]);
  };
}

function useUpdateLeave(leave: FullLeaveRequest) {
  const edited = useEdited(leave, 'Updated the leave request');
  return UpdateLeaveNorkMutation.use({ update: (_, data) => edited(data.updateLeave?.result) });
}

function useResubmitLeave(leave: FullLeaveRequest) {
  const edited = useEdited(leave, 'Resubmitted the leave request');
  return ResubmitLeaveNorkMutation.use({ update: (_, data) => edited(data.resubmitLeave?.result) });
}

/** As `LeaveHooks`, for the changes that may touch any field. They take the request as it stands. */
export const EditLeaveHooks = { useUpdateLeave, useResubmitLeave };
