/*
 * Checks how a cache with the app's field policies puts together what arrives in parts. The paging
 * tests write pages of shifts, passing the cursor as `after`, and then compare a single read: the
 * joined ids, the end cursor and whether more follows. The order of the writes is part of what is
 * tested. One test holds the policies against the server's schema, and the last one merges two
 * forms of a board member.
 */
import { gql } from '@apollo/client';
import { CachePolicies } from '#/graphql/cache/CachePolicies';
import { PagedList } from '#/graphql/cache/PagedList';
import { createServer } from '#server/start';

const shiftsQuery = gql`
  query ($state: String, $first: Int, $after: String) {
    shifts(filter: { state: $state }, first: $first, after: $after) {
      edges { node { id } }
      pageInfo { hasNextPage endCursor hasPreviousPage startCursor }
    }
  }
`;

/**
 * One character is one id: 'ab' stands for the records Shift:a and Shift:b.
 */
type Page = [ids: string, endCursor: string | null, hasNextPage?: boolean];

function open() {
  const cache = CachePolicies.makeCache();
  return {
    cache,
    write([ids, endCursor, hasNextPage = true]: Page, variables: object = {}) {
      const edges = [...ids].map((id) => ({ __typename: 'ShiftEdge', node: { __typename: 'Shift', id } }));
      const pageInfo = {
        __typename: 'PageInfo',
        hasNextPage,
        endCursor,
        hasPreviousPage: false,
        startCursor: null,
      };
      const data = { shifts: { __typename: 'ShiftConnection', edges, pageInfo } };
      cache.writeQuery({ query: shiftsQuery, variables, data });
    },
    // Passes neither `first` nor `after`, so it finds the joined pages only as long as these two
    // do not split the list in the cache.
    read(variables: object = {}) {
      // biome-ignore lint/suspicious/noExplicitAny: the shape is the query's
      const shifts = (cache.readQuery({ query: shiftsQuery, variables }) as any)?.shifts;
      if (!shifts) return undefined;
      const ids = shifts.edges.map(({ node }: { node: { id: string } }) => node.id).join('');
      return [ids, shifts.pageInfo.endCursor, shifts.pageInfo.hasNextPage];
    },
  };
}

// A row holds the pages in order of arrival, with the cursor each was asked for after, and the
// outcome. In the row about the gap, 'xa' replaces 'ab' and ends at cursor 9, so 'cd', asked for
// after 2, has nothing to join and stays out.
test.each<[string, [Page, after?: string][], Page]>([
  ['a page joins behind its cursor', [[['ab', '2']], [['cd', '4', false], '2']], ['abcd', '4', false]],
  ['the first page starts afresh', [[['ab', '2']], [['cd', '4'], '2'], [['xa', '2']]], ['xa', '2', true]],
  [
    'the same page twice stands there once',
    [[['ab', '2']], [['cd', '4'], '2'], [['cd', '4'], '2']],
    ['abcd', '4', true],
  ],
  [
    'an entry that moved to a later page is not doubled',
    [[['ab', '2']], [['bc', '4'], '2']],
    ['abc', '4', true],
  ],
  [
    'a page of a list that has begun afresh leaves no gap',
    [[['ab', '2']], [['xa', '9']], [['cd', '4'], '2']],
    ['xa', '9', true],
  ],
  [
    'an event that brings an entry already read doubles nothing',
    [[['ab', '2']], [['aab', '2']]],
    ['ab', '2', true],
  ],
  ['an empty last page keeps the cursor', [[['ab', '2']], [['', null, false], '2']], ['ab', '2', false]],
])('%s', (_, pages, expected) => {
  const { write, read } = open();
  for (const [page, after] of pages) write(page, { after, first: page[0].length });
  expect(read()).toEqual(expected);
});

test('pages still join after the last entry was deleted, and other filters have lists of their own', () => {
  const { cache, write, read } = open();
  write(['ab', '2']);
  write(['xy', '7'], { state: 'LATE' });
  // The list loses its last entry but not its end cursor, so the page after 2 must still find its
  // place behind a.
  cache.evict({ id: 'Shift:b' });
  write(['cd', '4'], { after: '2' });
  expect(read()).toEqual(['acd', '4', true]);
  expect(read({ state: 'LATE' })).toEqual(['xy', '7', true]);
});

test('a refetch leaves the later pages to whoever reads them, until there are none any more', () => {
  const { write, read } = open();
  write(['ab', '2']);
  write(['cd', '4'], { after: '2' });
  // Takes a field name and no cache, so it isn't tied to this test's cache. `letGo` ends it.
  const letGo = PagedList.keepLaterPages('shifts', () => true);
  write(['xb', '2']);
  expect(read()?.[0]).toBe('xbcd');
  // With no next page nothing can follow b, so c and d go even while later pages are being kept.
  write(['xb', '2', false]);
  expect(read()?.[0]).toBe('xb');
  letGo();
});

test('every field that the server gives in pages has its rule', () => {
  const fields = Object.values(createServer().schema.getQueryType()?.getFields() ?? {});
  const paged = fields
    .filter(({ args }) => args.some(({ name }) => name === 'after'))
    .map(({ name }) => name);
  // Without this the next check would also pass when no paged field was found at all.
  expect(paged.length).toBeGreaterThan(10);
  expect(paged.filter((name) => !CachePolicies.pagedLists.includes(name))).toEqual([]);
});

test('a short form leaves what only the full one tells', () => {
  const cache = CachePolicies.makeCache();
  const write = (text: string, data: object) => cache.writeQuery({ query: gql(text), data });
  const member = { __typename: 'MessageBoardsMember', user: { __typename: 'User', id: 'u' } };
  const board = { __typename: 'MessageBoard', id: 'b' };
  write('{ board { id messageBoardsMembers { id role user { id } } } }', {
    board: { ...board, messageBoardsMembers: [{ ...member, id: 'm', role: 'ADMIN' }] },
  });
  // This form selects no id, so only the user tells that it is the same member. `boardMembers`
  // matches both by User:u and merges `unread` into the known record. Replacing the list would
  // lose `role`.
  write('{ board { id messageBoardsMembers { unread user { id } } } }', {
    board: { ...board, messageBoardsMembers: [{ ...member, unread: 3 }] },
  });
  const query = gql('{ board { messageBoardsMembers { role unread } } }');
  expect(cache.readQuery({ query })).toMatchObject({
    board: { messageBoardsMembers: [{ role: 'ADMIN', unread: 3 }] },
  });
});
