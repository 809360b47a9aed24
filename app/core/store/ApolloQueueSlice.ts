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

export type ApolloQueueState = {
  queue?: QueuedOperation[];
  /** Have left the queue, but the saved cache may not know their answers yet. After a kill they are sent again. */
  leaving?: QueuedOperation[];
};

const initialState: ApolloQueueState = {};

const noOperations: readonly QueuedOperation[] = [];

/** The changes that wait, as one and the same list while nothing changes. */
export const selectQueue = (state: { apolloQueue: ApolloQueueState }) =>
  state.apolloQueue.queue ?? noOperations;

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
  RemoveOperation: (state: ApolloQueueState, idPart: string) => {
    const { queue = [], leaving = [] } = state;
    const isMeant = ({ id }: QueuedOperation) => id.includes(idPart);
    return {
      ...state,
      queue: queue.filter((operation) => !isMeant(operation)),
      leaving: [...leaving, ...queue.filter(isMeant)],
    };
  },
  /** What has left the queue is gone for good. */
  Forget: (state: ApolloQueueState, operations: readonly QueuedOperation[]) => ({
    ...state,
    leaving: state.leaving?.filter((operation) => !operations.includes(operation)),
  }),
});
