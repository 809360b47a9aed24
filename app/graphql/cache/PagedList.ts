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
    if (!list) return relay.merge(existing, { ...incoming, edges }, options);
    // An empty page may come without a cursor, and later pages still need one.
    const endCursor = incoming.pageInfo?.endCursor || list.pageInfo?.endCursor;
    const pageInfo = incoming.pageInfo && { ...incoming.pageInfo, endCursor };
    return relay.merge(list, { ...incoming, edges, pageInfo }, options);
  },
};

export const PagedList = { policy };
