import type { ApolloCache, NormalizedCacheObject, Reference } from '@apollo/client';
import { argumentsOf } from '#/graphql/cache/CachedList';
import { CacheRecords } from '#/graphql/cache/CacheRecords';
import { FullGroup, type Group } from '#/graphql/fragments/groups.generated';
import type { GroupFilter } from '#/graphql/schema.generated';

type Stored = readonly Reference[];
type Payload = { userGroups?: Stored | null; workspaceGroups?: Stored | null };

/** Brings every cached list up to date with a position: held by these people, or deleted. */
function update(cache: ApolloCache, id: string, holders: readonly string[] | 'deleted'): void {
  const __ref = `Group:${id}`;
  const isDeleted = holders === 'deleted';
  const holds = (userId: unknown) => !isDeleted && holders.some((holder) => holder === userId);
  function edit(list: Stored, belongs: boolean): Stored {
    const others = list.filter((entry) => entry.__ref !== __ref);
    if (belongs === others.length < list.length) return list;
    return belongs ? [...list, { __ref }] : others;
  }

  cache.modify({
    fields: {
      groups(stored, { storeFieldName }) {
        const { userId, state } = argumentsOf<{ filter?: GroupFilter }>(storeFieldName).filter ?? {};
        if (!stored || (state && state !== 'ACTIVE')) return stored;
        const { userGroups, workspaceGroups } = stored as Payload;
        return {
          ...(stored as object),
          userGroups: userGroups && edit(userGroups, holds(userId)),
          workspaceGroups: edit(workspaceGroups ?? [], !isDeleted),
        };
      },
    },
  });
  // A person's profile lists their positions too.
  for (const [key, record] of Object.entries(cache.extract() as NormalizedCacheObject)) {
    if (record?.__typename !== 'User' || !record.groups) continue;
    cache.modify({ id: key, fields: { groups: (list) => edit(list as Stored, holds(record.id)) } });
  }
}

/** Every mutation of positions goes through here, so that pickers, lists and profiles show it at once. */
export const GroupLists = {
  /** A new position has no members yet. */
  add(cache: ApolloCache, group: Group): void {
    CacheRecords.writeFragment(cache, FullGroup, { ...group, users: [] });
    update(cache, group.id, []);
  },
  put(cache: ApolloCache, { id, users }: FullGroup): void {
    update(
      cache,
      id,
      users.map((user) => user.id),
    );
  },
  /** The record stays in the cache: past shifts and timesheets still name it. */
  remove: (cache: ApolloCache, id: string): void => update(cache, id, 'deleted'),
};
