/*
 * Plays the life of a saved session against a local server, whose records and faults the tests
 * change directly. Most tests save a session first, then alter the server, and only then call
 * start, which draws the provider with the facts and two menu items. From there on they compare
 * what the screen and the store say with what the server holds. The module variables start and
 * reconnect are handed over by the drawn component and by the mocked connection, so they do their
 * work only after a mount. The last test stands apart and draws only the hook that clears data.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { format, startOfWeek } from 'date-fns';
import { StrictMode, useState } from 'react';
import { Text } from 'react-native';
import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { Nork__UserMenu_24hFormatItem } from '#/features/user_settings/Nork__UserMenu_24hFormatItem';
import { Nork__UserMenu_LogoutItem } from '#/features/user_settings/Nork__UserMenu_LogoutItem';
import { navigate } from '#/navigation/api/navigate';
import { alert } from '#/platform/alert';
import { connection } from '#/platform/connection';
import { push } from '#/platform/push';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { LogOutHooks } from '#/session/LogOutHooks';
import { Nork__WhoAmI_Provider } from '#/session/Nork__WhoAmI_Provider';
import { mount } from '#/testing/mount';
import { signIn } from '#/testing/signIn';
import { type PersonName, person } from '#server/sample/people';
import { createServer } from '#server/start';

const getSession = () => AppStoreSetup.getAppState().session;

/** What a signed-in screen says of the session, and the week it began with. */
function Facts() {
  const { name } = CurrentUserHooks.useCurrentUser();
  const schedules = CurrentUserHooks.useManagingSchedules().length;
  // Worked out at the first draw and then kept, so it tells whether the date settings were in
  // place by then. 8 May 2024 is a Wednesday: weeks from Sunday give 5 May, weeks from Monday 6
  // May.
  const [week] = useState(() => format(startOfWeek(new Date('2024-05-08T12:00:00')), 'EEEE'));
  return <Text>{`${name}, ${schedules} schedules, weeks from ${week}`}</Text>;
}

/**
 * Phone sets this anew at each draw. It changes state, so it is called through act.
 */
let start: () => void;

function Phone() {
  const [isStarted, setStarted] = useState(false);
  start = () => setStarted(true);
  // Nothing below is drawn before start, which leaves a test the time to change the server after
  // the session is saved.
  if (!isStarted) return null;
  return (
    <Nork__WhoAmI_Provider>
      <Facts />
      <Nork__UserMenu_24hFormatItem />
      <Nork__UserMenu_LogoutItem />
    </Nork__WhoAmI_Provider>
  );
}

/** The saved session of somebody, before the application starts with it. */
async function savedSession(as: PersonName) {
  const company = createServer();
  await mount(<Phone />, { as, company });
  return company;
}

/**
 * Plays the return of the connection to whoever has subscribed in the running test.
 */
let reconnect = () => {};

beforeEach(() => {
  // Presses the first button of an alert at once, so that a question is agreed to without a
  // dialog.
  jest.spyOn(alert, 'show').mockImplementation((_title, _message, [agree]) => agree?.onPress?.());
  jest.spyOn(connection, 'subscribe').mockImplementation((listener) => {
    // Each subscription wraps the former function, so one call reaches the listeners in the order
    // they came: after two of them it runs the empty start, the first, then the second.
    const before = reconnect;
    reconnect = () => {
      before();
      listener(true);
    };
    // Leaving does nothing here, so a listener stays in the chain until the test ends.
    return () => {};
  });
});
afterEach(() => {
  // Restoring the mocks doesn't touch this variable. Without the reset the next test would also
  // call the listeners of this one.
  reconnect = () => {};
  jest.restoreAllMocks();
});

test('a start shows the saved session, also without a connection, and asks the server when there is one', async () => {
  const company = await savedSession('newOwner');
  for (const operation of ['WhoAmIQuery', 'WorkspaceQuery', 'AbilitiesQuery'])
    company.faults.add({ operation, kind: 'drop' });
  // Only the server learns the new name. The old one on the screen therefore comes from what was
  // saved, the new one from an answer.
  company.db.User.update(person(company.db, 'newOwner'), { name: 'Chloe Martin' });
  act(start);
  screen.getByText('Chloe Dubois, 0 schedules, weeks from Sunday');
  // The faults leave the list as they are used. Waiting for an empty list makes sure that the
  // three questions have failed before the connection returns, and that the next ones get through.
  await waitFor(() => expect(company.faults.list()).toEqual([]));

  act(reconnect);
  await screen.findByText(/Chloe Martin/);
  expect(screen.queryByRole('alert')).toBeNull();
  expect(getSession().signedIn).toBe(true);
});

test('an answer that came to nothing is asked for again, also when the connection never left', async () => {
  const company = await savedSession('employee');
  company.faults.add({ operation: 'WhoAmIQuery', kind: 'cut' });
  company.db.User.update(person(company.db, 'employee'), { name: 'Emma Moreau' });
  // Only after the session is saved, so that the mount still runs on real time.
  jest.useFakeTimers();
  try {
    act(start);
    await act(() => jest.advanceTimersByTimeAsync(5_000));
    screen.getByText(/Emma Castillo/);
    // askServer waits 20 seconds after a failure. The first one falls within the 5 seconds above,
    // so the second question is due by 25 seconds at the latest, which is where this step ends.
    await act(() => jest.advanceTimersByTimeAsync(20_000));
    screen.getByText(/Emma Moreau/);
  } finally {
    // Also after a failed expectation, or the waits of the following tests would stand still.
    jest.useRealTimers();
  }
});

test('what others change shows on the return of the connection or to a tab, but not under an open form', async () => {
  const company = await savedSession('employee');
  const rename = (name: string) => company.db.User.update(person(company.db, 'employee'), { name });
  rename('Emma Dupont');
  act(start);
  await screen.findByText(/Emma Dupont/);
  rename('Emma Moreau');
  await act(async () => reconnect());
  // That nothing changes can't be waited for, so this gives an unwanted answer 50 milliseconds to
  // show itself.
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  screen.getByText(/Emma Dupont/);

  const now = Date.now();
  // An answer had only just come, and the return of the connection changed nothing. Six minutes
  // later it does, but the open form holds the new name back until it is left.
  jest.spyOn(Date, 'now').mockImplementation(() => now + 6 * 60_000);
  act(() => navigate('NEW_JOB_SITE_SCREEN'));
  await act(async () => reconnect());
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(getSession().user?.name).toBe('Emma Dupont');
  act(() => void navigate.back());
  await screen.findByText(/Emma Moreau/);

  rename('Emma Rossi');
  // Counted from the same moment as before, so six minutes after the last step. This time leaving
  // the form is enough, without a reconnect.
  jest.spyOn(Date, 'now').mockImplementation(() => now + 12 * 60_000);
  act(() => navigate('NEW_JOB_SITE_SCREEN'));
  act(() => void navigate.back());
  await screen.findByText(/Emma Rossi/);
});

test('who is archived meanwhile is signed out after the first refusal, but not under an open form', async () => {
  const company = await savedSession('employee');
  act(start);
  // Lets the questions of the start be answered while the membership is still active. The first
  // refusal then comes from the changed setting.
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  const membership = company.db.Membership.find({ userId: person(company.db, 'employee').id })!;
  company.db.Membership.update(membership, { state: 'DEACTIVATED' });
  const now = Date.now();
  jest.spyOn(Date, 'now').mockImplementation(() => now + 60_000);

  // Taken before the form opens, so that the setting can be changed while the form is on top.
  const setting = screen.getByLabelText('24-Hour Time');
  act(() => navigate('NEW_JOB_SITE_SCREEN'));
  fireEvent(setting, 'valueChange', true);
  await screen.findByText("You don't have the needed permissions to perform this action");
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  // The refusal has been shown by now, yet the session lasts until the form is left.
  expect(getSession().signedIn).toBe(true);
  act(() => void navigate.back());
  await screen.findByText('Session Expired!');
  expect(getSession().signedIn).toBe(false);
});

test('a session that the server no longer knows ends with a notice', async () => {
  const company = await savedSession('manager');
  // After the session is saved and before the start: the phone still has its token, but the server
  // has no session for it.
  for (const session of company.db.Session.list()) company.db.Session.remove(session);
  act(start);
  screen.getByText(/Marcus Reed/);
  await screen.findByText('Session Expired!');
  await waitFor(() => expect(getSession().signedIn).toBe(false));
  expect(getSession()).toMatchObject({ user: undefined, workspace: undefined, userToken: undefined });
});

test('the next person gets no messages, rights, answers or welcome of the former one', async () => {
  const company = await savedSession('manager');
  const { id: userId } = person(company.db, 'manager');
  company.db.UserDevice.add({ token: 'this phone', userId, workspaceId: null });
  jest.spyOn(push, 'getToken').mockResolvedValue('this phone');
  act(start);
  await screen.findByText(/2 schedules/);
  AppStoreSetup.store.dispatch(AppAction.Session.MarkPendingBusinessOnboarding());

  // Holds the answer back for 300 milliseconds, so that it belongs to the manager but may arrive
  // when somebody else is signed in.
  company.faults.add({ operation: 'UpdateUserSettingsMutation', kind: 'delay', delay: 300 });
  fireEvent(screen.getByLabelText('24-Hour Time'), 'valueChange', true);
  fireEvent.press(screen.getByText('Sign Out'));
  await waitFor(() => expect(getSession().signedIn).toBe(false));
  await waitFor(() => expect(company.db.UserDevice.list()).toEqual([]));

  await act(() => signIn(company, person(company.db, 'employee').id));
  // The manager's change has reached the server. The 50 milliseconds after it let its answer reach
  // the phone, where it must not replace the new person.
  await waitFor(() => expect(company.db.User.get(userId)?.settings._24HourTime).toBe(true));
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(getSession().user?.name).toBe('Emma Castillo');
  screen.getByText(/Emma Castillo, 0 schedules/);
  expect(getSession().isPendingBusinessOnboarding).toBe(false);
});

function Root() {
  LogOutHooks.useClearDataWhenLogout();
  return null;
}

test('whoever has yet to choose a workspace keeps their token, also when React runs effects anew', async () => {
  const userToken = { jwtToken: 'token', expiredAt: new Date() };
  // A token without a sign-in is the state between a right code and the choice of a workspace.
  // StrictMode runs effects, their cleanup and the effects again, which must not pass for a
  // sign-out.
  const before = [AppAction.Session.SetUserToken(userToken)];
  await mount(
    <StrictMode>
      <Root />
    </StrictMode>,
    { isRoot: true, before },
  );
  expect(getSession().userToken).toEqual(userToken);
});
