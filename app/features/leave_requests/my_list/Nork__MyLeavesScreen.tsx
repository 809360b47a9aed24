import { useState } from 'react';
import type { TeamLeaveFilter } from '#/core/store/ListFilterSlice';
import { type ApprovalTab, ApprovalTabs } from '#/features/approvals/ApprovalTabs';
import { FilterTexts } from '#/features/approvals/FilterTexts';
import { OwnApprovalList } from '#/features/approvals/OwnApprovalList';
import { LeaveFilters } from '#/features/leave_requests/filter/LeaveFilters';
import { MyLeaveRequestsNorkQuery } from '#/features/leave_requests/LeaveRequestOperations';
import { LeaveRow } from '#/features/leave_requests/LeaveRow';
import { LeavesEmpty } from '#/features/leave_requests/LeavesEmpty';
import { LeaveVariables } from '#/features/leave_requests/LeaveVariables';
import { openNewLeave } from '#/features/leave_requests/openNewLeave';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';

type OwnFilter = Pick<TeamLeaveFilter, 'fromTime' | 'toTime' | 'leaveStates'>;

function MyLeaves(tab: ApprovalTab) {
  const me = CurrentUserHooks.useCurrentUser();
  const [filter, setFilter] = useState<OwnFilter>();
  const query = MyLeaveRequestsNorkQuery.use(
    LeaveVariables.own(me.id, filter ?? LeaveFilters.defaults[tab.kind]),
  );

  return (
    <OwnApprovalList
      tab={tab}
      query={query}
      description={filter && FilterTexts.own('myleaves_screen', filter.leaveStates, filter)}
      filters={LeaveFilters}
      filter={filter}
      updateFilter={setFilter}
      onAdd={() => openNewLeave('own', 'Menu')}
      renderRow={(leave) => <LeaveRow leave={leave} list="own" inActiveTab={tab.isActive} />}
      empty={<LeavesEmpty list="own" filtering={!!filter} />}
    />
  );
}

/** One's own leave. Its filters last as long as the screen. */
export function Nork__MyLeavesScreen() {
  return <ApprovalTabs Tab={MyLeaves} />;
}
