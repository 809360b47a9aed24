/*
 * Lets a person narrow their shifts by dates and states, and puts such a filter into words. Edits
 * gather in a draft inside the sheet: applying hands the draft to `updateFilter`, while resetting
 * hands over undefined. The date section and the sentence read the bounds through the same
 * conversion, so both name the same days.
 */
import { useState } from 'react';
import { SharedUtils } from '#/core/SharedUtils';
import { CalendarDay } from '#/core/time/CalendarDay';
import { DateFormat } from '#/core/time/DateFormat';
import { wholeDays } from '#/core/time/wholeDays';
import { MyScheduleHooks, type MyShiftsFilterRecord } from '#/features/shifts/my_schedule/MyScheduleHooks';
import { ShiftStatesSection } from '#/features/shifts/ShiftStatesSection';
import { FilterSheet, type FilterSheetProps } from '#/features/shifts/sections/FilterSheet';
import type { Bounds } from '#/features/shifts/sections/ScheduleDays';
import { Nork__UI_Filters } from '#/form/filters/Nork__UI_Filters';
import { t } from '#/i18n/I18n';
import type { CalendarRange } from '#/ui/calendar/Nork__UI_Calendar';

const { capitalize } = SharedUtils.StringEx;

const StatusesSection = ShiftStatesSection.make(
  ['ASSIGNED', 'CONFIRMED', 'REJECTED', 'ON_SHIFT', 'ON_BREAK', 'LATE', 'ABSENT', 'FINISHED'],
  { alsoNamed: ['READY', 'PROCESSED'] },
);

/**
 * A missing bound stays undefined, so a range may be open at either end. The end has a conversion
 * of its own, because it marks where the last day closes and not where a day begins.
 */
const rangeOf = ({ fromTime, toTime }: Bounds): CalendarRange => [
  fromTime ? CalendarDay.toDate(CalendarDay.fromWire(new Date(fromTime))) : undefined,
  toTime ? CalendarDay.toDate(CalendarDay.fromWireEnd(new Date(toTime))) : undefined,
];

/** "Confirmed and late shifts from Mon, 03 Mar 2025 to Fri, 14 Mar 2025" */
function buildFilterDescription(filter: MyShiftsFilterRecord): string {
  // A text stays undefined when its bound is missing, and its part of the sentence is then left
  // out.
  const [fromTime, toTime] = rangeOf(filter).map(
    (day) => day && DateFormat.unbroken(DateFormat.formatShortDate(day)),
  );
  const states = StatusesSection.describe(filter.shiftStates);
  return capitalize(
    t('my_schedule_screen.my_shifts.filter_message.default', { states }) +
      (fromTime ? t('my_schedule_screen.my_shifts.filter_message.with_from', { fromTime }) : '') +
      (toTime ? t('my_schedule_screen.my_shifts.filter_message.with_to', { toTime }) : ''),
  );
}

/** Choices that were not applied are still there when it opens again. */
function MyShiftsFilter({ filter, updateFilter, ...sheet }: FilterSheetProps<MyShiftsFilterRecord>) {
  const defaultFilter: MyShiftsFilterRecord = wholeDays(MyScheduleHooks.useOwnToday().start);
  // The applied filter counts on the first render; a later change of `filter` does not reach a
  // draft that is already mounted.
  const [draft, setDraft] = useState(filter ?? defaultFilter);
  // Merges into the latest draft, so that picking dates keeps the chosen states and the other way
  // round.
  const change = (fields: MyShiftsFilterRecord) => setDraft((before) => ({ ...before, ...fields }));
  return (
    <FilterSheet
      {...sheet}
      onApply={() => updateFilter(draft)}
      onReset={() => {
        // The draft has to go back as well, since clearing the applied filter does not touch it.
        setDraft(defaultFilter);
        updateFilter(undefined);
      }}
    >
      <Nork__UI_Filters.DateRangeSection
        value={rangeOf(draft)}
        onSelect={([start, end]) => change(wholeDays(start, end))}
      />
      <StatusesSection
        title={t('status')}
        value={draft.shiftStates}
        onSelect={(states) => change({ shiftStates: states && [...states] })}
      />
    </FilterSheet>
  );
}

export const Nork__MyScheduleScreen_Filter = { MyShiftsFilter, StatusesSection, buildFilterDescription };
