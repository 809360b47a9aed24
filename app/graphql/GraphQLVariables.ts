type Json = { [name: string]: unknown };

/** Absent values are left out, never null: `{filter: undefined}` and `{}` are one cached list. */
function withoutAbsent<Value>(value: Value): Value {
  if (Array.isArray(value)) return value.map(withoutAbsent) as Value;
  if (typeof value !== 'object' || value === null || Object.getPrototypeOf(value) !== Object.prototype) {
    return value;
  }
  const entries = Object.entries(value as Json).filter(([, field]) => field !== undefined);
  return Object.fromEntries(entries.map(([name, field]) => [name, withoutAbsent(field)])) as Value;
}

export const GraphQLVariables = { withoutAbsent };
