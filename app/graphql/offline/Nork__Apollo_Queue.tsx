import { useEffect } from 'react';
import type { AppStoreState } from '#/core/store/AppReducer';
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

const queueSelector = (state: AppStoreState) => state.apolloQueue.queue;

export const Nork__Apollo_Queue = Object.assign(Queue, { queueSelector });
