/** What each action of a slice does to its state: a new state record, never a changed one. */
// biome-ignore lint/suspicious/noExplicitAny: each action has a payload type of its own
type Changes<State> = Record<string, (state: State, payload: any) => State>;

type PayloadOf<Change> = Change extends (state: never, ...payload: infer Payload) => unknown
  ? Payload
  : never;

export type SliceAction<Change> = {
  [Name in keyof Change]: { name: Name; payload: PayloadOf<Change[Name]>[0] };
}[keyof Change];

/** A function for each action, which takes the action's payload if it has one. */
type ActionMakers<SliceName extends string, Change> = {
  [Name in keyof Change]: (...payload: PayloadOf<Change[Name]>) => {
    slice: SliceName;
    action: SliceAction<Change>;
  };
};

function make<State, Change extends Changes<State>>(initialState: State, changes: Change) {
  return {
    initialState,
    changes,
    reduce: (state: State, { name, payload }: SliceAction<Change>): State =>
      (changes[name] as Changes<State>[string])(state, payload),
  };
}

function makeActions<SliceName extends string, Change extends object>(slice: SliceName, changes: Change) {
  const makers = Object.keys(changes).map((name) => [
    name,
    (payload?: unknown) => ({ slice, action: { name, payload } }),
  ]);
  return Object.fromEntries(makers) as ActionMakers<SliceName, Change>;
}

export const Slice = { make, makeActions };
