/*
 * Sends changes of the workspace and of its settings to the server, and puts the workspace that
 * comes back into the session in the store. Both mutations run through `useUpdate`, which counts
 * the running calls and wraps the caller's outcomes. A completed call tells the caller first and
 * then updates the session. A failed one tells the caller and then reads the workspace again.
 */
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import {
  UpdateWorkspaceMutation,
  type UpdateWorkspaceMutationVariables,
  UpdateWorkspaceSettingsMutation,
  type UpdateWorkspaceSettingsMutationVariables,
} from '#/features/company/WorkspaceOperations.generated';
import type { MutationError } from '#/graphql/fragments/common.generated';
import type { Workspace } from '#/graphql/fragments/workspace.generated';
import { NorkMutation } from '#/graphql/NorkMutation';
import { WorkspaceNorkQuery } from '#/graphql/SharedOperations';
import { askServer } from '#/session/askServer';

const UpdateWorkspaceNorkMutation = NorkMutation.Make({ Mutation: UpdateWorkspaceMutation });
const UpdateWorkspaceSettingsNorkMutation = NorkMutation.Make({ Mutation: UpdateWorkspaceSettingsMutation });

type Outcomes = {
  onCompleted?: (workspace: Workspace | undefined) => void;
  /** The banner with the first error is shown already. */
  onError?: (errors: MutationError[]) => void;
  /**
   * Runs before the workspace is read again, so the session may still hold the former one at that
   * moment.
   */
  onFailure?: () => void;
};

/**
 * An answer for a workspace that is no longer the session's is dropped, as it would otherwise
 * bring the former one back. With no workspace in the answer or in the session, nothing happens.
 */
function putIntoSession(workspace: Workspace | null | undefined): void {
  if (workspace && workspace.id === AppStoreSetup.getAppState().session.workspace?.id)
    AppStoreSetup.store.dispatch(AppAction.Session.SetWorkspace(workspace));
}

/** Each answer holds the whole workspace, so the changes of all controls, and the reads between them, keep one order. */
const context = { serializationKey: 'Workspace' };

/** The workspace for a screen that changes it. */
const useWorkspace = () => WorkspaceNorkQuery.use({}, { context });

function useUpdate<Variables>(
  mutate: (call: Outcomes & { variables: Variables; context: typeof context }) => Promise<void>,
) {
  const client = useApolloClient();
  // A count and not a flag, because calls can overlap: for two of them it goes 0, 1, 2, 1, 0, and
  // loading ends with the last.
  const [pending, setPending] = useState(0);

  async function update(variables: Variables, { onCompleted, onError, onFailure }: Outcomes) {
    setPending((count) => count + 1);
    await mutate({
      variables,
      context,
      onCompleted(workspace) {
        onCompleted?.(workspace);
        putIntoSession(workspace);
      },
      onError,
      onFailure() {
        onFailure?.();
        // The change may have been made, and only its answer lost.
        askServer(client, WorkspaceNorkQuery.Query, ({ workspace }) => putIntoSession(workspace), {
          ...context,
          keepErrors: true,
        });
      },
    });
    setPending((count) => count - 1);
  }
  return [update, pending > 0] as const;
}

/**
 * Here `onError` comes before `onCompleted`, the reverse of the settings hook. There is no
 * parameter for a failure, but the workspace is still read again after one.
 */
function useUpdateWorkspace() {
  const [mutate] = UpdateWorkspaceNorkMutation.use();
  const [update, loading] = useUpdate<UpdateWorkspaceMutationVariables>(mutate);
  const enhancedUpdateWorkspace = (
    variables: UpdateWorkspaceMutationVariables,
    onError?: Outcomes['onError'],
    onCompleted?: Outcomes['onCompleted'],
  ) => update(variables, { onError, onCompleted });
  return [enhancedUpdateWorkspace, loading] as const;
}

function useUpdateWorkspaceSettings() {
  const [mutate] = UpdateWorkspaceSettingsNorkMutation.use();
  const [update, loading] = useUpdate<UpdateWorkspaceSettingsMutationVariables>(mutate);
  const enhancedUpdateWorkspaceSettings = (
    variables: UpdateWorkspaceSettingsMutationVariables,
    onCompleted?: Outcomes['onCompleted'],
    onError?: Outcomes['onError'],
    onFailure?: Outcomes['onFailure'],
  ) => update(variables, { onCompleted, onError, onFailure });
  return [enhancedUpdateWorkspaceSettings, loading] as const;
}

/** Changes of the current workspace. The answer goes into the session, from where all features read it. */
export const WorkspaceOperations = {
  UpdateWorkspaceMutation,
  UpdateWorkspaceSettingsMutation,
  UpdateWorkspaceNorkMutation,
  UpdateWorkspaceSettingsNorkMutation,
  useWorkspace,
  useUpdateWorkspace,
  useUpdateWorkspaceSettings,
};
