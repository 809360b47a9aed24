import { SharedObject } from './events';
import { nativeModule } from './nativeModule';
import { outside } from './outside';

export const home = `file://${outside.home}/`;
export const pathOf = (uri: string) => decodeURIComponent(uri.replace(/^file:\/\//, ''));
const { files } = outside;

const types: Record<string, string> = {
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  png: 'image/png',
  pdf: 'application/pdf',
  txt: 'text/plain',
  mp4: 'video/mp4',
};

/** Puts a copy where the system's pickers put theirs. */
export function copyToCache(uri: string, folder: string): string {
  // The random name keeps two copies of one file apart; the ending stays, because types are told
  // by it.
  const name = `${Math.random().toString(36).slice(2)}.${uri.split('.').at(-1)}`;
  files.makeFolder(pathOf(`${home}cache/${folder}`));
  files.copy(pathOf(uri), pathOf(`${home}cache/${folder}/${name}`));
  return `${home}cache/${folder}/${name}`;
}

type Target = FileSystemFile | FileSystemDirectory;

class FileSystemPath extends SharedObject {
  uri: string;
  constructor(uri: string) {
    super();
    this.uri = uri;
  }
  protected get path() {
    return pathOf(this.uri);
  }
  validatePath() {}
  get exists() {
    return files.exists(this.path);
  }
  delete() {
    if (!this.exists) throw new Error(`File or directory doesn't exist: ${this.uri}`);
    files.remove(this.path);
  }
  copySync(to: Target) {
    if (!this.exists) throw new Error(`Source does not exist: ${this.uri}`);
    const isFolder = to instanceof FileSystemDirectory;
    const uri = isFolder ? `${to.uri.replace(/\/$/, '')}/${this.uri.split('/').at(-1)}` : to.uri;
    files.copy(this.path, pathOf(uri));
  }
  async copy(to: Target) {
    this.copySync(to);
  }
  moveSync(to: Target) {
    // The copy comes first, so if it throws, the source is still there.
    this.copySync(to);
    this.delete();
  }
  async move(to: Target) {
    this.moveSync(to);
  }
}

class FileSystemFile extends FileSystemPath {
  get size() {
    // A missing file has size 0, while its modification time is null.
    return this.exists ? files.size(this.path) : 0;
  }
  get type() {
    // An ending that isn't in the table gives an empty string.
    return types[this.uri.split('.').at(-1)?.toLowerCase() ?? ''] ?? '';
  }
  get modificationTime() {
    return this.exists ? files.modified(this.path) : null;
  }
  info() {
    return { exists: this.exists, uri: this.uri, size: this.size };
  }
  bytesSync() {
    return new Uint8Array(files.read(this.path));
  }
  async bytes() {
    return this.bytesSync();
  }
  textSync() {
    return new TextDecoder().decode(this.bytesSync());
  }
  async text() {
    return this.textSync();
  }
  base64Sync() {
    return outside.toBase64(this.bytesSync());
  }
  async base64() {
    return this.base64Sync();
  }
  write(content: string | Uint8Array) {
    files.write(this.path, content);
  }
  create() {
    files.write(this.path, '');
  }
}

class FileSystemDirectory extends FileSystemPath {
  create() {
    files.makeFolder(this.path);
  }
  listAsRecords() {
    return files.list(this.path).map((name) => {
      const uri = `${this.uri.replace(/\/$/, '')}/${name}`;
      return { uri, isDirectory: files.isFolder(pathOf(uri)) };
    });
  }
}

// Runs on loading, so both folders exist before the application is told of them.
for (const folder of ['files', 'cache']) files.makeFolder(pathOf(`${home}${folder}`));

export const fileModules = {
  FileSystem: nativeModule('FileSystem', {
    FileSystemFile,
    FileSystemDirectory,
    documentDirectory: `${home}files/`,
    cacheDirectory: `${home}cache/`,
    bundleDirectory: 'asset:///',
  }),
};
