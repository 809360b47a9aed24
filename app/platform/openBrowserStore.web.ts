/** Values by their key, which outlast the page. */
export function openBrowserStore(databaseName: string, storeName: string) {
  let opened: Promise<IDBDatabase> | undefined;

  function open(): Promise<IDBDatabase> {
    opened ??= new Promise((resolve, reject) => {
      const request = indexedDB.open(databaseName, 1);
      request.onupgradeneeded = () => request.result.createObjectStore(storeName);
      request.onsuccess = () => {
        const forget = () => {
          opened = undefined;
        };
        // Another tab may want to delete or upgrade the database, and the browser may drop it.
        request.result.onversionchange = () => {
          request.result.close();
          forget();
        };
        request.result.onclose = forget;
        resolve(request.result);
      };
      request.onerror = () => {
        opened = undefined;
        reject(request.error);
      };
    });
    return opened;
  }

  // Transactions on one store run in the order in which they were started.
  async function run<Result>(
    mode: IDBTransactionMode,
    ask: (values: IDBObjectStore) => IDBRequest<Result>,
  ): Promise<Result> {
    const database = await open();
    return new Promise((resolve, reject) => {
      const transaction = database.transaction(storeName, mode);
      const request = ask(transaction.objectStore(storeName));
      transaction.oncomplete = () => resolve(request.result);
      transaction.onabort = () => reject(transaction.error);
      // Without it a page that is left right now takes the write with it. A read of a large value would end too early.
      if (mode === 'readwrite') transaction.commit();
    });
  }

  return {
    get: <Value>(key: string) => run<Value | undefined>('readonly', (values) => values.get(key)),
    set: async (key: string, value: unknown) =>
      void (await run('readwrite', (values) => values.put(value, key))),
    getKeys: async () => (await run('readonly', (values) => values.getAllKeys())).map(String),
    remove: (key: string) => run('readwrite', (values) => values.delete(key)),
  };
}
