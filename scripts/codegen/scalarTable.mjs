import { getNamedType, getNullableType, isListType, isNonNullType, isObjectType, isUnionType } from 'graphql';

/** The scalars that the application holds as something else than what travels, or that it never looks into. */
const converted = new Set(['ISO8601DateTime', 'Minute']);

/**
 * Writes the table by which records are read and written: for each type the fields that hold a converted
 * scalar ("Minute!": a required one) and, as `true`, those that lead to such a field further in.
 */
export function plugin(schema) {
  const types = Object.values(schema.getTypeMap()).filter(
    (type) => isObjectType(type) && !type.name.startsWith('__'),
  );
  const converting = new Set();
  const leadsIn = (type) =>
    isUnionType(type) ? type.getTypes().some((member) => converting.has(member)) : converting.has(type);
  const entryOf = ({ type }) => {
    const named = getNamedType(type);
    if (!converted.has(named.name)) return leadsIn(named) ? true : undefined;
    const item = isListType(getNullableType(type)) ? getNullableType(type).ofType : type;
    return named.name + (isNonNullType(item) ? '!' : '');
  };

  for (let size = -1; size !== converting.size; ) {
    size = converting.size;
    for (const type of types) {
      if (Object.values(type.getFields()).some((field) => entryOf(field))) converting.add(type);
    }
  }

  const table = {};
  for (const type of types) {
    if (!converting.has(type)) continue;
    const fields = Object.values(type.getFields()).map((field) => [field.name, entryOf(field)]);
    table[type.name] = Object.fromEntries(fields.filter(([, entry]) => entry));
  }
  return [
    "export type ScalarEntry = 'ISO8601DateTime' | 'ISO8601DateTime!' | 'Minute' | 'Minute!' | true;",
    '',
    `export const scalars: Record<string, Record<string, ScalarEntry>> = ${JSON.stringify(table, null, 2)};`,
    '',
  ].join('\n');
}
