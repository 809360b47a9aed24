/*
 * Mounts the tracker for an owner with a mocked analytics client, then changes the user in the
 * store and checks what the client is told. The store's session drives the test: the first render
 * identifies the person and the workspace, and each later dispatch should lead to another identify
 * or to a reset.
 */
import { act } from '@testing-library/react-native';
import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { type PostHogClient, postHog } from '#/platform/postHog';
import { PostHogTracker } from '#/shell/PostHogTracker';
import { mount } from '#/testing/mount';

test('the analytics know the person and the workspace until the log-out', async () => {
  const client = { capture: jest.fn(), group: jest.fn(), identify: jest.fn(), reset: jest.fn() };
  jest.spyOn(postHog, 'useClient').mockReturnValue(client as PostHogClient);
  await mount(<PostHogTracker />, { as: 'owner' });
  const { user, workspace } = AppStoreSetup.getAppState().session;
  const { id, name, email } = user!;
  expect(client.identify.mock.calls).toEqual([[id, { email, name, roles: 'Owner' }]]);
  expect(client.group.mock.calls).toEqual([
    ['workspace', workspace!.id, expect.objectContaining({ createdAt: workspace!.createdAt.toISOString() })],
  ]);

  const { dispatch } = AppStoreSetup.store;
  // The doubled roles make a new user object with the same id, so identify runs again and reset
  // doesn't.
  act(() => dispatch(AppAction.Session.SetUser({ ...user!, roles: [...user!.roles, ...user!.roles] })));
  expect(client.identify).toHaveBeenLastCalledWith(id, { email, name, roles: 'Owner|Owner' });
  expect(client.reset).not.toHaveBeenCalled();
  act(() => dispatch(AppAction.Session.SetUser(undefined)));
  // One reset, and still two identifies: the log-out adds none.
  expect([client.reset.mock.calls.length, client.identify.mock.calls.length]).toEqual([1, 2]);
});
