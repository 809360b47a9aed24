/*
 * Tests the e-mail switches against the test server and the push setting against a mocked
 * permission. The first test compares three places after quick changes and faults: the switches,
 * the session and the server's database. The other two follow the banner to the question screen
 * and to the phone's settings.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { EmailSettings } from '#/features/user_settings/notifications/EmailSettings';
import { NotificationSetting } from '#/features/user_settings/notifications/NotificationSetting';
import { navigate } from '#/navigation/api/navigate';
import { permissions } from '#/platform/permissions';
import { mount } from '#/testing/mount';
import { membershipOf } from '#server/rules/members';
import { person } from '#server/sample/people';

// Puts the real permission functions back, so a mocked status doesn't reach the next test.
afterEach(() => jest.restoreAllMocks());

/**
 * In the order of the rows on the screen; the arrays of positions below depend on it.
 */
const labels = ['New Shifts Published', 'Shift Reminder', 'Shift Offer Requests', 'Shift Swap Requests'];
/**
 * Takes the position from `value`, or from `on` where the element has no `value`.
 */
const positions = () =>
  labels.map((label) => screen.getByLabelText(label).props).map(({ value, on }) => value ?? on);
const turnOff = (label: string) => fireEvent(screen.getByLabelText(label), 'valueChange', false);

test('of quick changes a refused one springs back, and the others end as the server holds them', async () => {
  const { company } = await mount(<EmailSettings />, { as: 'employee' });
  const operation = 'UpdateMembershipSettingsMutation';
  // The delay keeps the first change unanswered while the other two are made, so the refusal
  // arrives with later changes already waiting.
  company.faults.add({ operation, kind: 'refuse', message: 'Not now', delay: 50 });
  for (const label of labels.slice(0, 3)) turnOff(label);
  // Checked before any answer: the three switches have moved at once, and the untouched fourth is
  // still on.
  expect(positions()).toEqual([false, false, false, true]);
  await screen.findByText('Not now');
  const expected = { emailSchedulePosted: true, emailShiftReminder: false, emailShiftOfferRequest: false };
  await waitFor(() =>
    expect(AppStoreSetup.getAppState().session.user?.membershipSettings).toMatchObject(expected),
  );
  // Only the refused first switch returns to on. The refusal must not undo the two changes made
  // after it.
  await waitFor(() => expect(positions()).toEqual([true, false, false, true]));
  expect(membershipOf(company.db, person(company.db, 'employee').id)?.settings).toMatchObject(expected);

  // The change is made, and its answer lost.
  company.faults.add({ operation, kind: 'cut' });
  turnOff('Shift Swap Requests');
  // The lost answer can't update the session, so the false has to come from the settings that are
  // reloaded after a failure.
  await waitFor(() =>
    expect(AppStoreSetup.getAppState().session.user?.membershipSettings?.emailShiftSwapRequest).toBe(false),
  );
});

test('a denied permission leads to the question, and is checked again on return', async () => {
  // A spy that is kept, because its answer changes to 'granted' later in this test.
  const check = jest.spyOn(permissions, 'checkNotifications').mockResolvedValue('denied');
  await mount(<NotificationSetting />, { as: 'employee' });
  expect(screen.queryByText(/All good/)).toBeNull();
  fireEvent.press(await screen.findByText(/Allow notifications/));
  await waitFor(() => expect(navigate.ref.getCurrentRoute()?.name).toBe('REQUEST_NOTIFICATION_SCREEN'));
  // The sample reminder has to be in the store by the time the question screen is open.
  expect(AppStoreSetup.getAppState().notificationPermission.data?.title).toMatch(/Shift starting in/);
  // Must come before going back, since the return gives the screen focus and runs the check again.
  check.mockResolvedValue('granted');
  await act(async () => navigate.back());
  await screen.findByText(/All good/);
});

test("a blocked permission leads to the phone's settings", async () => {
  // Blocked shows the same banner text as denied, so the test tells them apart by what the press
  // does.
  jest.spyOn(permissions, 'checkNotifications').mockResolvedValue('blocked');
  const openSettings = jest.spyOn(permissions, 'openSettings').mockResolvedValue();
  await mount(<NotificationSetting />, { as: 'employee' });
  fireEvent.press(await screen.findByText(/Allow notifications/));
  await waitFor(() => expect(openSettings).toHaveBeenCalled());
});
