/*
 * Shows the signed-in person their own timesheets in tabs, each with its own query, filter and
 * empty state. A tab asks for the timesheets of the current user, narrowed by the chosen filter or
 * else by the tab's default. Choosing a filter changes the query's variables and also the
 * description and the empty texts.
 */
import { useState } from 'react';
import type { TeamTimesheetFilter } from '#/core/store/ListFilterSlice';
import { type ApprovalTab, ApprovalTabs } from '#/features/approvals/ApprovalTabs';
import { FilterTexts } from '#/features/approvals/FilterTexts';
import { OwnApprovalList } from '#/features/approvals/OwnApprovalList';
import { Nork__MyTimesheetsScreen_Empty } from '#/features/timesheets/my_list/Nork__MyTimesheetsScreen_Empty';
import { Nork__MyTimesheetsScreen_Filter } from '#/features/timesheets/my_list/Nork__MyTimesheetsScreen_Filter';
import { Nork__MyTimesheetsScreen_RowItem } from '#/features/timesheets/my_list/Nork__MyTimesheetsScreen_RowItem';
import { openNewTimesheet } from '#/features/timesheets/openNewTimesheet';
import { MyTimesheetsNorkQuery, TimesheetVariables } from '#/features/timesheets/TimesheetsListQuery';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';

/**
 * Leaves out the team filter's other fields, such as employees, since the query is already bound
 * to one person.
 */
type OwnFilter = Pick<TeamTimesheetFilter, 'fromTime' | 'toTime' | 'timesheetStates'>;

function MyTimesheets(tab: ApprovalTab) {
  const me = CurrentUserHooks.useCurrentUser();
  // Undefined means that nothing was chosen, which differs from an empty filter: the pending tab
  // then asks for SUBMITTED only, whereas a chosen {} replaces that default and counts as
  // filtering.
  const [filter, setFilter] = useState<OwnFilter>();
  const query = MyTimesheetsNorkQuery.use(
    TimesheetVariables.own(me.id, filter ?? Nork__MyTimesheetsScreen_Filter.defaults[tab.kind]),
  );

  return (
    <OwnApprovalList
      tab={tab}
      query={query}
      description={filter && FilterTexts.own('my_timesheets_screen', filter.timesheetStates, filter)}
      filters={Nork__MyTimesheetsScreen_Filter}
      filter={filter}
      updateFilter={setFilter}
      onAdd={() => openNewTimesheet('own', 'Menu')}
      renderRow={(timesheet) => (
        <Nork__MyTimesheetsScreen_RowItem timesheet={timesheet} inActiveTab={tab.isActive} />
      )}
      empty={<Nork__MyTimesheetsScreen_Empty filtering={!!filter} />}
    />
  );
}

/** One's own timesheets. Its filters last as long as the screen. */
export function Nork__MyTimesheetsScreen() {
  // MyTimesheets is passed as a component and not called, so its hooks belong to the tab that
  // renders it.
  return <ApprovalTabs Tab={MyTimesheets} />;
}
