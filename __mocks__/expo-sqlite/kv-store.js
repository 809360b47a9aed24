// Like a phone's storage it outlives a restart, that is `jest.resetModules()`.
globalThis.keyValueStore ??= new Map();
const values = globalThis.keyValueStore;

module.exports = {
  __esModule: true,
  default: {
    getItemAsync: async (key) => values.get(key) ?? null,
    setItemAsync: async (key, value) => void values.set(key, value),
    removeItemAsync: async (key) => values.delete(key),
    clearAsync: async () => void values.clear(),
  },
};
