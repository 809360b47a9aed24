/*
 * Edits the stored filter of the tab named in the route. The shared filter page starts from the
 * stored filter, knows this month as the default and hands the result to an updater, which
 * dispatches it to the same tab's slot. The tab reads that slot and so follows the change.
 */
import { AppAction } from '#/core/store/AppAction';
import { AppStore } from '#/core/store/AppStore';
import type { DashboardFilter } from '#/core/store/DashboardSlice';
import { ApprovalFilters } from '#/features/approvals/ApprovalFilters';
import { DashboardFilters } from '#/features/home/dashboard/DashboardFilters';
import { Nork__UI_Filters } from '#/form/filters/Nork__UI_Filters';
import { useRouteParams } from '#/navigation/api/useRouteParams';

const { SetMyDashboardFilter, SetOverviewDashboardFilter } = AppAction.Dashboard;

/** The period of one tab of the dashboard and, for the overview, a schedule. */
export function Nork__CompanyDashboard_Filter() {
  const { filterType } = useRouteParams<'DASHBOARD_FILTER_SCREEN'>();
  // Anything but myDashboard counts as the overview, just as in useStored, so reading and writing
  // can't end up in different slots.
  const isOverview = filterType !== 'myDashboard';
  const store = isOverview ? SetOverviewDashboardFilter : SetMyDashboardFilter;
  const dispatch = AppStore.useDispatch();
  // A chosen schedule is kept as a list of one, the shape the overview maps to ids. Choosing none
  // passes undefined on and so clears the field.
  return (
    <ApprovalFilters.Page<DashboardFilter>
      filter={DashboardFilters.useStored(filterType)}
      defaultFilter={DashboardFilters.useThisMonth()}
      updateFilter={(filter) => dispatch(store(filter))}
    >
      {({ filter, change }) => (
        <>
          <ApprovalFilters.Days filter={filter} change={change} collapsable={isOverview} />
          {isOverview && (
            <Nork__UI_Filters.ScheduleSection
              type_="manager"
              value={filter.schedules}
              onSelect={(schedule) => change({ schedules: schedule && [schedule] })}
            />
          )}
        </>
      )}
    </ApprovalFilters.Page>
  );
}
