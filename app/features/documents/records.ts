import { RecordKind } from '#/graphql/cache/RecordKind';
import type { SubTask } from '#/graphql/fragments/checklists.generated';

export const taskRecords = RecordKind.make<SubTask, object>({
  type: 'Task',
  pages: [],
  list: 'checklistAssignments',
  inputs: ['taskId'],
  reads: ['state'],
  // The manager's home counts finished lists on the server. Every other count reads the cached tasks.
  affects: () => ['todaySnapshot'],
});
