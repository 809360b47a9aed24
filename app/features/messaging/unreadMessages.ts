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

/**
 * The latest conversation first, as the server lists them: events tell of a message, and not of the order. One without
 * messages stays above the next.
 */
export function latestFirst(members: readonly ChannelMember[]): ChannelMember[] {
  const times = new Map<ChannelMember, number>();
  let below = 0;
  for (const member of [...members].reverse()) {
    const { lastMessageAt } = member.chatChannel;
    const at = lastMessageAt ? +lastMessageAt : below;
    times.set(member, at);
    below = Math.max(below, at);
  }
  return [...members].sort((one, other) => (times.get(other) ?? 0) - (times.get(one) ?? 0));
}

export const badgeText = (count: number) => (count < 100 ? String(count) : '99+');
