import type { QueuedOperation } from '#/core/store/ApolloQueueSlice';
import type { AppStoreState } from '#/core/store/AppReducer';

/** Starts the application anew: no module remembers anything, only the device's storage does. */
async function start() {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  jest.resetModules();
  const { render, waitFor } =
    require('@testing-library/react-native/pure') as typeof import('@testing-library/react-native/pure');
  const { Text } = require('react-native') as typeof import('react-native');
  const { crashReports } = require('#/platform/crashReports') as typeof import('#/platform/crashReports');
  const report = jest.spyOn(crashReports, 'report').mockImplementation(() => {});
  const { AppAction } = require('#/core/store/AppAction') as typeof import('#/core/store/AppAction');
  const { AppStoreSetup } =
    require('#/core/store/AppStoreSetup') as typeof import('#/core/store/AppStoreSetup');
  const { StorePersistence } =
    require('#/core/store/StorePersistence') as typeof import('#/core/store/StorePersistence');
  const { Nork__AppStore_Provider } =
    require('#/shell/Nork__AppStore_Provider') as typeof import('#/shell/Nork__AppStore_Provider');
  const { storage } = require('#/platform/storage') as typeof import('#/platform/storage');

  const show = async () => {
    const view = render(
      <Nork__AppStore_Provider>
        <Text>the application</Text>
      </Nork__AppStore_Provider>,
    );
    expect(view.queryByText('the application')).toBeNull();
    await waitFor(() => view.getByText('the application'));
    view.unmount();
    return AppStoreSetup.getAppState();
  };
  return { AppAction, ...AppStoreSetup, whenSaved: StorePersistence.whenSaved, storage, report, show };
}

const operation = (id: string): QueuedOperation => ({
  id,
  operationType: 'mutation',
  name: 'SyncTimeCardPunchesMutation',
  variables: { input: { id } },
  createdAt: '2024-03-05T09:05:00.000Z',
  userId: 'user1',
  workspaceId: 'workspace1',
});

const user = { __typename: 'Whoami', id: 'user1', name: 'Ann', createdAt: new Date('2024-01-01T10:00:00Z') };
const workspace = { __typename: 'Workspace', id: 'workspace1', name: 'Café', timezone: 'Europe/Paris' };

async function saveSession() {
  const { store, AppAction, whenSaved, defaultState } = await start();
  const { Session, ApolloQueue, Scheduling, Leaves, NotificationPermission, Walkthrough } = AppAction;
  const actions = [
    Session.SetUserToken({ jwtToken: 'token', expiredAt: new Date('2030-01-01T00:00:00Z') }),
    Session.SetUser(user as AppStoreState['session']['user']),
    Session.SetWorkspace(workspace as AppStoreState['session']['workspace']),
    Session.SetLanguage('vi'),
    ApolloQueue.AddOperation(operation('punch1')),
    Scheduling.SetCommonShiftTimeOffset([540, 1020]),
    Scheduling.SetFilter({ shiftStates: ['DRAFT'] }),
    Leaves.SetAllFilter({ leaveStates: ['APPROVED'] }),
    NotificationPermission.SetRequested(true),
    NotificationPermission.SetLastRequestedAt(new Date('2024-03-01T00:00:00Z')),
    Walkthrough.SetJoinCodeWalkthrough([1, undefined]),
  ];
  for (const action of actions) store.dispatch(action);
  expect(await whenSaved()).toBe(true);
  return defaultState;
}

beforeEach(async () => {
  const { storage } = await start();
  await Promise.all(['@appState', '@appState.unreadable', '@offlineQueue'].map(storage.remove));
});

test('a restart brings back the session, the queue and the choices, and lets filters begin anew', async () => {
  const defaults = await saveSession();
  const { show, storage, whenSaved } = await start();
  const saved = await storage.get('@appState');
  expect(saved).not.toContain('token');

  const state = await show();
  expect(state.session).toMatchObject({
    signedIn: true,
    userToken: { jwtToken: 'token', expiredAt: new Date('2030-01-01T00:00:00Z') },
    user: { ...user, language: 'en', roles: [] },
    workspace: { ...workspace, settings: { weekStartsOn: 1 } },
    language: 'vi',
  });
  expect(state.apolloQueue.queue).toEqual([operation('punch1')]);
  expect(state.scheduling).toEqual({
    draftShifts: [],
    commonShiftTimeOffset: [540, 1020],
    publishShiftType: 'NOTIFY_AND_REQUIRE_CONFIRMATION',
  });
  expect(state.leaves).toEqual({});
  expect(state.notificationPermission).toEqual({
    requested: false,
    lastRequestedAt: new Date('2024-03-01T00:00:00Z'),
  });
  expect(state.walkthrough).toEqual({ ...defaults.walkthrough, joinCodeWalkthrough: [1, undefined] });

  await whenSaved();
  expect(await storage.get('@appState')).not.toBe(saved);
});

test('a state that cannot be read is reported and set aside, and its punches come back once it can be', async () => {
  await saveSession();
  const passPhrase = process.env.EXPO_PUBLIC_STATE_PASS_PHRASE;
  process.env.EXPO_PUBLIC_STATE_PASS_PHRASE = 'aFaultyBuild';
  const faulty = await start();
  expect((await faulty.show()).session.signedIn).toBeUndefined();
  expect(faulty.report).toHaveBeenCalledTimes(1);
  faulty.store.dispatch(faulty.AppAction.Session.SignOut());
  expect(await faulty.whenSaved()).toBe(true);

  process.env.EXPO_PUBLIC_STATE_PASS_PHRASE = passPhrase;
  const mended = await start();
  expect((await mended.show()).apolloQueue.queue).toEqual([operation('punch1')]);
  mended.store.dispatch(mended.AppAction.ApolloQueue.RemoveOperation('punch1'));
  await mended.whenSaved();
  expect((await (await start()).show()).apolloQueue.queue).toEqual([]);
});

test('a damaged state costs the session, and no unsent punch', async () => {
  await saveSession();
  const { storage, show } = await start();
  await storage.set('@appState', (await storage.get('@appState'))?.slice(0, 400) ?? '');
  const state = await show();
  expect(state.session.signedIn).toBeFalsy();
  expect(state.apolloQueue.queue).toEqual([operation('punch1')]);
});

test('a state that the device fails to give is not written over', async () => {
  await saveSession();
  const failing = await start();
  const get = jest.spyOn(failing.storage, 'get').mockRejectedValue(new Error('The disk is busy'));
  expect((await failing.show()).apolloQueue.queue).toBeUndefined();
  expect(await failing.whenSaved()).toBe(false);
  get.mockRestore();
  failing.store.dispatch(failing.AppAction.ApolloQueue.AddOperation(operation('punch2')));
  expect(await failing.whenSaved()).toBe(true);

  const state = await (await start()).show();
  expect(state.apolloQueue.queue).toEqual([operation('punch1'), operation('punch2')]);
});
