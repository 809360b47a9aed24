import { useState } from 'react';
import type { TeamTimesheetFilter } from '#/core/store/ListFilterSlice';
import { ApprovalFilters } from '#/features/approvals/ApprovalFilters';
import { ApprovalList } from '#/features/approvals/ApprovalList';
import { type ApprovalTab, ApprovalTabs } from '#/features/approvals/ApprovalTabs';
import { FilterTexts } from '#/features/approvals/FilterTexts';
import { TimesheetFilters } from '#/features/timesheets/filter/TimesheetFilters';
import { Nork__MyTimesheetsScreen_RowItem } from '#/features/timesheets/my_list/Nork__MyTimesheetsScreen_RowItem';
import { openNewTimesheet } from '#/features/timesheets/openNewTimesheet';
import { MyTimesheetsNorkQuery } from '#/features/timesheets/TimesheetOperations';
import { TimesheetsEmpty } from '#/features/timesheets/TimesheetsEmpty';
import { TimesheetVariables } from '#/features/timesheets/TimesheetVariables';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';

type OwnFilter = Pick<TeamTimesheetFilter, 'fromTime' | 'toTime' | 'timesheetStates'>;

function MyTimesheets(tab: ApprovalTab) {
  const me = CurrentUserHooks.useCurrentUser();
  const [filter, setFilter] = useState<OwnFilter>();
  const [isSheetOpen, setSheetOpen] = useState(false);
  const defaultFilter = TimesheetFilters.defaults[tab.kind];
  const query = MyTimesheetsNorkQuery.use(TimesheetVariables.own(me.id, filter ?? defaultFilter));
  const isAll = tab.kind === 'all';

  return (
    <>
      <ApprovalList
        tab={tab}
        query={query}
        description={filter && FilterTexts.own('my_timesheets_screen', filter.timesheetStates, filter)}
        onFilter={() => setSheetOpen(true)}
        headerButton={<Nork__UI_Button.PlusButton onPress={() => openNewTimesheet('own', 'Menu')} />}
        renderRow={(timesheet) => (
          <Nork__MyTimesheetsScreen_RowItem timesheet={timesheet} inActiveTab={tab.isActive} />
        )}
        empty={<TimesheetsEmpty list="own" filtering={!!filter} />}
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
            {isAll && <TimesheetFilters.StatusesSection {...draft} />}
          </>
        )}
      </ApprovalFilters.Sheet>
    </>
  );
}

/** One's own timesheets. Its filters last as long as the screen. */
export function Nork__MyTimesheetsScreen() {
  return <ApprovalTabs Tab={MyTimesheets} />;
}
