import {
  ResubmitLeaveNorkMutation,
  UpdateLeaveNorkMutation,
} from '#/features/leave_requests/form/EditLeaveOperations';
import { LeaveLists } from '#/features/leave_requests/LeaveLists';
import { useAppendSystemCommentToLeaveRequest } from '#/features/leave_requests/useAppendSystemCommentToLeaveRequest';
import { TimesheetLists } from '#/features/timesheets/TimesheetLists';
import type { FullLeaveRequest } from '#/graphql/Fragments';

function useEdited(before: FullLeaveRequest, content: string) {
  const lists = LeaveLists.use();
  const timesheets = TimesheetLists.use();
  const append = useAppendSystemCommentToLeaveRequest();
  return (after: FullLeaveRequest | null | undefined) => {
    if (!after) return;
    const isApproved = after.state === 'APPROVED';
    // What is resubmitted may come back approved.
    const isApprovedAtOnce = isApproved && before.state === 'REJECTED';
    append(after.id, isApprovedAtOnce ? [content, 'Approved the leave request'] : [content]);
    lists.edited(after, before);
    // The timesheet of approved leave follows it.
    if (isApproved) timesheets.reload();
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

/** As `LeaveHooks`, for the changes that may touch any field. They take the request as it stands, to know its lists. */
export const EditLeaveHooks = { useUpdateLeave, useResubmitLeave };
