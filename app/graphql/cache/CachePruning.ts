import { isReference, type NormalizedCacheObject, type StoreObject } from '@apollo/client';
import { type CacheEntry, rootQuery, type TrackedCache } from '#/graphql/cache/TrackedCache';

/** Whose cache it is, and which time cards have a punch or a photo waiting. */
export type CacheNeeds = { userId?: string; timeCardIds: string[] };

/** What lies no further from now than this counts as current. */
const currentSpan = 7 * 24 * 3_600_000;

/** How many entries of each query stay, the most recently used ones. */
const limits = { current: 30, distantInMemory: 5, distantSaved: 1 };

/** Records that are evicted in one go, and the pause before the first of them, in milliseconds. */
const evictionStep = 100;
const pruningDelay = 1000;

const isCurrent = ([from, to]: [number, number]) =>
  from <= Date.now() + currentSpan && to >= Date.now() - currentSpan;

const idOf = (value: unknown) => (isReference(value) ? value.__ref : undefined);

/** Whether this is a shift or a time card on which the person may have to clock in or out. */
function isOwnWork(record: StoreObject | undefined, userId: string | undefined): boolean {
  const me = `User:${userId}`;
  if (record?.__typename === 'TimeCard') return idOf(record.creator) === me && record.state !== 'FINISHED';
  if (record?.__typename !== 'Shift' || idOf(record.assignee) !== me) return false;
  return isCurrent([Date.parse(String(record.startTime)), Date.parse(String(record.endTime))]);
}

const getPunchedIds = (records: NormalizedCacheObject, { timeCardIds }: CacheNeeds) =>
  timeCardIds.flatMap((id) => [`TimeCard:${id}`, `Shift:${records[`TimeCard:${id}`]?.shiftId}`]);

/** What an entry begins with in the cache. Nothing when it was never answered. */
function getValues(records: NormalizedCacheObject, { fields, recordId }: CacheEntry): unknown[] {
  if (recordId) return records[recordId] ? [{ __ref: recordId }] : [];
  return fields.map((field) => records[rootQuery]?.[field]).filter((value) => value !== undefined);
}

/** Other weeks only push out other weeks, and other people's shifts never push out one's own. */
function sortEntries(
  cache: TrackedCache,
  records: NormalizedCacheObject,
  needs: CacheNeeds,
  distant: number,
) {
  const punched = getPunchedIds(records, needs);
  const counts = new Map<string, number>();
  const kept: CacheEntry[] = [];
  const dropped: CacheEntry[] = [];
  for (const { entry, isWatched } of cache.getEntries()) {
    const values = getValues(records, entry);
    const ids = values.flatMap((value) => idOf(value) ?? []);
    const isDistant = entry.period !== undefined && !isCurrent(entry.period);
    const group = [entry.name, isDistant, ids.some((id) => isOwnWork(records[id], needs.userId))].join();
    const count = counts.get(group) ?? 0;
    const hasRoom = values.length > 0 && count < (isDistant ? distant : limits.current);
    if (hasRoom) counts.set(group, count + 1);
    (hasRoom || isWatched || ids.some((id) => punched.includes(id)) ? kept : dropped).push(entry);
  }
  return { kept, dropped };
}

// The cache never changes a value in place.
const knownReferences = new WeakMap<object, string[]>();

function getReferences(value: unknown): string[] {
  if (typeof value !== 'object' || value === null) return [];
  const known = knownReferences.get(value);
  if (known) return known;
  const ids: string[] = [];
  const collect = (part: unknown) => {
    if (isReference(part)) ids.push(part.__ref);
    else if (typeof part === 'object' && part !== null) Object.values(part).forEach(collect);
  };
  collect(value);
  knownReferences.set(value, ids);
  return ids;
}

/** The ids of all records that these entries and these records lead to. */
function reach(records: NormalizedCacheObject, entries: CacheEntry[], start: string[] = []): Set<string> {
  const ids = new Set([
    ...start,
    ...entries.flatMap((entry) => getValues(records, entry).flatMap(getReferences)),
  ]);
  for (const id of ids) for (const other of getReferences(records[id])) ids.add(other);
  return ids;
}

/** The part of the cache that is worth saving, without anything optimistic. The least recently used entry comes first. */
function extract(cache: TrackedCache, needs: CacheNeeds) {
  const all = cache.extract();
  const { kept } = sortEntries(cache, all, needs, limits.distantSaved);
  const root: StoreObject = { __typename: 'Query' };
  for (const field of kept.flatMap(({ fields }) => fields)) root[field] = all[rootQuery]?.[field];
  const records: NormalizedCacheObject = { [rootQuery]: root };
  for (const id of reach(all, kept, getPunchedIds(all, needs))) records[id] = all[id];
  return { records, entries: kept.reverse() };
}

function restore(cache: TrackedCache, { records, entries = [] }: ReturnType<typeof extract>): void {
  cache.restore(records);
  for (const entry of entries) cache.touch(entry);
}

/** Keeps the cache in memory within its limits, a few records at a time. Gives the way to end that. */
function start(cache: TrackedCache, getNeeds: () => CacheNeeds): () => void {
  /** Records that only dropped entries have led to. */
  const leaving = new Set<string>();
  let wasUsed = false;
  let timer: ReturnType<typeof setTimeout> | undefined;

  function dropEntries(): void {
    const needs = getNeeds();
    const records = cache.extract();
    const { kept, dropped } = sortEntries(cache, records, needs, limits.distantInMemory);
    if (dropped.length + leaving.size === 0) return;
    for (const id of reach(records, dropped)) leaving.add(id);
    // This also saves what has come back into use since the last step.
    for (const view of [records, cache.extract(true)]) {
      for (const id of reach(view, kept, getPunchedIds(view, needs))) leaving.delete(id);
    }
    const fields = new Set(dropped.flatMap((entry) => entry.fields));
    for (const field of kept.flatMap((entry) => entry.fields)) fields.delete(field);
    for (const entry of dropped) cache.forget(entry);
    cache.modify({
      fields: (value, { storeFieldName, DELETE }) => (fields.has(storeFieldName) ? DELETE : value),
      broadcast: false,
    });
  }

  function step(): void {
    if (wasUsed) dropEntries();
    wasUsed = false;
    for (const id of [...leaving].slice(0, evictionStep)) {
      leaving.delete(id);
      cache.evict({ id, broadcast: false });
    }
    timer = leaving.size > 0 ? setTimeout(step) : undefined;
  }

  cache.onUse = () => {
    wasUsed = true;
    timer ??= setTimeout(step, pruningDelay);
  };
  return () => {
    cache.onUse = undefined;
    clearTimeout(timer);
  };
}

/** Bounds the cache. What a mounted screen watches and what a waiting punch lies over always stays. */
export const CachePruning = { extract, restore, start };
