import type { ChecklistAssignmentFilter } from '#/graphql/schema.generated';
import type { NoParams } from '#/navigation/api/RouteParams';
import type { RouteTable } from '#/navigation/api/RouteTable';
import { ScreenOptions } from '#/navigation/api/ScreenOptions';

type Params = {
  TODAY_TASKS_SCREEN: { filter?: ChecklistAssignmentFilter; title?: string };
  TASK_LISTS_SCREEN: NoParams;
  DOCUMENT_PREVIEW_SCREEN: { documentId: string };
  DOCUMENT_DETAILS_SCREEN: { documentId: string };
  NEW_TODO_SCREEN: NoParams;
  TODO_DETAILS_SCREEN: NoParams;
};

declare module '#/navigation/api/RouteParams' {
  interface RouteParams extends Params {}
}

export const documentRoutes: RouteTable<Params> = {
  TODAY_TASKS_SCREEN: {
    stacks: ['main'],
    title: 'today_tasks_screen.title',
    options: ({ title }) => (title ? { title } : {}),
  },
  TASK_LISTS_SCREEN: {
    stacks: ['everyTab'],
    title: 'task_lists_screen.title',
  },
  DOCUMENT_PREVIEW_SCREEN: {
    stacks: ['main'],
    keyParam: 'documentId',
    header: 'without line',
  },
  DOCUMENT_DETAILS_SCREEN: {
    stacks: ['main'],
    keyParam: 'documentId',
    header: 'without line',
  },
  NEW_TODO_SCREEN: {
    stacks: ['app'],
  },
  TODO_DETAILS_SCREEN: {
    stacks: ['main'],
    options: ScreenOptions.idleMoreButton,
  },
};
