import { Directory, File, Paths } from 'expo-file-system';

/**
 * Photos and other files that wait on this device until the server has them. They outlast a restart. Their
 * addresses end in a real extension and never contain "http", which tells them from files on the server.
 */
export type LocalFilesFacility = {
  /** Copies a picked or taken file to where it may stay, unless it lies there, and gives its address. */
  keep: (uri: string, extension: string) => Promise<string>;
  /** The addresses of all kept files. Each name begins with the time when it was kept, in milliseconds. */
  list: () => Promise<string[]>;
  /** An address that an image can show. */
  getUrl: (address: string) => Promise<string>;
  /** The file as a part of an upload form, or nothing when it is gone. */
  read: (address: string, mimeType: string) => Promise<Blob | undefined>;
  /** Removes a file that was kept here; any other stays. */
  remove: (address: string) => Promise<void>;
};

const getFolder = () => new Directory(Paths.document, 'waiting');

export const localFiles: LocalFilesFacility = {
  async keep(uri, extension) {
    const folder = getFolder();
    if (uri.startsWith(folder.uri)) return uri;
    folder.create({ intermediates: true, idempotent: true });
    const name = `${Date.now()}-${Math.random().toString(36).slice(2)}.${extension}`;
    const file = new File(folder, name);
    // Whoever ends the application now must not part a photo from its punch.
    new File(uri).copySync(file);
    return file.uri;
  },
  async list() {
    const folder = getFolder();
    return folder.exists ? folder.list().map(({ uri }) => uri) : [];
  },
  getUrl: async (address) => address,
  async read(address) {
    const file = new File(address);
    return file.exists ? file : undefined;
  },
  async remove(address) {
    const file = new File(address);
    if (address.startsWith(getFolder().uri) && file.exists) file.delete();
  },
};
