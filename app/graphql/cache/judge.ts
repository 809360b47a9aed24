import type { AnyKind, AnyTest, Verdict } from '#/graphql/cache/RecordKind';

export type Item = Readonly<Record<string, unknown>>;
export type Filter = Readonly<Record<string, unknown>> & { _or?: readonly Filter[] | null };

/** One condition of a filter with what it asks for. */
type Condition = { test: AnyTest; wanted: unknown };

const untold: AnyTest = { reads: [], passes: () => undefined };

const isGiven = (value: unknown) => value !== undefined && value !== null;

/** The first verdict that decides is the last that is asked for: some are expensive. */
function join<Value>(values: readonly Value[], deciding: boolean, judge: (value: Value) => Verdict): Verdict {
  let isUnsure = false;
  for (const value of values) {
    const verdict = judge(value);
    if (verdict === deciding) return deciding;
    isUnsure ||= verdict === undefined;
  }
  return isUnsure ? undefined : !deciding;
}

/** The conditions of a filter: a record has to pass all of one row. */
function rowsOf(kind: AnyKind, { _or, ...own }: Filter): Condition[][] {
  const given = Object.entries(own).filter(([, wanted]) => isGiven(wanted));
  const rows = (_or ?? []).flatMap((alternative) => rowsOf(kind, alternative));
  if (given.length === 0 && rows.length > 0) return rows;
  const row = Object.entries({ ...kind.defaults, ...Object.fromEntries(given) }).map(([name, wanted]) => ({
    test: (kind.filter?.[name] as AnyTest | undefined) ?? untold,
    wanted,
  }));
  return [...rows, kind.seen ? [...row, { test: kind.seen as AnyTest, wanted: true }] : row];
}

/** What a list asks of its records. */
export function judge(kind: AnyKind, filter: Filter | null | undefined) {
  const rows = rowsOf(kind, filter ?? {});
  return {
    /** Whether the list would hold the record. `assume` decides about what the record doesn't tell. */
    holds: (item: Item, assume: (test: AnyTest) => Verdict = () => undefined): Verdict =>
      join(rows, true, (row) =>
        join(row, false, ({ test, wanted }) => {
          const isTold = test.reads.every((field) => item[field] !== undefined);
          return (isTold ? test.passes(wanted, item) : undefined) ?? assume(test);
        }),
      ),
    /** Whether a change of these fields can matter to the list. */
    reads: (fields: ReadonlySet<string>): boolean =>
      rows.some((row) => row.some(({ test }) => test.reads.some((field) => fields.has(field)))),
  };
}
