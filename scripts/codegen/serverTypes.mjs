/*
 * Turns a GraphQL schema into the text of four TypeScript types that map field or type names to
 * other types. Those are only referred to: a query `shift` with arguments gives `QueryshiftArgs`,
 * which has to be declared where the text ends up.
 */
import { getNamedType, isObjectType } from 'graphql';

/**
 * A schema without this root type gives an empty map.
 */
const keysOf = (type, entryOf) =>
  Object.values(type?.getFields() ?? {})
    .map((field) => `  ${field.name}: ${entryOf(field)};`)
    .join('\n');

/** Writes the arguments of each query, mutation and event by name: the local server's rules are typed by them. */
export function plugin(schema) {
  const argumentsOf = (parent) => (field) =>
    field.args.length > 0 ? `${parent}${field.name}Args` : 'Record<string, never>';
  // Drops the wrappers: `input: ShiftInput!` gives `ShiftInput`.
  const inputOf = ({ args }) =>
    getNamedType(args.find((arg) => arg.name === 'input')?.type)?.name ?? 'unknown';
  const types = Object.values(schema.getTypeMap()).filter(
    (type) => isObjectType(type) && !type.name.startsWith('__'),
  );
  return [
    `export type QueryArguments = {\n${keysOf(schema.getQueryType(), argumentsOf('Query'))}\n};`,
    `export type MutationInputs = {\n${keysOf(schema.getMutationType(), inputOf)}\n};`,
    `export type SubscriptionArguments = {\n${keysOf(schema.getSubscriptionType(), argumentsOf('Subscription'))}\n};`,
    `export type ObjectTypes = {\n${types.map((type) => `  ${type.name}: ${type.name};`).join('\n')}\n};`,
    '',
  ].join('\n\n');
}
