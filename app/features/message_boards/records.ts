/*
 * Describes the post type by its query field, its list field and the input key that names a post.
 */
import { RecordKind } from '#/graphql/cache/RecordKind';

export const postRecords = RecordKind.make({
  type: 'MessageBoardPost',
  pages: ['messageBoardPost'],
  list: 'messageBoardPosts',
  hasNotifications: true,
  inputs: ['messageBoardPostId'],
});
