import type { StorageFacility } from '#/platform/storage';

const storeName = 'values';
let opened: Promise<IDBDatabase> | undefined;

function open(): Promise<IDBDatabase> {
  opened ??= new Promise((resolve, reject) => {
    const request = indexedDB.open('norvik', 1);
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
    // Without it a page that is left right now takes the write with it.
    transaction.commit();
  });
}

export const storage: StorageFacility = {
  get: async (key) => (await run<string | undefined>('readonly', (values) => values.get(key))) ?? undefined,
  set: async (key, value) => void (await run('readwrite', (values) => values.put(value, key))),
  remove: (key) => run('readwrite', (values) => values.delete(key)),
};
