/*
 * Lets a manager narrow an employee's shifts by schedule, weeks and states, and puts the chosen
 * filter into words. Choices collect in a draft inside the sheet and reach the screen only through
 * apply or reset. A filter with no field set is handed over as undefined, which is how the screen
 * tells that nothing is filtered.
 */
import { useState } from 'react';
import { SharedUtils } from '#/core/SharedUtils';
import { DateFormat } from '#/core/time/DateFormat';
import { ShiftStatesSection } from '#/features/shifts/ShiftStatesSection';
import { FilterSheet, type FilterSheetProps } from '#/features/shifts/sections/FilterSheet';
import { Nork__UI_Filters } from '#/form/filters/Nork__UI_Filters';
import type { Schedule } from '#/graphql/Fragments';
import type { ShiftState } from '#/graphql/schema.generated';
import { t } from '#/i18n/I18n';

/**
 * An undefined field sets no condition. A time range has both ends or is missing altogether.
 */
export type EmployeeShiftsFilterRecord = {
  schedule?: Schedule;
  shiftStates?: ShiftState[];
  timeRange?: [start: Date, end: Date];
};
type Filter = EmployeeShiftsFilterRecord;

const defaultFilter: Filter = {};
/** An emptied list of states counts too. */
const isSet = (filter: Filter) => Object.values(filter).some((field) => field !== undefined);

const StatusesSection = ShiftStatesSection.make(
  ['DRAFT', 'ASSIGNED', 'CONFIRMED', 'REJECTED', 'LATE', 'ABSENT', 'ON_SHIFT', 'ON_BREAK', 'FINISHED'],
  { alsoNamed: ['READY', 'PROCESSED'] },
);

/** "Late and absent shifts in schedule Harbour Street from … to …" */
function buildFilterDescription(filter: Filter): string | undefined {
  if (!isSet(filter)) return undefined;
  const { schedule, shiftStates, timeRange } = filter;
  // Also called without states, so the sentence has a subject when only a schedule or time range
  // is set.
  const states = StatusesSection.describe(shiftStates);
  let text = SharedUtils.StringEx.capitalize(t('employee_shifts_screen.filter_message', { states }));
  if (schedule) text += t('shifts_schedule_screen.filter.with_schedule', { scheduleName: schedule.name });
  if (!timeRange) return text;
  // `map` loses the tuple's length in the types, hence the empty defaults; a range that is set has
  // two days.
  const [fromTime = '', toTime = ''] = timeRange.map((day) =>
    DateFormat.unbroken(DateFormat.formatShortDate(day)),
  );
  return text + t('shifts_schedule_screen.filter.with_time_range', { fromTime, toTime });
}

/** Choices that were not applied are still there when it opens again. */
function EmployeeShiftsFilter({ filter = defaultFilter, updateFilter, ...sheet }: FilterSheetProps<Filter>) {
  const [draft, setDraft] = useState(filter);
  // Merges into the latest draft. Choosing nothing stores undefined under the key, which clears
  // that field.
  const change = (fields: Filter) => setDraft((before) => ({ ...before, ...fields }));
  function apply(next: Filter) {
    setDraft(next);
    // A draft of `{ schedule: undefined }` has a key but no set field, so it is passed on as
    // undefined, just like a reset.
    updateFilter(isSet(next) ? next : undefined);
  }
  // The range is stored only once both start and end are chosen; until then the field stays
  // undefined.
  return (
    <FilterSheet {...sheet} onApply={() => apply(draft)} onReset={() => apply(defaultFilter)}>
      <Nork__UI_Filters.ScheduleSection
        type_="manager"
        value={draft.schedule && [draft.schedule]}
        onSelect={(schedule) => change({ schedule })}
      />
      <Nork__UI_Filters.DateRangeSection
        mode="week"
        value={draft.timeRange ?? [undefined, undefined]}
        onSelect={([start, end]) => change({ timeRange: start && end && [start, end] })}
      />
      <StatusesSection
        title={t('status')}
        value={draft.shiftStates}
        onSelect={(states) => change({ shiftStates: states && [...states] })}
      />
    </FilterSheet>
  );
}

export const Nork__EmployeeShiftsScreen_Filter = {
  EmployeeShiftsFilter,
  StatusesSection,
  buildFilterDescription,
  defaultFilter,
};
