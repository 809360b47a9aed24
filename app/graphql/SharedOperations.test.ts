/*
 * Checks how leave categories become entries to pick from, how the id of an entry is taken apart
 * again, and how the variables for a next page are made.
 */
import type { LeaveCategory } from '#/graphql/Fragments';
import { LeaveCategoriesNorkableQuery, type LeaveCategoriesQuery } from '#/graphql/SharedOperations';

const { getQueryResult, makeFetchMoreVariables, extractPaidAndIdFromLeaveCategory } =
  LeaveCategoriesNorkableQuery;

const category = (id: string, paidLeave: boolean, unpaidLeave: boolean): LeaveCategory => ({
  __typename: 'LeaveCategory',
  id,
  name: id,
  paidLeave,
  unpaidLeave,
  enabled: false,
});
const pageInfo = {
  __typename: 'PageInfo' as const,
  hasNextPage: true,
  endCursor: 'c',
  hasPreviousPage: false,
  startCursor: null,
};

test('a leave category gives one entry for each kind of leave, and each entry leads back to it', () => {
  // Empty nodes, and the empty edge below, must drop out without an error. 'off' offers neither
  // kind of leave and gives no entry, so four nodes make three entries.
  const nodes = [
    category('vacation', true, true),
    null,
    category('sick', true, false),
    category('off', false, false),
  ];
  const data: LeaveCategoriesQuery = {
    leaveCategories: {
      __typename: 'LeaveCategoryConnection',
      pageInfo,
      edges: [null, ...nodes.map((node) => ({ __typename: 'LeaveCategoryEdge' as const, node }))],
    },
  };
  const entries = getQueryResult(data)?.edges.map(({ node }) => node) ?? [];
  expect(entries.map(({ id }) => id)).toEqual(['vacation___paid', 'vacation___unpaid', 'sick___paid']);
  expect(entries.map(extractPaidAndIdFromLeaveCategory)).toEqual([
    ['vacation', true],
    ['vacation', false],
    ['sick', true],
  ]);
  // No ending, an unknown ending and one separator too many: none can be read back, so the id
  // comes out empty.
  for (const id of ['vacation', 'vacation___half', 'a___b___paid']) {
    expect(extractPaidAndIdFromLeaveCategory(category(id, true, true))).toEqual(['', undefined]);
  }
  expect(getQueryResult(undefined)).toBeUndefined();
  expect(makeFetchMoreVariables(pageInfo, { first: 5 })).toEqual({ first: 5, after: 'c' });
  // Without a next page there are no variables, even though a cursor is there.
  expect(makeFetchMoreVariables({ ...pageInfo, hasNextPage: false }, { first: 5 })).toBeUndefined();
});
