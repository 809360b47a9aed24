/*
 * Lets the user edit the stored filter of either the pending or the full list of team timesheets.
 * The route decides which one, and the same choice picks the stored value, its defaults and the
 * action that saves it. The sections share one draft, which the page hands to them.
 */
import { AppAction } from '#/core/store/AppAction';
import { AppStore } from '#/core/store/AppStore';
import type { TeamTimesheetFilter } from '#/core/store/ListFilterSlice';
import { ApprovalFilters } from '#/features/approvals/ApprovalFilters';
import { Nork__MyTimesheetsScreen_Filter } from '#/features/timesheets/my_list/Nork__MyTimesheetsScreen_Filter';
import { Nork__UI_Filters } from '#/form/filters/Nork__UI_Filters';
import { t } from '#/i18n/I18n';
import { useRouteParams } from '#/navigation/api/useRouteParams';

const sourceTexts = { TIME_CARD: 'from_shift_work', LEAVE_REQUEST: 'from_leave', NONE: 'manual' } as const;

/**
 * Made once outside the component, so it stays the same component type between renders and React
 * doesn't remount it.
 */
const SourcesSection = Nork__UI_Filters.MultiSelectSectionMake({
  options: ['TIME_CARD', 'LEAVE_REQUEST', 'NONE'] as const,
  renderOption: (source) => t(`timesheets_screen.item.${sourceTexts[source]}`),
});

/** The stored filter of one tab of the team's timesheets. */
export function Nork__TimesheetsFilterScreen() {
  // Any filterType other than "pending", also an absent one, means the full list.
  const kind = useRouteParams<'TIMESHEETS_FILTER_SCREEN'>().filterType === 'pending' ? 'pending' : 'all';
  const stored = AppStore.useSelector((state) => state.timesheets[`${kind}Filter`]);
  const dispatch = AppStore.useDispatch();
  // Must follow the same kind as the selector above, or one tab's filter would overwrite the
  // other's.
  const setFilter = AppAction.Timesheets[kind === 'pending' ? 'SetPendingFilter' : 'SetAllFilter'];

  return (
    <ApprovalFilters.Page<TeamTimesheetFilter>
      filter={stored}
      defaultFilter={Nork__MyTimesheetsScreen_Filter.defaults[kind]}
      updateFilter={(filter) => dispatch(setFilter(filter))}
    >
      {(draft) => (
        <>
          <ApprovalFilters.Employee {...draft} />
          <ApprovalFilters.Days {...draft} />
          {kind === 'all' && <Nork__MyTimesheetsScreen_Filter.StatusesSection {...draft} />}
          <SourcesSection
            title={t('logged_from')}
            value={draft.filter.referenceObjectTypes}
            onSelect={(sources) => draft.change({ referenceObjectTypes: sources && [...sources] })}
          />
          <ApprovalFilters.Schedule {...draft} />
        </>
      )}
    </ApprovalFilters.Page>
  );
}
