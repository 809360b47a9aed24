import { Periods } from '#/rules/Periods';

/** Undefined where the record doesn't tell. */
export type Verdict = boolean | undefined;

/** One condition of a list. Only a change of the fields that it reads can change its verdict. */
export type Test<Wanted, Item> = {
  reads: readonly (keyof Item & string)[];
  passes: (wanted: Wanted, record: Item) => Verdict;
};

type Tests<Filter, Item> = {
  readonly [Name in Exclude<keyof Filter, '_or'>]-?: Test<NonNullable<Filter[Name]>, Item>;
};

/** What hangs together with one kind of record: the lists that hold it, and what else a change of it affects. */
export type RecordKind<Item, Filter> = {
  type: string;
  /** Types under which the same record also comes, with the same id. */
  twins?: readonly string[];
  /** The schema's fields for one record, and the one for its lists. */
  pages: readonly string[];
  list: string;
  /** Whatever else names such records. It only changes by being read again, together with the lists. */
  otherLists?: readonly string[];
  /** Notifications tell of changes, which have no events of their own. */
  hasNotifications?: boolean;
  /** How the inputs of mutations name what they change. Several ids stand under the same name with an "s". */
  inputs: readonly string[];
  /**
   * How the server decides about each field of the lists' filter. Without it only the server knows what they hold:
   * deleted records leave them, and the rest is up to the feature.
   */
  filter?: Tests<Filter, Item>;
  /** What the server takes for a field that a filter leaves out. */
  defaults?: Filter;
  /** A condition of every list, where some records are for some people only. */
  seen?: Test<true, Item>;
  /** The lists' order. Without it they stand as they were made, which the records don't tell. */
  sortedBy?: { field: keyof Item & string; descending?: boolean };
  /** Of lists without `sortedBy`: the latest comes last, not first. */
  isLatestLast?: boolean;
  /** Further fields whose change matters to `affects`. */
  reads?: readonly (keyof Item & string)[];
  /** Other fields of the schema that only the server can bring up to date after this change. */
  affects?: (after: Item | undefined, before: Item | undefined) => readonly string[];
};

// biome-ignore lint/suspicious/noExplicitAny: each kind has types of its own
export type AnyKind = RecordKind<any, any>;
// biome-ignore lint/suspicious/noExplicitAny: as above
export type AnyTest = Test<any, any>;

type Named<Name extends string, Value> = { [Field in Name]: Value };

/** An empty list of states restricts nothing. */
const among = <Name extends string>(field: Name): Test<readonly string[], Named<Name, string>> => ({
  reads: [field],
  passes: (wanted, record) => wanted.length === 0 || wanted.includes(record[field]),
});

/** An empty list of ids finds nothing; the text NULL stands for nobody. */
const id = <Name extends string>(
  field: Name,
): Test<readonly string[], Named<Name, { id: string } | null>> => ({
  reads: [field],
  passes: (wanted, record) => wanted.includes(record[field]?.id ?? 'NULL'),
});

/** As `id`, for a field that holds several. */
const ids = <Name extends string>(
  field: Name,
): Test<readonly string[], Named<Name, readonly { id: string }[] | null>> => ({
  reads: [field],
  passes: (wanted, record) => (record[field] ?? []).some((one) => wanted.includes(one.id)),
});

/** For what only the server knows. It can change its verdict when one of these fields changes. */
const untold = <Name extends string>(...reads: Name[]): Test<unknown, Named<Name, unknown>> => ({
  reads,
  passes: () => undefined,
});

type Touches<Item> = (record: Item, from: string | undefined, to: string | undefined) => boolean;

/** The two fields of a filter that ask for a time. */
function touching<Item>(reads: readonly (keyof Item & string)[], touches: Touches<Item>) {
  const fromTime: Test<string, Item> = { reads, passes: (from, record) => touches(record, from, undefined) };
  const toTime: Test<string, Item> = { reads, passes: (to, record) => touches(record, undefined, to) };
  return { fromTime, toTime };
}

/** As `touching`, for what lasts from one field to another, on its own clock. */
const period = <Name extends string>(start: Name, end: Name) =>
  touching<Named<Name, Date> & { timezone: string }>([start, end, 'timezone'], (record, from, to) =>
    Periods.touches({ start: record[start], end: record[end], timezone: record.timezone }, from, to),
  );

const make = <Item, Filter>(kind: RecordKind<Item, Filter>): AnyKind => kind;

/**
 * What hangs together with a feature's records. Each feature has a table in `records.ts`, and
 * `navigation/stacks/allRecords.ts` lists them.
 */
export const RecordKind = { make, among, id, ids, untold, touching, period };
