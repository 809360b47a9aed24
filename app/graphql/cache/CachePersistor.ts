import type { InMemoryCache, NormalizedCacheObject } from '@apollo/client';
import { StateCipher } from '#/core/store/StateCipher';
import { CurrentSession, type SessionOwner } from '#/graphql/CurrentSession';
import { appState } from '#/platform/appState';
import { crashReports } from '#/platform/crashReports';
import { storage } from '#/platform/storage';

const cacheKey = '@graphqlCache';

type SavedCache = { owner: SessionOwner; records: NormalizedCacheObject };

/** Keeps a copy of the cache on the device: whole, enciphered, and for the person alone whose data it holds. */
function create(cache: InMemoryCache) {
  let last: Promise<unknown> = Promise.resolve();
  /** One after the other, so that nothing is saved behind a purge. */
  function inOrder(step: () => Promise<void>): Promise<void> {
    const result = last.then(step).catch(crashReports.report);
    last = result;
    return result;
  }

  const purge = () => inOrder(() => storage.remove(cacheKey));

  const save = () =>
    inOrder(async () => {
      const owner = CurrentSession.getOwner();
      if (!owner) return storage.remove(cacheKey);
      const saved: SavedCache = { owner, records: cache.extract() };
      await storage.set(cacheKey, await StateCipher.encipher(JSON.stringify(saved)));
    });

  /** Goes on with an empty cache when the copy can't be read or belongs to somebody else. */
  const restore = () =>
    inOrder(async () => {
      try {
        const text = await storage.get(cacheKey);
        if (text === undefined) return;
        const saved: SavedCache = JSON.parse(await StateCipher.decipher(text));
        if (CurrentSession.isSame(saved.owner, CurrentSession.getOwner())) cache.restore(saved.records);
        else await storage.remove(cacheKey);
      } catch (error) {
        crashReports.report(error);
        await storage.remove(cacheKey);
      }
    });

  /** Saves whenever the application leaves the front. Gives the way to end that. */
  const start = () => appState.subscribe((state) => state === 'background' && void save());

  return { restore, save, purge, start };
}

export const CachePersistor = { create };
