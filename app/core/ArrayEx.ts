/*
 * Helpers for lists that leave their input untouched: they answer with a new array, or with a
 * number or a text in the case of `compare` and `toString`. `groupBy` puts its groups in the order
 * that `compare` defines, and `addOrReplace` hands its replacing to `replace`. Only `toString`
 * needs the translations.
 */
import { type TextKey, t } from '#/i18n/I18n';

/** Separators get their position in the result, as a key that is theirs alone. */
function intersperseBy<T>(items: readonly T[], separatorFor: (position: number) => T): T[] {
  // No separator precedes the first item. Three items a, b, c get separators for positions 1 and
  // 3: a, s1, b, s3, c.
  return items.flatMap((item, index) => (index ? [separatorFor(2 * index - 1), item] : [item]));
}

type Key = number | boolean | string | Date | null | undefined;

/** Numbers by value, false before true, texts by their code units, dates by time. What is absent comes first. */
function compare(a: Key, b: Key): number {
  const [first, second] = [a, b].map((key) => (key instanceof Date ? key.getTime() : key));
  if (first === second) return 0;
  if (first == null || second == null) return first == null ? -1 : 1;
  return first < second ? -1 : 1;
}

function groupBy<T, K extends Key>(items: readonly T[], keyOf: (item: T) => K): [K, T[]][] {
  const groups = new Map<unknown, [K, T[]]>();
  for (const item of items) {
    const key = keyOf(item);
    // A `Map` tells objects apart by reference, so two `Date`s of the same moment would otherwise
    // open two groups.
    const identity = key instanceof Date ? key.getTime() : key;
    const group = groups.get(identity);
    if (group) group[1].push(item);
    else groups.set(identity, [key, [item]]);
  }
  return [...groups.values()].sort(([a], [b]) => compare(a, b));
}

function replace<T>(items: readonly T[], test: (item: T) => boolean, change: (item: T) => T): T[] {
  return items.map((item) => (test(item) ? change(item) : item));
}

function addOrReplace<T>(
  items: readonly T[],
  test: (item: T) => boolean,
  added: T,
  change: (item: T) => T,
): T[] {
  // `change` reaches every item that passes the test; `added` is used only when none does, and
  // goes to the end.
  return items.some(test) ? replace(items, test, change) : [...items, added];
}

function replaceAt<T>(items: readonly T[], index: number, element: T): T[] {
  return items.map((item, position) => (position === index ? element : item));
}

function chunk<T>(items: readonly T[], size: number): T[][] {
  const groups: T[][] = [];
  for (const item of items) {
    const last = groups.at(-1);
    // A full group starts the next one: five items by 2 give groups of 2, 2 and 1.
    if (last && last.length !== size) last.push(item);
    else groups.push([item]);
  }
  return groups;
}

type MoreKey = Extract<TextKey, 'employeeWithCount' | 'personWithCount' | 'scheduleWithCount'>;

/** "A, B and C"; shortened, "A, B, C and 2 employees". */
function list(texts: readonly string[], shortened: boolean, moreKey: MoreKey, fallback: string): string {
  const [first, second, third] = texts;
  const and = t('and');
  switch (texts.length) {
    case 0:
      return fallback;
    case 1:
      return `${first}`;
    case 2:
      return `${first} ${and} ${second}`;
    case 3:
      return `${first}, ${second} ${and} ${third}`;
  }
  if (!shortened) return `${texts.slice(0, -1).join(', ')}, ${and} ${texts.at(-1)}`;
  // Three names stay, the rest are counted: five texts end in a count of 2. Up to three texts
  // never get here, shortened or not.
  return `${first}, ${second}, ${third} ${and} ${t(moreKey, { count: texts.length - 3 })}`;
}

export const ArrayEx = {
  compare,
  intersperseBy,
  groupBy,
  replace,
  addOrReplace,
  replaceAt,
  chunk,
  toString: list,
};
