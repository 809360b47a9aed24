import { FilteredTaskLists } from '#/features/documents/tasks/FilteredTaskLists';
import { Nork__TodayTasksScreen_Empty } from '#/features/documents/tasks/TasksEmpty';
import { usePageTime } from '#/hooks/usePageTime';
import { t } from '#/i18n/I18n';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { useTodayFilter } from '#/session/useTodayFilter';

/** The task lists that the opening screen asks for: one's own of today, or those of a shift. */
export function Nork__TodayTasksScreen() {
  const { filter: asked = {}, title = t('today_tasks_screen.title') } =
    useRouteParams<'TODAY_TASKS_SCREEN'>();
  const today = useTodayFilter(usePageTime());
  // Whoever asks for a day means today, also when the screen stays open overnight.
  const filter = asked.fromTime ? { ...asked, ...today } : asked;
  return (
    <FilteredTaskLists
      // An open screen can be asked for other lists.
      key={JSON.stringify(filter)}
      defaultFilter={filter}
      title={title}
      empty={<Nork__TodayTasksScreen_Empty />}
    />
  );
}
