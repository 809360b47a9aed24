/*
 * Tests how the application asks for the notification permission, links the phone to a person and
 * treats messages that arrive while it is open. The platform's permission, push and app state
 * functions are replaced by spies, while the store and the navigation are real. The first tests
 * mount a small navigator with a schedule and the question screen; the last mounts the handler
 * alone and feeds it messages through the captured listener.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Pressable } from 'react-native';
import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { ConversationInFront } from '#/hooks/ConversationInFront';
import { useRequestNotificationPermission } from '#/hooks/useRequestNotificationPermission';
import { navigate } from '#/navigation/api/navigate';
import { type AppStateName, appState } from '#/platform/appState';
import { type Permission, permissions } from '#/platform/permissions';
import { type PushMessage, push } from '#/platform/push';
import { NotificationOccasions } from '#/session/NotificationOccasions';
import { Nork__RequestNotificationScreen } from '#/shell/Nork__RequestNotificationScreen';
import { NotificationsHandler } from '#/shell/NotificationsHandler';
import { mount } from '#/testing/mount';
import { person } from '#server/sample/people';

const token = 'token-of-this-phone';
/**
 * The tests of the permission question set this spy's answer before they mount, because the check
 * may run as soon as the hook does.
 */
const checkNotifications = jest.spyOn(permissions, 'checkNotifications');
const requestNotifications = jest.spyOn(permissions, 'requestNotifications');
jest.spyOn(push, 'getToken').mockResolvedValue(token);
jest.spyOn(console, 'log').mockImplementation(() => {});

const { NotificationPermission } = AppAction;
const { dispatch } = AppStoreSetup.store;
/**
 * A function, so that every expectation reads the state as it is after the latest dispatch.
 */
const getState = () => AppStoreSetup.getAppState().notificationPermission;
const currentRoute = () => navigate.ref.getCurrentRoute()?.name;

/** Where a manager publishes shifts. */
function Schedule() {
  const publish = NotificationOccasions.useRequestNotificationPermissionOnEvent('publishShift');
  const colleague = NotificationOccasions.useFirstEmployee()?.name;
  // Nothing shows until the first employee's name is known, which is why the tests wait for the
  // button with findByRole. The name serves as its label, so a test can compare it with the sample
  // text.
  return colleague && <Pressable accessibilityLabel={colleague} role="button" onPress={publish} />;
}

const Stack = createStackNavigator();

/**
 * The permission hook runs in the component around the navigator, so it stays mounted whichever of
 * the two screens is in front.
 */
function SignedIn() {
  useRequestNotificationPermission();
  return (
    <Stack.Navigator>
      <Stack.Screen name="SHIFTS_SCHEDULE_SCREEN" component={Schedule} />
      <Stack.Screen name="REQUEST_NOTIFICATION_SCREEN" component={Nork__RequestNotificationScreen} />
    </Stack.Navigator>
  );
}

const start = () => mount(<SignedIn />, { as: 'manager', isNavigator: true });

test('an occasion opens the question once, and counts again after a month', async () => {
  checkNotifications.mockResolvedValue('denied');
  await start();
  const publish = await screen.findByRole('button');
  fireEvent.press(publish);
  // The press fills the data at once, but the question screen opens only later. The route is
  // therefore still the schedule here, and findByText below waits for the change.
  const sample = getState().data?.body;
  // A text given to toMatch needs only to be contained, so the date that follows may be any.
  expect(sample).toMatch(`${publish.props.accessibilityLabel} would like to swap the shift on`);
  expect(currentRoute()).toBe('SHIFTS_SCHEDULE_SCREEN');
  await screen.findByText(sample!);
  expect(getState()).toMatchObject({ requested: true, requestedEvents: ['publishShift'] });
  expect(Date.now() - +getState().lastRequestedAt!).toBeLessThan(60_000);

  fireEvent.press(screen.getByText('Maybe later'));
  await waitFor(() => expect(currentRoute()).toBe('SHIFTS_SCHEDULE_SCREEN'));
  // Clears the requested flag and leaves a marker in the data. If the next press counted as a new
  // occasion, it would overwrite 'Another run'; the marker stays because publishShift is already
  // among the requested events.
  act(() => {
    dispatch(NotificationPermission.SetRequested(false));
    dispatch(NotificationPermission.SetData({ title: 'Another run', body: '' }));
  });
  fireEvent.press(screen.getByRole('button', { name: publish.props.accessibilityLabel }));
  expect(getState().data?.title).toBe('Another run');
  // 62 days are longer than a month of any length. Setting this date also empties the list of
  // requested events, so publishShift can count again.
  const twoMonthsAgo = new Date(Date.now() - 62 * 24 * 3_600_000);
  act(() => dispatch(NotificationPermission.SetLastRequestedAt(twoMonthsAgo)));
  expect(getState().requestedEvents).toBeUndefined();
});

test('where notifications may show, nobody is asked and the phone is linked to the person', async () => {
  checkNotifications.mockResolvedValue('granted');
  const { company } = await start();
  const { id: userId } = person(company.db, 'manager');
  // The link is looked up by token and person together, so a device stored for somebody else
  // wouldn't pass.
  await waitFor(() => expect(company.db.UserDevice.find({ token, userId })).toBeDefined());
  expect(getState().requested).toBe(true);
  fireEvent.press(await screen.findByRole('button'));
  // With the permission granted, the same press prepares no question.
  expect(getState().data).toBeUndefined();
});

test('only a permission closes the question, and links the phone', async () => {
  // Collects what subscribes to the app state, so that the test can later play the way to the
  // settings and back.
  const listeners = new Set<(state: AppStateName) => void>();
  jest.spyOn(appState, 'subscribe').mockImplementation((listener) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  });
  checkNotifications.mockResolvedValue('denied');
  const { company } = await start();
  act(() => navigate('REQUEST_NOTIFICATION_SCREEN'));
  const answer = async (permission: Permission) => {
    // Holds for a single request, so each press gets its own answer. The asynchronous act lets
    // that answer take effect before the next press.
    requestNotifications.mockResolvedValueOnce(permission);
    await act(async () => fireEvent.press(screen.getByText('Allow notifications')));
  };
  await answer('denied');
  await answer('blocked');
  await waitFor(() => expect(requestNotifications).toHaveBeenCalledTimes(2));
  // Neither 'denied' nor 'blocked' closes the question or links the phone.
  expect(currentRoute()).toBe('REQUEST_NOTIFICATION_SCREEN');
  expect(company.db.UserDevice.find({ token })).toBeUndefined();

  // The phone asks no more, so the way leads over its settings.
  const openSettings = jest.spyOn(permissions, 'openSettings').mockResolvedValue();
  fireEvent.press(screen.getByText('Allow notifications'));
  await waitFor(() => expect(openSettings).toHaveBeenCalled());
  // Still the two requests from before: after 'blocked' the button opens the settings instead of
  // asking again.
  expect(requestNotifications).toHaveBeenCalledTimes(2);
  // Must change before the listeners are called, so that a check made on the return finds the
  // permission granted.
  checkNotifications.mockResolvedValue('granted');
  await act(async () => {
    for (const state of ['background', 'active'] as const) {
      // Goes over a copy, because a listener may subscribe or unsubscribe others, and a Set would
      // also visit those added during the loop.
      for (const listener of [...listeners]) listener(state);
    }
  });
  await waitFor(() => expect(currentRoute()).toBe('SHIFTS_SCHEDULE_SCREEN'));
  await waitFor(() => expect(company.db.UserDevice.find({ token })).toBeDefined());
});

test('a message to the application in front shows as a banner, or opens what it must open at once', async () => {
  // Does nothing until the handler subscribes on mounting; then it is the handler's own listener.
  let receive: (message: PushMessage) => void = () => {};
  const unsubscribe = jest.fn();
  jest.spyOn(push, 'subscribe').mockImplementation((listener) => {
    receive = listener;
    return unsubscribe;
  });
  const { unmount } = await mount(<NotificationsHandler />, { as: 'employee' });
  const message = { title: 'Your shift has changed', body: 'It begins at 9' };

  // Without a title no banner appears, although there is a body and a url.
  act(() => receive({ body: message.body, url: 'shifts/shift1' }));
  expect(screen.queryByRole('alert')).toBeNull();
  act(() => receive(message));
  fireEvent.press(screen.getByText('It begins at 9'));
  // The pressed banner had no url, so the route stays where it was. The next message has one, and
  // its press leads to the details of shift1.
  expect(currentRoute()).toBe('TEST_SCREEN');
  act(() => receive({ ...message, url: 'shifts/shift1' }));
  fireEvent.press(screen.getByText('It begins at 9'));
  expect(navigate.ref.getCurrentRoute()).toMatchObject({
    name: 'SHIFT_DETAILS_SCREEN',
    params: { id: 'shift1' },
  });

  // Only the kitchen conversation counts as open. Its message stays silent, while the one for the
  // bar still shows a banner.
  jest.spyOn(ConversationInFront, 'is').mockImplementation((channelId) => channelId === 'kitchen');
  act(() => receive({ title: 'Leo', body: 'Read here already', url: 'norvik://channels/kitchen/m1' }));
  expect(screen.queryByText('Read here already')).toBeNull();
  act(() => receive({ title: 'Leo', body: 'Said elsewhere', url: 'norvik://channels/bar/m2' }));
  screen.getByText('Said elsewhere');

  // The survey opens without a press and without a banner, despite the title.
  act(() => receive({ ...message, title: 'Tell us', url: 'onboarding_survey' }));
  expect(screen.queryByText('Tell us')).toBeNull();
  expect(currentRoute()).toBe('ONBOARDING_SURVEY_SCREEN');
  unmount();
  expect(unsubscribe).toHaveBeenCalled();
});
