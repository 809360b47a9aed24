import { argumentsOf } from '#/graphql/cache/CachedList';
import { type Connection, keyOf } from '#/graphql/cache/followList';
import { type Filter, judge } from '#/graphql/cache/judge';
import type { Reload } from '#/graphql/cache/LiveLists';
import { RecordChanges } from '#/graphql/cache/RecordChanges';
import type { AnyKind } from '#/graphql/cache/RecordKind';
import type { TrackedCache } from '#/graphql/cache/TrackedCache';

/** As long as the answer to an earlier question may be on its way. */
const recentTime = 10_000;

const isConnection = (stored: unknown): stored is Connection =>
  typeof stored === 'object' && stored !== null && 'edges' in stored;

/** Compares each list that the server has just told with what is known besides, and has read again what contradicts. */
function make(cache: TrackedCache, reload: Reload) {
  /** The records that were made, changed or deleted here a moment ago. */
  const recent = new Map<string, { at: number; isGone: boolean }>();

  const get = (fieldKey: string): Connection | undefined => {
    const stored = cache.lookup('ROOT_QUERY')?.[fieldKey];
    return isConnection(stored) ? stored : undefined;
  };
  const isListOf = ({ list }: AnyKind, fieldKey: string) =>
    fieldKey === list || fieldKey.startsWith(`${list}:`);

  function reloadSome(kind: AnyKind, fieldKeys: readonly string[]): void {
    const wanted = new Set(fieldKeys.map((fieldKey) => JSON.stringify(argumentsOf(fieldKey))));
    if (wanted.size > 0) reload(kind.list, (args) => wanted.has(JSON.stringify(args)));
  }

  /** Whether the answer left the server before a change that was made here. Each change is asked about once. */
  function isLate(missing: readonly string[], listed: ReadonlySet<string>): boolean {
    let found = false;
    for (const [key, { at, isGone }] of recent) {
      const isContradicted = isGone ? listed.has(key) : missing.includes(key);
      if (isContradicted || at < Date.now() - recentTime) recent.delete(key);
      found ||= isContradicted && at >= Date.now() - recentTime;
    }
    return found;
  }

  return {
    get,
    isListOf,
    reloadSome,
    remember: (key: string, isGone: boolean) => void recent.set(key, { at: Date.now(), isGone }),

    /** `before` is the same list as it stood until now. */
    check(kind: AnyKind, fieldKey: string, before: Connection | undefined): void {
      const list = get(fieldKey);
      if (!list || !before || list.pageInfo?.hasNextPage) return;
      const listed = new Set(list.edges.map(keyOf));
      const { holds } = judge(kind, argumentsOf<{ filter?: Filter | null }>(fieldKey).filter);
      // They belong there by all that is known. Somebody has changed or deleted them, and the answer doesn't say how.
      const records = before.edges.flatMap((edge) => {
        const key = keyOf(edge);
        const stored = listed.has(key) ? undefined : cache.lookup(key);
        const item = stored && RecordChanges.itemOf(kind, stored);
        return item && holds(item) === true ? { key, item } : [];
      });
      const missing = records.map(({ key }) => key);
      if (isLate(missing, listed)) reloadSome(kind, [fieldKey]);
      if (missing.length === 0) return;
      const affected = records.flatMap(({ item }) => kind.affects?.(undefined, item) ?? []);
      for (const field of new Set(affected)) reload(field);
      const others = Object.keys(cache.lookup('ROOT_QUERY') ?? {}).filter((other) => isListOf(kind, other));
      reloadSome(
        kind,
        others.filter((other) => get(other)?.edges.some((edge) => missing.includes(keyOf(edge)))),
      );
    },
  };
}

export const AnsweredLists = { make };
