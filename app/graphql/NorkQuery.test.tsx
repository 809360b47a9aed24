/*
 * Mounts small screens on query accessors and checks what they show while loading, after a
 * failure, with further pages and with broken answers. Each screen turns the state of its query
 * into a short text, and the tests wait for these texts. Faults or a replaced `execute` on the
 * server decide what comes back.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { UsersNorkQuery, WorkspaceNorkQuery } from '#/graphql/SharedOperations';
import { mount } from '#/testing/mount';
import { createServer } from '#server/start';

function People() {
  // Counting distinct ids beside the length exposes a page that was added twice: that would read
  // "20 people, 10 different".
  const { items, ...users } = UsersNorkQuery.use({ first: 10 });
  // Asked first, so a failed first load never passes for an empty list. When a later load fails,
  // `error` is set but `failed` is not, and the list stays with "Old" below it.
  if (users.failed)
    return <Text onPress={users.refetch}>{users.refetching ? 'Trying again' : 'Failed'}</Text>;
  if (users.initialLoading && items.length === 0) return <Text>Loading</Text>;
  return (
    <>
      <Text onPress={users.fetchMore}>More</Text>
      <Text onPress={users.refetch}>Afresh</Text>
      <Text>{`${items.length} people, ${new Set(items.map(({ id }) => id)).size} different`}</Text>
      <Text>{users.error ? 'Old' : 'Fresh'}</Text>
    </>
  );
}

test('a list grows page by page, and begins afresh with a refetch', async () => {
  await mount(<People />, { as: 'owner' });
  expect(screen.getByText('Loading')).toBeTruthy();
  await screen.findByText('10 people, 10 different');
  fireEvent.press(screen.getByText('More'));
  await screen.findByText('20 people, 20 different');
  fireEvent.press(screen.getByText('Afresh'));
  await screen.findByText('10 people, 10 different');
});

test.each(['drop', 'cut', 'http500', 'error'] as const)(
  'a first load that fails (%s) can be repeated, and a later one leaves the list on the screen',
  async (kind) => {
    const company = createServer();
    const fault = { operation: 'UsersQuery', kind, delay: 20 };
    // The first load and the first retry fail, and the second retry succeeds. The delay keeps
    // "Trying again" on the screen long enough to be found.
    company.faults.add({ ...fault, times: 2 });
    await mount(<People />, { as: 'owner', company });
    fireEvent.press(await screen.findByText('Failed'));
    await screen.findByText('Trying again');
    fireEvent.press(await screen.findByText('Failed'));
    await screen.findByText('10 people, 10 different');

    // One more fault, now that ten people are loaded: the refetch fails, and the list must survive
    // it.
    company.faults.add(fault);
    fireEvent.press(screen.getByText('Afresh'));
    await screen.findByText('Old');
    expect(screen.getByText('10 people, 10 different')).toBeTruthy();
  },
);

function Workspace() {
  // "None" is the last resort, reached only when there is no name, no loading and no failure.
  const { item, initialLoading, failed } = WorkspaceNorkQuery.use();
  return <Text>{item?.name ?? (initialLoading ? 'Loading' : failed ? 'Failed' : 'None')}</Text>;
}

test('nothing is only said when the server says so', async () => {
  await mount(<Workspace />);
  await screen.findByText('None');

  const company = createServer();
  company.faults.add({ operation: 'WorkspaceQuery', kind: 'error' });
  await mount(<Workspace />, { as: 'owner', company });
  await screen.findByText('Failed');
});

type Answer = { users: { edges?: unknown; pageInfo?: unknown } | null };

// Each row spoils the answer and names the text that must end the loading. In the last one the
// null entry is dropped while the node of unknown type still counts, which makes one person.
test.each<[string, (data: Answer) => unknown, string]>([
  ['no list', ({ users }) => ({ users: { ...users, edges: undefined } }), '0 people, 0 different'],
  ['a text for a list', ({ users }) => ({ users: { ...users, edges: 'none' } }), 'Failed'],
  ['nothing where something has to be', () => ({ users: null }), '0 people, 0 different'],
  ['a number for the whole', () => ({ users: 7 }), '0 people, 0 different'],
  ['no answer at all', () => undefined, 'Failed'],
  [
    'entries of an unknown type',
    ({ users }) => ({
      users: { ...users, edges: [{ __typename: 'UserEdge', node: { __typename: 'Robot', id: 'r2' } }, null] },
    }),
    '1 people, 1 different',
  ],
])('a broken answer ends the loading: %s', async (_, spoil, shown) => {
  // The client says at length what it misses.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  const company = createServer();
  const { execute } = company;
  // Counts only `UsersQuery`, whose every answer is spoiled; other operations pass unchanged.
  let requests = 0;
  company.execute = async (request, context) => {
    const answer = await execute.call(company, request, context);
    if (request.operationName !== 'UsersQuery') return answer;
    requests++;
    return { data: spoil(answer.data as Answer) as never };
  };
  await mount(<People />, { as: 'owner', company });
  await screen.findByText(shown);
  // A client that keeps asking for what it misses would do so after the text is shown. The pause
  // gives such a loop time to appear, and at most three requests are allowed.
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(requests).toBeLessThan(4);
});
