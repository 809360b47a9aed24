/*
 * Shows the current user's own shift requests in tabs. `ApprovalTabs` renders the inner component
 * with the kind of the tab, which picks the variables of the list.
 */
import { type ApprovalTab, ApprovalTabs } from '#/features/approvals/ApprovalTabs';
import { Nork__MyShiftRequestsScreen_Item } from '#/features/shift_requests/list/Nork__MyShiftRequestsScreen_Item';
import { RequestList } from '#/features/shift_requests/list/RequestList';
import { ShiftRequestVariables } from '#/features/shift_requests/ShiftRequestsListQuery';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';

function MyShiftRequests({ kind }: ApprovalTab) {
  const { id } = CurrentUserHooks.useCurrentUser();
  // Both variants carry the user's id; any kind other than pending lists the requests in every
  // state.
  const variables = kind === 'pending' ? ShiftRequestVariables.ownPending(id) : ShiftRequestVariables.own(id);
  return (
    <RequestList
      variables={variables}
      Item={Nork__MyShiftRequestsScreen_Item}
      texts="my_shift_requests_screen"
    />
  );
}

export function Nork__MyShiftRequestsScreen() {
  return <ApprovalTabs Tab={MyShiftRequests} />;
}
