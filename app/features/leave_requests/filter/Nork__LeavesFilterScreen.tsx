/*
 * Edits either the pending or the full filter of the team's leave, chosen by the route. That one
 * choice picks the stored value, the defaults and the action that writes back, so the three must
 * keep to the same `kind`. The sections work on the draft that the page hands them.
 */
import { AppAction } from '#/core/store/AppAction';
import { AppStore } from '#/core/store/AppStore';
import type { TeamLeaveFilter } from '#/core/store/ListFilterSlice';
import { ApprovalFilters } from '#/features/approvals/ApprovalFilters';
import { Nork__MyLeavesScreen_Filter } from '#/features/leave_requests/my_list/Nork__MyLeavesScreen_Filter';
import { useRouteParams } from '#/navigation/api/useRouteParams';

/** The stored filter of one tab of the team's leave. */
export function Nork__LeavesFilterScreen() {
  // Any value other than 'pending', also a missing one, falls back to 'all', so the key built from
  // it below is `pendingFilter` or `allFilter`.
  const kind = useRouteParams<'LEAVES_FILTER_SCREEN'>().filterType === 'pending' ? 'pending' : 'all';
  const stored = AppStore.useSelector((state) => state.leaves[`${kind}Filter`]);
  const dispatch = AppStore.useDispatch();
  const isAll = kind === 'all';
  const setFilter = AppAction.Leaves[isAll ? 'SetAllFilter' : 'SetPendingFilter'];

  return (
    <ApprovalFilters.Page<TeamLeaveFilter>
      filter={stored}
      defaultFilter={Nork__MyLeavesScreen_Filter.defaults[kind]}
      updateFilter={(filter) => dispatch(setFilter(filter))}
    >
      {(draft) => (
        <>
          <ApprovalFilters.Employee {...draft} type_="manager" />
          <ApprovalFilters.Schedule {...draft} type_="manager" />
          <ApprovalFilters.Days {...draft} collapsable={isAll} />
          {isAll && <Nork__MyLeavesScreen_Filter.StatusesSection {...draft} />}
        </>
      )}
    </ApprovalFilters.Page>
  );
}
