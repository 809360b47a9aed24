import store from 'expo-sqlite/kv-store';

/** Texts of any size under text keys. Writes to one key reach the device in the order they were asked for. */
export type StorageFacility = {
  get: (key: string) => Promise<string | undefined>;
  set: (key: string, value: string) => Promise<void>;
  remove: (key: string) => Promise<void>;
};

let last: Promise<unknown> = Promise.resolve();

// The store opens its database asynchronously and promises nothing about the order of two calls.
function inOrder<Result>(step: () => Promise<Result>): Promise<Result> {
  const result = last.then(step);
  last = result.catch(() => undefined);
  return result;
}

export const storage: StorageFacility = {
  get: (key) => inOrder(async () => (await store.getItemAsync(key)) ?? undefined),
  set: (key, value) => inOrder(() => store.setItemAsync(key, value)),
  remove: (key) => inOrder(async () => void (await store.removeItemAsync(key))),
};
