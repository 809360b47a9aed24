import { GraphQLScalars } from '#/graphql/GraphQLScalars';
import { type ScalarEntry, scalars } from '#/graphql/scalars.generated';

declare const record: unique symbol;

/**
 * A record as the server sends it: the form that the cache, a saved state and route parameters hold. It can only
 * be handed on, or read.
 */
export type Wire<Record> = { readonly [record]: Record };

type Json = { [field: string]: unknown };

/** What was read before, so that whatever the cache left alone is the same record again. */
const known = new WeakMap<object, unknown>();

function read<Record>(wire: Wire<Record>): Record;
function read<Record>(wire: Wire<Record> | undefined): Record | undefined;
function read(wire: unknown): unknown {
  return readValue(wire);
}

function readValue(value: unknown): unknown {
  if (typeof value !== 'object' || value === null) return value;
  const before = known.get(value);
  if (before !== undefined) return before;
  const result = Array.isArray(value) ? readList(value) : readObject(value as Json);
  // What holds nothing to convert is its own record.
  if (result !== value) known.set(value, result);
  return result;
}

function readList(list: unknown[]): unknown[] {
  let result = list;
  for (let index = 0; index < list.length; index++) {
    const item = readValue(list[index]);
    if (item === list[index]) continue;
    if (result === list) result = list.slice();
    result[index] = item;
  }
  return result;
}

function readObject(json: Json): Json {
  const type = json.__typename;
  // Only the answer itself has no type name: every field of it can hold records.
  if (typeof type !== 'string') return readFields(json, Object.keys(json), () => true);
  const fields = fieldsOf(type);
  return fields ? readFields(json, fields.names, (name) => fields.entries[name]) : json;
}

function readFields(json: Json, names: string[], entryOf: (name: string) => ScalarEntry | undefined): Json {
  let result = json;
  for (const name of names) {
    const value = json[name];
    if (value === undefined) continue;
    const field = readField(entryOf(name), value);
    if (field === value) continue;
    if (result === json) result = { ...json };
    result[name] = field;
  }
  return result;
}

function readField(entry: ScalarEntry | undefined, value: unknown): unknown {
  if (entry === true) return readValue(value);
  if (Array.isArray(value)) return value.map((item) => readField(entry, item));
  switch (entry) {
    case 'ISO8601DateTime':
      return value === null ? null : GraphQLScalars.ISO8601DateTime.parse(value);
    case 'ISO8601DateTime!':
      return GraphQLScalars.ISO8601DateTime.parse(value);
    case 'Minute':
      return value === null ? null : GraphQLScalars.Minute.parse(value);
    case 'Minute!':
      return GraphQLScalars.Minute.parse(value);
    default:
      return value;
  }
}

type Fields = { names: string[]; entries: { [name: string]: ScalarEntry } };
const fieldsOfType = new Map<string, Fields | undefined>();

function fieldsOf(type: string): Fields | undefined {
  if (!fieldsOfType.has(type)) {
    const entries = Object.hasOwn(scalars, type) ? scalars[type] : undefined;
    fieldsOfType.set(type, entries && { names: Object.keys(entries), entries });
  }
  return fieldsOfType.get(type);
}

/** The exact inverse of `read`, with null for what is absent. */
function write<Record>(value: Record): Wire<Record> {
  return writeValue(value) as Wire<Record>;
}

function writeValue(value: unknown): unknown {
  if (value === undefined) return null;
  if (typeof value !== 'object' || value === null) return value;
  if (value instanceof Date) return GraphQLScalars.ISO8601DateTime.serialize(value);
  if (Array.isArray(value)) return value.map(writeValue);
  return Object.fromEntries(Object.entries(value).map(([name, field]) => [name, writeValue(field)]));
}

export const GraphQLRecords = { read, write };
