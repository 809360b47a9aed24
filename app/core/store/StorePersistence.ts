import type { AppAction } from '#/core/store/AppAction';
import type { AppStoreState } from '#/core/store/AppReducer';
import { LocalStorage } from '#/core/store/LocalStorage';
import type { Dispatcher } from '#/core/store/Store';

let lastWrite: Promise<boolean> = Promise.resolve(true);

/** Every dispatch goes through here. Nothing waits for the device. */
const logAndPersist: Dispatcher<AppStoreState, AppAction> = (store, next, action) => {
  next(action);
  lastWrite = LocalStorage.AppState.persist(store.getState());
};

/** Waits until what was dispatched last is on the device, and answers whether it is. */
const whenSaved = (): Promise<boolean> => lastWrite;

export const StorePersistence = { logAndPersist, persist: logAndPersist, whenSaved };
