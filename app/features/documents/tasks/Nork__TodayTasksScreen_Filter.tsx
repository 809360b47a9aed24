/*
 * Shows a bottom sheet in which a day is picked for the task lists. A pick changes only a local
 * draft. The apply button hands that draft to the owner and closes the sheet, and a reset does the
 * same with the default filter.
 */
import { useState } from 'react';
import { CalendarDay } from '#/core/time/CalendarDay';
import { wholeDays } from '#/core/time/wholeDays';
import { FilterBottomSheet } from '#/form/filters/FilterBottomSheet';
import { FilterPage } from '#/form/filters/FilterPage';
import { Nork__UI_Filters } from '#/form/filters/Nork__UI_Filters';
import type { ChecklistAssignmentFilter } from '#/graphql/schema.generated';

const height = 652;

/**
 * Only the start of the range is read, and a filter without `fromTime` has no day to mark.
 */
export const dayOfFilter = ({ fromTime }: ChecklistAssignmentFilter) =>
  fromTime ? CalendarDay.toDate(CalendarDay.fromWire(new Date(fromTime))) : undefined;

type Props = {
  isOpen: boolean;
  close: () => void;
  filter: ChecklistAssignmentFilter;
  updateFilter: (filter: ChecklistAssignmentFilter) => void;
  /** What "Reset" restores. */
  defaultFilter: ChecklistAssignmentFilter;
};

/** A day that was picked and not applied is still marked at the next opening. */
export function TaskListsFilter({ isOpen, close, filter, updateFilter, defaultFilter }: Props) {
  const [draft, setDraft] = useState(filter);
  // The draft is set as well, because useState reads `filter` only on the first render: after a
  // reset the sheet would otherwise go on marking the old pick.
  function apply(next: ChecklistAssignmentFilter) {
    setDraft(next);
    updateFilter(next);
    close();
  }
  // An empty selection is ignored. A picked day replaces the two ends of the range and keeps the
  // draft's other fields.
  return (
    <FilterBottomSheet isOpen={isOpen} close={close} onReset={() => apply(defaultFilter)} height={height}>
      <FilterPage button={<Nork__UI_Filters.ApplyButton onPress={() => apply(draft)} />}>
        <Nork__UI_Filters.DateRangeSection
          mode="date"
          collapsable={false}
          value={[dayOfFilter(draft), undefined]}
          onSelect={([day]) => day && setDraft((before) => ({ ...before, ...wholeDays(day, day) }))}
        />
      </FilterPage>
    </FilterBottomSheet>
  );
}
