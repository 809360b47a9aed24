/*
 * Holds `GraphQLRecords.read` and `write` to their promise of being inverse. The first test runs
 * each exported fragment against the server's schema, extended with a root field for every object
 * type, and fills the answer with values made from the field types alone. It reads that answer,
 * writes it back and compares. The other tests use handwritten records for what a schema-true
 * answer can't show: unknown or unusable values, and which objects keep their identity.
 */
import { TZDate } from '@date-fns/tz';
import {
  type DocumentNode,
  execute,
  extendSchema,
  type FragmentDefinitionNode,
  type GraphQLOutputType,
  isEnumType,
  isListType,
  isNonNullType,
  isObjectType,
  isScalarType,
  isUnionType,
  parse,
} from 'graphql';
import * as Fragments from '#/graphql/Fragments';
import { GraphQLRecords, type Wire } from '#/graphql/GraphQLRecords';
import { GraphQLScalars } from '#/graphql/GraphQLScalars';
import { readSchema } from '#server/core/schema';

/**
 * Written just as `toISOString` writes, milliseconds and Z included, or the round trip would give
 * a different text.
 */
const instant = '2024-03-05T01:00:00.123Z';
/** Looks like a record on purpose: whatever a JSON field holds must come through untouched. */
const json = { __typename: 'Shift', startTime: instant, breakDuration: 1.5, nothing: null };

const described = readSchema();
const objectTypes = Object.values(described.getTypeMap()).filter(isObjectType);
/** The server's schema with a way into every type. */
const schema = extendSchema(
  described,
  parse(`extend type Query { ${objectTypes.map(({ name }) => `any${name}: ${name}!`).join(' ')} }`),
);

/** A value of the type: everything there, or everything absent that may be. */
function makeValue(type: GraphQLOutputType, full: boolean, member: number): unknown {
  // Null is not allowed here, so the inner value is made in full; the least that a list may be is
  // empty.
  if (isNonNullType(type)) {
    const value = makeValue(type.ofType, true, member);
    return isListType(type.ofType) && !full ? [] : value;
  }
  if (!full) return null;
  // The index becomes the member, so a list over a union of two types holds the first, the second
  // and the first again.
  if (isListType(type)) return [0, 1, 2].map((index) => makeValue(type.ofType, full, index));
  // `execute` tells by `__typename` which type of the union it has.
  if (isUnionType(type)) {
    const types = type.getTypes();
    return { __typename: types[member % types.length]?.name };
  }
  // An enum with two values has none at 2 and falls back to its first.
  if (isEnumType(type)) return type.getValues().at(member)?.name ?? type.getValues()[0]?.name;
  // An object can stay empty: the field resolver makes each of its fields when `execute` gets
  // there.
  if (!isScalarType(type)) return {};
  const values: { [name: string]: unknown } = {
    ISO8601DateTime: instant,
    Minute: 90,
    Int: 3,
    Float: 10.5,
    Boolean: true,
    JSON: json,
  };
  return values[type.name] ?? `${type.name} ${member}`;
}

/** What the server would answer for the fragment. */
async function answer(fragment: DocumentNode, full: boolean, member: number) {
  // A fragment's own definition comes first, before those that it spreads.
  const [{ name, typeCondition }] = fragment.definitions as readonly [FragmentDefinitionNode];
  const field = `any${typeCondition.name.value}`;
  const operation = parse(`query { ${field} { ...${name.value} } }`);
  const document = { ...operation, definitions: [...operation.definitions, ...fragment.definitions] };
  const { data, errors } = await execute({
    schema,
    document,
    // Only the root field has no `prev`. It has to be an object even in the sparse answer, or
    // there would be no fields to look at.
    fieldResolver: (_source, _args, _context, { returnType, path }) =>
      path.prev ? makeValue(returnType, full, member) : {},
  });
  expect(errors).toBeUndefined();
  return { document, wire: JSON.parse(JSON.stringify(data))[field] as Wire<{ [field: string]: unknown }> };
}

/** Every value of a record, but for those inside JSON fields. */
function valuesOf(value: unknown): unknown[] {
  // The key `nothing` marks the JSON sample, whose date text rightly stays text.
  if (typeof value !== 'object' || value === null || value instanceof Date || 'nothing' in value)
    return [value];
  return Object.values(value).flatMap(valuesOf);
}

test('every fragment comes back as it was', async () => {
  for (const [name, fragment] of Object.entries<object>(Fragments)) {
    // Functions are exported beside the fragments.
    if (!('kind' in fragment)) continue;
    for (const [full, member] of [
      [true, 0],
      [true, 1],
      [true, 2],
      [false, 0],
    ] as const) {
      const { document, wire } = await answer(fragment as DocumentNode, full, member);
      const record = GraphQLRecords.read(wire);

      // The name is the key on both sides so that a failure tells which fragment it was.
      expect({ [name]: GraphQLRecords.write(record) }).toEqual({ [name]: wire });
      expect({ [name]: Object.keys(record) }).toEqual({ [name]: Object.keys(wire) });
      // A date text left over means that a date field was not converted.
      expect({ [name]: valuesOf(record) }).not.toEqual({ [name]: expect.arrayContaining([instant]) });

      const defined = document.definitions.map(
        (definition) => (definition as FragmentDefinitionNode).name?.value,
      );
      // The query has no name and counts once, as undefined.
      expect({ [name]: new Set(defined).size }).toEqual({ [name]: defined.length });
    }
  }
});

const readAny = (wire: unknown) => GraphQLRecords.read(wire as Wire<Record<string, unknown>>);

test('a record holds what this version does not know yet, and nothing unusable', () => {
  // What can't be read as a date becomes now, so now has to stand still.
  jest.useFakeTimers({ now: new Date(instant) });
  const unknownMember = { __typename: 'Holiday', from: instant };
  const wire = {
    __typename: 'Timesheet',
    state: 'CANCELED',
    referenceObject: unknownMember,
    totalDuration: 90.7,
    from: '2024-03-05T08:00:00+07:00',
    to: null,
    draftAt: 'yesterday',
    submittedAt: null,
  };
  const record = readAny(wire);
  expect(record).toEqual({
    ...wire,
    totalDuration: 90,
    from: new Date('2024-03-05T01:00:00.000Z'),
    to: new Date(instant),
    draftAt: new Date(instant),
  });
  // A type without an entry is handed through as the same object, its date text unread.
  expect(record.referenceObject).toBe(unknownMember);
  // The instant survives but not its offset: 08:00+07:00 comes back as 01:00Z.
  expect(GraphQLRecords.write({ ...record, note: undefined })).toEqual({
    ...wire,
    totalDuration: 90,
    from: '2024-03-05T01:00:00.000Z',
    to: instant,
    draftAt: instant,
    note: null,
  });
  jest.useRealTimers();

  const { Minute, ISO8601DateTime } = GraphQLScalars;
  // Fractions are cut toward zero, and 2 ** 32 + 5 wraps round to 5.
  expect([90.7, -1.5, 2 ** 32 + 5, '90', null, true].map(Minute.parse)).toEqual([90, -1, 5, 0, 0, 0]);
  expect(ISO8601DateTime.serialize(new TZDate(instant, 'Asia/Tokyo'))).toBe(instant);
});

test('what the cache left alone is the same record again', () => {
  const [first, second] = [1, 2].map((id) => ({ __typename: 'Shift', id, startTime: instant }));
  const before = readAny({ shifts: [first, second] });
  // Records are remembered by object, so the copy is read anew although its content is equal.
  const after = readAny({ shifts: [{ ...first }, second] });
  expect(after.shifts).toEqual(before.shifts);
  expect((after.shifts as unknown[])[0]).not.toBe((before.shifts as unknown[])[0]);
  expect((after.shifts as unknown[])[1]).toBe((before.shifts as unknown[])[1]);
});
