/*
 * Edits a draft of the scheduler's filter and writes it to the store on request. The draft starts
 * from the stored filter, each section merges its own field into it, and `apply` stores the result
 * and goes back. Leaving the page in another way drops the draft.
 */
import { useEffect, useState } from 'react';
import { AppAction } from '#/core/store/AppAction';
import { AppStore } from '#/core/store/AppStore';
import type { SchedulingState } from '#/core/store/SchedulingSlice';
import { StatusesSection } from '#/features/team_schedule/filter/StatusesSection';
import { SchedulingHooks } from '#/features/team_schedule/SchedulingHooks';
import { FilterPage } from '#/form/filters/FilterPage';
import { Nork__UI_Filters } from '#/form/filters/Nork__UI_Filters';
import { GraphQLScalars } from '#/graphql/GraphQLScalars';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useHeader } from '#/navigation/api/useHeader';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';

type Filter = NonNullable<SchedulingState['filter']>;

const { serialize } = GraphQLScalars.ISO8601DateTime;
/**
 * One shared object, because a new `{}` in each render would count as a changed `stored` and make
 * the effect below throw the draft away.
 */
const defaultFilter: Filter = {};

/** Narrows the scheduler by position, week and state. Only "Apply" and "Reset" change the stored filter. */
function FilterScreen() {
  const dispatch = AppStore.useDispatch();
  const stored = AppStore.useSelector(SchedulingHooks.shiftFilterSelector) ?? defaultFilter;
  const [filter, setFilter] = useState(stored);
  // `useState` reads `stored` only once, so this brings the draft up to date if the store changes
  // while the page is open.
  useEffect(() => setFilter(stored), [stored]);
  // Merging keeps the other fields. `{ shiftStates: undefined }` lifts the limit on states and
  // leaves a chosen `timeRange` alone.
  const change = (fields: Filter) => setFilter((before) => ({ ...before, ...fields }));

  function apply(next: Filter) {
    setFilter(next);
    dispatch(AppAction.Scheduling.SetFilter(next));
    navigate.back();
  }

  useHeader({ right: <Nork__UI_Button.ResetButton onPress={() => apply(defaultFilter)} /> });

  // The range is held as two ISO strings and becomes dates only for the picker. Unless both ends
  // are chosen, it is stored as undefined.
  const { group, shiftStates, timeRange } = filter;
  return (
    <FilterPage button={<Nork__UI_Filters.ApplyButton onPress={() => apply(filter)} />}>
      <Nork__UI_Filters.PositionSection value={group} onSelect={(chosen) => change({ group: chosen })} />
      <Nork__UI_Filters.DateRangeSection
        mode="week"
        value={timeRange ? [new Date(timeRange[0]), new Date(timeRange[1])] : [undefined, undefined]}
        onSelect={([first, last]) =>
          change({ timeRange: first && last && [serialize(first), serialize(last)] })
        }
      />
      <StatusesSection
        title={t('status')}
        value={shiftStates}
        onSelect={(states) => change({ shiftStates: states && [...states] })}
      />
    </FilterPage>
  );
}

export const Nork__ShiftsScheduleScreen_Filter = Object.assign(FilterScreen, {
  defaultFilter,
  StatusesSection,
});
