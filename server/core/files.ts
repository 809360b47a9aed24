import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { StoredFile } from '#server/records';
import type { Database, Store } from './database';
import { newId } from './ids';

/** The part of an address before the key. Applications take the text after ".com/" for the key. */
export const filesPath = '/files.com/';

/** Where signed forms are posted. */
export const uploadPath = '/upload';

/** The object storage: in a folder, or in memory for tests. */
export class Files {
  /** By the id of the file's record, where there is no folder. */
  readonly contents = new Map<string, Buffer>();
  /**
   * How addresses of files begin in records. On its way out it becomes the address under which the server was
   * reached: that differs between a browser, a phone and the next start.
   */
  origin = 'http://files.localhost';

  constructor(
    private readonly db: Database,
    private readonly store: Store,
    private readonly folder?: string,
  ) {}

  clear(): void {
    this.contents.clear();
    if (this.folder) rmSync(this.folder, { recursive: true, force: true });
  }

  /** A new key; the name's extension stays, the rest of the name is only a place. */
  keyFor(name: string): string {
    const extension = /\.[A-Za-z0-9]{1,8}$/.exec(name)?.[0] ?? '';
    const place = name.slice(0, name.length - extension.length).replace(/[^A-Za-z0-9/-]+/g, '-');
    return `${place}-${newId()}${extension}`;
  }

  save(name: string, content: Buffer, type: string): { key: string; url: string } {
    const key = this.keyFor(name);
    this.write(key, content, type);
    return { key, url: this.url(key) };
  }

  write(key: string, content: Buffer, type: string): void {
    const file = this.find(key);
    if (file) this.db.StoredFile.update(file, { type, size: content.length });
    else {
      const added = this.db.StoredFile.add({ key, type, size: content.length });
      if (this.folder) mkdirSync(this.folder, { recursive: true });
      else this.contents.set(added.id, content);
    }
    const { id } = this.find(key) as StoredFile;
    if (this.folder) writeFileSync(join(this.folder, id), content);
    else this.contents.set(id, content);
  }

  remove(key: string): void {
    const file = this.find(key);
    if (!file) return;
    this.db.StoredFile.remove(file);
    this.store.whenDone(() => {
      if (this.folder) rmSync(join(this.folder, file.id), { force: true });
      else this.contents.delete(file.id);
    });
  }

  find(key: string): StoredFile | undefined {
    return this.db.StoredFile.find({ key });
  }

  read(file: StoredFile): Buffer | undefined {
    if (!this.folder) return this.contents.get(file.id);
    try {
      return readFileSync(join(this.folder, file.id));
    } catch {
      return undefined;
    }
  }

  /** The address under which the file of a key can be seen; an address stays as it is. */
  url(key: string): string {
    return key.includes('://')
      ? key
      : `${this.origin}${filesPath}${key.split('/').map(encodeURIComponent).join('/')}`;
  }
}
