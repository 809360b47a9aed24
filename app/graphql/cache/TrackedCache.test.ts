/*
 * Checks that reading one query with and without optimistic changes differs only while such a
 * change is pending.
 */
import { gql, type InMemoryCache } from '@apollo/client';
import { TrackedCache } from '#/graphql/cache/TrackedCache';

test('only who asks for them is given optimistic changes, and without any all share one result', () => {
  const cache: InMemoryCache = new TrackedCache();
  const query = gql`{ company { name } }`;
  const write = (name: string) => cache.writeQuery({ query, data: { company: { name } } });
  const read = () => [true, false].map((optimistic) => cache.diff({ query, optimistic }).result);

  write('Saved');
  // With no optimistic layer `diff` turns both reads into optimistic ones, so the second gets the
  // very object remembered for the first; an equal copy would fail `toBe`.
  const [all, saved] = read();
  expect(all).toBe(saved);
  cache.batch({ optimistic: 'change', update: () => write('Changed') });
  expect(read()).toEqual([{ company: { name: 'Changed' } }, { company: { name: 'Saved' } }]);
  cache.removeOptimistic('change');
  write('Saved again');
  expect(read()).toEqual([{ company: { name: 'Saved again' } }, { company: { name: 'Saved again' } }]);
});
