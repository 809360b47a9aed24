import type { AppStoreState } from '#/core/store/AppReducer';
import { EncryptedStorage } from '#/core/store/EncryptedStorage';

const appStateKey = '@appState';
const offlineQueueKey = '@offlineQueue';

let copiedQueue: AppStoreState['apolloQueue'] | undefined;

/**
 * Unsent punches exist nowhere else, so they have a copy of their own: it stands in when the state as a whole can't be
 * read.
 */
async function get(): Promise<unknown> {
  const state = await EncryptedStorage.getValue(appStateKey);
  const isRead = Object.keys(state as object).length > 0;
  return isRead ? state : { apolloQueue: await EncryptedStorage.getValue(offlineQueueKey) };
}

let lastCopy: Promise<void> = Promise.resolve();

async function copyQueue(queue: AppStoreState['apolloQueue']): Promise<void> {
  copiedQueue = queue;
  const isCopied = await EncryptedStorage.setValue(offlineQueueKey, queue);
  // The next change of the state tries it again.
  if (!isCopied && copiedQueue === queue) copiedQueue = undefined;
}

async function persist(state: AppStoreState): Promise<boolean> {
  const saved = EncryptedStorage.setValue(appStateKey, state);
  if (state.apolloQueue !== copiedQueue) lastCopy = copyQueue(state.apolloQueue);
  await lastCopy;
  return saved;
}

export const LocalStorage = {
  getValue: EncryptedStorage.getValue,
  setValue: EncryptedStorage.setValue,
  /** The store's state, as it is saved after every change. */
  AppState: {
    appStateKey,
    get,
    persist,
  },
};
