/*
 * Draws the notification tab's icon with a badge for what is unread in channels of type INBOX. The
 * memberships come from the same query as the inbox tab's, here read from the cache first. While
 * the icon is mounted, a subscription to the first INBOX membership runs alongside, with the
 * catch-up built from that query's refetch as its start handler.
 */
import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';
import { TabBadge } from '#/features/messaging/TabBadge';
import { unreadMessages } from '#/features/messaging/unreadMessages';
import { useReloadAfterNews } from '#/features/messaging/useReloadAfterNews';
import { ChannelMembersOperations } from '#/graphql/ChannelMembersOperations';
import { NorkSubscription } from '#/graphql/NorkSubscription';
import { Nork__UI_TabBarIcon, type TabIconProps } from '#/ui/icons/Nork__UI_TabBarIcon';

const { ChannelMemberUpdatedSubscription, ChannelsMembersNorkQuery } = ChannelMembersOperations;

/** Counts the server's own messages to the signed-in person. What is read anywhere lowers the count at once. */
export function Nork__Notifications_BottomTabIcon(props: TabIconProps) {
  const client = useApolloClient();
  const {
    item: members = [],
    loading,
    refetch,
  } = ChannelsMembersNorkQuery.use({}, { fetchPolicy: 'cache-first' });
  const inboxes = members.filter(({ chatChannel }) => chatChannel.channelType === 'INBOX');
  const channelMemberId = inboxes[0]?.id;
  const onStart = NorkSubscription.useCatchUp(refetch, loading);
  useReloadAfterNews(inboxes[0]?.chatChannel.chatMessagesCount);

  useEffect(() => {
    // Before the memberships arrive there is no id to subscribe with. The effect runs again when
    // one appears.
    if (!channelMemberId) return;
    return NorkSubscription.subscribe(
      client,
      ChannelMemberUpdatedSubscription,
      { channelMemberId },
      { onStart },
    );
  }, [client, channelMemberId, onStart]);

  return (
    <>
      <Nork__UI_TabBarIcon name="notification" {...props} />
      <TabBadge count={unreadMessages(inboxes)} />
    </>
  );
}
