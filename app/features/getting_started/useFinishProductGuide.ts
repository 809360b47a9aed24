/*
 * Provides a callback that finishes a get-started step on the server and then advances the stored
 * workspace to TRY_WEB_APP. The store changes only in the completion handler, so a failed request
 * leaves the current step as it was.
 */
import { useCallback } from 'react';
import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { FinishWorkspaceGetStartedStepNorkMutation } from '#/features/getting_started/GetStartedStepOperations';

const getWorkspace = () => AppStoreSetup.getAppState().session.workspace;

function moveOnToWebApp(workspaceId: string | undefined) {
  // Read when the answer arrives, not when the request starts, so changes made to the workspace in
  // between are kept.
  const workspace = getWorkspace();
  if (!workspace?.metadata || workspace.id !== workspaceId) return;
  // Both levels are copied, so the other metadata keys survive and the stored object is not
  // mutated.
  const metadata = { ...workspace.metadata, current_workspace_get_started_step: 'TRY_WEB_APP' };
  AppStoreSetup.store.dispatch(AppAction.Session.SetWorkspace({ ...workspace, metadata }));
}

/** Finishes the workspace's product-guide step. The stored workspace moves on too, unless another was opened since. */
export function useFinishProductGuide() {
  const [finishStep] = FinishWorkspaceGetStartedStepNorkMutation.use();
  return useCallback(
    (getStartedStepId: string, workspaceId: string | undefined) =>
      void finishStep({
        variables: { input: { getStartedStepId } },
        onCompleted: () => moveOnToWebApp(workspaceId),
        showErrors: false,
      }),
    [finishStep],
  );
}
