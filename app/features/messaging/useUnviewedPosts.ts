import { MessageBoardOperations } from '#/features/message_boards/MessageBoardOperations';
import type { QueryOptions } from '#/graphql/WatchedQuery';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';

const unviewedPosts = { filter: { viewedPost: false } };

const doNothing = async () => {};

/** How many posts the person has not opened, one page at most. Where boards are switched off nobody could open them. */
export function useUnviewedPosts(options?: QueryOptions) {
  const skip = CurrentWorkspaceHooks.useFeatureEnabled('MESSAGE_BOARD') === 'DISABLED';
  const { items, refetch } = MessageBoardOperations.MessageBoardPostsNorkQuery.use(unviewedPosts, {
    ...options,
    skip,
  });
  return skip ? { count: 0, refetch: doNothing } : { count: items.length, refetch };
}
