/*
 * Times a large answer of shifts on its way through the Apollo cache, without a screen.
 * `makeAnswer` gets one answer from a sample server and stretches it to 2,000 shifts as JSON text;
 * the three measurements parse that text anew, so none changes the data of another. `runOnce`
 * times the single steps, `readAgain` compares a repeated write with and without live lists, and
 * `browseYear` follows size and pruning over 52 weeks. `run` repeats the first two, takes medians
 * and gives the rows.
 */
import { CachePolicies } from '#/graphql/cache/CachePolicies';
import { CachePruning } from '#/graphql/cache/CachePruning';
import { LiveLists } from '#/graphql/cache/LiveLists';
import { RecordKind } from '#/graphql/cache/RecordKind';
import { FullShift, PageInfo, Shift } from '#/graphql/Fragments';
import { GraphQLDocument } from '#/graphql/GraphQLDocument';
import { GraphQLRecords, type Wire } from '#/graphql/GraphQLRecords';
import type { ShiftFilter } from '#/graphql/schema.generated';
import { person } from '#server/sample/people';
import { createServer } from '#server/start';
import type { Row } from '../bench';

type Shifts = { shifts: { edges: { node: FullShift }[] } };

/**
 * Serves for the server's answer, the timed write and the reads alike, so what is written has the
 * fields that are read.
 */
const ShiftsQuery = GraphQLDocument.make<Shifts, Record<string, never>>(
  `query ShiftsQuery { shifts(first: 2000) {
    __typename edges { __typename node { __typename ...FullShift } } pageInfo { __typename ...PageInfo }
  } }`,
  () => [FullShift, PageInfo],
);

const WeekQuery = GraphQLDocument.make<unknown, { filter: object }>(
  `query WeekQuery($filter: ShiftFilter) { shifts(filter: $filter) {
    __typename edges { __typename node { __typename ...Shift } }
  } }`,
  () => [Shift],
);

/** Lists follow their records in the application too. */
const shifts = RecordKind.make<FullShift, ShiftFilter>({
  type: 'Shift',
  pages: ['shift'],
  list: 'shifts',
  inputs: ['shiftId'],
  filter: {
    shiftStates: RecordKind.among('state'),
    userIds: RecordKind.id('assignee'),
    scheduleIds: RecordKind.id('schedule'),
    groupIds: RecordKind.id('group'),
    ...RecordKind.period('startTime', 'endTime'),
  },
  sortedBy: { field: 'startTime' },
});

/** Records of which a shift has its own; people, schedules and positions are shared. */
const ownTypes = /^(Shift|TimeCard|Checklist|Task)/;

/** The same record again, as another one. */
function copy(value: unknown, number: number): unknown {
  if (Array.isArray(value)) return value.map((item) => copy(item, number));
  if (typeof value !== 'object' || value === null) return value;
  const { __typename: type, id } = value as { __typename?: string; id?: string };
  const fields = Object.entries(value).map(([name, field]) => [name, copy(field, number)]);
  // With number 7, a `Shift` with id `a` becomes `a7`, while its assignee keeps the id and stays
  // one record for many shifts. A record without an id gets none.
  const own = id && ownTypes.test(type ?? '') ? { id: `${id}${number}` } : {};
  return { ...Object.fromEntries(fields), ...own };
}

/** What the server answers for the sample company's shifts, often enough to make 2,000. */
async function makeAnswer(): Promise<string> {
  const company = createServer();
  const owner = person(company.db, 'owner');
  const context = company.contextFor(owner.id, company.workspacesOf(owner)[0]?.id);
  const { data, errors } = await company.execute({ query: GraphQLDocument.print(ShiftsQuery) }, context);
  if (errors) throw errors[0];
  const answer = JSON.parse(JSON.stringify(data));
  const { edges } = answer.shifts;
  // Goes round the sample's edges: if there were 300, index 300 would be the first again, now with
  // 300 at the end of its id.
  answer.shifts.edges = Array.from({ length: 2000 }, (_, index) => copy(edges[index % edges.length], index));
  return JSON.stringify(answer);
}

type Steps = Record<string, number>;

/** What a phone does between the answer and the screen, and when it saves the cache and reads it back. */
function runOnce(text: string): { times: Steps; savedLength: number } {
  const times: Steps = {};
  // Keeps the duration under the step's name, which `run` later shows as the row's title, and
  // passes the result on for the next step.
  const time = <Result>(name: string, act: () => Result): Result => {
    const start = performance.now();
    const result = act();
    times[name] = performance.now() - start;
    return result;
  };
  const data = JSON.parse(text) as Wire<Shifts>;
  const cache = CachePolicies.makeCache();
  cache.lists = LiveLists.make(cache, [shifts], () => {});
  const read = () => cache.readQuery({ query: ShiftsQuery }) as Wire<Shifts>;
  time('write into the cache', () => cache.writeQuery({ query: ShiftsQuery, data }));
  const wire = time('first read', read);
  time('second read', read);
  time('turn into records', () => GraphQLRecords.read(wire));
  const saved = time('take the cache out to save it', () => JSON.stringify(cache.extract()));
  time('put the saved cache back', () => CachePolicies.makeCache().restore(JSON.parse(saved)));
  return { times, savedLength: saved.length };
}

/**
 * Sorts the given array in place, so callers hand over one whose order no longer matters. Of 5
 * values it takes the third, of 52 the 27th, and of none 0.
 */
const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1] ?? 0;
const megabytes = (length: number) => `${(length / 1e6).toFixed(1)} MB`;

/** Pages through a year of weeks with 1,400 shifts each. The pruning's timers run here, to be timed one by one. */
function browseYear(text: string): Row[] {
  const { shifts } = JSON.parse(text);
  const cache = CachePolicies.makeCache();
  const needs = { timeCardIds: [] };
  const time = (days: number) => new Date(Date.now() + days * 24 * 3_600_000).toISOString();
  const { setTimeout: realTimeout } = globalThis;
  const timers: (() => void)[] = [];
  // Collects the timers instead of letting them run, and ignores their delays. It has to be in
  // place before the pruning starts, or a step could go to the real timer and stay unmeasured.
  Object.assign(globalThis, { setTimeout: (step: () => void) => timers.push(step) });
  const stop = CachePruning.start(cache, () => needs);
  const sizes: { saved: number; held: number }[] = [];
  const longestSteps: number[] = [];
  let lastSave = 0;
  for (let week = 0; week < 52; week++) {
    // Each week spans nine days: week 0 reaches from 4 days ago to 5 days ahead, week 1 from 3 to
    // 12 days ahead, so neighbours overlap by two.
    const variables = { filter: { fromTime: time(week * 7 - 4), toTime: time(week * 7 + 5) } };
    // The numbers 100 to 151 all have three digits, so two shifts can't end up with one id, as
    // `a1` with 1 and `a` with 11 would.
    const edges = copy(shifts.edges.slice(0, 1400), week + 100);
    cache.writeQuery({ query: WeekQuery, variables, data: { shifts: { ...shifts, edges } } as never });
    const steps: number[] = [];
    // Goes on until the queue is empty, so steps that a step itself schedules are timed here too.
    for (let step = timers.shift(); step; step = timers.shift()) {
      const start = performance.now();
      step();
      steps.push(performance.now() - start);
    }
    longestSteps.push(Math.max(...steps));
    // Weeks count from 0, so sizes are taken after the third and the 52nd, and `lastSave` ends up
    // with the time of the latter.
    if (week !== 2 && week !== 51) continue;
    const start = performance.now();
    const saved = JSON.stringify(CachePruning.extract(cache, needs)).length;
    lastSave = performance.now() - start;
    sizes.push({ saved, held: JSON.stringify(cache.extract()).length });
  }
  stop();
  Object.assign(globalThis, { setTimeout: realTimeout });
  const compare = (kind: 'saved' | 'held') => {
    const [few = 0, all = 0] = sizes.map((size) => size[kind]);
    return `${megabytes(few)}, ${megabytes(all)} (${(all / few).toFixed(2)} ×)`;
  };
  return [
    { name: 'The saved cache after 3 and after 52 weeks of 1,400 shifts', value: compare('saved') },
    { name: '  the cache in memory', value: compare('held') },
    { name: '  the longest step of pruning a week', value: `${median(longestSteps).toFixed(1)} ms` },
    { name: '  take it out to save it', value: `${lastSave.toFixed(1)} ms` },
  ];
}

/** A week comes again with 200 of its 1,400 shifts confirmed meanwhile. They leave one list beside it, and join another. */
function readAgain(text: string, followsRecords: boolean): number {
  const { shifts: all } = JSON.parse(text) as Shifts;
  // One shift in seven, 200 of 1,400, starts as assigned and the other 1,200 as confirmed.
  const edges = all.edges.slice(0, 1400).map(({ node }, index) => ({
    node: { ...node, state: index % 7 === 0 ? 'ASSIGNED' : 'CONFIRMED' },
  }));
  const cache = CachePolicies.makeCache();
  if (followsRecords) cache.lists = LiveLists.make(cache, [shifts], () => {});
  const write = (filter: object, some: object[]) =>
    cache.writeQuery({
      query: WeekQuery,
      variables: { filter },
      data: { shifts: { ...all, edges: some } } as never,
    });
  write({}, edges);
  for (const state of ['ASSIGNED', 'CONFIRMED'])
    write(
      { shiftStates: [state] },
      edges.filter(({ node }) => node.state === state),
    );
  // Times the last write alone. It rewrites just the unfiltered list, so moving the 200 shifts
  // between the two filtered ones is left to the live lists, where they are attached.
  const start = performance.now();
  write(
    {},
    edges.map(({ node }) => ({ node: { ...node, state: 'CONFIRMED' } })),
  );
  return performance.now() - start;
}

export async function run(): Promise<Row[]> {
  const text = await makeAnswer();
  // In turns, so that both meet the same machine.
  const rereads = Array.from({ length: 9 }, () => [readAgain(text, false), readAgain(text, true)] as const);
  const again = ([0, 1] as const).map((which) => median(rereads.map((times) => times[which])).toFixed(0));
  const runs = Array.from({ length: 5 }, () => runOnce(text));
  // Each step gets its own median over the five runs, so the figures shown needn't come from one
  // run.
  const middle = (name: string) => median(runs.map(({ times }) => times[name] ?? 0));
  return [
    { name: '2,000 full shifts as JSON', value: megabytes(text.length) },
    { name: 'the same in the cache', value: megabytes(runs[0]?.savedLength ?? 0) },
    ...Object.keys(runs[0]?.times ?? {}).map((name) => ({ name, value: `${middle(name).toFixed(1)} ms` })),
    {
      name: '1,400 shifts again, 200 changed: without and with lists that follow',
      value: `${again.join(', ')} ms`,
    },
    ...browseYear(text),
  ];
}
