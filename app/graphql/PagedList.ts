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
    const after = options.args?.after;
    if (!existing || existing.edges.length === 0 || !incoming || !after) {
      return relay.merge(existing, incoming, options);
    }
    const place = existing.edges.findIndex((edge) => edge.cursor === after);
    // The list has begun afresh since the page was asked for. It can't follow: entries would be missing between.
    if (place < 0 && existing.pageInfo?.endCursor !== after) return existing as StoredList;

    const idOf = (edge: Edge) => {
      const node = options.readField<Reference>('node', edge as Reference);
      return node && (node.__ref ?? options.readField<string>('id', node));
    };
    const before = place < 0 ? existing.edges : existing.edges.slice(0, place + 1);
    const known = new Set(before.map(idOf));
    const edges = (incoming.edges ?? []).filter((edge) => {
      const id = idOf(edge);
      return id === undefined || id === null || !known.has(id);
    });
    // An empty page may come without a cursor, and later pages still need one.
    const endCursor = incoming.pageInfo?.endCursor || existing.pageInfo?.endCursor;
    const pageInfo = incoming.pageInfo && { ...incoming.pageInfo, endCursor };
    return relay.merge(existing, { ...incoming, edges, pageInfo }, options);
  },
};

export const PagedList = { policy };
