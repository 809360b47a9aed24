// Records are never changed in place, so the text of one that was written before is still right.
const texts = new WeakMap<object, string>();

// Down to the fields of the store's slices. One by one the records of a list would take longer.
const levels = 2;

function write(value: unknown, level: number): string | undefined {
  if (typeof value !== 'object' || value === null || value instanceof Date) return JSON.stringify(value);
  const known = texts.get(value);
  if (known !== undefined) return known;
  const text = level === 0 ? JSON.stringify(value) : writeParts(value, level - 1);
  texts.set(value, text);
  return text;
}

function writeParts(value: object, level: number): string {
  if (Array.isArray(value)) return `[${value.map((item) => write(item, level) ?? 'null').join()}]`;
  const fields: string[] = [];
  for (const [name, field] of Object.entries(value)) {
    const text = write(field, level);
    if (text !== undefined) fields.push(`${JSON.stringify(name)}:${text}`);
  }
  return `{${fields.join()}}`;
}

/** Like `JSON.stringify`, for records of which only a part has changed since the last time. */
export const RecordJson = { stringify: (value: unknown) => write(value, levels) ?? 'null' };
