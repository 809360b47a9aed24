import { endOfDay, startOfDay } from 'date-fns';
import { useState } from 'react';
import { FilterPage } from '#/features/team_schedule/filter/FilterPage';
import { Nork__UI_Filters } from '#/form/filters/Nork__UI_Filters';
import { GraphQLScalars } from '#/graphql/GraphQLScalars';
import type { ChecklistAssignmentFilter } from '#/graphql/schema.generated';
import { t } from '#/i18n/I18n';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_BottomSheet } from '#/ui/overlays/Nork__UI_BottomSheet';

const height = 652;

/** From the first to the last instant of the day, on the phone's clock. */
export function dayFilter(day: Date): ChecklistAssignmentFilter {
  const { serialize } = GraphQLScalars.ISO8601DateTime;
  return { fromTime: serialize(startOfDay(day)), toTime: serialize(endOfDay(day)) };
}

export const dayOfFilter = ({ fromTime }: ChecklistAssignmentFilter) =>
  fromTime ? new Date(fromTime) : undefined;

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
  function apply(next: ChecklistAssignmentFilter) {
    setDraft(next);
    updateFilter(next);
    close();
  }
  return (
    <Nork__UI_BottomSheet
      isOpen={isOpen}
      close={close}
      snapPoints={[height]}
      contentHeight={height}
      rowPadding={false}
      enableContentPanningGesture={false}
      renderHeader={() => (
        <Nork__UI_BottomSheet.Header
          title={t('filter')}
          headerLeft={<Nork__UI_Button.CancelButton onPress={close} />}
          headerRight={<Nork__UI_Button.ResetButton onPress={() => apply(defaultFilter)} />}
        />
      )}
      renderContent={() => (
        <FilterPage button={<Nork__UI_Filters.ApplyButton onPress={() => apply(draft)} />}>
          <Nork__UI_Filters.DateRangeSection
            mode="date"
            collapsable={false}
            value={[dayOfFilter(draft), undefined]}
            onSelect={([day]) => day && setDraft((before) => ({ ...before, ...dayFilter(day) }))}
          />
        </FilterPage>
      )}
    />
  );
}
