/*
 * Tests the user menu and the language screen against a sample server: what is offered to whom,
 * where the profile entry leads, and how a setting behaves when its request fails. Failures are
 * added to the server just before the action that should meet them, and results are read from the
 * screen, the session or the server's data.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { Nork__UserMenu } from '#/features/user_settings/Nork__UserMenu';
import { Nork__UserMenu_LanguageScreen } from '#/features/user_settings/Nork__UserMenu_LanguageScreen';
import { navigate } from '#/navigation/api/navigate';
import { alert } from '#/platform/alert';
import { mount } from '#/testing/mount';
import { person } from '#server/sample/people';
import { createServer } from '#server/start';

const getSession = () => AppStoreSetup.getAppState().session;

beforeEach(() => {
  // Answers each alert at once by pressing its first button, so that tests need no dialog. The
  // calls are still counted.
  jest.spyOn(alert, 'show').mockImplementation((_title, _message, [agree]) => agree?.onPress?.());
});
afterEach(() => jest.restoreAllMocks());

test.each([
  ['owner', true],
  ['shiftPlanner', true],
  ['employee', false],
] as const)('a tutorial is offered to the %s: %s', async (as, isOffered) => {
  await mount(<Nork__UserMenu />, { as });
  expect(screen.queryByText('Book A Tutorial') !== null).toBe(isOffered);
});

test('the profile that opens is the own one', async () => {
  // No server is passed in, so the one that mount returns is used to look up the expected id.
  const { company } = await mount(<Nork__UserMenu />, { as: 'employee' });
  fireEvent.press(screen.getByText('Update Profile'));
  await waitFor(() =>
    expect(navigate.ref.getCurrentRoute()).toMatchObject({
      name: 'EDIT_USER_PROFILE_SCREEN',
      params: { employeeId: person(company.db, 'employee').id, employeeName: 'Emma Castillo' },
    }),
  );
});

test('the switch for 24 hours goes back when the server refuses or does not answer', async () => {
  const { company } = await mount(<Nork__UserMenu />, { as: 'employee' });
  const getSwitch = () => screen.getByLabelText('24-Hour Time');
  // The state may be in either property, depending on what is rendered. The ?? operator falls back
  // only when value is missing, so a value of false counts.
  const isOn = () => getSwitch().props.value ?? getSwitch().props.on;
  // Both failures run on the same mounted menu, so the second also shows that the switch still
  // works after going back.
  for (const kind of ['refuse', 'drop'] as const) {
    company.faults.add({ operation: 'UpdateUserSettingsMutation', kind });
    fireEvent(getSwitch(), 'valueChange', true);
    // The switch turns on before the server has answered, and only the failure turns it off again.
    expect(isOn()).toBe(true);
    await waitFor(() => expect(isOn()).toBe(false));
  }
  // With no fault added, the change is kept and reaches the session.
  fireEvent(getSwitch(), 'valueChange', true);
  await waitFor(() => expect(getSession().user?.settings?._24HourTime).toBe(true));
  expect(isOn()).toBe(true);
});

test('the language changes with the server, and not without it', async () => {
  const company = createServer();
  await mount(<Nork__UserMenu_LanguageScreen />, { as: 'employee', company });
  // English is already in use, so this press asks nothing. The single alert counted below belongs
  // to German.
  fireEvent.press(screen.getByText('English'));
  company.faults.add({ operation: 'UpdateUserMutation', kind: 'drop' });
  fireEvent.press(screen.getByText('German (Beta)'));
  await screen.findByText(/Check your internet connection/);
  // The question was agreed to, but the request was dropped, so the language is still English.
  expect([getSession().language, jest.mocked(alert.show).mock.calls.length]).toEqual(['en', 1]);

  fireEvent.press(screen.getByText('German (Beta)'));
  await waitFor(() => expect(getSession().language).toBe('de'));
  // The language is kept in the session itself and on its user, and both have to follow the
  // server.
  expect(getSession().user?.language).toBe('de');
  expect(person(company.db, 'employee').language).toBe('de');
});
