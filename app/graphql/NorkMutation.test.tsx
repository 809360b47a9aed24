/*
 * Presses a button that calls a mutation accessor against a server made in the test, and checks
 * how the call ends: which callback runs, which banner stands and whether a crash report goes out.
 * The callbacks write into one shared list, `outcomes`, which is emptied before each test. `press`
 * returns only when the call is over, so the checks after it need no waiting for callbacks. The
 * last test mounts a list instead, to see a refetch bring in the new record.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { FlashMessage } from '#/core/FlashMessage';
import type { MutateArguments } from '#/graphql/NorkMutation';
import { CreateGroupsNorkMutation, GroupsNorkQuery } from '#/graphql/SharedOperations';
import { crashReports } from '#/platform/crashReports';
import { mount } from '#/testing/mount';
import type { Fault } from '#server/core/faults';
import { createServer } from '#server/start';

const outcomes: string[] = [];
const report = jest.spyOn(crashReports, 'report').mockImplementation(() => {});

beforeEach(() => {
  outcomes.length = 0;
  report.mockClear();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

type Call = Partial<MutateArguments<never, never, { name: string }[]>>;

function CreateButton(options: Call) {
  const [createGroups, creating] = CreateGroupsNorkMutation.use();
  // The options of a test are spread last, so they replace the recording callbacks; even an
  // explicit `undefined` does.
  const create = () =>
    createGroups({
      variables: { input: { groupsInput: [{ name: 'Juggler' }] } },
      onCompleted: (groups) => outcomes.push(`made ${groups?.[0]?.name}`),
      onError: ([error]) => outcomes.push(`refused ${error?.type}`),
      onFailure: () => outcomes.push('failed'),
      ...(options as object),
    });
  return <Text onPress={create}>{creating ? 'Creating' : 'Create'}</Text>;
}

/**
 * The fault has to be in place before the press. Without a `company` each call gets a new server,
 * so faults and records don't carry over to a second `press`.
 */
async function press(fault?: Omit<Fault, 'operation'>, options: Call = {}, company = createServer()) {
  if (fault) company.faults.add({ operation: 'CreateGroupsMutation', ...fault });
  await mount(<CreateButton {...options} />, { as: 'owner', company });
  fireEvent.press(screen.getByText('Create'));
  // "Create" also stands there before the call begins, so waiting for it alone could end too
  // early. The label changes back only after `send` has run its callbacks.
  await screen.findByText('Creating');
  await screen.findByText('Create');
}

const network = /Check your internet connection/;
const wrong = /Please try again later/;

// Each row gives the fault, the outcome, the banner and the number of crash reports. Only an error
// in place of an answer is reported: `handleError` counts it as answered, while the three
// connection faults are merely logged.
test.each<[string, Omit<Fault, 'operation'> | undefined, string, RegExp | undefined, number]>([
  ['a change that is made', undefined, 'made Juggler', undefined, 0],
  [
    'a change that is refused',
    { kind: 'refuse', type: 'unauthorized' },
    'refused unauthorized',
    /not authorized|permission/i,
    0,
  ],
  ['no connection', { kind: 'drop' }, 'failed', network, 0],
  ['half an answer', { kind: 'cut' }, 'failed', network, 0],
  ['a broken server', { kind: 'http500' }, 'failed', network, 0],
  ['an error in place of an answer', { kind: 'error' }, 'failed', wrong, 1],
])('%s', async (_, fault, outcome, banner, reports) => {
  await press(fault);
  expect(outcomes).toEqual([outcome]);
  expect(report).toHaveBeenCalledTimes(reports);
  if (banner) await screen.findByText(banner);
  else expect(screen.queryByRole('alert')).toBeNull();
});

test('a retry takes the error banner of the last attempt away, and no other', async () => {
  const company = createServer();
  const retry = async () => {
    fireEvent.press(screen.getByText('Create'));
    await screen.findByText('Creating');
    await screen.findByText('Create');
  };
  // Two drops are queued: this call and the next one fail, and the third gets through.
  await press({ kind: 'drop', times: 2 }, {}, company);
  await screen.findByText(network);
  act(() => void FlashMessage.showErrorMessage('Something else'));
  fireEvent.press(screen.getByText('Create'));
  // Checked without waiting, because the old banner is cleared before the call first awaits. Only
  // the banner that the accessor remembers goes; this one is foreign to it.
  expect(screen.getByText('Something else')).toBeTruthy();
  await screen.findByText(network);
  await screen.findByText('Create');

  await retry();
  expect(outcomes).toEqual(['failed', 'failed', 'made Juggler']);
  expect(screen.queryByText(network)).toBeNull();
});

test('an answer that nobody can read ends the call like a lost connection', async () => {
  const company = createServer();
  // Taken out before it is replaced, so that all other operations still reach the real one, with
  // `company` as their `this`.
  const { execute } = company;
  company.execute = async (request, context) =>
    request.operationName === 'CreateGroupsMutation'
      ? ({ errors: 'none' } as never)
      : execute.call(company, request, context);
  await press(undefined, {}, company);
  expect(outcomes).toEqual(['failed']);
  await screen.findByText(network);
});

test('quiet failures show nothing, but an exception in a callback always does', async () => {
  await press({ kind: 'drop' }, { showFlashMessageOnError: false });
  expect(outcomes).toEqual(['failed']);
  expect(screen.queryByText(network)).toBeNull();

  // It throws inside the `try` of `send`, after the server has made the change. The catch shows
  // its banner whatever the flag says, and then calls `onFailure`, hence the second "failed".
  const onCompleted = () => {
    throw new Error('a fault of this screen');
  };
  await press(undefined, { showFlashMessageOnError: false, onCompleted });
  await screen.findByText(wrong);
  expect(outcomes).toEqual(['failed', 'failed']);
});

test('a refusal is shown, unless the screen says that it shows the errors itself', async () => {
  // With no `onError` at all the banner still has to come, since `send` shows it by itself.
  // Nothing is recorded here, so the list below holds only the second refusal.
  await press({ kind: 'refuse', type: 'invalid_code' }, { onError: undefined });
  await screen.findByText('Your code is invalid');

  await press({ kind: 'refuse', type: 'invalid_code' }, { showErrors: false });
  expect(outcomes).toEqual(['refused invalid_code']);
  expect(screen.queryByText('Your code is invalid')).toBeNull();
});

function Positions() {
  const { item } = GroupsNorkQuery.use();
  // Options given to `use` lie under those of each call, so the refetch applies though `create`
  // doesn't mention it.
  const [createGroups] = CreateGroupsNorkMutation.use({ refetchQueries: ['GroupsQuery'] });
  const create = () => createGroups({ variables: { input: { groupsInput: [{ name: 'Juggler' }] } } });
  return (
    <>
      <Text onPress={create}>Create</Text>
      {[item?.workspaceGroups ?? []].flat().map((group) => (
        <Text key={group.id}>{group.name}</Text>
      ))}
    </>
  );
}

test('a refetched list shows the new record', async () => {
  await mount(<Positions />, { as: 'owner' });
  // The first load must be over before the press, or it could bring the new record itself and
  // prove nothing about the refetch.
  await screen.findByText('Line Cook');
  fireEvent.press(screen.getByText('Create'));
  await waitFor(() => expect(screen.getAllByText('Juggler')).toHaveLength(1));
});
