import { readdirSync, statSync, watch } from 'node:fs';
import { join } from 'node:path';
import { type StartOptions, startServer } from '#server/start';

const root = join(__dirname, '..');

let isLimitTold = false;

/** Linux limits how many folders a user's programs watch together, and an editor alone can use that up. */
export function tellOfWatchLimit(): void {
  if (!isLimitTold)
    console.log(
      'Linux lets you watch too few files (fs.inotify.max_user_watches): some changes show only after a restart.',
    );
  isLimitTold = true;
}

export const isWatchLimit = (message: string): boolean => /ENOSPC.*watch/.test(message);

/** Calls `act` a moment after a file of this kind was saved in one of the folders, one call after the other. */
export function followFiles(folders: string[], kind: RegExp, act: () => Promise<void>): void {
  const watched = new Set<string>();
  let isReady = false;
  let timer: NodeJS.Timeout | undefined;
  let done = Promise.resolve();

  function onSave(path: string): void {
    if (!isReady || !kind.test(path)) return;
    clearTimeout(timer);
    timer = setTimeout(() => {
      done = done.then(act);
    }, 200);
  }

  // Each folder is watched by itself: a single watcher for all loses files that an editor puts in place of others.
  function meet(path: string): void {
    if (!statSync(path, { throwIfNoEntry: false })?.isDirectory()) {
      watched.delete(path);
      onSave(path);
    } else if (!watched.has(path)) {
      watched.add(path);
      try {
        watch(path, (_, name) => name && meet(join(path, name))).on('error', () => {});
      } catch (error) {
        if (!isWatchLimit(String(error))) throw error;
        tellOfWatchLimit();
      }
      for (const name of readdirSync(path)) meet(join(path, name));
    }
  }
  for (const folder of folders) meet(join(root, folder));
  isReady = true;
}

/** The server, which goes on with what is changed in its folder as soon as that is saved. */
export async function startChangingServer(
  options: StartOptions,
): Promise<{ url: string; stop: () => Promise<void> }> {
  let server = await startServer(options);

  async function takeUp(): Promise<void> {
    for (const file of Object.keys(require.cache)) {
      if (file.startsWith(root) && !file.includes('node_modules')) delete require.cache[file];
    }
    try {
      const changed = require('#server/start') as typeof import('#server/start');
      // What doesn't fit together is told here, while the one before still runs.
      changed.createServer();
      await server.stop();
      server = await changed.startServer({ ...options, fresh: false });
      console.log('The server goes on with your change.');
    } catch (error) {
      console.error(`The server goes on without your change: ${(error as Error).message}`);
    }
  }

  // An unfinished change may also fail later, when the clock ticks. The server goes on until the next save mends it.
  process.on('uncaughtException', (error) => console.error(error));

  followFiles(['server', 'app/rules', 'app/core/time'], /(?<!\.test|\.generated)\.ts$|\.graphql$/, takeUp);
  return { url: server.url, stop: () => server.stop() };
}
