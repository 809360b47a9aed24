/*
 * Shows the current user's own leave requests in the same tabs as the team's list. Each tab keeps
 * its filter in local state, builds its query from that filter or from the defaults for its kind,
 * and passes both to the shared list for own records. Adding leave from here opens the form for
 * the user's own request.
 */
import { useState } from 'react';
import type { TeamLeaveFilter } from '#/core/store/ListFilterSlice';
import { type ApprovalTab, ApprovalTabs } from '#/features/approvals/ApprovalTabs';
import { FilterTexts } from '#/features/approvals/FilterTexts';
import { OwnApprovalList } from '#/features/approvals/OwnApprovalList';
import { LeaveVariables, MyLeaveRequestsNorkQuery } from '#/features/leave_requests/LeaveRequestsListQuery';
import { Nork__MyLeavesScreen_Empty } from '#/features/leave_requests/my_list/Nork__MyLeavesScreen_Empty';
import { Nork__MyLeavesScreen_Filter } from '#/features/leave_requests/my_list/Nork__MyLeavesScreen_Filter';
import { Nork__MyLeavesScreen_RowItem } from '#/features/leave_requests/my_list/Nork__MyLeavesScreen_RowItem';
import { openNewLeave } from '#/features/leave_requests/openNewLeave';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';

type OwnFilter = Pick<TeamLeaveFilter, 'fromTime' | 'toTime' | 'leaveStates'>;

function MyLeaves(tab: ApprovalTab) {
  const me = CurrentUserHooks.useCurrentUser();
  // Undefined means that no filter was chosen. The description and the empty state depend on this,
  // so the defaults must not be stored here.
  const [filter, setFilter] = useState<OwnFilter>();
  // The pending defaults ask for SUBMITTED only, and those for all set no states. A chosen filter
  // takes their place entirely: one without leaveStates on the pending tab isn't narrowed to
  // SUBMITTED.
  const query = MyLeaveRequestsNorkQuery.use(
    LeaveVariables.own(me.id, filter ?? Nork__MyLeavesScreen_Filter.defaults[tab.kind]),
  );

  return (
    <OwnApprovalList
      tab={tab}
      query={query}
      description={filter && FilterTexts.own('myleaves_screen', filter.leaveStates, filter)}
      filters={Nork__MyLeavesScreen_Filter}
      filter={filter}
      updateFilter={setFilter}
      onAdd={() => openNewLeave('own', 'Menu')}
      renderRow={(leave) => <Nork__MyLeavesScreen_RowItem leave={leave} inActiveTab={tab.isActive} />}
      empty={<Nork__MyLeavesScreen_Empty filtering={!!filter} />}
    />
  );
}

/** One's own leave. Its filters last as long as the screen. */
export function Nork__MyLeavesScreen() {
  return <ApprovalTabs Tab={MyLeaves} />;
}
