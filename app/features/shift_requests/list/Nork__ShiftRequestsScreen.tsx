/*
 * Shows shift requests in tabs, with the requester on each card. `ApprovalTabs` supplies the kind
 * of each tab, and the shared list does the loading.
 */
import { type ApprovalTab, ApprovalTabs } from '#/features/approvals/ApprovalTabs';
import { Nork__ShiftRequestsScreen_Item } from '#/features/shift_requests/list/Nork__ShiftRequestsScreen_Item';
import { RequestList } from '#/features/shift_requests/list/RequestList';
import { ShiftRequestVariables } from '#/features/shift_requests/ShiftRequestsListQuery';
import { NotificationOccasions } from '#/session/NotificationOccasions';

/**
 * The kind is used as the name of a function in `ShiftRequestVariables`, so each kind of tab needs
 * one there.
 */
function ShiftRequests({ kind }: ApprovalTab) {
  return (
    <RequestList
      variables={ShiftRequestVariables[kind]()}
      Item={Nork__ShiftRequestsScreen_Item}
      texts="shift_requests_screen"
    />
  );
}

export function Nork__ShiftRequestsScreen() {
  NotificationOccasions.useRequestNotificationPermissionOnEventOnUnmounted('visitShiftRequest');
  return <ApprovalTabs Tab={ShiftRequests} />;
}
