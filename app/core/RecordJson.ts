import { drawing } from '#/platform/drawing';

// Records are never changed in place, so the text of one that was written before is still right.
const texts = new WeakMap<object, string>();

// Down to the fields of the store's slices. One by one the records of a list would take longer.
const levels = 2;

/** So many records of a list take a millisecond or two. */
const step = 200;

/** Between two steps: gives way to the screen when the work has gone on for some milliseconds. */
type Rest = () => Promise<void>;

function makeRest(): Rest {
  let start = performance.now();
  return async () => {
    if (performance.now() - start < 4) return;
    await drawing.next();
    start = performance.now();
  };
}

async function write(value: unknown, level: number, rest: Rest): Promise<string | undefined> {
  if (typeof value !== 'object' || value === null || value instanceof Date) return JSON.stringify(value);
  const known = texts.get(value);
  if (known !== undefined) return known;
  await rest();
  const text = await writeParts(value, level, rest);
  texts.set(value, text);
  return text;
}

async function writeParts(value: object, level: number, rest: Rest): Promise<string> {
  const parts: string[] = [];
  if (Array.isArray(value)) {
    for (let start = 0; start < value.length; start += step) {
      parts.push(JSON.stringify(value.slice(start, start + step)).slice(1, -1));
      await rest();
    }
    return `[${parts.join()}]`;
  }
  if (level === 0) return JSON.stringify(value);
  for (const [name, field] of Object.entries(value)) {
    const text = await write(field, level - 1, rest);
    if (text !== undefined) parts.push(`${JSON.stringify(name)}:${text}`);
  }
  return `{${parts.join()}}`;
}

/** Like `JSON.stringify`, for records of which only a part has changed since the last time, and in small steps. */
export const RecordJson = { stringify: async (value: unknown) => (await write(value, levels, makeRest())) ?? 'null' };
