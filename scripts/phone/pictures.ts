// The pictures that the application shows, loaded once.
import { existsSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { type Image, loadImage } from '@napi-rs/canvas';
import { type EngineOptions, redirect } from './engine';

export class Pictures {
  private readonly loading = new Map<string, Promise<Image | undefined>>();
  private readonly loaded = new Map<string, Image>();

  constructor(private options: Pick<EngineOptions, 'script' | 'server'>) {}

  /** As far as it has been loaded. */
  get = (uri: string | undefined) => this.loaded.get(uri ?? '');

  /** Nothing for an address at which there is no picture. */
  load(uri: string): Promise<Image | undefined> {
    const before = this.loading.get(uri);
    if (before) return before;
    const loading = this.read(uri).then(
      (image) => {
        this.loaded.set(uri, image);
        return image;
      },
      () => undefined,
    );
    this.loading.set(uri, loading);
    return loading;
  }

  private async read(uri: string): Promise<Image> {
    if (/^https?:/.test(uri)) {
      const answer = await fetch(redirect(uri, this.options.server));
      if (!answer.ok) throw new Error(`The server answers ${answer.status}.`);
      return loadImage(Buffer.from(await answer.arrayBuffer()));
    }
    if (uri.startsWith('data:')) return loadImage(uri);
    if (uri.startsWith('file:')) return loadImage(decodeURIComponent(uri.slice('file://'.length)));
    // A file that was built in is known by its name alone.
    const folders = ['drawable-xxxhdpi', 'drawable-xxhdpi', 'drawable-xhdpi', 'drawable-mdpi'];
    const files = folders.flatMap((folder) =>
      ['png', 'webp', 'jpg'].map((kind) => join(dirname(this.options.script), folder, `${uri}.${kind}`)),
    );
    return loadImage(files.find(existsSync) ?? uri);
  }
}
