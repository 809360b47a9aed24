/*
 * Lists the task, document and to-do screens to open with sample data, with the role, the params
 * and the steps for each.
 */
import type { SampleScreen } from '#server/sample/screens';

export const screens: SampleScreen[] = [
  { route: 'TASK_LISTS_SCREEN', as: 'manager' },
  { route: 'TASK_LISTS_SCREEN', as: 'manager', state: 'filter', steps: ['filter'] },
  { route: 'TODAY_TASKS_SCREEN', as: 'employee', state: 'sub-tasks', steps: ['Set the tables'] },
  {
    route: 'TODAY_TASKS_SCREEN',
    as: 'employee',
    state: 'empty',
    // A filter that names no assignee, for the state without tasks.
    params: () => ({ filter: { assigneeIds: [] } }),
  },
  {
    route: 'DOCUMENT_PREVIEW_SCREEN',
    as: 'employee',
    // A function, because the id has to be looked up in the sample database it is given.
    params: ({ db, idOf }) => ({ documentId: idOf(db.Document.find({ name: 'Staff Handbook' })) }),
  },
  {
    route: 'DOCUMENT_DETAILS_SCREEN',
    as: 'owner',
    params: ({ db, idOf }) => ({ documentId: idOf(db.Document.find({ name: 'Staff Handbook' })) }),
  },
  { route: 'NEW_TODO_SCREEN', as: 'manager', steps: ['done'] },
  { route: 'TODO_DETAILS_SCREEN', as: 'manager' },
];
