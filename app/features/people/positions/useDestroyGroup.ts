import { DestroyGroupNorkMutation } from '#/features/people/positions/GroupOperations';
import { GroupLists } from '#/graphql/GroupLists';

/** Deletes a position, and takes it out of every cached list. */
export function useDestroyGroup() {
  return DestroyGroupNorkMutation.use({
    update: (cache, { destroyGroup }) =>
      destroyGroup?.result && GroupLists.remove(cache, destroyGroup.result.id),
  });
}
