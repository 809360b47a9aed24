/*
 * Builds the menu of a leave request's details from what the current user may do with that
 * request. The policy decides which entries appear; each change pairs a mutation with the request
 * and its id, and some ask a question first. Editing runs no mutation here but opens the edit
 * screen.
 */
import { DetailsActions } from '#/features/approvals/DetailsActions';
import { LeaveHooks } from '#/features/leave_requests/LeaveHooks';
import type { FullLeaveRequest } from '#/graphql/Fragments';
import { navigate } from '#/navigation/api/navigate';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { PolicyHooks } from '#/session/PolicyHooks';
import { MoreMenu } from '#/ui/overlays/MoreMenu';

const { editItem, menuItem, useChange } = DetailsActions;

export function Nork__LeaveDetailsScreen_HeaderRightButton({ leave }: { leave: FullLeaveRequest }) {
  const me = CurrentUserHooks.useCurrentUser();
  const can = PolicyHooks.useNorkLeaveRequestPolicy(leave);
  const input = { leaveId: leave.id };
  // All four changes are set up on each render, permitted or not, because hooks must run in the
  // same order each time; `can` filters only the entries below.
  const withdraw = useChange('withdraw', leave, LeaveHooks.useWithdrawLeave(), input);
  const cancel = useChange('cancel', leave, LeaveHooks.useCancelLeave(), input, {
    question: 'leaves_screen.cancel_confirmation',
    warning: 'leaves_screen.cancel_warning',
  });
  const destroy = useChange('destroy', leave, LeaveHooks.useDestroyLeave(), input, {
    question: 'leave_details_screen.delete_confirmation',
  });
  const reject = useChange('reject', leave, LeaveHooks.useRejectLeave(), input, {
    question: 'leaves_screen.reject_confirmation',
  });
  // The flag tells the edit form whose request it is: one's own shows the approver row, that of
  // somebody else the employee row.
  const edit = () =>
    navigate('EDIT_LEAVE_SCREEN', { id: leave.id, forCurrentUser: leave.employee.id === me.id });

  return (
    <MoreMenu
      items={[
        can('update') && editItem('leave_details_screen.edit_menu_item', edit),
        can('withdraw') && menuItem(withdraw, 'leave_details_screen.withdraw_menu_item'),
        can('cancel') && menuItem(cancel, 'leave_details_screen.cancel_menu_item'),
        can('destroy') && menuItem(destroy, 'leave_details_screen.delete_menu_item'),
        can('reject') && menuItem(reject, 'leave_details_screen.reject_menu_item'),
      ]}
    />
  );
}
