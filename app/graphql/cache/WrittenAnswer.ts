import type { DocumentNode } from 'graphql';
import { argumentsOf } from '#/graphql/cache/CachedList';
import type { AnyKind } from '#/graphql/cache/RecordKind';

type Json = Readonly<Record<string, unknown>>;

/** What is written into the cache: the answer to a query or a mutation, an event, or one record. */
export type Written = { query: DocumentNode; result?: unknown; variables?: unknown; dataId?: string };

/** A record of an answer, by the key that its lists know. `twin` is the key under which the answer brings it. */
export type Found = { kind: AnyKind; key: string; twin?: string };

/** Whether lists follow every change of this kind. For the other kinds they only follow deletions. */
const isFollowed = ({ filter, reads }: AnyKind) => Boolean(filter ?? reads);

type Payload = { result?: unknown; errors?: readonly unknown[] } | null;

/** By every name under which the records of the kinds come. */
const typesOf = (kinds: readonly AnyKind[]) =>
  new Map(kinds.flatMap((kind) => [kind.type, ...(kind.twins ?? [])].map((type) => [type, kind] as const)));

/** Tells what an answer says about records of these kinds, before it is in the cache. */
function makeReader(kinds: readonly AnyKind[]) {
  const types = typesOf(kinds);

  function toFound({ __typename, id }: Json): Found | undefined {
    const kind = id ? types.get(__typename as string) : undefined;
    if (!kind) return undefined;
    const twin = __typename === kind.type ? undefined : `${__typename}:${id}`;
    return { kind, key: `${kind.type}:${id}`, twin };
  }

  /** A `ShiftBatch` itself is in no list: the new records are its shifts. */
  const withBatch = (result: Json): Json[] =>
    toFound(result) ? [result] : (Object.values(result).filter(Array.isArray).flat() as Json[]);

  function collect(value: Json | null, records: Map<string, Found>): void {
    if (!value) return;
    const found = toFound(value);
    if (found && isFollowed(found.kind) && !(found.twin && records.has(found.key)))
      records.set(found.key, found);
    for (const name in value) {
      const part = value[name];
      if (typeof part === 'object') collect(part as Json | null, records);
    }
  }

  /** `pages` are the answer's own fields in the cache, as far as they were not empty before. */
  function findAbsent(result: Json, pages: readonly string[]): Found[] {
    return kinds.flatMap((kind) =>
      kind.pages
        .filter((page) => result[page] === null)
        .flatMap((page) => pages.filter((key) => key.startsWith(`${page}(`)))
        .map((key) => ({ kind, key: `${kind.type}:${argumentsOf<{ id: string }>(key).id}` })),
    );
  }

  return (written: Written, pages: readonly string[]) => {
    const { result, variables, dataId } = written;
    const answer = (result ?? {}) as Json;
    const { input = {} } = (variables ?? {}) as { input?: Json };
    const isMutation = dataId === 'ROOT_MUTATION';
    const payloads = isMutation ? (Object.entries(answer) as [string, Payload][]) : [];
    const records = new Map<string, Found>();
    collect(answer, records);
    const resultsOf = (some: typeof payloads) =>
      some.flatMap(([, payload]) => [payload?.result ?? []].flat() as Json[]);
    const find = (some: readonly Json[]) => some.flatMap((one) => toFound(one ?? {}) ?? []);
    const results = new Set(find(resultsOf(payloads).flatMap(withBatch)).map(({ key }) => key));
    const deleted = find(resultsOf(payloads.filter(([name]) => name.startsWith('destroy'))));
    const gone = new Map([...deleted, ...findAbsent(answer, pages)].map((found) => [found.key, found]));
    const named = (kind: AnyKind) =>
      kind.inputs.flatMap((name) => [input[name] ?? input[`${name}s`] ?? []].flat());
    return {
      /** At any depth, with those that are gone. */
      records: [...new Map([...records, ...gone]).values()],
      /** By a deletion, or since their pages came empty. */
      isGone: (key: string) => gone.has(key),
      isMutation,
      /** Somebody has just changed something, and didn't only look at it. */
      isNews: isMutation || dataId === 'ROOT_SUBSCRIPTION',
      /** What the mutation has made or changed, and not only something that hangs on it. */
      isResult: (key: string) => results.has(key),
      /** The mutation was about this record, so it existed before. */
      isNamed: ({ kind, key }: Found) => named(kind).includes(key.slice(kind.type.length + 1)),
      /** The kinds of records about which a mutation was refused. */
      refused: payloads.some(([, payload]) => payload?.errors?.length)
        ? kinds.filter((kind) => named(kind).length > 0)
        : [],
    };
  };
}

export const WrittenAnswer = { makeReader };
