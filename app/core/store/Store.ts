/** A dispatch on its way: `next` runs the reducer and tells the listeners. */
export type Dispatcher<State, Action> = (
  store: Store<State, Action>,
  next: (action: Action) => void,
  action: Action,
) => void;

export type Store<State, Action> = {
  getState: () => State;
  subscribe: (listener: () => void) => () => void;
  dispatch: (action: Action) => void;
};

/**
 * The dispatcher decides when the reducer runs: an action for which it doesn't call `next` changes
 * nothing.
 */
function create<State, Action>(
  reduce: (state: State, action: Action) => State,
  initialState: State,
  dispatcher: Dispatcher<State, Action>,
): Store<State, Action> {
  let state = initialState;
  const listeners = new Set<() => void>();
  const next = (action: Action) => {
    // Replaced before the listeners run, so that they read the new state.
    state = reduce(state, action);
    // Walks a copy: a listener added during the round waits for the next, and one removed during
    // it is still called.
    for (const listener of [...listeners]) listener();
  };
  const store: Store<State, Action> = {
    getState: () => state,
    subscribe(listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    dispatch: (action) => dispatcher(store, next, action),
  };
  return store;
}

export const Store = { create };
