/*
 * Feeds answers into a cache as the server would give them, then checks which records its lists
 * show, what they count and which fields are asked for again. `setUp` makes a new cache for each
 * case, with helpers that all work on it and a `reloaded` log that grows as `LiveLists` asks for
 * fields. A test first writes the lists, since only a list that is already cached can follow a
 * change, then opens a page or answers a mutation. No refetch is really made: a list that should
 * be read again keeps its content, and only the log tells.
 */
import { gql } from '@apollo/client';
import { CachePolicies } from '#/graphql/cache/CachePolicies';
import { LiveLists } from '#/graphql/cache/LiveLists';
import { RecordKind } from '#/graphql/cache/RecordKind';

type Sheet = { id: string; state: string; from: Date; updatedAt: string; employee: { id: string } | null };
/**
 * Each name but `_or` needs a condition in `sheets`, or the kind doesn't compile.
 */
type Filter = {
  _or?: Filter[];
  states?: readonly string[];
  employeeIds?: readonly string[];
  scheduleIds?: readonly string[];
};

/**
 * `scheduleIds` gets no verdict from the record, so a list filtered by it is only asked for again,
 * and only when `employee` changes. The lists stand by `from`, earliest first.
 */
const sheets = RecordKind.make<Sheet, Filter>({
  type: 'Timesheet',
  pages: ['timesheet'],
  list: 'timesheets',
  inputs: ['timesheetId'],
  filter: {
    states: RecordKind.among('state'),
    employeeIds: RecordKind.id('employee'),
    scheduleIds: RecordKind.untold('employee'),
  },
  sortedBy: { field: 'from' },
  affects: (after) => (after?.state === 'PAID' ? ['payPeriods'] : []),
});

/**
 * Pages, mutations and lists select the same fields, so a record told by one is complete enough to
 * become a row of another.
 */
const fields = 'id state from updatedAt employee { id }';
const listQuery = (selection = fields) => gql`
  query Sheets($filter: Filter) {
    timesheets(filter: $filter) { totalCount pageInfo { hasNextPage } edges { cursor node { ${selection} } } }
  }`;
const pageQuery = gql`query Sheet($id: ID!) { timesheet(id: $id) { ${fields} } }`;
const approval = gql`
  mutation Approve($input: Input!) { approve(input: $input) { result { ${fields} } errors { type } } }`;
const batch = gql`mutation { createBatch { result { id sheets { ${fields} } } } }`;
/**
 * The covering sheet comes beneath a result that is a sheet itself. It counts as made along with
 * it, so the lists are asked for again and don't take it in.
 */
const offer = gql`mutation { offerDay { result { ${fields} cover { ${fields} } } } }`;
const deletion = gql`
  mutation Destroy($input: Input!) { destroySheet(input: $input) { result { ${fields} } errors { type } } }`;

/** `a` starts on the first of the month, `b` on the second, and so on. */
const sheet = (id: string, state: string, more: object = {}) => ({
  __typename: 'Timesheet',
  id,
  state,
  from: `2026-01-0${id.charCodeAt(0) - 96}T00:00:00.000Z`,
  updatedAt: '2026-02-01T00:00:00.000Z',
  employee: { __typename: 'User', id: 'emma' },
  ...more,
});
type Wire = ReturnType<typeof sheet>;

const open = { states: ['OPEN'] };
const done = { states: ['DONE'] };

function setUp() {
  const cache = CachePolicies.makeCache();
  const reloaded: string[] = [];
  cache.lists = LiveLists.make(cache, [sheets], (field, where) => {
    // Without `where` the whole field is meant and the entry is the bare name, as "timesheets".
    // With it, each of these filters that it accepts is added, as in `timesheets
    // {"states":["OPEN"]}`.
    const known = [open, done, {}, { scheduleIds: ['harbour'] }].filter((filter) => where?.({ filter }));
    reloaded.push([field, ...known.map((filter) => JSON.stringify(filter))].join(' '));
  });
  // A `total` above the number of nodes stands for further pages that aren't loaded, and sets
  // `hasNextPage`.
  const write = (filter: Filter, nodes: Wire[], { total = nodes.length, query = listQuery() } = {}) =>
    cache.writeQuery({
      query,
      variables: { filter },
      data: {
        timesheets: {
          __typename: 'TimesheetConnection',
          totalCount: total,
          pageInfo: { __typename: 'PageInfo', hasNextPage: total > nodes.length },
          edges: nodes.map((node) => ({ __typename: 'TimesheetEdge', cursor: node.id, node })),
        },
      },
    });
  // Gives the ids in order and the count, as "ac of 2", or " of 0" for an empty list. If a row
  // lacks a field that the query selects, the cache can't answer and this gives null.
  const read = (filter: Filter, query = listQuery()) => {
    const data = cache.readQuery<{ timesheets: { totalCount: number; edges: { node: Wire }[] } }>({
      query,
      variables: { filter },
    });
    return (
      data && `${data.timesheets.edges.map(({ node }) => node.id).join('')} of ${data.timesheets.totalCount}`
    );
  };
  const openPage = (id: string, timesheet: Wire | null) =>
    cache.writeQuery({ query: pageQuery, variables: { id }, data: { timesheet } });
  // A null `result` comes with an error, which is how a refused change looks. Without
  // `timesheetId` the input names no record, so an unknown one in the result counts as new.
  const answer = (name: string, query: typeof approval, result: Wire | null, timesheetId?: string) =>
    cache.write({
      query,
      dataId: 'ROOT_MUTATION',
      variables: { input: { timesheetId } },
      result: {
        [name]: { __typename: 'Payload', result, errors: result ? [] : [{ __typename: 'E', type: 'gone' }] },
      },
    });
  return {
    cache,
    reloaded,
    write,
    read,
    openPage,
    make: (name: string, query: typeof batch, result: object) =>
      cache.write({ query, dataId: 'ROOT_MUTATION', result: { [name]: { __typename: 'Payload', result } } }),
    approve: (result: Wire | null, id?: string) => answer('approve', approval, result, id),
    destroy: (result: Wire) => answer('destroySheet', deletion, result, result.id),
  };
}

type Phone = ReturnType<typeof setUp>;

test.each<[string, (phone: Phone) => void, lists: [open: string, done: string], reloaded?: string[]]>([
  ['a page tells a newer state', ({ openPage }) => openPage('b', sheet('b', 'DONE')), ['ac of 2', 'bd of 2']],
  ['an answer changes a record', ({ approve }) => approve(sheet('a', 'DONE'), 'a'), ['bc of 2', 'ad of 2']],
  ['a record is new', ({ approve }) => approve(sheet('e', 'OPEN')), ['abce of 4', 'd of 1']],
  [
    'a record was only unknown so far',
    ({ openPage }) => openPage('e', sheet('e', 'OPEN')),
    ['abc of 3', 'd of 1'],
  ],
  [
    'a batch is new',
    ({ make }) => make('createBatch', batch, { __typename: 'Batch', id: '1', sheets: [sheet('e', 'OPEN')] }),
    ['abce of 4', 'd of 1'],
  ],
  [
    'a record comes with a changed one',
    ({ make }) => make('offerDay', offer, sheet('a', 'OPEN', { cover: sheet('e', 'OPEN') })),
    ['abc of 3', 'd of 1'],
    ['timesheets'],
  ],
  ['a record is deleted', ({ destroy }) => destroy(sheet('a', 'OPEN')), ['bc of 2', 'd of 1']],
  ['a page comes empty', ({ openPage }) => openPage('d', null), ['abc of 3', ' of 0']],
  [
    'a record moves to another day',
    ({ openPage }) => openPage('a', sheet('a', 'OPEN', { from: '2026-01-02T12:00:00.000+00:00' })),
    ['bac of 3', 'd of 1'],
  ],
  [
    'a change affects what only the server can tell',
    ({ approve }) => approve(sheet('a', 'PAID'), 'a'),
    ['bc of 2', 'd of 1'],
    ['payPeriods'],
  ],
  [
    'somebody else was faster',
    ({ approve }) => approve(null, 'a'),
    ['abc of 3', 'd of 1'],
    ['timesheet', 'timesheets'],
  ],
  [
    'a list is read again without one of its records',
    ({ write }) => write(open, [sheet('a', 'OPEN'), sheet('c', 'OPEN')]),
    ['ac of 2', 'd of 1'],
    ['timesheets {}'],
  ],
])('%s', (_, change, lists, reloaded = []) => {
  const phone = setUp();
  phone.write(open, [sheet('a', 'OPEN'), sheet('b', 'OPEN'), sheet('c', 'OPEN')]);
  phone.write(done, [sheet('d', 'DONE')]);
  // The unfiltered list isn't read below, but it shows in `reloaded` when it may hold a record
  // that another list has lost.
  phone.write({}, [sheet('a', 'OPEN'), sheet('b', 'OPEN'), sheet('c', 'OPEN'), sheet('d', 'DONE')]);
  change(phone);
  expect([phone.read(open), phone.read(done)]).toEqual(lists);
  expect(phone.reloaded).toEqual(reloaded);
});

test('a page that stays empty takes the record out once', () => {
  const { write, read, openPage } = setUp();
  write(open, [sheet('a', 'OPEN')]);
  openPage('a', null);
  write(open, [sheet('a', 'OPEN')]);
  // The page is stored as null since the first time, so this is no news and the row written in
  // between stays.
  openPage('a', null);
  expect(read(open)).toBe('a of 1');
});

test('an older answer that comes late moves no record back, and its own list follows', () => {
  const { write, read, openPage } = setUp();
  // 03:00 at +02:00 is 01:00 UTC, so the answer of 01:30 UTC is the newer one, though its text
  // sorts first. The last answer, of 01:20, is older than that: `a` stays DONE and leaves the open
  // list it came in.
  openPage('a', sheet('a', 'DONE', { updatedAt: '2026-02-01T03:00:00.000+02:00', note: 'new' }));
  openPage('a', sheet('a', 'DONE', { updatedAt: '2026-02-01T01:30:00.000Z' }));
  write(done, [sheet('a', 'DONE', { updatedAt: '2026-02-01T01:30:00.000Z' })]);
  write(open, [sheet('a', 'OPEN', { updatedAt: '2026-02-01T01:20:00.000Z' })]);
  expect([read(open), read(done)]).toEqual([' of 0', 'a of 1']);
});

test('a list that was asked for before a change, and is answered after it, is read once more', () => {
  const { write, approve, destroy, reloaded } = setUp();
  write(open, [sheet('a', 'OPEN'), sheet('b', 'OPEN')]);
  approve(sheet('c', 'OPEN'));
  // Lacks `c`, which was made meanwhile: the first reload.
  write(open, [sheet('a', 'OPEN'), sheet('b', 'OPEN')]);
  destroy(sheet('a', 'OPEN'));
  write(open, [sheet('a', 'OPEN'), sheet('b', 'OPEN')]);
  // The same answer with the deleted `a` a second time: it asks for nothing more, or refetching
  // could go on forever.
  write(open, [sheet('a', 'OPEN'), sheet('b', 'OPEN')]);
  expect(reloaded).toEqual(['timesheets {"states":["OPEN"]}', 'timesheets {"states":["OPEN"]}']);
});

test('a list that selects more than is known of a record is refetched, and stays readable without a connection', () => {
  const { write, read, openPage, reloaded } = setUp();
  const query = listQuery(`${fields} note`);
  write(done, [sheet('d', 'DONE', { note: '' })], { query });
  write(open, [sheet('a', 'OPEN')]);
  // `a` now belongs to the done list, but its `note` is unknown. It is counted and not shown,
  // because a row without `note` would make the whole list unreadable.
  openPage('a', sheet('a', 'DONE'));
  expect([read(open), read(done, query)]).toEqual([' of 0', 'd of 2']);
  expect(reloaded).toEqual(['timesheets {"states":["DONE"]}']);
});

test('what a record doesn’t tell is as it was, until a field changes on which it depends', () => {
  const { write, read, openPage, reloaded } = setUp();
  const here = { scheduleIds: ['harbour'] };
  write(here, [sheet('a', 'OPEN')]);
  // `state` has no say in `scheduleIds`, so nothing is asked for. `employee` has, but until the
  // server answers the row stays.
  openPage('a', sheet('a', 'DONE'));
  expect([read(here), reloaded]).toEqual(['a of 1', []]);
  openPage('a', sheet('a', 'DONE', { employee: null }));
  expect([read(here), reloaded]).toEqual(['a of 1', ['timesheets {"scheduleIds":["harbour"]}']]);
});

test('a count follows records on pages that aren’t loaded', () => {
  const { write, read, openPage, approve } = setUp();
  openPage('f', sheet('f', 'OPEN'));
  write(open, [sheet('b', 'OPEN'), sheet('d', 'OPEN')], { total: 5 });
  // `f` starts on the sixth, behind the last loaded row, so only the count falls, from 5 to 4.
  approve(sheet('f', 'DONE'), 'f');
  expect(read(open)).toBe('bd of 4');
  approve(sheet('a', 'OPEN'));
  // `a` sorts before `b` and is shown; `g` belongs behind `d`, on a page not loaded, and is only
  // counted: 4 + 2 = 6.
  approve(sheet('g', 'OPEN'));
  expect(read(open)).toBe('abd of 6');
});

test('what only shows until the server has answered changes no list', () => {
  const { cache, write, read, openPage, reloaded } = setUp();
  write(open, [sheet('a', 'OPEN')]);
  // Written for good, PAID would take `a` out of the open list and reload `payPeriods`.
  cache.recordOptimisticTransaction(() => openPage('a', sheet('a', 'PAID')), 'change');
  expect([read(open), reloaded]).toEqual(['a of 1', []]);
});
