import type { LocalFilesFacility } from '#/platform/localFiles';

const scheme = 'localfile:///';
const storeName = 'files';

function open(): Promise<IDBDatabase> {
  return new Promise((resolve, reject) => {
    const request = indexedDB.open('norvik-files', 1);
    request.onupgradeneeded = () => request.result.createObjectStore(storeName);
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

async function run<Result>(
  mode: IDBTransactionMode,
  ask: (files: IDBObjectStore) => IDBRequest<Result>,
): Promise<Result> {
  const database = await open();
  try {
    return await new Promise((resolve, reject) => {
      const transaction = database.transaction(storeName, mode);
      const request = ask(transaction.objectStore(storeName));
      transaction.oncomplete = () => resolve(request.result);
      transaction.onabort = () => reject(transaction.error);
    });
  } finally {
    database.close();
  }
}

const get = (address: string) =>
  run<Blob | undefined>('readonly', (files) => files.get(address.slice(scheme.length)));

/** One for each file: a browser keeps every such address, and the file behind it, until the page is left. */
const urls = new Map<string, string>();

export const localFiles: LocalFilesFacility = {
  async keep(uri, extension) {
    if (uri.startsWith(scheme)) return uri;
    // A browser's own address for a picked file dies with the page.
    const blob = await (await fetch(uri)).blob();
    const name = `${Date.now()}-${Math.random().toString(36).slice(2)}.${extension}`;
    await run('readwrite', (files) => files.put(blob, name));
    return scheme + name;
  },
  async getUrl(address) {
    if (!address.startsWith(scheme)) return address;
    const known = urls.get(address);
    if (known) return known;
    const blob = await get(address);
    if (!blob) return '';
    const url = URL.createObjectURL(blob);
    urls.set(address, url);
    return url;
  },
  async read(address, mimeType) {
    const blob = address.startsWith(scheme) ? await get(address) : await (await fetch(address)).blob();
    return blob?.slice(0, blob.size, mimeType);
  },
  async remove(address) {
    if (!address.startsWith(scheme)) return;
    await run('readwrite', (files) => files.delete(address.slice(scheme.length)));
  },
};
