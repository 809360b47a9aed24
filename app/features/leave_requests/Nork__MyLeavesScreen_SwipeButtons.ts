/*
 * Defines what the buttons behind a leave row do. An entry either runs a mutation hook on the
 * row's request, in some cases with a question to confirm, or opens a screen. Rows pick entries by
 * key, so a key has to match the action name the policy is asked about.
 */
import { SwipeActions } from '#/features/approvals/SwipeActions';
import { LeaveHooks } from '#/features/leave_requests/LeaveHooks';
import type { LeaveRequest } from '#/graphql/Fragments';
import { navigate } from '#/navigation/api/navigate';

/**
 * `change` is given the hooks themselves, uncalled: this module runs outside any component, where
 * a hook can't be called.
 */
const { change, open } = SwipeActions;

/**
 * The input for mutations of one request. Approve builds its own, as it takes a list.
 */
const byId = ({ id }: LeaveRequest) => ({ leaveId: id });

/** The buttons of the rows of both lists, by the policy's action. */
export const Nork__MyLeavesScreen_SwipeButtons = {
  destroy: change('destroy', LeaveHooks.useDestroyLeave, byId, {
    question: 'leave_details_screen.delete_confirmation',
  }),
  update: open('update', ({ id }: LeaveRequest, forCurrentUser) =>
    navigate('EDIT_LEAVE_SCREEN', { id, forCurrentUser }),
  ),
  submit: change('submit', LeaveHooks.useSubmitDraftLeave, byId),
  withdraw: change('withdraw', LeaveHooks.useWithdrawLeave, byId),
  resubmit: open('resubmit', ({ id }: LeaveRequest) => navigate('RESUBMIT_LEAVE_SCREEN', { id })),
  cancel: change('cancel', LeaveHooks.useCancelLeave, byId, {
    question: 'leaves_screen.cancel_confirmation',
    warning: 'leaves_screen.cancel_warning',
  }),
  reject: change('reject', LeaveHooks.useRejectLeave, byId, {
    question: 'leaves_screen.reject_confirmation',
  }),
  approve: change('approve', LeaveHooks.useApproveLeaves, ({ id }: LeaveRequest) => ({ leaveIds: [id] }), {
    question: 'leaves_screen.approve_confirmation',
  }),
};
