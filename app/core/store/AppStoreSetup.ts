import { AppReducer, type AppStoreState } from '#/core/store/AppReducer';
import { AppStore } from '#/core/store/AppStore';
import { Store } from '#/core/store/Store';
import { StorePersistence } from '#/core/store/StorePersistence';

const createStore = (initialState: AppStoreState) =>
  Store.create(AppReducer.appReducer, initialState, StorePersistence.logAndPersist);

const { defaultState } = AppReducer;

/** The only one. Screens use `AppStore`; code outside of screens reads and dispatches here. */
const store = createStore(defaultState);

const getAppState = () => store.getState();

export const AppStoreSetup = { createStore, defaultState, store, getAppState, AppStore };
