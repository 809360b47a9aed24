import type { FieldPolicy, Reference } from '@apollo/client';
import { relayStylePagination } from '@apollo/client/utilities';

type Edge = { cursor?: string; node?: Reference | { id?: string } | null };
type StoredList = {
  edges: Edge[];
  pageInfo?: { hasNextPage?: boolean; endCursor?: string | null };
};

const pagingArguments = new Set(['first', 'after', 'last', 'before']);

/** Every argument but the paging ones makes a list of its own. */
function keyArgs(args: Record<string, unknown> | null): string[] {
  return Object.keys(args ?? {})
    .filter((name) => !pagingArguments.has(name) && args?.[name] !== undefined)
    .sort();
}

const relay = relayStylePagination() as FieldPolicy<StoredList> & {
  merge: NonNullable<Exclude<FieldPolicy<StoredList>['merge'], boolean>>;
};

type Keeper = { field: string; matches: (args: Record<string, unknown>) => boolean };
const keepers = new Set<Keeper>();

/**
 * Until the returned function is called, a first page that reaches into such a list leaves the later pages where they
 * are: whoever has scrolled far keeps their place over a refetch.
 */
function keepLaterPages(field: string, matches: Keeper['matches']): () => void {
  const keeper = { field, matches };
  keepers.add(keeper);
  return () => void keepers.delete(keeper);
}

/**
 * A list that is read page by page. A page joins the list behind the cursor it was asked with; the first page
 * starts the list afresh.
 */
const policy: FieldPolicy<StoredList> = {
  ...relay,
  keyArgs,
  merge(existing, incoming, options) {
    if (!incoming) return relay.merge(existing, incoming, options);
    const after = options.args?.after;
    const list = after && existing && existing.edges.length > 0 ? existing : undefined;
    const place = list ? list.edges.findIndex((edge) => edge.cursor === after) : -1;
    // The list has begun afresh since the page was asked for. It can't follow: entries would be missing between.
    if (list && place < 0 && list.pageInfo?.endCursor !== after) return list;

    const idOf = (edge: Edge) => {
      const node = options.readField<Reference>('node', edge as Reference);
      return node && (node.__ref ?? options.readField<string>('id', node));
    };
    const before = list ? (place < 0 ? list.edges : list.edges.slice(0, place + 1)) : [];
    const known = new Set(before.map(idOf));
    // An event can bring what a new reading of the list has brought already.
    const edges = (incoming.edges ?? []).filter((edge) => {
      const id = idOf(edge);
      if (id === undefined || id === null) return true;
      const isNew = !known.has(id);
      known.add(id);
      return isNew;
    });
    if (!list) {
      const afresh = relay.merge(existing, { ...incoming, edges }, options) as StoredList;
      const last = edges.at(-1);
      const isKept = [...keepers].some(
        ({ field, matches }) => field === options.fieldName && matches(options.args ?? {}),
      );
      // After the last page nothing is left to keep.
      if (!existing || !last || !isKept || !incoming.pageInfo?.hasNextPage) return afresh;
      const next = existing.edges.findIndex((edge) => idOf(edge) === idOf(last)) + 1;
      if (next === 0 || next === existing.edges.length) return afresh;
      const later = existing.edges.slice(next).filter((edge) => !known.has(idOf(edge)));
      return { ...afresh, edges: [...afresh.edges, ...later], pageInfo: existing.pageInfo };
    }
    // An empty page may come without a cursor, and later pages still need one.
    const endCursor = incoming.pageInfo?.endCursor || list.pageInfo?.endCursor;
    const pageInfo = incoming.pageInfo && { ...incoming.pageInfo, endCursor };
    return relay.merge(list, { ...incoming, edges, pageInfo }, options);
  },
};

export const PagedList = { policy, keepLaterPages };
