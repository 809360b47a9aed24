import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useCallback, useEffect, useRef } from 'react';
import { ClockHooks } from '#/core/time/ClockHooks';
import { TabBadge } from '#/features/messaging/TabBadge';
import { chatsAmong, unreadMessages } from '#/features/messaging/unreadMessages';
import { useRefetchOnChange } from '#/features/messaging/useRefetchOnChange';
import { useUnviewedPosts } from '#/features/messaging/useUnviewedPosts';
import { ChannelMembersOperations } from '#/graphql/ChannelMembersOperations';
import { CacheRecords } from '#/graphql/cache/CacheRecords';
import type { ChannelMember } from '#/graphql/fragments/chat.generated';
import { NorkSubscription } from '#/graphql/NorkSubscription';
import { Nork__UI_TabBarIcon, type TabIconProps } from '#/ui/icons/Nork__UI_TabBarIcon';

const {
  ChannelMemberAddedSubscription,
  ChannelsMembersNorkQuery,
  ChannelsMembersQuery,
  ChannelUpdatedSubscription,
} = ChannelMembersOperations;

/** Every event brings the channel as it now stands into the cache, where all who show it see it. */
const watchChannel = (client: ApolloClient, channelId: string, onStart?: () => void) =>
  NorkSubscription.subscribe(client, ChannelUpdatedSubscription, { channelId }, { onStart });

const watchNewMembers = (client: ApolloClient, onStart: () => void) =>
  NorkSubscription.subscribe(
    client,
    ChannelMemberAddedSubscription,
    {},
    {
      onStart,
      onEvent({ channelMemberAdded: { chatChannelMember } }) {
        CacheRecords.updateQuery(client.cache, ChannelsMembersQuery, {}, ({ channelsMembers }) =>
          channelsMembers.some(({ id }) => id === chatChannelMember.id)
            ? undefined
            : { channelsMembers: [...channelsMembers, chatChannelMember] },
        );
      },
    },
  );

/** Follows each channel once, from the first time it is seen until the tabs go. */
function useWatchedChannels(members: readonly ChannelMember[] | undefined, onStart: () => void) {
  const client = useApolloClient();
  const watched = useRef(new Map<string, () => void>());

  useEffect(() => {
    for (const { id, chatChannel } of members ?? []) {
      if (!watched.current.has(id)) watched.current.set(id, watchChannel(client, chatChannel.id, onStart));
    }
  }, [client, members, onStart]);

  useEffect(() => {
    const stopWatchingMembers = watchNewMembers(client, onStart);
    const channels = watched.current;
    return () => {
      stopWatchingMembers();
      for (const stop of channels.values()) stop();
      channels.clear();
    };
  }, [client, onStart]);
}

/** Counts unread chat messages and posts. It is there as long as the tabs, and keeps every channel up to date. */
function InboxIcon(props: TabIconProps) {
  const { item: members, loading, refetch: refetchMembers } = ChannelsMembersNorkQuery.use();
  const { count: unviewedPosts, refetch: refetchPosts } = useUnviewedPosts();
  const refetch = useCallback(() => {
    refetchMembers();
    refetchPosts();
  }, [refetchMembers, refetchPosts]);
  ClockHooks.useAppStateChange(refetch);
  useWatchedChannels(members, NorkSubscription.useCatchUp(refetch, loading));
  // Posts have no event of their own, but a notification tells of a new one.
  const inbox = members?.find(({ chatChannel }) => chatChannel.channelType === 'INBOX');
  useRefetchOnChange(inbox?.chatChannel.chatMessagesCount, refetchPosts);

  return (
    <>
      <Nork__UI_TabBarIcon name="inbox" {...props} />
      <TabBadge count={unreadMessages(chatsAmong(members)) + unviewedPosts} />
    </>
  );
}

export const Nork__Inbox_BottomTabIcon = Object.assign(InboxIcon, { watchChannel });
