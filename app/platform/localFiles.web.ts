import type { LocalFilesFacility } from '#/platform/localFiles';
import { openBrowserStore } from '#/platform/openBrowserStore.web';

const scheme = 'localfile:///';
const files = openBrowserStore('norvik-files', 'files');

const get = (address: string) => files.get<Blob>(address.slice(scheme.length));

/** One for each file: a browser keeps every such address, and the file behind it, until the page is left. */
const urls = new Map<string, string>();

export const localFiles: LocalFilesFacility = {
  async keep(uri, extension) {
    if (uri.startsWith(scheme)) return uri;
    // A browser's own address for a picked file dies with the page.
    const blob = await (await fetch(uri)).blob();
    const name = `${Date.now()}-${Math.random().toString(36).slice(2)}.${extension}`;
    await files.set(name, blob);
    return scheme + name;
  },
  list: async () => (await files.getKeys()).map((name) => scheme + name),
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
    await files.remove(address.slice(scheme.length));
  },
};
