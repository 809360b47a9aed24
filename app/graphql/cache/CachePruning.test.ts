/*
 * Checks that pruning bounds both the cache in memory and what is saved of it, without losing what
 * is still needed. The clock is faked and stands on a Wednesday, and evictions run only when a
 * test advances the timers. `load` writes answers, `browse` goes through weeks and lets pruning
 * finish after each, and `restart` carries the saved part into a new cache. `has` then tells
 * whether an answer can still be read whole.
 */
import { ApolloClient, ApolloLink, gql } from '@apollo/client';
import { CachePolicies } from '#/graphql/cache/CachePolicies';
import { type CacheNeeds, CachePruning } from '#/graphql/cache/CachePruning';
import type { TrackedCache } from '#/graphql/cache/TrackedCache';

const day = 24 * 3_600_000;
const monday = Date.parse('2024-05-06T00:00:00Z');
const time = (week: number, days = 0) => new Date(monday + (week * 7 + days) * day).toISOString();

const fields = 'id startTime endTime assignee { id } timeCard { id shiftId }';
const listQuery = (name: string) =>
  gql(`query ${name}($filter: ShiftFilter, $original: Boolean = false) { ...${name}Lists }
  fragment ${name}Lists on Query {
    shifts(filter: $filter) { edges { node { ${fields} } } }
    calendarEvents(filter: $filter, original: $original) { id }
  }`);
const [teamQuery, ownQuery] = [listQuery('ShiftsQuery'), listQuery('MyShiftsQuery')];
const shiftQuery = gql(`query ShiftQuery($id: ID!) { shift(id: $id) { ${fields} } }`);

/**
 * Shift and time card share one id, so a waiting punch on time card -30-me leads to Shift:-30-me
 * through `shiftId`.
 */
const shift = (week: number, person: string) => ({
  __typename: 'Shift',
  id: `${week}-${person}`,
  startTime: time(week, 3),
  endTime: time(week, 3.3),
  assignee: { __typename: 'User', id: person },
  timeCard: { __typename: 'TimeCard', id: `${week}-${person}`, shiftId: `${week}-${person}` },
});

const team = ['me', ...Array.from({ length: 79 }, (_, index) => `colleague${index}`)];

/**
 * The filter runs from a day before the week to a day after it. With now at day 2 and a span of 7
 * days, week 1 (days 6 to 15) is still current, while week 2 begins on day 13 and is distant.
 */
function list(week: number, userIds = team) {
  const edges = userIds.map((person) => ({ __typename: 'ShiftEdge', node: shift(week, person) }));
  return {
    query: userIds === team ? teamQuery : ownQuery,
    variables: { filter: { userIds, fromTime: time(week, -1), toTime: time(week, 8) } },
    data: { shifts: { __typename: 'ShiftConnection', edges }, calendarEvents: [] },
  };
}

function details(week: number, person: string) {
  const data = { shift: shift(week, person) };
  return { query: shiftQuery, variables: { id: data.shift.id }, data };
}

type Answer = ReturnType<typeof list | typeof details>;

let cache: TrackedCache;
let needs: CacheNeeds;
let stop: () => void;

beforeEach(() => {
  jest.useFakeTimers({ now: monday + 2 * day });
  cache = CachePolicies.makeCache();
  needs = { userId: 'me', timeCardIds: [] };
  // Pruning asks for the needs anew each time it sorts, so a test can change them midway.
  stop = CachePruning.start(cache, () => needs);
});
afterEach(() => {
  stop();
  jest.useRealTimers();
});

const load = (answer: Answer) => cache.writeQuery<object>(answer);
/**
 * The default is taken at each call, so it follows `cache` when a test replaces it after a
 * restart.
 */
const has = ({ query, variables }: Answer, from = cache) => from.readQuery({ query, variables }) !== null;
const save = () => JSON.stringify(CachePruning.extract(cache, needs));

function browse(from: number, to: number) {
  for (let week = from; week < to; week++) {
    load(list(week));
    jest.runAllTimers();
  }
}

/**
 * Pruning isn't started on the new cache. What is loaded into it later is cut down only by the
 * next `save`.
 */
function restart() {
  const next = CachePolicies.makeCache();
  CachePruning.restore(next, JSON.parse(save()));
  return next;
}

function mountScreen({ query, variables }: Answer) {
  const client = new ApolloClient({
    cache,
    link: ApolloLink.empty(),
    devtools: { enabled: false },
    defaultOptions: { query: { errorPolicy: 'all' }, mutate: { errorPolicy: 'all' } },
  });
  return client.watchQuery({ query, variables, fetchPolicy: 'cache-only' }).subscribe(() => {});
}

test('a year of weeks takes no more room than three, and what today needs stays over restarts', () => {
  const today = [list(0, ['me']), details(0, 'me'), list(0), list(1)];
  today.forEach(load);
  browse(0, 3);
  const [savedAtFirst, heldAtFirst] = [save().length, Object.keys(cache.extract()).length];
  browse(3, 52);
  expect(save().length).toBeLessThan(savedAtFirst * 1.1);
  // In memory stay weeks 0 and 1 and the five distant ones from 47 to 51. That makes seven weeks
  // instead of three, with the 80 users shared: about 1200 records against 560.
  expect(Object.keys(cache.extract()).length).toBeLessThan(heldAtFirst * 2.5);

  cache = restart();
  // These 79 share 30 places, so the earliest, colleague0, falls out. One's own shift counts in a
  // group of its own and is not pushed out by them.
  for (const person of team.slice(1)) load(details(0, person));
  cache = restart();
  expect([...today, list(51), details(0, 'colleague78')].filter((answer) => !has(answer))).toEqual([]);
  expect([list(50), details(0, 'colleague0')].filter((answer) => has(answer))).toEqual([]);

  // By day 100 weeks 0 and 1 are distant too, so one team week is saved instead of three.
  jest.setSystemTime(monday + 100 * day);
  expect(save().length).toBeLessThan(savedAtFirst / 2);
});

test('what a mounted screen shows and what a waiting punch lies over stay, until that has ended', () => {
  const [shown, punched] = [list(-20), details(-30, 'me')];
  load(shown);
  load(punched);
  const screen = mountScreen(shown);
  needs.timeCardIds = ['-30-me'];
  // Loads more than the limits allow, 80 single shifts and ten distant weeks, so that only being
  // watched or punched can keep the two old answers. It looks in the saved cache first, then in
  // memory.
  const lookElsewhere = () => {
    for (const person of team) load(details(9, person));
    browse(2, 12);
    return [restart(), cache].flatMap((from) => [has(shown, from), has(punched, from)]);
  };
  expect(lookElsewhere()).toEqual([true, true, true, true]);
  screen.unsubscribe();
  needs.timeCardIds = [];
  expect(lookElsewhere()).toEqual([false, false, false, false]);
});

test('a week that is opened again while it is being evicted stays whole', () => {
  browse(2, 7);
  const held = () => Object.keys(cache.extract()).filter((id) => id.includes(':2-')).length;
  load(list(7));
  jest.advanceTimersByTime(1000);
  // Week 2 has 160 records of its own, 80 shifts and 80 time cards. The first step evicts 100 of
  // them and leaves 60 for the next, which hasn't run yet.
  expect(held()).toBeGreaterThan(0);
  expect(held()).toBeLessThan(team.length * 2);
  load(list(2));
  jest.runAllTimers();
  expect([has(list(2)), held()]).toEqual([true, team.length * 2]);
});

test('weeks that never loaded push out none that did', () => {
  browse(5, 6);
  // These queries are watched but never answered. If they took up room, the single place for a
  // saved distant week would go to one of them instead of week 5.
  for (let week = 6; week < 20; week++) mountScreen(list(week)).unsubscribe();
  jest.runAllTimers();
  expect(has(list(5), restart())).toBe(true);
});
