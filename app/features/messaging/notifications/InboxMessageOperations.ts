import {
  MarkAllInboxAsReadMutation,
  ReadInboxMessageMutation,
} from '#/features/messaging/notifications/InboxMessageOperations.generated';
import { NorkMutation } from '#/graphql/NorkMutation';

/** Marks notifications as read. The unread count follows through the subscription of the tab's icon. */
export const InboxMessageOperations = {
  ReadInboxMessageNorkMutation: NorkMutation.Make({ Mutation: ReadInboxMessageMutation }),
  MarkAllInboxAsReadNorkMutation: NorkMutation.Make({ Mutation: MarkAllInboxAsReadMutation }),
};
