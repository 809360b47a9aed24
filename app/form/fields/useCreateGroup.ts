import { GroupLists } from '#/graphql/GroupLists';
import { CreateGroupsNorkMutation } from '#/graphql/SharedOperations';

/** Creates positions, which then stand at the end of every list of the workspace's positions. */
export function useCreateGroup() {
  return CreateGroupsNorkMutation.use({
    update(cache, { createGroups }) {
      for (const group of createGroups?.result ?? []) GroupLists.add(cache, group);
    },
  });
}
