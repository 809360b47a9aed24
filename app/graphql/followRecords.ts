import { CachedList } from '#/graphql/cache/CachedList';
import { LiveLists, type Reload } from '#/graphql/cache/LiveLists';
import { PagedList } from '#/graphql/cache/PagedList';
import type { AnyKind } from '#/graphql/cache/RecordKind';
import { GraphqlClientSetup } from '#/graphql/GraphqlClientSetup';
import { safely } from '#/graphql/safely';

type Where = Parameters<Reload>[1];

/**
 * What is asked for in one go is read once, after the write that asks for it. Hidden lists stay, for use offline, and
 * whoever reads a later page keeps their place.
 */
function makeReload(): Reload {
  const waiting = new Map<string, Where[]>();
  const reload = () => {
    const fields = [...waiting];
    waiting.clear();
    for (const [field, wheres] of fields) {
      const isMeant = (args: unknown) => wheres.some((where) => !where || where(args));
      // What is named is in doubt, and starts afresh.
      const letGo = PagedList.keepLaterPages(field, () => !wheres.some(Boolean));
      void CachedList.reload(GraphqlClientSetup.client, field, isMeant, { keepsHidden: true }).finally(letGo);
    }
  };
  return (field, where) => {
    if (waiting.size === 0) queueMicrotask(reload);
    waiting.set(field, [...(waiting.get(field) ?? []), where]);
  };
}

/** From now on the cached lists of these kinds of records follow whatever is written into the cache. */
export function followRecords(kinds: readonly AnyKind[]): void {
  const { cache } = GraphqlClientSetup;
  const lists = LiveLists.make(cache, kinds, makeReload());
  cache.lists = {
    ...lists,
    // The answer is written in any case.
    prepare(...written) {
      const follow = safely(() => lists.prepare(...written));
      return () => follow && safely(follow);
    },
  };
}
