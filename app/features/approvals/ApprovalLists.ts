// biome-ignore-all lint/correctness/noComponentHookFactories: made once, when the feature's module loads
import { useApolloClient } from '@apollo/client/react';
import { useMemo } from 'react';
import { ShiftLists } from '#/features/shifts/ShiftLists';
import { CachedList, type LoadedList } from '#/graphql/cache/CachedList';

type Approvable = { __typename: string; id: string; state: string; from: Date; to: Date; timezone: string };
type Days = { fromTime?: string | null; toTime?: string | null };

/** Undefined where the record doesn't tell. */
type Verdict = boolean | undefined;

type Config<Item, Filter> = {
  field: 'timesheets' | 'leaveRequests';
  /** A verdict for each field of the filter but the days: `hasState(…)`, `hasId(…)`. */
  tests: (filter: Filter, record: Item) => Verdict[];
  /** The server lists the latest start first, or the latest made. */
  newestFirst: 'from' | 'created';
};

type Change<Item> = { kind: 'created' | 'moved' | 'edited' | 'deleted'; record: Item; before?: Item };

const hasState = (wanted: readonly string[] | null | undefined, state: string) =>
  !wanted?.length || wanted.includes(state);

/** `record` is null for none, and undefined when it isn't known. */
const hasId = (
  wanted: readonly string[] | null | undefined,
  record: { id: string } | null | undefined,
): Verdict => !wanted || (record === undefined ? undefined : wanted.includes(record?.id ?? 'NULL'));

function make<Item extends Approvable, Filter extends Days>({
  field,
  tests,
  newestFirst,
}: Config<Item, Filter>) {
  type Arguments = { filter?: Filter };

  function matches({ filter }: Arguments, record: Item): Verdict {
    if (!filter) return true;
    const period = { startTime: record.from, endTime: record.to, timezone: record.timezone };
    const verdicts = [...tests(filter, record), ShiftLists.touches(period, filter.fromTime, filter.toTime)];
    return !verdicts.includes(false) && (verdicts.includes(undefined) ? undefined : true);
  }

  /** What one list holds after the changes, and whether only the server can say for sure. */
  function follow({ args, ids: loaded, hasNextPage, read }: LoadedList<Arguments>, changes: Change<Item>[]) {
    const ids = [...loaded];
    let difference = 0;
    let isUnsure = false;

    /** Its index among the other loaded records; undefined for a later page, or an order that records don't tell. */
    function placeOf({ id, from }: Item): number | undefined {
      if (newestFirst === 'created') return undefined;
      const start = from.toISOString();
      const index = ids.findIndex(
        (other) => (start.localeCompare(read(other, 'from')) || id.localeCompare(other)) > 0,
      );
      if (index >= 0) return index;
      return hasNextPage ? undefined : ids.length;
    }

    function put(record: Item, place: number | undefined, fallback: number | undefined) {
      const index = place ?? fallback;
      if (index !== undefined) ids.splice(index, 0, record.id);
      isUnsure ||= place === undefined;
    }

    for (const { kind, record, before } of changes) {
      const belongs = kind !== 'deleted' && matches(args, record);
      const index = ids.indexOf(record.id);
      if (index >= 0) {
        const hasNewStart =
          kind === 'edited' && newestFirst === 'from' && +record.from !== +(before?.from ?? 0);
        if (belongs === false || hasNewStart) ids.splice(index, 1);
        if (belongs === false) difference--;
        else if (hasNewStart) put(record, placeOf(record), ids.length);
        isUnsure ||= belongs === undefined && kind === 'edited';
        continue;
      }
      // Only a later page can have held it. A list that was loaded without it hasn't counted it either.
      const wasCounted = !!before && hasNextPage && placeOf(before) === undefined && matches(args, before);
      if (belongs === false) {
        difference -= Number(wasCounted === true);
        // It may as well have been made after the list was loaded, and opened from a notification.
        isUnsure ||= wasCounted === true && newestFirst === 'created';
      } else if (kind === 'moved' && wasCounted !== false) continue;
      else if (belongs === undefined) isUnsure = true;
      else {
        difference += Number(!wasCounted);
        if (newestFirst === 'from') put(record, placeOf(record), undefined);
        else put(record, kind === 'created' ? 0 : undefined, wasCounted ? undefined : 0);
      }
      isUnsure ||= kind === 'edited' && !before && hasNextPage;
    }
    const isSame =
      difference === 0 && ids.length === loaded.length && ids.every((id, at) => id === loaded[at]);
    return { changed: isSame ? undefined : { ids, difference }, isUnsure };
  }

  function useLists() {
    const client = useApolloClient();
    return useMemo(() => {
      function apply(changes: Change<Item>[]) {
        if (!changes[0]) return;
        const unsure = new Set<string>();
        CachedList.edit<Arguments>(client.cache, field, changes[0].record.__typename, (list) => {
          const { changed, isUnsure } = follow(list, changes);
          if (isUnsure) unsure.add(JSON.stringify(list.args));
          return changed;
        });
        if (unsure.size > 0) CachedList.reload(client, field, (args) => unsure.has(JSON.stringify(args)));
      }
      return {
        created: (record: Item) => apply([{ kind: 'created', record }]),
        /** Nothing but the state has changed, which was `state`. */
        moved: (records: readonly Item[], state: Item['state']) =>
          apply(records.map((record) => ({ kind: 'moved', record, before: { ...record, state } }))),
        /** Anything may have changed. `before` is what the cache held when the change was sent. */
        edited: (record: Item, before: Item | undefined) => apply([{ kind: 'edited', record, before }]),
        deleted: (record: Item) => apply([{ kind: 'deleted', record, before: record }]),
        /** For records that the server has made or removed along the way. */
        reload: () => CachedList.reload(client, field),
      };
    }, [client]);
  }

  return { use: useLists };
}

/**
 * Keeps every cached list of timesheets or of leave right, under any filter and with its `totalCount`, from the `update`
 * of a mutation. A list about which the record doesn't tell enough is refetched.
 */
export const ApprovalLists = { make, hasState, hasId };
