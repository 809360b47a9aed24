import type { AppAction } from '#/core/store/AppAction';
import type { AppStoreState } from '#/core/store/AppReducer';
import { LocalStorage } from '#/core/store/LocalStorage';
import type { Dispatcher } from '#/core/store/Store';

const nothing = Promise.resolve(true);
let lastWrite: Promise<boolean> = nothing;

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
  // What the first one brings has just been read from there.
  if (action.slice !== 'Rehydrate' || lastWrite !== nothing) save(store.getState());
};

/** Waits until what was dispatched last is on the device, and answers whether it is. */
const whenSaved = (): Promise<boolean> => lastWrite;

export const StorePersistence = { logAndPersist, persist: logAndPersist, save, holdBack, whenSaved };
