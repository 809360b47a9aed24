/*
 * Shows the leave requests that the current user is asked to approve, in the tabs that
 * ApprovalTabs provides. Each tab reads its own filter from the store, turns it into query
 * variables and passes the result to the shared approval list. From there the user can filter, add
 * leave for somebody else, act on a row or approve the loaded requests together.
 */
import { AppStore } from '#/core/store/AppStore';
import { ApprovalList } from '#/features/approvals/ApprovalList';
import { type ApprovalTab, ApprovalTabs } from '#/features/approvals/ApprovalTabs';
import { ApproveAllButton } from '#/features/approvals/ApproveAllButton';
import { FilterTexts } from '#/features/approvals/FilterTexts';
import { LeaveHooks } from '#/features/leave_requests/LeaveHooks';
import { LeaveRequestsNorkQuery, LeaveVariables } from '#/features/leave_requests/LeaveRequestsListQuery';
import { Nork__LeavesScreen_Empty } from '#/features/leave_requests/list/Nork__LeavesScreen_Empty';
import { Nork__LeavesScreen_RowItem } from '#/features/leave_requests/list/Nork__LeavesScreen_RowItem';
import { openNewLeave } from '#/features/leave_requests/openNewLeave';
import { navigate } from '#/navigation/api/navigate';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { NotificationOccasions } from '#/session/NotificationOccasions';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';

/**
 * ApprovalTabs renders this as a component, so the tab's fields are its props.
 */
function TeamLeaves(tab: ApprovalTab) {
  const { kind, isActive, showAll } = tab;
  const me = CurrentUserHooks.useCurrentUser();
  // The key is pendingFilter or allFilter, so a filter set for one tab doesn't touch the other.
  const filter = AppStore.useSelector((state) => state.leaves[`${kind}Filter`]);
  // Without a filter, kind picks the default variables of the same name. A filter replaces those
  // defaults instead of adding to them.
  const query = LeaveRequestsNorkQuery.use(
    filter ? LeaveVariables.filtered(me.id, filter) : LeaveVariables[kind](me.id),
  );
  // The whole hook result goes to ApproveAllButton, which gets the ids wrapped as { leaveIds } for
  // the mutation. Once they are approved, showAll switches to the tab with all requests.
  const approval = LeaveHooks.useApproveLeaves();

  return (
    <ApprovalList
      tab={tab}
      query={query}
      description={filter && FilterTexts.team('leaves_screen', filter.leaveStates, filter)}
      onFilter={() => navigate('LEAVES_FILTER_SCREEN', { filterType: kind })}
      headerButton={<Nork__UI_Button.PlusButton onPress={() => openNewLeave('team', 'Menu')} />}
      renderRow={(leave) => <Nork__LeavesScreen_RowItem leave={leave} inActiveTab={isActive} />}
      empty={<Nork__LeavesScreen_Empty filtering={!!filter} />}
      renderApproveAll={(leaves) => (
        <ApproveAllButton
          subject="leave_request"
          records={leaves}
          mutation={approval}
          inputOf={(leaveIds) => ({ leaveIds })}
          onApproved={showAll}
        />
      )}
    />
  );
}

/** The leave that this person has been asked to approve. */
export function Nork__LeavesScreen() {
  NotificationOccasions.useRequestNotificationPermissionOnEventOnUnmounted('visitLeaveRequest');
  return <ApprovalTabs Tab={TeamLeaves} />;
}
