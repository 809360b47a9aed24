import type { Reference } from '@apollo/client';
import type { RecordChange } from '#/graphql/cache/followList';
import type { Item } from '#/graphql/cache/judge';
import type { AnyKind, AnyTest } from '#/graphql/cache/RecordKind';
import { GraphQLRecords, type Wire } from '#/graphql/GraphQLRecords';

export type Stored = Readonly<Record<string, unknown>>;

const fieldsOfKinds = new WeakMap<AnyKind, readonly string[]>();

/** The fields on which the lists of a kind depend. */
function fieldsOf(kind: AnyKind): readonly string[] {
  const tests = [...Object.values(kind.filter ?? {}), kind.seen] as (AnyTest | undefined)[];
  const fields = fieldsOfKinds.get(kind) ?? [
    ...new Set([
      ...tests.flatMap((test) => test?.reads ?? []),
      ...(kind.sortedBy ? [kind.sortedBy.field] : []),
      ...(kind.reads ?? []),
    ]),
  ];
  fieldsOfKinds.set(kind, fields);
  return fields;
}

function toRecord(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(toRecord);
  const key = (value as Reference | null | undefined)?.__ref;
  if (!key) return value;
  const [type, id] = [key.slice(0, key.indexOf(':')), key.slice(key.indexOf(':') + 1)];
  return { __typename: type, id };
}

const itemOf = (kind: AnyKind, stored: Stored): Item =>
  GraphQLRecords.read({
    __typename: kind.type,
    ...Object.fromEntries(fieldsOf(kind).map((field) => [field, toRecord(stored[field])])),
  } as unknown as Wire<Item>);

/**
 * Nothing when no list depends on what has changed. What was only learned now has not changed, unless it is the news of a
 * change.
 */
function between(
  kind: AnyKind,
  key: string,
  before: Stored | undefined,
  after: Stored,
  isNews = false,
): RecordChange | undefined {
  if (!before) return { key, after: itemOf(kind, after), fields: new Set(fieldsOf(kind)) };
  if (before === after) return undefined;
  const fields = fieldsOf(kind).filter(
    // What is equal to the value before stays that value.
    (field) => (isNews || before[field] !== undefined) && before[field] !== after[field],
  );
  if (fields.length === 0) return undefined;
  return {
    key,
    before: itemOf(kind, { ...after, ...before }),
    after: itemOf(kind, after),
    fields: new Set(fields),
  };
}

const gone = (kind: AnyKind, key: string, before: Stored): RecordChange => ({
  key,
  before: itemOf(kind, before),
  fields: new Set(fieldsOf(kind)),
});

export const RecordChanges = { fieldsOf, itemOf, between, gone };
