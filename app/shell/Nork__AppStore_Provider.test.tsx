/*
 * Saves a state through the real store, starts the application again with fresh modules, and looks
 * at what the provider brings back. Every test begins with an emptied storage, and most go on with
 * saveSession, which fills it. A second start then plays the restarted process: show mounts its
 * provider and returns the state that was read. Helpers taken from one start belong to that
 * start's modules and mustn't be mixed with those of another.
 */
import type { QueuedOperation } from '#/core/store/ApolloQueueSlice';
import type { AppStoreState } from '#/core/store/AppReducer';

/** Starts the application anew: no module remembers anything, only the device's storage does. */
async function start() {
  // React reads this global to learn that updates run under act.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  // Everything that holds state must be required after this line; an import at the top would keep
  // the store of the start before.
  jest.resetModules();
  // The pure entry registers no cleanup hook of its own, which Jest would refuse inside a running
  // test, so show has to unmount by itself.
  const { render, waitFor } =
    require('@testing-library/react-native/pure') as typeof import('@testing-library/react-native/pure');
  const { Text } = require('react-native') as typeof import('react-native');
  const { crashReports } = require('#/platform/crashReports') as typeof import('#/platform/crashReports');
  // Silences the reports and counts them. The spy sits on this start's own module, so its count
  // begins at zero.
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
    // Storage answers later, so the first render must not show the children yet.
    expect(view.queryByText('the application')).toBeNull();
    await waitFor(() => view.getByText('the application'));
    view.unmount();
    // The store lives outside the view, so its state can still be read after the unmount.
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
  // Without this wait the next start could read the storage before the state is written.
  expect(await whenSaved()).toBe(true);
  return defaultState;
}

beforeEach(async () => {
  const { storage } = await start();
  // These keys outlive a module reset, so one test would otherwise read what another had saved.
  await Promise.all(['@appState', '@offlineQueue'].map(storage.remove));
});

test('a restart brings back the session, the queue and the choices, and lets filters begin anew', async () => {
  const defaults = await saveSession();
  const { show, storage, whenSaved } = await start();
  const saved = await storage.get('@appState');
  // The token comes back below all the same, so it must be kept outside this key.
  expect(saved).not.toContain('token');

  const state = await show();
  // The user was saved without language or roles, and the workspace without settings; they come
  // back with 'en', an empty list and a week that starts on 1. The session's own language stays
  // 'vi'.
  expect(state.session).toMatchObject({
    signedIn: true,
    userToken: { jwtToken: 'token', expiredAt: new Date('2030-01-01T00:00:00Z') },
    user: { ...user, language: 'en', roles: [] },
    workspace: { ...workspace, settings: { weekStartsOn: 1 } },
    language: 'vi',
  });
  expect(state.apolloQueue.queue).toEqual([operation('punch1')]);
  // The shift offset was saved and returns, while the 'DRAFT' filter is gone.
  expect(state.scheduling).toEqual({
    commonShiftTimeOffset: [540, 1020],
    publishShiftType: 'NOTIFY_AND_REQUIRE_CONFIRMATION',
  });
  expect(state.leaves).toEqual({});
  // The request flag starts again at false, but the date stays, and as a Date rather than a text.
  expect(state.notificationPermission).toEqual({
    requested: false,
    lastRequestedAt: new Date('2024-03-01T00:00:00Z'),
  });
  // Plain JSON would turn the undefined in this list into null, which toEqual doesn't accept.
  expect(state.walkthrough).toEqual({ ...defaults.walkthrough, joinCodeWalkthrough: [1, undefined] });

  // What was read isn't written back.
  await whenSaved();
  expect(await storage.get('@appState')).toBe(saved);
});

test('a damaged state costs the session, and no unsent punch', async () => {
  await saveSession();
  const { storage, show, report } = await start();
  await storage.set('@appState', (await storage.get('@appState'))?.slice(0, 400) ?? '');
  const state = await show();
  expect(state.session.signedIn).toBeFalsy();
  expect(state.apolloQueue.queue).toEqual([operation('punch1')]);
  expect(report).toHaveBeenCalledTimes(1);
});

test('a state that a busy device gives only after a moment is not lost', async () => {
  await saveSession();
  const { storage, show } = await start();
  const busy = new Error('The disk is busy');
  // The first two reads fail and the third reaches the real storage, so the provider passes only
  // if reading is tried again.
  jest.spyOn(storage, 'get').mockRejectedValueOnce(busy).mockRejectedValueOnce(busy);
  const { session, apolloQueue } = await show();
  expect([session.signedIn, apolloQueue.queue]).toEqual([true, [operation('punch1')]]);
});
