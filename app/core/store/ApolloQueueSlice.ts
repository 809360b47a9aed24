import { Slice } from '#/core/store/Slice';

/** A change that was sent and that the server has not answered yet. */
export type QueuedOperation = {
  id: string;
  operationType: 'mutation';
  name: string;
  /** In their wire form. */
  variables: unknown;
  /** ISO 8601, in UTC. */
  createdAt: string;
  /** Whose change it is, and where: it is only sent in their session. */
  userId: string;
  workspaceId: string;
};

export type ApolloQueueState = { queue?: QueuedOperation[] };

const initialState: ApolloQueueState = {};

export const ApolloQueueSlice = Slice.make(initialState, {
  ClearQueue: (state: ApolloQueueState) => ({ ...state, queue: [] }),
  AddOperation: (state: ApolloQueueState, operation: QueuedOperation) => ({
    ...state,
    queue: [...(state.queue ?? []), operation],
  }),
  /** In one step, so that no saved state holds only some of them. */
  AddOperations: (state: ApolloQueueState, operations: QueuedOperation[]) => ({
    ...state,
    queue: [...(state.queue ?? []), ...operations],
  }),
  /** A part that several ids share takes all of their entries. */
  RemoveOperation: (state: ApolloQueueState, idPart: string) => ({
    ...state,
    queue: (state.queue ?? []).filter((operation) => !operation.id.includes(idPart)),
  }),
});
