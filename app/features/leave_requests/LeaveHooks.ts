import { LeaveLists } from '#/features/leave_requests/LeaveLists';
import {
  ApproveLeavesNorkMutation,
  CancelLeaveNorkMutation,
  DestroyLeaveNorkMutation,
  DraftLeaveNorkMutation,
  RejectLeaveNorkMutation,
  SubmitDraftLeaveNorkMutation,
  SubmitLeaveNorkMutation,
  WithdrawLeaveNorkMutation,
} from '#/features/leave_requests/LeaveRequestOperations';
import { useAppendSystemCommentToLeaveRequest } from '#/features/leave_requests/useAppendSystemCommentToLeaveRequest';
import { TimesheetLists } from '#/features/timesheets/TimesheetLists';
import type { LeaveRequest } from '#/graphql/Fragments';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';

const approved = 'Approved the leave request';

const isApproved = ({ state }: Pick<LeaveRequest, 'state'>) => state === 'APPROVED';

/** For a change of nothing but the state, which was `before`. */
function useMove(before: LeaveRequest['state'], content: string) {
  const lists = LeaveLists.use();
  const timesheets = TimesheetLists.use();
  const append = useAppendSystemCommentToLeaveRequest();
  return (result: LeaveRequest | readonly LeaveRequest[] | null | undefined) => {
    const leaves = [result ?? []].flat();
    // What is submitted may come back approved.
    for (const one of leaves)
      append(one.id, before === 'DRAFT' && isApproved(one) ? [content, approved] : [content]);
    lists.moved(leaves, before);
    // The server makes a timesheet of approved leave, and removes it with the approval.
    if (leaves.some((one) => before === 'APPROVED' || isApproved(one))) timesheets.reload();
  };
}

function useSubmitLeave() {
  const { created } = LeaveLists.use();
  const timesheets = TimesheetLists.use();
  return SubmitLeaveNorkMutation.use({
    update(_, { submitLeave: payload }) {
      if (!payload?.result) return;
      created(payload.result);
      if (isApproved(payload.result)) timesheets.reload();
    },
  });
}

function useDraftLeave() {
  const { created } = LeaveLists.use();
  return DraftLeaveNorkMutation.use({
    update: (_, { draftLeave: payload }) => payload?.result && created(payload.result),
  });
}

function useSubmitDraftLeave() {
  const move = useMove('DRAFT', 'Submitted the leave request');
  return SubmitDraftLeaveNorkMutation.use({ update: (_, data) => move(data.submitDraftLeave?.result) });
}

function useApproveLeaves() {
  const move = useMove('SUBMITTED', approved);
  return ApproveLeavesNorkMutation.use({ update: (_, data) => move(data.approveLeaves?.result) });
}

function useRejectLeave() {
  const move = useMove('SUBMITTED', 'Rejected the leave request');
  return RejectLeaveNorkMutation.use({ update: (_, data) => move(data.rejectLeave?.result) });
}

function useWithdrawLeave() {
  const me = CurrentUserHooks.useCurrentUser();
  const { deleted } = LeaveLists.use();
  const move = useMove('SUBMITTED', 'Withdrew the leave request');
  return WithdrawLeaveNorkMutation.use({
    update(_, { withdrawLeave: payload }) {
      const leave = payload?.result;
      // It is a draft again, which only its requester sees.
      if (leave && leave.requester.id !== me.id) deleted({ ...leave, state: 'SUBMITTED' });
      else move(leave);
    },
  });
}

function useCancelLeave() {
  const move = useMove('APPROVED', 'Canceled the leave request');
  return CancelLeaveNorkMutation.use({ update: (_, data) => move(data.cancelLeave?.result) });
}

function useDestroyLeave() {
  const { deleted } = LeaveLists.use();
  return DestroyLeaveNorkMutation.use({
    update: (_, { destroyLeave: payload }) => payload?.result && deleted(payload.result),
  });
}

/**
 * New leave and its changes of state, called like any mutation. Each brings the cached lists, their counts, the
 * comments and the timesheets up to date. Questions, success banners and navigation are the caller's.
 */
export const LeaveHooks = {
  useSubmitLeave,
  useDraftLeave,
  useSubmitDraftLeave,
  useApproveLeaves,
  useRejectLeave,
  useWithdrawLeave,
  useCancelLeave,
  useDestroyLeave,
};
