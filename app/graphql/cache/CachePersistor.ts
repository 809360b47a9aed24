import { selectQueue } from '#/core/store/ApolloQueueSlice';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { StateCipher } from '#/core/store/StateCipher';
import { CurrentSession, type SessionOwner } from '#/graphql/CurrentSession';
import { type CacheNeeds, CachePruning } from '#/graphql/cache/CachePruning';
import type { TrackedCache } from '#/graphql/cache/TrackedCache';
import { QueuedMutations } from '#/graphql/offline/QueuedMutations';
import { appState } from '#/platform/appState';
import { crashReports } from '#/platform/crashReports';
import { storage } from '#/platform/storage';

const cacheKey = '@graphqlCache';

type SavedCache = { owner: SessionOwner } & ReturnType<typeof CachePruning.extract>;

let last: Promise<boolean> = Promise.resolve(true);

/** One after the other, so that nothing is saved behind a purge. Answers whether it worked, and never fails. */
function inOrder(step: () => Promise<void>): Promise<boolean> {
  last = last.then(step).then(
    () => true,
    (error) => {
      crashReports.report(error);
      return false;
    },
  );
  return last;
}

const getNeeds = (): CacheNeeds => ({
  userId: CurrentSession.getOwner()?.userId,
  timeCardIds: selectQueue(AppStoreSetup.getAppState()).flatMap(
    (operation) => QueuedMutations.getTimeCardId(operation) ?? [],
  ),
});

/** Keeps a copy of the cache on the device: bounded, encrypted, and for the person alone whose data it holds. */
function create(cache: TrackedCache) {
  const purge = () => inOrder(() => storage.remove(cacheKey));

  /** A save that has not begun yet, and so will take in everything up to then. */
  let nextSave: Promise<boolean> | undefined;

  /** Answers whether the device has the cache as it is now. */
  function save(): Promise<boolean> {
    if (nextSave === last) return last;
    nextSave = inOrder(async () => {
      nextSave = undefined;
      const owner = CurrentSession.getOwner();
      if (!owner) return storage.remove(cacheKey);
      const saved: SavedCache = { owner, ...CachePruning.extract(cache, getNeeds()) };
      await storage.set(cacheKey, await StateCipher.encipher(JSON.stringify(saved)));
    });
    return nextSave;
  }

  /** Goes on with an empty cache when the copy can't be read or belongs to somebody else. */
  const restore = () =>
    inOrder(async () => {
      try {
        const text = await storage.get(cacheKey);
        if (text === undefined) return;
        const saved: SavedCache = JSON.parse(await StateCipher.decipher(text));
        if (CurrentSession.isSame(saved.owner, CurrentSession.getOwner())) CachePruning.restore(cache, saved);
        else await storage.remove(cacheKey);
      } catch (error) {
        crashReports.report(error);
        await storage.remove(cacheKey);
      }
    });

  /** Prunes from now on, and saves whenever the application leaves the front. Gives the way to end that. */
  function start(): () => void {
    const stopPruning = CachePruning.start(cache, getNeeds);
    const stopSaving = appState.subscribe((state) => state === 'background' && void save());
    return () => {
      stopPruning();
      stopSaving();
    };
  }

  return { restore, save, purge, start };
}

export const CachePersistor = { create };
