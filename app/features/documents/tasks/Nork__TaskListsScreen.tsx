/*
 * Shows the task lists of today's filter, with a guideline row above them, and leaves the query,
 * the header and the filter sheet to `FilteredTaskLists`.
 */
import { FilteredTaskLists } from '#/features/documents/tasks/FilteredTaskLists';
import { Nork__TaskListsScreen_Empty } from '#/features/documents/tasks/TasksEmpty';
import { usePageTime } from '#/hooks/usePageTime';
import { t } from '#/i18n/I18n';
import { useTodayFilter } from '#/session/useTodayFilter';
import { Nork__UI_InfoGuidelineRow } from '#/ui/lists/Nork__UI_InfoGuidelineRow';

/** Every task list of one day. */
export function Nork__TaskListsScreen() {
  // The filter is only a starting point: the user can pick another day.
  return (
    <FilteredTaskLists
      defaultFilter={useTodayFilter(usePageTime())}
      title={t('task_lists_screen.title')}
      header={<Nork__UI_InfoGuidelineRow.Checklist />}
      empty={<Nork__TaskListsScreen_Empty />}
    />
  );
}
