import type { ChannelMember } from '#/graphql/fragments/chat.generated';

/** What was written since the member last looked, in all these channels. */
export const unreadMessages = (members: readonly ChannelMember[]) =>
  members.reduce(
    (sum, { chatChannel, lastViewedMessagesCount }) =>
      sum + chatChannel.chatMessagesCount - lastViewedMessagesCount,
    0,
  );

/** The memberships without the one that carries the notifications, nor those that somebody has just archived. */
export const chatsAmong = (members: readonly ChannelMember[] = []) =>
  members.filter(({ chatChannel }) => chatChannel.channelType !== 'INBOX' && !chatChannel.archivedAt);

export const badgeText = (count: number) => (count < 100 ? String(count) : '99+');
