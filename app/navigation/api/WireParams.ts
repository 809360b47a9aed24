import { GraphQLRecords, type Wire } from '#/graphql/GraphQLRecords';

function writeValue(value: unknown): unknown {
  if (typeof value !== 'object' || value === null || value instanceof Date) return value;
  if (Array.isArray(value)) return value.map(writeValue);
  if ('__typename' in value) return GraphQLRecords.write(value);
  return Object.fromEntries(Object.entries(value).map(([name, field]) => [name, writeValue(field)]));
}

const none = {};

/** The navigation state has to be serialisable, so the records in parameters lie there in wire form, at any depth. */
export const WireParams = {
  write: (params: object | undefined) => writeValue(params) as object | undefined,
  /** The same parameters give the same objects each time, and so does a record that a merge left alone. */
  read: (params: object = none) => GraphQLRecords.read(params as Wire<object>),
};
