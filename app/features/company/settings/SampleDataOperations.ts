/*
 * Deletes a workspace's sample data through a mutation and mirrors the result in the session. The
 * hook passes `markAsDeleted` as the mutation's `update`, which turns off the flag in the store's
 * own copy of the workspace.
 */
import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { DestroyWorkspaceSampleDataMutation } from '#/features/company/settings/SampleDataOperations.generated';
import { MutationPayload } from '#/graphql/MutationPayload';
import { NorkMutation } from '#/graphql/NorkMutation';

const DestroyWorkspaceSampleDataNorkMutation = NorkMutation.Make({
  Mutation: DestroyWorkspaceSampleDataMutation,
  getErrors: MutationPayload.requireResult,
});

function markAsDeleted(): void {
  const { workspace } = AppStoreSetup.getAppState().session;
  if (!workspace) return;
  // Copied, not changed in place: the store gets a new workspace and new settings, with the other
  // settings kept.
  const settings = { ...workspace.settings, hasSampleData: false };
  AppStoreSetup.store.dispatch(AppAction.Session.SetWorkspace({ ...workspace, settings }));
}

const useDeleteWorkspaceSampleData = () =>
  DestroyWorkspaceSampleDataNorkMutation.use({ update: markAsDeleted });

/** The made-up people and shifts with which a new business may have started. */
export const SampleDataOperations = {
  DestroyWorkspaceSampleDataMutation,
  DestroyWorkspaceSampleDataNorkMutation,
  useDeleteWorkspaceSampleData,
};
