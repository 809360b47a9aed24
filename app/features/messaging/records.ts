/*
 * Describes comments to the cache, identified in inputs by `commentId`.
 */
import { RecordKind } from '#/graphql/cache/RecordKind';

export const commentRecords = RecordKind.make({
  type: 'Comment',
  pages: [],
  list: 'comments',
  hasNotifications: true,
  inputs: ['commentId'],
});
