import { CacheRecords } from '#/graphql/cache/CacheRecords';
import { CreateGroupsNorkMutation, GroupsQuery } from '#/graphql/SharedOperations';

/** Creates positions, which then stand at the end of the picker's list with this filter. */
export function useCreateGroup(seed?: boolean, userId?: string) {
  return CreateGroupsNorkMutation.use({
    update: (cache, { createGroups }) =>
      CacheRecords.updateQuery(cache, GroupsQuery, { filter: { seed, userId } }, ({ groups }) => {
        const created = createGroups?.result;
        if (!created || !groups) return undefined;
        return { groups: { ...groups, workspaceGroups: [...(groups.workspaceGroups ?? []), ...created] } };
      }),
  });
}
