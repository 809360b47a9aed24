import type { DocumentNode } from 'graphql';
import { AnsweredLists } from '#/graphql/cache/AnsweredLists';
import { argumentsOf } from '#/graphql/cache/CachedList';
import { followList, keyOf, type RecordChange } from '#/graphql/cache/followList';
import { nodeQuery } from '#/graphql/cache/nodeQuery';
import { RecordChanges, type Stored } from '#/graphql/cache/RecordChanges';
import type { AnyKind } from '#/graphql/cache/RecordKind';
import type { TrackedCache } from '#/graphql/cache/TrackedCache';
import { type Found, type Written, WrittenAnswer } from '#/graphql/cache/WrittenAnswer';

/** Refetches what is shown of a field of the schema. `where` picks by the arguments. */
export type Reload = (field: string, where?: (args: unknown) => boolean) => void;

type Arguments = Parameters<typeof followList>[2];
type Changes = Map<AnyKind, RecordChange[]>;
/** Whether an answer has just told all that this query selects of the record. */
type IsTold = (query: DocumentNode, key: string) => boolean;

/** For lists that come without pages, alone or several together. */
function without(stored: unknown, gone: ReadonlySet<string>): unknown {
  if (Array.isArray(stored)) return stored.filter((one) => !gone.has(one?.__ref));
  if (typeof stored !== 'object' || stored === null) return stored;
  return Object.fromEntries(Object.entries(stored).map(([name, part]) => [name, without(part, gone)]));
}

/** A record of which only a part was read tells no time, and is never older. */
const isOlder = ({ updatedAt: one }: Stored, { updatedAt: other }: Stored) =>
  Date.parse(String(one)) < Date.parse(String(other));

/** Makes the cached lists follow the records that are written into the cache. */
function make(cache: TrackedCache, kinds: readonly AnyKind[], reload: Reload) {
  const readAnswer = WrittenAnswer.makeReader(kinds);
  const lists = AnsweredLists.make(cache, reload);

  function apply(
    kind: AnyKind,
    changes: readonly RecordChange[],
    isMeant: (fieldKey: string) => boolean,
    isTold: IsTold,
  ): void {
    const unsure: string[] = [];
    const gone = new Set(changes.flatMap(({ key, after }) => (after ? [] : key)));
    cache.modify({
      fields: {
        [kind.list](stored, { storeFieldName: fieldKey }) {
          const before = lists.get(fieldKey);
          if (!isMeant(fieldKey)) return stored;
          if (!before) return gone.size > 0 ? without(stored, gone) : stored;
          const { list, isUnsure } = followList(kind, before, argumentsOf<Arguments>(fieldKey), changes, {
            timeOf: (key, field) => Date.parse(String(cache.lookup(key)?.[field])),
            isComplete(key) {
              // Of a list that was saved, and not opened since, nobody knows what it selects.
              const queries = cache.getQueries(fieldKey);
              const isHeld = (query: DocumentNode) => {
                const selection = nodeQuery(query, kind.list);
                return selection !== undefined && cache.holds(selection, key);
              };
              return queries.length > 0 && queries.every((query) => isTold(query, key) || isHeld(query));
            },
          });
          if (isUnsure) unsure.push(fieldKey);
          return list;
        },
      },
    });
    lists.reloadSome(kind, unsure);
  }

  /** Somebody else was faster: what shows such records is read again, and stops offering what can't be done. */
  function reloadAll({ pages, list, otherLists = [] }: AnyKind): void {
    for (const field of [...pages, list, ...otherLists]) reload(field);
  }

  /** A row takes over what its twin tells. */
  function copyTwin({ kind, key, twin }: Found): void {
    const newest = twin && cache.lookup(twin);
    if (!newest) return;
    const fields = RecordChanges.fieldsOf(kind).filter((field) => field in newest);
    cache.modify({
      id: key,
      fields: Object.fromEntries(fields.map((field) => [field, () => newest[field]])),
    });
  }

  /** A newer answer was faster: the record stays as that one told. */
  function restore(key: string, before: Stored): void {
    cache.modify({
      id: key,
      fields: (value, { storeFieldName }) => (storeFieldName in before ? before[storeFieldName] : value),
    });
  }

  /**
   * Called before an answer is written. Gives what is to happen after it. `ownFields` are the fields that the answer is
   * about: its own lists are right as they come.
   */
  function prepare(written: Written, ownFields: readonly string[]): () => void {
    // A page that stays empty is no news the second time.
    const pages = ownFields.filter((fieldKey) => cache.lookup('ROOT_QUERY')?.[fieldKey] !== null);
    const answer = readAnswer(written, pages);
    const records = answer.records.map((found) => ({ found, before: cache.lookup(found.key) }));
    const ownLists = ownFields.flatMap((fieldKey) => {
      const kind = kinds.find((one) => lists.isListOf(one, fieldKey));
      return kind ? { kind, fieldKey, before: lists.get(fieldKey) } : [];
    });
    return () => {
      const listed = new Set(ownLists.flatMap(({ fieldKey }) => lists.get(fieldKey)?.edges.map(keyOf) ?? []));
      const isTold: IsTold = (query, key) => query === written.query && listed.has(key);
      follow(answer, records, ownFields, ownLists, isTold);
    };
  }

  function follow(
    answer: ReturnType<typeof readAnswer>,
    records: readonly { found: Found; before: Stored | undefined }[],
    ownFields: readonly string[],
    ownLists: readonly { kind: AnyKind; fieldKey: string; before: ReturnType<typeof lists.get> }[],
    isTold: IsTold,
  ): void {
    const changes: Changes = new Map();
    const late: Changes = new Map();
    function add(to: Changes, kind: AnyKind, change: RecordChange | undefined): void {
      if (!change) return;
      if (answer.isNews) lists.remember(change.key, !change.after);
      const some = to.get(kind);
      if (some) some.push(change);
      else to.set(kind, [change]);
    }
    for (const { found, before } of records) {
      const { kind, key } = found;
      copyTwin(found);
      const after = cache.lookup(key);
      if (answer.isGone(key)) {
        // A deletion tells of a record that was on a page not loaded yet. Of an empty page nothing may be known.
        const last = before ?? after;
        if (last) add(changes, kind, RecordChanges.gone(kind, key, last));
      } else if (!after || !(before || answer.isResult(key))) {
        // Made along with the result, or only looked at: the server knows what its row shows, and who sees it.
        if (answer.isMutation) reload(kind.list);
      } else if (before && isOlder(after, before)) {
        restore(key, before);
        add(late, kind, RecordChanges.between(kind, key, after, { ...after, ...before }));
      } else {
        const change = RecordChanges.between(kind, key, before, after, answer.isNews);
        add(changes, kind, change && { ...change, isNew: !before && !answer.isNamed(found) });
      }
    }
    for (const [kind, all] of changes) {
      const some = kind.filter ? all : all.filter(({ after }) => !after);
      if (some.length > 0) apply(kind, some, (fieldKey) => !ownFields.includes(fieldKey), isTold);
      const affected = all.flatMap(({ after, before }) => kind.affects?.(after, before) ?? []);
      for (const field of new Set(affected)) reload(field);
    }
    // The lists of a late answer follow what was known already.
    for (const [kind, some] of late) apply(kind, some, (fieldKey) => ownFields.includes(fieldKey), isTold);
    for (const { kind, fieldKey, before } of ownLists) lists.check(kind, fieldKey, before);
    answer.refused.forEach(reloadAll);
  }

  return {
    prepare,
    /** For a notification, and whatever else tells of a change without saying which. */
    reloadAfterNews: (): void => kinds.filter(({ hasNotifications }) => hasNotifications).forEach(reloadAll),
    /** For a change whose answer was lost: it may have been made. */
    reloadShown: (): void => kinds.forEach(reloadAll),
  };
}

export const LiveLists = { make };
