/*
 * Declares the routes for tasks, documents and to-dos: the params each one takes, and the screen,
 * stacks and header it has. `Params` is used twice, to type the table below and to extend the
 * app's own list of routes.
 */
import { Nork__DocumentDetailScreen } from '#/features/documents/details/Nork__DocumentDetailScreen';
import { Nork__DocumentPreviewScreen } from '#/features/documents/preview/Nork__DocumentPreviewScreen';
import { Nork__TaskListsScreen } from '#/features/documents/tasks/Nork__TaskListsScreen';
import { Nork__TodayTasksScreen } from '#/features/documents/tasks/Nork__TodayTasksScreen';
import { Nork__NewTodoScreen } from '#/features/documents/todos/Nork__NewTodoScreen';
import { Nork__TodoDetailsScreen } from '#/features/documents/todos/Nork__TodoDetailsScreen';
import type { ChecklistAssignmentFilter } from '#/graphql/schema.generated';
import type { NoParams } from '#/navigation/api/RouteParams';
import type { RouteTable } from '#/navigation/api/RouteTable';

type Params = {
  TODAY_TASKS_SCREEN: { filter?: ChecklistAssignmentFilter; title?: string };
  TASK_LISTS_SCREEN: NoParams;
  DOCUMENT_PREVIEW_SCREEN: { documentId: string };
  DOCUMENT_DETAILS_SCREEN: { documentId: string };
  NEW_TODO_SCREEN: NoParams;
  TODO_DETAILS_SCREEN: NoParams;
};

/**
 * Merges these routes into the shared interface. That is how
 * `useRouteParams<'DOCUMENT_DETAILS_SCREEN'>` comes to know `documentId`.
 */
declare module '#/navigation/api/RouteParams' {
  interface RouteParams extends Params {}
}

export const documentRoutes: RouteTable<Params> = {
  TODAY_TASKS_SCREEN: {
    stacks: ['main'],
    // A function, so the component is looked up when it is called and not while this module loads.
    screen: () => Nork__TodayTasksScreen,
    title: 'today_tasks_screen.title',
    // A title in the params wins over the translated one above. Without it, no option is set and
    // that one stays.
    options: ({ title }) => (title ? { title } : {}),
  },
  TASK_LISTS_SCREEN: {
    stacks: ['everyTab'],
    screen: () => Nork__TaskListsScreen,
    title: 'task_lists_screen.title',
  },
  DOCUMENT_PREVIEW_SCREEN: {
    stacks: ['main'],
    screen: () => Nork__DocumentPreviewScreen,
    keyParam: 'documentId',
    header: 'without line',
  },
  DOCUMENT_DETAILS_SCREEN: {
    stacks: ['main'],
    screen: () => Nork__DocumentDetailScreen,
    keyParam: 'documentId',
    header: 'without line',
  },
  NEW_TODO_SCREEN: {
    stacks: ['app'],
    screen: () => Nork__NewTodoScreen,
  },
  TODO_DETAILS_SCREEN: {
    stacks: ['main'],
    screen: () => Nork__TodoDetailsScreen,
  },
};
