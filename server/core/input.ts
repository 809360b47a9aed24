import {
  type GraphQLArgument,
  GraphQLID,
  type GraphQLInputField,
  type GraphQLInputType,
  type GraphQLOutputType,
  getNamedType,
  getNullableType,
  isInputObjectType,
  isListType,
  isNonNullType,
  isObjectType,
} from 'graphql';
import { ZonedTime } from '#/core/time/ZonedTime';
import { refuse } from './refusal';

type Values = Record<string, unknown>;
type Field = GraphQLArgument | GraphQLInputField;

const longestText = 50_000;
const longestJson = 500_000;
const longestList = 5000;
const longestYears = 10;
const deepest = 50;

/** What a number may be: by the name of its field, else by its type. */
const ranges: Record<string, [least: number, most: number]> = {
  geoLat: [-90, 90],
  geoLong: [-180, 180],
  weekStartsOn: [0, 6],
  Minute: [0, 366 * 24 * 60],
  Int: [0, 1_000_000],
  Float: [0, 1_000_000_000],
};

const invalid = (name: string, problem: string) => refuse('invalid', `“${name}” ${problem}`, name);

const isTooDeep = (value: unknown, depth = 0): boolean =>
  typeof value === 'object' &&
  value !== null &&
  (depth > deepest || Object.values(value).some((entry) => isTooDeep(entry, depth + 1)));

function readValue(type: GraphQLInputType, name: string, value: unknown): unknown {
  const inner = getNullableType(type);
  if (value === null) return value;
  if (isInputObjectType(inner)) return readFields(Object.values(inner.getFields()), value as Values);
  if (isListType(inner) && Array.isArray(value)) {
    if (value.length > longestList) throw invalid(name, `has more than ${longestList} entries`);
    return value.map((entry) => readValue(inner.ofType, name, entry));
  }
  if (String(inner) === 'JSON') {
    if (JSON.stringify(value).length > longestJson) throw invalid(name, 'is too long');
  } else if (typeof value === 'string') {
    if (value.length > longestText) throw invalid(name, `is longer than ${longestText} characters`);
    if (name === 'timezone' && value && !ZonedTime.isZone(value)) {
      throw refuse('invalid', `There is no time zone ${value}`, name);
    }
  } else if (typeof value === 'number') {
    const [least, most] = ranges[name] ?? ranges[String(inner)] ?? [0, 0];
    if (!(value >= least && value <= most)) throw invalid(name, `must lie between ${least} and ${most}`);
  }
  return value;
}

/** The field of a record, or of its settings, that an input's field sets: `scheduleId` sets `schedule`. */
function fieldSetBy(name: string, record: GraphQLOutputType | undefined): GraphQLOutputType | undefined {
  const type = getNamedType(record);
  if (!isObjectType(type)) return undefined;
  const fields = type.getFields();
  return (fields[name] ?? fields[name.replace(/Id$/, '')])?.type ?? fieldSetBy(name, fields.settings?.type);
}

function checkPeriod({ from, to, startTime = from, endTime = to }: Values): void {
  const years = (Date.parse(String(endTime)) - Date.parse(String(startTime))) / (366 * 24 * 60 * 60_000);
  if (years > longestYears)
    throw invalid(to ? 'to' : 'endTime', `is more than ${longestYears} years after the start`);
}

function readFields(fields: readonly Field[], values: Values, record?: GraphQLOutputType): Values {
  const read: Values = {};
  for (const { name, type } of fields) {
    const value = values[name];
    if (value === undefined) continue;
    // The text "NULL" clears a reference. Other texts can be anything that people write.
    if (value === null || (value === 'NULL' && type === GraphQLID)) {
      const target = fieldSetBy(name, record);
      if (isNonNullType(target)) throw invalid(name, 'can’t be empty');
      // Where null clears nothing, it says as much as an absent field.
      if (target || type === GraphQLID) read[name] = null;
    } else read[name] = readValue(type, name, value);
  }
  checkPeriod(read);
  return read;
}

/**
 * Arguments or an input as rules may rely on them; anything else is refused. `record` is the type of what the input
 * changes, which tells what can't be empty.
 */
export function readInput(fields: readonly Field[], values: Values, record?: GraphQLOutputType): Values {
  if (isTooDeep(values)) throw refuse('invalid', 'The input is nested too deeply');
  return readFields(fields, values, record);
}
