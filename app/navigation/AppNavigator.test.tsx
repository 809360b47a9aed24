/*
 * Mounts the root navigator with a signed-in employee, then navigates and signs out, watching
 * which names reach analytics.
 */
import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { AppNavigator } from '#/navigation/AppNavigator';
import { navigate } from '#/navigation/api/navigate';
import { analytics } from '#/platform/analytics';
import { SessionSwitch } from '#/session/SessionSwitch';
import { mount } from '#/testing/mount';

test('reports each screen of another name, and shows the screens of whoever is signed in or out', async () => {
  const logScreenView = jest.spyOn(analytics, 'logScreenView').mockResolvedValue();
  await mount(
    <AppNavigator>
      <Text>always there</Text>
    </AppNavigator>,
    { as: 'employee', isRoot: true },
  );
  // The first screen is only remembered when the container is ready, not reported.
  expect(logScreenView).not.toHaveBeenCalled();

  const go = (id: string) => act(async () => navigate('SHIFT_DETAILS_SCREEN', { id }));
  await go('a');
  await go('b');
  // The second move changes the id but not the name, so it adds no report.
  expect(logScreenView.mock.calls).toEqual([['SHIFT_DETAILS_SCREEN']]);

  // Signing out swaps the whole stack, so a signed-in screen can no longer be reached.
  await act(async () => SessionSwitch.leave());
  expect(logScreenView).toHaveBeenLastCalledWith('WELCOME_SCREEN');
  await act(async () => navigate('SHIFT_DETAILS_SCREEN', { id: 'a' }));
  expect(navigate.ref.getCurrentRoute()?.name).toBe('WELCOME_SCREEN');
  screen.getByText('always there');
});
