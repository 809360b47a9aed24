/*
 * Writes a list of two shifts, evicts one and checks that reading the other ahead spares the
 * list's query a second read.
 */
import { recordsAhead } from '#/graphql/cache/recordsAhead';
import { GraphQLDocument } from '#/graphql/GraphQLDocument';
import { GraphqlClientSetup } from '#/graphql/GraphqlClientSetup';

type Answer = { shifts: { edges: { node: { id: string } }[] } };
type Variables = { filter: { shiftStates?: string[]; userIds?: string[] } };

test('a record that was read ahead is not read again with its list', () => {
  const { cache, client } = GraphqlClientSetup;
  const text = 'query Q($filter: ShiftFilter) { shifts(filter: $filter) { edges { node { id } } } }';
  const query = GraphQLDocument.make<Answer, Variables>(text, () => []);
  const variables = { filter: { shiftStates: ['CONFIRMED'] } };
  const edges = ['1', '2'].map((id) => ({ __typename: 'Edge', node: { __typename: 'Shift', id } }));
  client.writeQuery({
    query,
    variables,
    data: { shifts: { __typename: 'Shifts', edges } } as never,
  });
  // The list keeps its edge to the evicted record; `recordsAhead` finds nothing stored for it and
  // skips it.
  cache.evict({ id: 'Shift:1' });

  // An explicit `undefined` has to lead to the same cached list as a filter without `userIds`.
  const given = { filter: { ...variables.filter, userIds: undefined } };
  const records = recordsAhead(cache, query, given, 'shifts')?.map(({ read }) => read());
  expect(records).toEqual([{ __typename: 'Shift', id: '2' }]);
  const watched = client.watchQuery({ query, variables, fetchPolicy: 'cache-only' });
  const { shifts } = watched.getCurrentResult().data as unknown as Answer;
  // Identity matters here: an equal copy would mean that shift 2 was read again.
  expect(shifts.edges.map(({ node }) => node)[0]).toBe(records?.[0]);
  expect(recordsAhead(cache, query, { filter: {} }, 'shifts')).toBeUndefined();
});
