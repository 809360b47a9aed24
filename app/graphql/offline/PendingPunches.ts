import type { ApolloCache } from '@apollo/client';
import { ArrayEx } from '#/core/ArrayEx';
import type { QueuedOperation } from '#/core/store/ApolloQueueSlice';
import { QueuedMutations } from '#/graphql/offline/QueuedMutations';

/** The layer of a time card with changes that the server doesn't know yet. */
type Layer = { id: string; operations: QueuedOperation[] };

const isSameList = (a: QueuedOperation[], b: QueuedOperation[]) =>
  a.length === b.length && a.every((operation, index) => operation === b[index]);

const timeCardIdOf = (operation: QueuedOperation) => QueuedMutations.getTimeCardId(operation) ?? '';

const groupByTimeCard = (queue: QueuedOperation[]) =>
  new Map(ArrayEx.groupBy(queue.filter(timeCardIdOf), timeCardIdOf));

/**
 * Shows queued punches over what the server has told: in layers on top of the cache, built anew from the queue
 * whenever one of the two changes. So they outlast a restart, an emptied cache and every fresh answer.
 */
function create(cache: ApolloCache) {
  const layers = new Map<string, Layer>();
  let count = 0;

  function build(timeCardId: string, operations: QueuedOperation[]) {
    const before = layers.get(timeCardId);
    const id = `pending@${timeCardId}@${++count}`;
    layers.set(timeCardId, { id, operations });
    cache.batch({
      optimistic: id,
      removeOptimistic: before?.id,
      update: (layered) => {
        for (const operation of operations) {
          QueuedMutations.get(operation.name)?.showPending(layered, operation);
        }
      },
    });
  }

  /** Shows exactly these. */
  function show(queue: QueuedOperation[]): void {
    const groups = groupByTimeCard(queue);
    for (const [timeCardId, { id }] of [...layers]) {
      if (groups.has(timeCardId)) continue;
      layers.delete(timeCardId);
      cache.removeOptimistic(id);
    }
    for (const [timeCardId, operations] of groups) {
      const before = layers.get(timeCardId);
      if (!before || !isSameList(before.operations, operations)) build(timeCardId, operations);
    }
  }

  /** After the server's own data have changed, or gone. */
  function refresh(): void {
    for (const [timeCardId, { operations }] of [...layers]) build(timeCardId, operations);
  }

  return { show, refresh };
}

export const PendingPunches = { create };
