/*
 * Opens the web page screen as the product guide against a test server and checks what closing it
 * does to the checklist. openGuide sets the step to pending and gives the workspace metadata with
 * a current step; the tests then unmount the screen and watch both the server's record and the
 * store.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import type { Workspace } from '#/graphql/fragments/workspace.generated';
import { Nork__WebViewScreen } from '#/shell/Nork__WebViewScreen';
import { mount } from '#/testing/mount';
import { createServer } from '#server/start';

const getWorkspace = () => AppStoreSetup.getAppState().session.workspace!;
const setWorkspace = (workspace: Workspace) =>
  act(() => AppStoreSetup.store.dispatch(AppAction.Session.SetWorkspace(workspace)));

async function openGuide() {
  const company = createServer();
  const step = company.db.WorkspaceGetStartedStep.find({ name: 'VIEW_PRODUCT_GUIDE' })!;
  company.db.WorkspaceGetStartedStep.update(step, { state: 'PENDING' });
  const params = { title: 'The guide', uri: 'https://norvik.example/guide', viewProductGuideStepId: step.id };
  const { unmount } = await mount(<Nork__WebViewScreen />, { as: 'owner', company, params });
  // The theme is there to show that the update changes the current step and keeps the other
  // metadata.
  setWorkspace({ ...getWorkspace(), metadata: { theme: 'blue', current_workspace_get_started_step: 'A' } });
  const state = () => company.db.WorkspaceGetStartedStep.get(step.id)?.state;
  return { unmount, state };
}

test('whoever closes the product guide goes on to the next step', async () => {
  const { unmount, state } = await openGuide();
  screen.getByText('The guide');
  fireEvent.press(screen.getByRole('button', { name: 'Refresh' }));
  // Reloading the page isn't closing it, so the step must still be open.
  expect(state()).toBe('PENDING');
  unmount();
  await waitFor(() => expect(state()).toBe('FINISHED'));
  await waitFor(() =>
    expect(getWorkspace().metadata).toEqual({
      theme: 'blue',
      current_workspace_get_started_step: 'TRY_WEB_APP',
    }),
  );
});

test('an answer that comes after a change of workspace leaves the new one alone', async () => {
  const { unmount, state } = await openGuide();
  unmount();
  // The workspace changes after the closing but before the answer is awaited.
  const other = { ...getWorkspace(), id: 'another', metadata: {} };
  setWorkspace(other);
  await waitFor(() => expect(state()).toBe('FINISHED'));
  // A write that must not happen can't be waited for, so a late one gets 50 milliseconds to show
  // itself.
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  // Compares identity: even an equal copy would mean that the store was written.
  expect(getWorkspace()).toBe(other);
});
