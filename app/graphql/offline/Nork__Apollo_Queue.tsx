import { useEffect } from 'react';
import { selectQueue } from '#/core/store/ApolloQueueSlice';
import { GraphqlClientSetup } from '#/graphql/GraphqlClientSetup';

let isStarted = false;

/** Shows nothing. Begins to send what is queued, once for the life of the process. */
function Queue() {
  useEffect(() => {
    if (isStarted) return;
    isStarted = true;
    GraphqlClientSetup.offlineQueue.start();
  }, []);
  return null;
}

export const Nork__Apollo_Queue = Object.assign(Queue, { queueSelector: selectQueue });
