import type { ChannelMember } from '#/graphql/fragments/chat.generated';

/** What was written since the member last looked, in all these channels. */
export const unreadMessages = (members: readonly ChannelMember[]) =>
  members.reduce(
    (sum, { chatChannel, lastViewedMessagesCount }) =>
      sum + chatChannel.chatMessagesCount - lastViewedMessagesCount,
    0,
  );
