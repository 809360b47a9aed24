/*
 * Turns the leave mutations into hooks for the screens. A hook that moves a request to another
 * state passes an `update` callback, which hands the returned requests to `useMove`, and that
 * appends a system comment to each of them. Creating, drafting and destroying go straight to their
 * mutations and append nothing here.
 */
import { useApprovalOfSeen } from '#/features/approvals/useApprovalOfSeen';
import {
  ApproveLeavesNorkMutation,
  CancelLeaveNorkMutation,
  DestroyLeaveNorkMutation,
  DraftLeaveNorkMutation,
  LeaveRequestNorkQuery,
  RejectLeaveNorkMutation,
  SubmitDraftLeaveNorkMutation,
  SubmitLeaveNorkMutation,
  WithdrawLeaveNorkMutation,
} from '#/features/leave_requests/LeaveRequestOperations';
import { useAppendSystemCommentToLeaveRequest } from '#/features/leave_requests/useAppendSystemCommentToLeaveRequest';
import type { LeaveRequest } from '#/graphql/Fragments';

/**
 * Shared by a plain approval and by a draft that is approved on submission, so both leave the same
 * note.
 */
const approved = 'Approved the leave request';

/** For a change of nothing but the state, which was `before`. */
function useMove(before: LeaveRequest['state'], content: string) {
  const append = useAppendSystemCommentToLeaveRequest();
  return (result: LeaveRequest | readonly LeaveRequest[] | null | undefined) => {
    // Brings the shapes of a result to one list: null becomes [], a single request [a], and a list
    // [a, b] stays [a, b]. With an empty result nothing is appended.
    const leaves = [result ?? []].flat();
    // What is submitted may come back approved.
    for (const one of leaves)
      append(one.id, before === 'DRAFT' && one.state === 'APPROVED' ? [content, approved] : [content]);
  };
}

function useSubmitDraftLeave() {
  // A draft that returns as SUBMITTED gets this one comment; one that returns as APPROVED gets
  // this and then the approval's.
  const move = useMove('DRAFT', 'Submitted the leave request');
  return SubmitDraftLeaveNorkMutation.use({ update: (_, data) => move(data.submitDraftLeave?.result) });
}

function useApproveLeaves() {
  const move = useMove('SUBMITTED', approved);
  const approval = ApproveLeavesNorkMutation.use({ update: (_, data) => move(data.approveLeaves?.result) });
  // Approval alone takes this further step, which also needs the query of a single request.
  return useApprovalOfSeen(approval, LeaveRequestNorkQuery.Query);
}

function useRejectLeave() {
  const move = useMove('SUBMITTED', 'Rejected the leave request');
  return RejectLeaveNorkMutation.use({ update: (_, data) => move(data.rejectLeave?.result) });
}

function useWithdrawLeave() {
  const move = useMove('SUBMITTED', 'Withdrew the leave request');
  return WithdrawLeaveNorkMutation.use({ update: (_, data) => move(data.withdrawLeave?.result) });
}

function useCancelLeave() {
  const move = useMove('APPROVED', 'Canceled the leave request');
  return CancelLeaveNorkMutation.use({ update: (_, data) => move(data.cancelLeave?.result) });
}

/**
 * New leave and its changes of state, called like any mutation. Those of the state add to the comments. Questions,
 * success banners and navigation are the caller's.
 */
export const LeaveHooks = {
  useSubmitLeave: SubmitLeaveNorkMutation.use,
  useDraftLeave: DraftLeaveNorkMutation.use,
  useSubmitDraftLeave,
  useApproveLeaves,
  useRejectLeave,
  useWithdrawLeave,
  useCancelLeave,
  useDestroyLeave: DestroyLeaveNorkMutation.use,
};
