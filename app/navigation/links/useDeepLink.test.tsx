/*
 * Mounts a component that uses useDeepLink under a faked starting link and checks that only the
 * first mount navigates.
 */
import { waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { navigate } from '#/navigation/api/navigate';
import { useDeepLink } from '#/navigation/links/useDeepLink';
import { mount } from '#/testing/mount';

function Tabs() {
  useDeepLink();
  return null;
}

test('the link that starts the application opens its screen, once', async () => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('norvik://leaves/a');
  const { unmount } = await mount(<Tabs />, { as: 'employee' });
  await waitFor(() =>
    expect(navigate.ref.getCurrentRoute()).toMatchObject({
      name: 'LEAVE_DETAILS_SCREEN',
      params: { id: 'a' },
    }),
  );
  unmount();
  // getInitialURL still gives the same link, so staying on TEST_SCREEN shows that a second mount
  // does not open it again.
  await mount(<Tabs />, { as: 'manager' });
  expect(navigate.ref.getCurrentRoute()?.name).toBe('TEST_SCREEN');
});
