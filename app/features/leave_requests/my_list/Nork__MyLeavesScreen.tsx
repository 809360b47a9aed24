import { useState } from 'react';
import type { TeamLeaveFilter } from '#/core/store/ListFilterSlice';
import { ApprovalFilters } from '#/features/approvals/ApprovalFilters';
import { ApprovalList } from '#/features/approvals/ApprovalList';
import { type ApprovalTab, ApprovalTabs } from '#/features/approvals/ApprovalTabs';
import { FilterTexts } from '#/features/approvals/FilterTexts';
import { LeaveFilters } from '#/features/leave_requests/filter/LeaveFilters';
import { MyLeaveRequestsNorkQuery } from '#/features/leave_requests/LeaveRequestOperations';
import { LeaveRow } from '#/features/leave_requests/LeaveRow';
import { LeavesEmpty } from '#/features/leave_requests/LeavesEmpty';
import { LeaveVariables } from '#/features/leave_requests/LeaveVariables';
import { openNewLeave } from '#/features/leave_requests/openNewLeave';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';

type OwnFilter = Pick<TeamLeaveFilter, 'fromTime' | 'toTime' | 'leaveStates'>;

function MyLeaves(tab: ApprovalTab) {
  const me = CurrentUserHooks.useCurrentUser();
  const [filter, setFilter] = useState<OwnFilter>();
  const [isSheetOpen, setSheetOpen] = useState(false);
  const defaultFilter = LeaveFilters.defaults[tab.kind];
  const query = MyLeaveRequestsNorkQuery.use(LeaveVariables.own(me.id, filter ?? defaultFilter));
  const isAll = tab.kind === 'all';

  return (
    <>
      <ApprovalList
        tab={tab}
        query={query}
        description={filter && FilterTexts.own('myleaves_screen', filter.leaveStates, filter)}
        onFilter={() => setSheetOpen(true)}
        headerButton={<Nork__UI_Button.PlusButton onPress={() => openNewLeave('own', 'Menu')} />}
        renderRow={(leave) => <LeaveRow leave={leave} list="own" inActiveTab={tab.isActive} />}
        empty={<LeavesEmpty list="own" filtering={!!filter} />}
      />
      <ApprovalFilters.Sheet<OwnFilter>
        isOpen={isSheetOpen}
        close={() => setSheetOpen(false)}
        filter={filter}
        defaultFilter={defaultFilter}
        updateFilter={setFilter}
      >
        {(draft) => (
          <>
            <ApprovalFilters.Days {...draft} collapsable={isAll} />
            {isAll && <LeaveFilters.StatusesSection {...draft} />}
          </>
        )}
      </ApprovalFilters.Sheet>
    </>
  );
}

/** One's own leave. Its filters last as long as the screen. */
export function Nork__MyLeavesScreen() {
  return <ApprovalTabs Tab={MyLeaves} />;
}
