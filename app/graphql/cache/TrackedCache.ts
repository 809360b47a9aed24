import { type Cache, InMemoryCache, type OperationVariables } from '@apollo/client';
import { getMainDefinition } from '@apollo/client/utilities';
import { type DocumentNode, Kind } from 'graphql';
import type { LiveLists } from '#/graphql/cache/LiveLists';
import { rootFields } from '#/graphql/cache/rootFields';

/** What one query with its variables, or one fragment of one record, has in the cache. It stays or goes as a whole. */
export type CacheEntry = {
  /** Of the query or the fragment. */
  name: string;
  /** A query's fields of `ROOT_QUERY`, with their arguments. */
  fields: string[];
  /** A fragment's record. */
  recordId?: string;
  /** The earliest and the latest time among the variables, in milliseconds. */
  period?: [from: number, to: number];
};

type Access = { query: DocumentNode; variables?: OperationVariables };

export const rootQuery = 'ROOT_QUERY';

const keyOf = ({ name, fields, recordId }: CacheEntry) => [name, recordId, ...fields].join('\n');

function getPeriod(variables: OperationVariables): CacheEntry['period'] {
  const texts = JSON.stringify(variables).match(/(?<=")\d{4}-\d\d-\d\d(T[\d:.]+Z)?(?=")/g) ?? [];
  const times = texts.map((text) => Date.parse(text)).filter(Number.isFinite);
  return times.length > 0 ? [Math.min(...times), Math.max(...times)] : undefined;
}

type Records = { lookup(key: string): Readonly<Record<string, unknown>> | undefined };

/**
 * A cache that knows which of its entries were used last, and which a screen is watching. Its lists follow what is
 * written into it.
 */
export class TrackedCache extends InMemoryCache {
  /** The most recently used comes last. */
  private readonly entries = new Map<string, CacheEntry>();
  private readonly watched = new Set<CacheEntry>();
  /** Called when anything was written, or has begun or ceased to be in use. */
  onUse?: () => void;
  lists?: ReturnType<typeof LiveLists.make>;
  /** The queries that have read or written a field of `ROOT_QUERY`: they tell what it selects. */
  private readonly queries = new Map<string, Set<DocumentNode>>();

  getQueries(field: string): readonly DocumentNode[] {
    return [...(this.queries.get(field) ?? [])];
  }

  /** A record as it lies in the layer that is being written. */
  lookup(key: string) {
    return (this as unknown as { data: Records }).data.lookup(key);
  }

  /** Whether a record has all that the query selects. */
  holds(query: DocumentNode, id: string): boolean {
    return super.diff({ query, id, optimistic: false, returnPartialData: true }).complete;
  }

  /** The most recently used comes first. */
  getEntries(): { entry: CacheEntry; isWatched: boolean }[] {
    const watched = new Map([...this.watched].map((entry) => [keyOf(entry), entry]));
    const others = [...this.entries].filter(([key]) => !watched.has(key)).reverse();
    return [
      ...[...watched.values()].map((entry) => ({ entry, isWatched: true })),
      ...others.map(([, entry]) => ({ entry, isWatched: false })),
    ];
  }

  touch(entry: CacheEntry | undefined): void {
    if (entry) {
      this.forget(entry);
      this.entries.set(keyOf(entry), entry);
    }
    this.onUse?.();
  }

  forget(entry: CacheEntry): void {
    this.entries.delete(keyOf(entry));
  }

  override write<Data, Variables extends OperationVariables>(options: Cache.WriteOptions<Data, Variables>) {
    const entry = this.describe(options, options.dataId);
    this.touch(entry);
    const { lists } = this;
    // What only shows until the server has answered moves nothing: its layer would hide what other answers bring.
    const isOptimistic = 'parent' in (this as unknown as { data: object }).data;
    if (!lists || isOptimistic) return super.write(options);
    // In one transaction, so that nobody sees the record without its lists.
    return this.batch({
      update: () => {
        const follow = lists.prepare(options, entry?.fields ?? []);
        const reference = super.write(options);
        follow();
        return reference;
      },
    });
  }

  override read<Data>(options: Cache.ReadOptions<Data, OperationVariables>) {
    this.touch(this.describe(options, options.rootId));
    return super.read(options);
  }

  /**
   * The client compares each change with and without what is optimistic, and either way of reading remembers its own
   * results. While nothing is optimistic both give the same, and one reading will do.
   */
  override diff(options: Cache.DiffOptions) {
    const { data, optimisticData } = this as unknown as {
      data: { stump?: unknown };
      optimisticData: unknown;
    };
    const isNothingOptimistic = data.stump === optimisticData;
    // The client's own types for the result are private.
    return super.diff(isNothingOptimistic ? { ...options, optimistic: true } : options) as never;
  }

  override modify<Entity extends Record<string, unknown>>(options: Cache.ModifyOptions<Entity>) {
    this.onUse?.();
    return super.modify(options);
  }

  override watch<Data, Variables extends OperationVariables>(options: Cache.WatchOptions<Data, Variables>) {
    const entry = this.describe(options, options.id);
    if (entry) this.watched.add(entry);
    this.touch(entry);
    const stop = super.watch(options);
    return () => {
      stop();
      if (entry && this.watched.delete(entry)) this.touch(entry);
    };
  }

  override reset(options?: Cache.ResetOptions) {
    this.entries.clear();
    this.queries.clear();
    return super.reset(options);
  }

  /** Nothing for the answer to a mutation or an event: its records stay for as long as an entry holds them. */
  describe({ query, variables = {} }: Access, id = rootQuery): CacheEntry | undefined {
    const definition = getMainDefinition(query);
    const { selections } = definition.selectionSet;
    if (id !== rootQuery) {
      if (id.startsWith('ROOT_')) return undefined;
      const spread = selections.find((selection) => selection.kind === Kind.FRAGMENT_SPREAD);
      return { name: (definition.name ?? spread?.name)?.value ?? '', fields: [], recordId: id };
    }
    const fields = rootFields(query).map(({ getKey }) => getKey(this, variables));
    for (const field of fields) this.queries.set(field, (this.queries.get(field) ?? new Set()).add(query));
    return { name: definition.name?.value ?? '', fields, period: getPeriod(variables) };
  }
}
