interface PagingArguments {
  first?: number | null;
  after?: string | null;
  last?: number | null;
  before?: string | null;
}

interface Connection<T> {
  edges: { node: T; cursor: string }[];
  nodes: T[];
  pageInfo: {
    hasNextPage: boolean;
    hasPreviousPage: boolean;
    startCursor: string | null;
    endCursor: string | null;
  };
  totalCount: number;
}

const pageSize = 25;

interface PageOptions<T> {
  whole?: boolean;
  /** The list is sorted by this time, then by id. A cursor then holds both, and stays right whatever comes and goes. */
  sortedBy?: { timeOf: (item: T) => string; descending: boolean };
}

/**
 * One page of a sorted list. Without `first` it has 25 entries, or all of them for lists that come whole.
 * A cursor names its record, the next one and the place: it leads on without a gap when records have left the list,
 * as approved ones do.
 */
export function page<T extends { id: string }>(
  items: T[],
  { first, after, last, before }: PagingArguments,
  { whole = false, sortedBy }: PageOptions<T> = {},
): Connection<T> {
  const cursorAt = (index: number) => {
    const item = items[index];
    if (sortedBy && item) return `${sortedBy.timeOf(item)}_${item.id}`;
    return `${index}.${item?.id}.${items[index + 1]?.id ?? ''}`;
  };
  const placeOf = (cursor: string) => {
    if (sortedBy) {
      const [time = '', id = ''] = cursor.split('_');
      const distance = (item: T) =>
        (sortedBy.descending ? -1 : 1) *
        (sortedBy.timeOf(item).localeCompare(time) || item.id.localeCompare(id));
      const found = items.find((item) => distance(item) >= 0);
      return { place: found ? items.indexOf(found) : items.length, gone: !found || distance(found) > 0 };
    }
    const [index, ...ids] = cursor.split('.');
    const [place = -1, next = -1] = ids.map((id) => items.findIndex((item) => item.id === id));
    if (place >= 0) return { place, gone: false };
    return { place: next >= 0 ? next : Number(index) || 0, gone: true };
  };

  let start = 0;
  let end = items.length;
  if (after) {
    const { place, gone } = placeOf(after);
    start = Math.min(gone ? place : place + 1, items.length);
  }
  if (before) end = Math.max(start, Math.min(placeOf(before).place, items.length));
  if (typeof last === 'number') start = Math.max(start, end - Math.max(last, 0));
  const size =
    typeof first === 'number' ? Math.max(first, 0) : whole || typeof last === 'number' ? Infinity : pageSize;
  end = Math.min(end, start + size);

  const nodes = items.slice(start, end);
  return {
    nodes,
    edges: nodes.map((node, index) => ({ node, cursor: cursorAt(start + index) })),
    pageInfo: {
      hasNextPage: end < items.length,
      hasPreviousPage: start > 0,
      startCursor: nodes.length > 0 ? cursorAt(start) : (before ?? after ?? null),
      endCursor: nodes.length > 0 ? cursorAt(end - 1) : (after ?? before ?? null),
    },
    totalCount: items.length,
  };
}
