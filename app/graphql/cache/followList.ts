import type { Reference } from '@apollo/client';
import { type Filter, type Item, judge } from '#/graphql/cache/judge';
import type { AnyKind, AnyTest, Verdict } from '#/graphql/cache/RecordKind';

type Edge = { __typename?: string; cursor?: string; node?: Reference | null };

export type Connection = {
  edges: readonly Edge[];
  totalCount?: number;
  pageInfo?: { hasNextPage?: boolean };
};

/** What has become of one record. `after` is missing when it is gone, `before` when it was not known. */
export type RecordChange = {
  /** As the cache names it: `Shift:12`. */
  key: string;
  before?: Item;
  after?: Item;
  /** The fields that differ. */
  fields: ReadonlySet<string>;
  /** It was made just now, so no list can have held it. */
  isNew?: boolean;
};

type Arguments = { filter?: Filter | null; order?: unknown };

type Cached = {
  /** The time that a field of any listed record holds now. */
  timeOf: (key: string, field: string) => number;
  /** Whether the cache has all of the record that the list selects. One that lacks a field would make all unreadable. */
  isComplete: (key: string) => boolean;
};

export const keyOf = ({ node }: Edge) => node?.__ref ?? '';

/**
 * What a list holds after some records have changed. Where they don't tell, `isUnsure` says that only the server knows.
 */
export function followList(
  kind: AnyKind,
  list: Connection,
  { filter, order }: Arguments,
  changes: readonly RecordChange[],
  { timeOf, isComplete }: Cached,
): { list: Connection; isUnsure: boolean } {
  const asked = judge(kind, filter);
  const sortedBy = order ? undefined : kind.sortedBy;
  const hasMore = list.pageInfo?.hasNextPage ?? false;
  const listed = new Set(list.edges.map(keyOf));
  const left = new Set<string>();
  const joined: string[] = [];
  let difference = 0;
  let isUnsure = false;

  function compare(one: string, other: string): number {
    if (!sortedBy) return kind.isLatestLast ? 1 : -1;
    const [first, second] = [timeOf(one, sortedBy.field), timeOf(other, sortedBy.field)];
    const rank = first - second || one.localeCompare(other);
    return sortedBy.descending ? -rank : rank;
  }

  /** Whether the record's place is after the loaded ones, on a page that is still to come. */
  function isLater(key: string, item: Item): boolean {
    const last = list.edges.at(-1);
    if (!hasMore || !last) return hasMore;
    if (!sortedBy) return true;
    const [own, end] = [Number(item[sortedBy.field]), timeOf(keyOf(last), sortedBy.field)];
    if (own === end) return compare(key, keyOf(last)) > 0;
    return own < end === Boolean(sortedBy.descending);
  }

  /** Whether the server has counted the record among those that aren't loaded. */
  function wasCounted({ key, before, isNew }: RecordChange): Verdict {
    if (!hasMore || isNew) return false;
    return before && isLater(key, before) && asked.holds(before);
  }

  /** What the record doesn't tell is as it was, unless a field has changed on which it depends. */
  const unless =
    (fields: ReadonlySet<string>, verdict: Verdict) =>
    (test: AnyTest): Verdict =>
      test.reads.some((field) => fields.has(field)) ? undefined : verdict;

  function followListed({ key, after, fields }: RecordChange): void {
    const belongs = after ? asked.holds(after, unless(fields, true)) : false;
    isUnsure ||= belongs === undefined;
    if (belongs === false) {
      left.add(key);
      difference--;
    } else if (after && sortedBy && fields.has(sortedBy.field)) {
      left.add(key);
      joined.push(key);
      isUnsure ||= isLater(key, after);
    }
  }

  function followOther(change: RecordChange): void {
    const { key, before, after, fields, isNew } = change;
    const counted = wasCounted(change);
    // The list is known to be without it, though it passes all that the record tells.
    const wasKeptOut = counted === false && !!before && asked.holds(before, () => true) === true;
    const belongs = after ? asked.holds(after, unless(fields, wasKeptOut ? false : undefined)) : false;
    if (counted === undefined || belongs === undefined || (belongs && wasKeptOut)) {
      isUnsure = true;
    } else if (counted && !belongs) {
      difference--;
      // It may as well have been made after the list was loaded.
      isUnsure ||= !sortedBy;
    } else if (belongs && after) {
      if (!counted) difference++;
      if (sortedBy || kind.isLatestLast ? !isLater(key, after) : !counted) joined.push(key);
      isUnsure ||= !sortedBy && !isNew;
    }
  }

  for (const change of changes) {
    const { before, after, fields } = change;
    const isMoved = sortedBy && fields.has(sortedBy.field);
    if (before && after && !isMoved && !asked.reads(fields)) continue;
    if (listed.has(change.key)) followListed(change);
    else followOther(change);
  }

  const readable = joined.filter(isComplete);
  isUnsure ||= readable.length < joined.length;
  if (left.size + readable.length + Math.abs(difference) === 0) return { list, isUnsure };

  const edges = list.edges.filter((edge) => !left.has(keyOf(edge)));
  for (const key of readable) {
    let [start, end] = [0, edges.length];
    while (start < end) {
      const middle = (start + end) >> 1;
      if (compare(key, keyOf(edges[middle] as Edge)) < 0) end = middle;
      else start = middle + 1;
    }
    // Without a cursor the next page joins at the end, wherever the former last record stands now.
    edges.splice(start, 0, { __typename: `${kind.type}Edge`, cursor: '', node: { __ref: key } });
  }
  const { totalCount } = list;
  if (totalCount === undefined) return { list: { ...list, edges }, isUnsure };
  return {
    list: { ...list, edges, totalCount: Math.max(totalCount + difference, edges.length) },
    isUnsure,
  };
}
