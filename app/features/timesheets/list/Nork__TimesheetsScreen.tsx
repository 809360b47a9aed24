/*
 * Lists timesheets in tabs and lets those whose policy allows it add and approve them.
 * `ApprovalTabs` renders `TeamTimesheets` with a tab, whose kind selects the filter in the store;
 * that filter, or else the kind's default variables, decides the query. `ApprovalList` receives
 * the query and calls back for the rows and the approve-all button.
 */
import { AppStore } from '#/core/store/AppStore';
import { ApprovalList } from '#/features/approvals/ApprovalList';
import { type ApprovalTab, ApprovalTabs } from '#/features/approvals/ApprovalTabs';
import { ApproveAllButton } from '#/features/approvals/ApproveAllButton';
import { buildFilterDescription } from '#/features/timesheets/filter/buildFilterDescription';
import { Nork__TimesheetsScreen_Empty } from '#/features/timesheets/list/Nork__TimesheetsScreen_Empty';
import { Nork__TimesheetsScreen_RowItem } from '#/features/timesheets/list/Nork__TimesheetsScreen_RowItem';
import { Nork__TimesheetsScreen_TopMenu } from '#/features/timesheets/list/Nork__TimesheetsScreen_TopMenu';
import { TimesheetHooks } from '#/features/timesheets/TimesheetHooks';
import { TimesheetsNorkQuery, TimesheetVariables } from '#/features/timesheets/TimesheetsListQuery';
import { usePageTime } from '#/hooks/usePageTime';
import { navigate } from '#/navigation/api/navigate';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { NotificationOccasions } from '#/session/NotificationOccasions';
import { PolicyHooks } from '#/session/PolicyHooks';

function TeamTimesheets(tab: ApprovalTab) {
  const { kind, isActive, showAll } = tab;
  // Each kind has a filter of its own: `pending` reads `pendingFilter`, so filtering one tab
  // leaves the others alone.
  const filter = AppStore.useSelector((state) => state.timesheets[`${kind}Filter`]);
  const knowsSwiping = AppStore.useSelector((state) => state.walkthrough.viewedTimesheetItemSwipeButton);
  const canManage = PolicyHooks.useNorkGeneralPolicy()('Timesheet_Manage');
  const today = CurrentWorkspaceHooks.useWorkspaceToday(usePageTime());
  // A stored filter replaces the default variables altogether; `today` matters only while there is
  // none.
  const query = TimesheetsNorkQuery.use(
    filter ? TimesheetVariables.filtered(filter) : TimesheetVariables[kind](today),
  );
  const approval = TimesheetHooks.useApproveTimesheets();

  // The approve-all button sends the ids of the records that the list hands to it, so a timesheet
  // that came in later is not approved unseen. Swipe buttons show on the first pending row only,
  // until the store notes them as viewed.
  return (
    <ApprovalList
      tab={tab}
      query={query}
      description={filter && buildFilterDescription(filter)}
      onFilter={() => navigate('TIMESHEETS_FILTER_SCREEN', { filterType: kind })}
      headerButton={canManage && <Nork__TimesheetsScreen_TopMenu />}
      byDay
      separator={Nork__TimesheetsScreen_RowItem.textInset}
      renderRow={(timesheet, isFirst) => (
        <Nork__TimesheetsScreen_RowItem
          timesheet={timesheet}
          inActiveTab={isActive}
          showSwipeButtons={kind === 'pending' && isFirst && !knowsSwiping}
        />
      )}
      empty={<Nork__TimesheetsScreen_Empty filtering={!!filter} />}
      renderApproveAll={(timesheets) =>
        canManage && (
          <ApproveAllButton
            subject="timesheet"
            records={timesheets}
            mutation={approval}
            inputOf={(timesheetIds) => ({ timesheetIds })}
            onApproved={showAll}
          />
        )
      }
    />
  );
}

/** The staff's timesheets, for those who approve or oversee them. */
export function Nork__TimesheetsScreen() {
  // Called in the outer component, so it is tied to the screen as a whole and not to a single tab.
  NotificationOccasions.useRequestNotificationPermissionOnEventOnUnmounted('visitTimesheet');
  return <ApprovalTabs Tab={TeamTimesheets} />;
}
