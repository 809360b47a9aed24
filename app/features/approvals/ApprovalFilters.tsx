import { type ReactNode, useState } from 'react';
import type { TeamFilter } from '#/core/store/ListFilterSlice';
import { wholeDays } from '#/core/time/wholeDays';
import { type FilterDays, FilterTexts } from '#/features/approvals/FilterTexts';
import { FilterBottomSheet } from '#/form/filters/FilterBottomSheet';
import { FilterPage } from '#/form/filters/FilterPage';
import { Nork__UI_Filters } from '#/form/filters/Nork__UI_Filters';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useHeader } from '#/navigation/api/useHeader';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Label } from '#/ui/status/Nork__UI_Label';

const { ApplyButton, DateRangeSection, EmployeeSection, ScheduleSection } = Nork__UI_Filters;
const { CancelButton, ResetButton } = Nork__UI_Button;

const sheetHeight = 652;

/** What a section is given: the working copy, and the way to replace some of its fields. */
type Draft<Filter, Fields = Partial<Filter>> = { filter: Filter; change: (fields: Fields) => void };

/** Whole days: from the start of the first to the end of the last. */
function Days({
  filter,
  change,
  collapsable,
}: Draft<FilterDays, Pick<TeamFilter, 'fromTime' | 'toTime'>> & { collapsable?: boolean }) {
  return (
    <DateRangeSection
      collapsable={collapsable}
      value={[FilterTexts.dayOf(filter.fromTime), FilterTexts.dayOf(filter.toTime)]}
      onSelect={([first, last]) => change(wholeDays(first, last))}
    />
  );
}

// The filter is saved with the store, so it keeps no more of a person than the picker shows.
const blankUser = {
  __typename: 'User',
  avatarUrl: null,
  email: null,
  phoneNumber: null,
  birthday: null,
  dataState: 'COMPLETE',
} as const;

/** Payroll admins keep everybody's timesheets, but approve leave only as managers. */
type TeamDraft = Draft<TeamFilter> & { type_?: 'payroll' | 'manager' };

function Employee({ filter, change, type_ = 'payroll' }: TeamDraft) {
  return (
    <EmployeeSection
      type_={type_}
      value={filter.employee && { ...blankUser, ...filter.employee }}
      onSelect={(user) =>
        change({ employee: user && { id: user.id, name: user.name, avatarUrl: user.avatarUrl } })
      }
    />
  );
}

function Schedule({ filter, change, type_ = 'payroll' }: TeamDraft) {
  return (
    <ScheduleSection
      type_={type_}
      value={filter.schedules}
      onSelect={(schedule) => change({ schedules: schedule && [{ id: schedule.id, name: schedule.name }] })}
    />
  );
}

/** The section of these states. Made once, when the filter's module loads. */
const makeStatuses = <State extends string>(options: readonly State[]) =>
  Nork__UI_Filters.MultiSelectSectionMake({
    options,
    renderOption: (state) =>
      state === 'SUBMITTED' ? t('awaiting_approval') : Nork__UI_Label.LeaveStateLabel.stateToString(state),
  });

type EditorProps<Filter> = {
  /** The tab's filter, with which the working copy begins. */
  filter: Filter | undefined;
  defaultFilter: Filter;
  /** Gets the working copy on "Apply", and nothing on "Reset". */
  updateFilter: (filter: Filter | undefined) => void;
  children: (draft: Draft<Filter>) => ReactNode;
};

function useDraft<Filter>(
  { filter: applied, defaultFilter, updateFilter, children }: EditorProps<Filter>,
  close: () => void,
) {
  const [filter, setFilter] = useState(applied ?? defaultFilter);
  const change = (fields: Partial<Filter>) => setFilter((before) => ({ ...before, ...fields }));
  function finish(next: Filter | undefined) {
    setFilter(next ?? defaultFilter);
    updateFilter(next);
    close();
  }
  return {
    page: (
      <FilterPage button={<ApplyButton onPress={() => finish(filter)} />}>
        {children({ filter, change })}
      </FilterPage>
    ),
    reset: () => finish(undefined),
  };
}

/** The whole of a filter's own screen. */
function Page<Filter>(props: EditorProps<Filter>) {
  const { page, reset } = useDraft(props, navigate.back);
  useHeader({
    title: t('filter'),
    left: <CancelButton onPress={navigate.back} />,
    right: <ResetButton onPress={reset} />,
  });
  return page;
}

/** What was changed and not applied is there again when it next opens. */
function Sheet<Filter>({
  isOpen,
  close,
  ...props
}: EditorProps<Filter> & { isOpen: boolean; close: () => void }) {
  const { page, reset } = useDraft(props, close);
  return (
    <FilterBottomSheet isOpen={isOpen} close={close} onReset={reset} height={sheetHeight}>
      {page}
    </FilterBottomSheet>
  );
}

/**
 * The filters of timesheets and leave: a screen for the team's lists, a sheet for one's own, and their sections.
 *
 *     <ApprovalFilters.Page filter={stored} defaultFilter={{}} updateFilter={store}>
 *       {(draft) => <ApprovalFilters.Days {...draft} />}
 *     </ApprovalFilters.Page>
 */
export const ApprovalFilters = { Page, Sheet, Days, Employee, Schedule, makeStatuses };
