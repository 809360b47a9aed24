/*
 * Checks edits of cached lists by what a query reads afterwards. `setUp` stores two lists of the
 * same field under different filters, so that each case shows both the list that should change and
 * the one that should not. A list is compared as a short text, such as 'abc of 3': the loaded ids
 * and `totalCount`. The last two tests cover optimistic layers and plain arrays.
 */
import { gql } from '@apollo/client';
import { CachedList } from '#/graphql/cache/CachedList';
import { CachePolicies } from '#/graphql/cache/CachePolicies';
import type { GraphQLDocument } from '#/graphql/GraphQLDocument';

type Variables = { filter?: { keyword?: string; state?: string }; first?: number };
type Users = { users: { totalCount: number; edges: { node: { id: string } }[] } };

/**
 * The field sits in a fragment and its filter has a default, so finding the list takes both
 * following the spread and filling in the default. Variables without a filter, or with an
 * undefined one, mean the same list.
 */
const query = gql`
  query Users($filter: UserFilter = { keyword: "" }, $first: Int) { ...Lists }
  fragment Lists on Query {
    users(filter: $filter, first: $first) { totalCount edges { cursor node { id } } }
  }
` as GraphQLDocument<Users, Variables>;

const user = (id: string) => ({ __typename: 'User', id });
const active = { filter: { keyword: 'a', state: 'ACTIVE' } };

function setUp() {
  const cache = CachePolicies.makeCache();
  const write = (variables: Variables, ids: string[], totalCount: number) => {
    const edges = ids.map((id) => ({ __typename: 'UserEdge', cursor: id, node: user(id) }));
    cache.writeQuery({ query, variables, data: { users: { totalCount, edges } } as never });
  };
  // The first list is complete, with 3 of 3 loaded. The second has 1 of 3, so two records are on
  // later pages, and this decides how a removal counts.
  write({}, ['a', 'b', 'c'], 3);
  write(active, ['a'], 3);
  const read = (variables: Variables) => {
    const { users } = cache.readQuery({ query, variables }, true) as unknown as Users;
    return `${users.edges.map(({ node }) => node.id).join('')} of ${users.totalCount}`;
  };
  return { cache, lists: () => [read({}), read(active)] };
}

// Removing a and x from the active list takes 1 for a, which is found, and 1 for x, which may be
// among the two not loaded: 3 becomes 1. In the complete list x has no place to be, so removing b
// and x gives 2.
test.each<[string, (cache: ReturnType<typeof setUp>['cache']) => void, string[]]>([
  [
    'adds to the one list of these variables, in whatever order and of whatever page size',
    (cache) =>
      CachedList.of(cache, query, { first: 9, filter: { state: 'ACTIVE', keyword: 'a' } }).add(user('b')),
    ['abc of 3', 'ba of 4'],
  ],
  [
    'adds nothing twice',
    (cache) => CachedList.of(cache, query, active).add([user('a'), user('c')], 'end'),
    ['abc of 3', 'ac of 4'],
  ],
  [
    'leaves a list alone that was never loaded',
    (cache) => CachedList.of(cache, query, { filter: { keyword: 'z' } }).add(user('b')),
    ['abc of 3', 'a of 3'],
  ],
  [
    'does not count a removed record that a complete list never held',
    (cache) => CachedList.of(cache, query, { filter: undefined }).remove(['b', 'x']),
    ['ac of 2', 'a of 3'],
  ],
  [
    'counts a removed record on a later page',
    (cache) => CachedList.of(cache, query, active).remove(['a', 'x']),
    ['abc of 3', ' of 1'],
  ],
  [
    'removes from all lists that hold the record, also an evicted one',
    (cache) => {
      // The list still holds the reference User:b, and the id is read from that, so the entry is
      // found without its record.
      cache.evict({ id: 'User:b' });
      CachedList.all(cache, 'users').remove('b');
    },
    ['ac of 2', 'a of 3'],
  ],
  [
    'picks lists by their arguments',
    (cache) =>
      CachedList.all<Variables>(cache, 'users', ({ filter }) => filter?.state === 'ACTIVE').remove('a'),
    ['abc of 3', ' of 2'],
  ],
])('%s', (_, edit, expected) => {
  const { cache, lists } = setUp();
  edit(cache);
  expect(lists()).toEqual(expected);
});

test('an optimistic edit goes with its layer', () => {
  const { cache, lists } = setUp();
  // The edit asks for no optimistic write, yet inside the transaction it lands in the layer.
  // Removing the layer therefore brings a back along with the old count.
  cache.recordOptimisticTransaction((layer) => CachedList.of(layer, query).remove('a'), 'change');
  expect(lists()[0]).toBe('bc of 2');
  cache.removeOptimistic('change');
  expect(lists()[0]).toBe('abc of 3');
});

test('edits a plain array under its alias', () => {
  const cache = CachePolicies.makeCache();
  const two = gql`query Two { other members: channelsMembers(kind: "x") { id } }`;
  cache.writeQuery({ query: two, data: { other: 1, members: [user('a'), user('b')] } });
  // The name is matched against the alias. Without it the first root field, `other`, would be
  // taken.
  const members = CachedList.of(cache, two as GraphQLDocument<{ members: unknown }>, undefined, 'members');
  members.remove('a');
  // The removal took a only out of the list. Its record is still cached, so the new reference can
  // be read.
  members.add(user('a'), 'end');
  expect(cache.readQuery({ query: two })).toMatchObject({ members: [user('b'), user('a')] });
});
