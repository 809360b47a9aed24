import { UpdateWorkspaceGroupsMutation } from '#/features/getting_started/workspace_details/UpdateWorkspaceGroups.generated';
import { CacheRecords } from '#/graphql/cache/CacheRecords';
import { NorkMutation } from '#/graphql/NorkMutation';
import { GroupsNorkQuery } from '#/graphql/SharedOperations';

export const UpdateWorkspaceGroupsNorkMutation = NorkMutation.Make({
  Mutation: UpdateWorkspaceGroupsMutation,
});

/**
 * The workspace keeps exactly the positions that are sent. The answer doesn't name those that it has archived, so the
 * list is put in place of the cached one.
 */
export const useUpdateWorkspaceGroups = () =>
  UpdateWorkspaceGroupsNorkMutation.use({
    update(cache, { updateWorkspaceGroups }) {
      const workspaceGroups = updateWorkspaceGroups?.result;
      if (!workspaceGroups) return;
      CacheRecords.updateQuery(cache, GroupsNorkQuery.Query, { filter: { seed: false } }, (data) =>
        data.groups ? { ...data, groups: { ...data.groups, workspaceGroups } } : undefined,
      );
    },
  });
