/** Calls `make` once for each key. */
export function remembered<Key, Value>(make: (key: Key) => Value) {
  const known = new Map<Key, Value>();
  return (key: Key) => {
    const value = known.get(key) ?? make(key);
    known.set(key, value);
    return value;
  };
}
