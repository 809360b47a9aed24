import { drawing } from '#/platform/drawing';

/** The text of a value in pieces: half a megabyte is put together once, at the end. */
type Pieces = readonly string[];

// Records are never changed in place, so the text of one that was written before is still right.
const known = new WeakMap<object, Pieces>();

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

async function writeList(list: readonly unknown[], rest: Rest): Promise<Pieces> {
  const pieces: string[] = [];
  for (let start = 0; start < list.length; start += step) {
    await rest();
    pieces.push(start ? ',' : '[', JSON.stringify(list.slice(start, start + step)).slice(1, -1));
  }
  return pieces.length > 0 ? [...pieces, ']'] : ['[]'];
}

async function writeRecord(record: object, level: number, rest: Rest): Promise<Pieces> {
  const pieces: string[] = [];
  for (const [name, field] of Object.entries(record)) {
    if (field === undefined) continue;
    pieces.push(
      `${pieces.length > 0 ? ',' : '{'}${JSON.stringify(name)}:`,
      ...(await write(field, level, rest)),
    );
  }
  return pieces.length > 0 ? [...pieces, '}'] : ['{}'];
}

async function write(value: unknown, level: number, rest: Rest): Promise<Pieces> {
  if (typeof value !== 'object' || value === null || value instanceof Date) return [JSON.stringify(value)];
  const before = known.get(value);
  if (before) return before;
  await rest();
  let pieces: Pieces;
  if (Array.isArray(value)) pieces = await writeList(value, rest);
  else if (level === 0) pieces = [JSON.stringify(value)];
  else pieces = await writeRecord(value, level - 1, rest);
  known.set(value, pieces);
  return pieces;
}

/** Like `JSON.stringify`, for records of which only a part has changed since the last time, and in small steps. */
export const RecordJson = {
  stringify: async (value: unknown) => (await write(value, levels, makeRest())).join(''),
};
