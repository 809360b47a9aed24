import type { ApolloCache } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { FinishTaskNorkMutation, UndoFinishTaskNorkMutation } from '#/features/documents/ChecklistOperations';
import { CachedList } from '#/graphql/cache/CachedList';
import { CacheRecords } from '#/graphql/cache/CacheRecords';
import { SubTask, Task } from '#/graphql/fragments/checklists.generated';

export const isDone = ({ state }: Pick<SubTask, 'state'>) => state === 'DONE';

const finished = <Record extends SubTask>(task: Record): Record => ({
  ...task,
  state: 'DONE',
  lastCompletedAt: new Date(),
});
const reopened = <Record extends SubTask>(task: Record): Record => ({ ...task, state: 'IN_PROGRESS' });

/** The log stays as it is: who did it, and when, comes with the server's answer. */
function expectedResult(cache: ApolloCache, taskId: string, change: (task: SubTask) => SubTask) {
  const task = CacheRecords.readFragment(cache, SubTask, taskId);
  return { result: task ? change(task) : null, errors: [] };
}

/** An answer names only the sub-task, so its parent follows here, by the server's own rule. */
function useFinishTask(parentId?: string) {
  const client = useApolloClient();
  return FinishTaskNorkMutation.use({
    optimisticResponse: ({ input }) => ({
      finishTask: {
        __typename: 'FinishTaskPayload',
        ...expectedResult(client.cache, input.taskId, finished),
      },
    }),
    update(cache, { finishTask }) {
      if (!parentId || !finishTask?.result) return;
      CacheRecords.updateFragment(cache, Task, parentId, (parent) =>
        (parent.subTasks ?? []).every(isDone) ? finished(parent) : undefined,
      );
    },
  });
}

function useUndoFinishTask(parentId?: string) {
  const client = useApolloClient();
  return UndoFinishTaskNorkMutation.use({
    optimisticResponse: ({ input }) => ({
      undoFinishTask: {
        __typename: 'UndoFinishTaskPayload',
        ...expectedResult(client.cache, input.taskId, reopened),
      },
    }),
    update(cache, { undoFinishTask }) {
      if (!parentId || !undoFinishTask?.result) return;
      CacheRecords.updateFragment(cache, Task, parentId, (parent) =>
        parent.state === 'IN_PROGRESS' ? undefined : reopened(parent),
      );
    },
  });
}

function useToggle(task: SubTask, parentId?: string) {
  const client = useApolloClient();
  const [finish] = useFinishTask(parentId);
  const [undo] = useUndoFinishTask(parentId);

  // The task may be ticked after all, with only the answer lost.
  const reloadLists = () =>
    void CachedList.reload(client, 'checklistAssignments', undefined, { keepsHidden: true });

  return () =>
    void (isDone(task) ? undo : finish)({
      variables: { input: { taskId: task.id } },
      // Quick taps have to reach the server in their order.
      context: { serializationKey: `Task:${task.id}` },
      onFailure: reloadLists,
    });
}

const useUpdateTaskState = (task: Task) => useToggle(task);
const useUpdateSubTaskState = (parentId: string, subTask: SubTask) => useToggle(subTask, parentId);

/** Each gives the function that ticks an open task and unticks a finished one, at once. */
export const TaskStateHooks = { useUpdateTaskState, useUpdateSubTaskState };
