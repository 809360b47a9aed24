/*
 * Lists the task lists that match a filter, and lets the user change that filter in a sheet. The
 * filter in force is the picked one or else the caller's default, and it drives the query, the
 * header's title and the mark on the filter button. The sheet reports a new filter back, which
 * renders all of these again.
 */
import { isSameDay } from 'date-fns';
import isEqual from 'fast-deep-equal';
import { type ReactNode, useState } from 'react';
import { DateFormat } from '#/core/time/DateFormat';
import { ChecklistAssignmentsNorkQuery } from '#/features/documents/ChecklistOperations';
import { Nork__TodayTasksScreen_ChecklistItem } from '#/features/documents/tasks/Nork__TodayTasksScreen_ChecklistItem';
import { dayOfFilter, TaskListsFilter } from '#/features/documents/tasks/Nork__TodayTasksScreen_Filter';
import { Nork__UI_Filters } from '#/form/filters/Nork__UI_Filters';
import type { ChecklistAssignment } from '#/graphql/fragments/checklists.generated';
import type { ChecklistAssignmentFilter } from '#/graphql/schema.generated';
import { t } from '#/i18n/I18n';
import { useHeader } from '#/navigation/api/useHeader';
import { List } from '#/ui/lists/List';

/**
 * Kept outside the component, so that the list gets the same array on each render until the query
 * has an item.
 */
const none: readonly ChecklistAssignment[] = [];

const renderAssignment = (assignment: ChecklistAssignment) => (
  <Nork__TodayTasksScreen_ChecklistItem checklistAssignment={assignment} />
);

type Props = {
  /** What shows until another day is picked. */
  defaultFilter: ChecklistAssignmentFilter;
  /** For the default filter's own day. */
  title: string;
  header?: ReactNode;
  empty: ReactNode;
};

/** The body and the header of both task screens. */
export function FilteredTaskLists({ defaultFilter, title, header, empty }: Props) {
  // Undefined means the default is in force. A choice equal to the default is stored as undefined
  // too, so the screen moves along when the default passes to the next day.
  const [picked, setPicked] = useState<ChecklistAssignmentFilter>();
  const [isSheetOpen, setSheetOpen] = useState(false);
  const filter = picked ?? defaultFilter;
  const query = ChecklistAssignmentsNorkQuery.use({ filter });

  const day = dayOfFilter(filter);
  const defaultDay = dayOfFilter(defaultFilter);
  // Only another day changes the title. With a default of 5 May, picking 6 May puts "06 May" into
  // it, while a filter that differs in something else keeps the caller's title and just marks the
  // button.
  useHeader({
    title:
      day && !(defaultDay && isSameDay(day, defaultDay))
        ? t('today_tasks_screen.date_tasks', { date: DateFormat.format(day, 'dd LLLL') })
        : title,
    right: (
      <Nork__UI_Filters.FilterButton
        isFiltering={!isEqual(filter, defaultFilter)}
        onPress={() => setSheetOpen(true)}
      />
    ),
  });

  return (
    <>
      <List
        query={query}
        items={query.item ?? none}
        renderItem={renderAssignment}
        separator={false}
        header={header}
        empty={empty}
      />
      <TaskListsFilter
        // After midnight the calendar must not go on marking yesterday.
        key={defaultFilter.fromTime}
        isOpen={isSheetOpen}
        close={() => setSheetOpen(false)}
        filter={filter}
        defaultFilter={defaultFilter}
        updateFilter={(next) => setPicked(isEqual(next, defaultFilter) ? undefined : next)}
      />
    </>
  );
}
