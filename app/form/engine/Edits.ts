import isEqual from 'fast-deep-equal';

type Values = { readonly [field: string]: unknown };

/** Tells which entry is which, so that two people can change one list. */
type Identify<Entry> = (entry: Entry, index: number, list: readonly Entry[]) => unknown;

export type EditRules<Fields> = {
  /**
   * The lists to which several people add. A change of any other field replaces its value, as it has to for a list that
   * says something else when it is empty.
   */
  lists?: {
    [Field in keyof Fields]?: Fields[Field] extends readonly (infer Entry)[] ? Identify<Entry> : never;
  };
  /** Fields that only make sense together, as a start and an end: one change takes them all. */
  together?: readonly (readonly string[])[];
};

function changedFields(before: Values, after: Values, { together = [] }: EditRules<Values> = {}): string[] {
  const fields = Object.keys({ ...before, ...after });
  const changed = new Set(fields.filter((field) => !isEqual(before[field], after[field])));
  const groups = together.filter((group) => group.some((field) => changed.has(field)));
  return fields.filter((field) => changed.has(field) || groups.some((group) => group.includes(field)));
}

/** What has to be sent: the fields of `after` that differ. */
function difference<Fields extends object>(
  before: Fields,
  after: Fields,
  rules?: Pick<EditRules<Values>, 'together'>,
): Partial<Fields> {
  const changed = changedFields(before as Values, after as Values, rules);
  return Object.fromEntries(changed.map((field) => [field, (after as Values)[field]])) as Partial<Fields>;
}

/** Adds, removes and changes in `theirs` what was added, removed and changed between `before` and `mine`. */
function mergeList<Entry>(
  before: readonly Entry[],
  mine: readonly Entry[],
  theirs: readonly Entry[],
  identify: Identify<Entry>,
  mergeEntry = merge as (before: Entry, mine: Entry, theirs: Entry) => Entry,
): readonly Entry[] {
  if (isEqual(before, theirs)) return mine;
  const byIdentity = (list: readonly Entry[]) =>
    new Map(list.map((entry, index) => [identify(entry, index, list), entry]));
  const [known, wanted, stored] = [byIdentity(before), byIdentity(mine), byIdentity(theirs)];
  const kept = [...stored].flatMap(([identity, entry]) => {
    const [was, is] = [known.get(identity), wanted.get(identity)];
    if (was !== undefined) return is === undefined ? [] : mergeEntry(was, is, entry);
    // Both have added it, or it is one's own from an attempt whose answer was lost. It keeps the id that it has got.
    return is === undefined ? entry : { ...entry, ...is, ...('id' in (entry as object) && idOf(entry)) };
  });
  // What was known and is no longer stored was removed by somebody else, and stays away.
  const added = [...wanted].filter(([identity]) => !known.has(identity) && !stored.has(identity));
  return [...kept, ...added.map(([, entry]) => entry)];
}

const idOf = (entry: unknown) => ({ id: (entry as { id: unknown }).id });

/** Puts what was changed between `before` and `mine` into `theirs`. */
function merge<Fields extends object>(
  before: Fields,
  mine: Fields,
  theirs: Fields,
  rules: EditRules<Fields> = {},
): Fields {
  const [from, to, into] = [before, mine, theirs] as Values[] as [Values, Values, Values];
  const lists = (rules.lists ?? {}) as { [field: string]: Identify<unknown> };
  const mergeField = (field: string) => {
    const identify = lists[field];
    const values = [from[field], to[field], into[field]] as [unknown[], unknown[], unknown[]];
    return identify ? mergeList(...values, identify) : to[field];
  };
  const changed = changedFields(from, to, rules as EditRules<Values>);
  return { ...theirs, ...Object.fromEntries(changed.map((field) => [field, mergeField(field)])) };
}

const byId = ({ id }: { id: string }) => id;

/** How the changes of several people to one record go together. */
export const Edits = { difference, merge, mergeList, byId };
