/*
 * Hands the store to screens through a React context and lets them follow a selected part of its
 * state. A change in the store makes each `useSelector` select again, and the screen draws only if
 * the value differs. The hooks need a `Provider` above them.
 */
import { createContext, type PropsWithChildren, useContext, useMemo, useSyncExternalStore } from 'react';
import type { AppAction } from '#/core/store/AppAction';
import type { AppStoreState } from '#/core/store/AppReducer';
import type { Store } from '#/core/store/Store';

type AppStoreType = Store<AppStoreState, AppAction>;

const StoreContext = createContext<AppStoreType | undefined>(undefined);

function Provider({ store, children }: PropsWithChildren<{ store: AppStoreType }>) {
  return <StoreContext.Provider value={store}>{children}</StoreContext.Provider>;
}

function useStore(): AppStoreType {
  const store = useContext(StoreContext);
  // Fails at once, also for `useSelector` and `useDispatch`, which both come through here.
  if (!store) throw new Error('There is no AppStore.Provider around this screen');
  return store;
}

/** Selects once for each state, so that a selector may also build something new. */
function remember<Value>(store: AppStoreType, selector: (state: AppStoreState) => Value) {
  let last: { state: AppStoreState; value: Value } | undefined;
  return () => {
    const state = store.getState();
    // States are compared by identity, so a state must never be changed in place.
    // `useSyncExternalStore` needs the same value back while nothing has changed.
    if (last?.state !== state) last = { state, value: selector(state) };
    return last.value;
  };
}

function useSelector<Value>(selector: (state: AppStoreState) => Value): Value {
  const store = useStore();
  // A selector written inline is new at each draw and starts with an empty memory.
  const getValue = useMemo(() => remember(store, selector), [store, selector]);
  return useSyncExternalStore(store.subscribe, getValue, getValue);
}

const useDispatch = () => useStore().dispatch;

/** The store for screens: `AppStore.useSelector((state) => state.session.user)`. */
export const AppStore = { Provider, useStore, useSelector, useDispatch };
