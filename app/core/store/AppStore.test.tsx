/*
 * Runs actions through the real reducer, from the default state, and checks what each leaves
 * behind. The cases cover the separation of slices, the queue, the session, the tours and the
 * change from one person to the next. The last one renders a hook against a store to count how
 * often a screen draws. Reducing a language action also sets the language of the application, so
 * that case has to put it back.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { AppAction } from '#/core/store/AppAction';
import { AppReducer, type AppStoreState } from '#/core/store/AppReducer';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import type { SessionState } from '#/core/store/SessionSlice';
import { currentLanguage, setLanguage } from '#/i18n/I18n';

const { appReducer, defaultState } = AppReducer;
/**
 * Applies the actions from left to right, each on the result of the one before. The order matters
 * where ids change.
 */
const reduce = (...actions: AppAction[]) => actions.reduce(appReducer, defaultState);
const { Session, ApolloQueue, Walkthrough, SchedulerWalkthrough, Scheduling, Leaves } = AppAction;

const operation = (id: string) => ({
  id,
  operationType: 'mutation' as const,
  name: 'SyncTimeCardPunchesMutation',
  variables: {},
  createdAt: '2024-03-05T09:05:00.000Z',
  userId: 'user1',
  workspaceId: 'workspace1',
});

test('an action changes its own slice and leaves the others the very same', () => {
  const { leaves, ...others } = reduce(Leaves.SetAllFilter({ leaveStates: ['APPROVED'] }));
  expect(leaves).toEqual({ allFilter: { leaveStates: ['APPROVED'] } });
  // `toBe` asks for the same object, not an equal one, as an equal copy would still look like a
  // change to a selector.
  for (const [name, slice] of Object.entries(others))
    expect(slice).toBe(defaultState[name as keyof AppStoreState]);
});

test('the queue keeps its order, and a shared part of the ids removes every attempt of a punch', () => {
  const ids = (...actions: AppAction[]) => reduce(...actions).apolloQueue.queue?.map(({ id }) => id);
  // The first two ids share "punch_1", two attempts at one punch.
  const add = ['punch_1__a', 'punch_1__b', 'punch_2__a'].map((id) => ApolloQueue.AddOperation(operation(id)));
  expect(ids(...add)).toEqual(['punch_1__a', 'punch_1__b', 'punch_2__a']);
  expect(ids(...add, ApolloQueue.RemoveOperation('punch_1__b'))).toEqual(['punch_1__a', 'punch_2__a']);
  expect(ids(...add, ApolloQueue.RemoveOperation('punch_1'))).toEqual(['punch_2__a']);
  // Removing from a queue that was never filled leaves an empty list, not undefined.
  expect(ids(ApolloQueue.RemoveOperation('punch_1'))).toEqual([]);
});

test('the session', () => {
  // One, two and three toggles, each row from the default state: the first one switches it on.
  const toggled = [1, 2, 3].map((times) => reduce(...Array(times).fill(Session.ToggleCountDownShiftTimer())));
  expect(toggled.map(({ session }) => session.useCountDownShiftTimer)).toEqual([true, false, true]);
  // A tour that is seen again moves to the end and is not listed twice.
  const tours = ['shifts', 'home', 'shifts'].map(Session.AddViewedProductTour);
  expect(reduce(...tours).session.viewedProductTours).toEqual(['home', 'shifts']);
  reduce(Session.SetLanguage('fr'));
  expect(currentLanguage()).toBe('fr');
  setLanguage('en');
});

test('a tour that was never started is told from one that has ended', () => {
  const { EndSchedulerAvailabilityWalkthrough, SetSchedulerWalkthroughStep } = SchedulerWalkthrough;
  expect(defaultState.walkthrough.schedulerWalkthrough.schedulerAvailabilityWalkthroughState).toBeUndefined();
  // One action ends the first tour, the other moves the second, so each must leave the state of
  // the other alone. An ended tour is an empty record, where one never started is undefined.
  const actions = [EndSchedulerAvailabilityWalkthrough(), SetSchedulerWalkthroughStep('dateCell')];
  expect(
    reduce(...actions.map(Walkthrough.SchedulerWalkthroughAction)).walkthrough.schedulerWalkthrough,
  ).toEqual({
    ...defaultState.walkthrough.schedulerWalkthrough,
    schedulerAvailabilityWalkthroughState: {},
    schedulerWalkthroughState: { currentStep: 'dateCell' },
  });
});

test('nothing of a person is left for the next one, but the device keeps its own choices and unsent changes', () => {
  // The reducer compares only ids, so a user needs no more than that here.
  const user = (id: string) => ({ id }) as SessionState['user'];
  const workspace = { id: 'workspace1' } as SessionState['workspace'];
  // These come before `used`, because setting another person or workspace wipes what was there.
  const signedIn = [Session.SetUser(user('user1')), Session.SetWorkspace(workspace), Session.SignIn()];
  const used = [
    Session.SetAbilities({ __typename: 'Abilities', scheduleIds: ['schedule1'], rolesUsers: [] }),
    Session.SetColorScheme('dark'),
    Scheduling.SetBreakDuration(30),
    Leaves.SetAllFilter({}),
    ApolloQueue.AddOperation(operation('punch')),
  ];
  // A new object with the same id is still the same person, so the abilities and the break of 30
  // stay.
  const renamed = reduce(...signedIn, ...used, Session.SetUser({ ...user('user1') } as SessionState['user']));
  expect([renamed.session.abilities?.scheduleIds, renamed.scheduling.breakDuration]).toEqual([
    ['schedule1'],
    30,
  ]);

  // The reset hangs on the ids: it comes when the workspace or the user changes to undefined.
  const left = reduce(
    ...signedIn,
    ...used,
    Session.SignOut(),
    Session.SetWorkspace(undefined),
    Session.SetUser(undefined),
  );
  // `toEqual` passes over fields that are undefined, so the cleared user, workspace and abilities
  // need no mention. The color scheme and the queued punch are what remains.
  expect(left).toEqual({
    ...defaultState,
    session: { ...defaultState.session, signedIn: false, colorScheme: 'dark' },
    apolloQueue: { queue: [operation('punch')] },
  });
});

test('a screen draws again only when what it selected has changed', () => {
  // A store of its own, so that no state is left in the shared one.
  const store = AppStoreSetup.createStore(defaultState);
  const wrapper = ({ children }: PropsWithChildren) => (
    <AppStoreSetup.AppStore.Provider store={store}>{children}</AppStoreSetup.AppStore.Provider>
  );
  let draws = 0;
  const { result } = renderHook(
    () => {
      // Counts the runs of the hook, one for each draw.
      draws++;
      return AppStoreSetup.AppStore.useSelector((state) => state.session.colorScheme);
    },
    { wrapper },
  );
  // The state is a new object and the selector runs again, but it still gives "system", so nothing
  // draws.
  act(() => store.dispatch(Session.SignIn()));
  expect([result.current, draws]).toEqual(['system', 1]);
  act(() => store.dispatch(Session.SetColorScheme('dark')));
  expect([result.current, draws]).toEqual(['dark', 2]);
});
