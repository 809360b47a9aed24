import type { AppAction } from '#/core/store/AppAction';
import type { AppStoreState } from '#/core/store/AppReducer';
import { LocalStorage } from '#/core/store/LocalStorage';
import type { Dispatcher } from '#/core/store/Store';

let lastWrite: Promise<boolean> | undefined;

let held: Promise<unknown> = Promise.resolve();

/** No state reaches the device before this work has ended. Called by a listener, that includes the state at hand. */
function holdBack(work: Promise<unknown>): void {
  held = Promise.allSettled([held, work]).then(() => undefined);
}

/** Answers whether the state is on the device. */
function save(state: AppStoreState): Promise<boolean> {
  lastWrite = held.then(() => LocalStorage.AppState.persist(state));
  return lastWrite;
}

/** Every dispatch goes through here. Nothing waits for the device. */
const logAndPersist: Dispatcher<AppStoreState, AppAction> = (store, next, action) => {
  next(action);
  // Rehydration only puts back what was just read from the device.
  if (action.slice !== 'Rehydrate' || lastWrite) save(store.getState());
};

/** Waits until what was dispatched last is on the device, and answers whether it is. */
const whenSaved = async (): Promise<boolean> => lastWrite ?? true;

export const StorePersistence = { logAndPersist, persist: logAndPersist, save, holdBack, whenSaved };
