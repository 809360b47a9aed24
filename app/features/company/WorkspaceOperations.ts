import type { ApolloClient } from '@apollo/client';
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
import { GraphQLRecords } from '#/graphql/GraphQLRecords';
import { NorkMutation } from '#/graphql/NorkMutation';
import { QuickChanges } from '#/graphql/QuickChanges';
import { WorkspaceQuery } from '#/graphql/SharedOperations.generated';

const UpdateWorkspaceNorkMutation = NorkMutation.Make({ Mutation: UpdateWorkspaceMutation });
const UpdateWorkspaceSettingsNorkMutation = NorkMutation.Make({ Mutation: UpdateWorkspaceSettingsMutation });

type Outcomes = {
  onCompleted?: (workspace: Workspace | undefined) => void;
  /** The banner with the first error is shown already. */
  onError?: (errors: MutationError[]) => void;
  onFailure?: () => void;
};

function putIntoSession(workspace: Workspace | null | undefined): void {
  if (workspace && workspace.id === AppStoreSetup.getAppState().session.workspace?.id)
    AppStoreSetup.store.dispatch(AppAction.Session.SetWorkspace(workspace));
}

async function reload(client: ApolloClient): Promise<void> {
  const answer = await client
    .query({ query: WorkspaceQuery, fetchPolicy: 'network-only' })
    .catch(() => undefined);
  if (!answer?.error) putIntoSession(GraphQLRecords.read(answer?.data)?.workspace);
}

/** Each answer holds the whole workspace, so the changes of all controls go out in one order. */
function useUpdate<Variables extends { input: { workspaceId: string } }>(
  mutate: (call: Outcomes & { variables: Variables }) => Promise<void>,
) {
  const client = useApolloClient();
  const [pending, setPending] = useState(0);

  async function update(variables: Variables, { onCompleted, onError, onFailure }: Outcomes) {
    const { workspaceId } = variables.input;
    setPending((count) => count + 1);
    await QuickChanges.inOrder(workspaceId, () =>
      mutate({
        variables,
        onCompleted(workspace) {
          onCompleted?.(workspace);
          putIntoSession(workspace);
        },
        onError,
        onFailure() {
          onFailure?.();
          // The change may have been made, and only its answer lost.
          QuickChanges.inOrder(workspaceId, () => reload(client));
        },
      }),
    );
    setPending((count) => count - 1);
  }
  return [update, pending > 0] as const;
}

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
  useUpdateWorkspace,
  useUpdateWorkspaceSettings,
};
