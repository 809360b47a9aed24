import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useCallback, useEffect, useMemo, useRef } from 'react';
import { ClockHooks } from '#/core/time/ClockHooks';
import { TabBadge } from '#/features/messaging/TabBadge';
import { chatsAmong, unreadMessages } from '#/features/messaging/unreadMessages';
import { useUnviewedPosts } from '#/features/messaging/useUnviewedPosts';
import { ChannelMembersOperations } from '#/graphql/ChannelMembersOperations';
import { CachedList } from '#/graphql/cache/CachedList';
import type { ChannelMember } from '#/graphql/fragments/chat.generated';
import { NorkSubscription } from '#/graphql/NorkSubscription';
import { Nork__UI_TabBarIcon, type TabIconProps } from '#/ui/icons/Nork__UI_TabBarIcon';

const {
  ChannelMemberAddedSubscription,
  ChannelsMembersNorkQuery,
  ChannelsMembersQuery,
  ChannelUpdatedSubscription,
} = ChannelMembersOperations;

type Listener = { onStart?: () => void; onEvent?: () => void };

/** Every event brings the channel as it now stands into the cache, where all who show it see it. */
const watchChannel = (client: ApolloClient, channelId: string, listener?: Listener) =>
  NorkSubscription.subscribe(client, ChannelUpdatedSubscription, { channelId }, listener);

const watchNewMembers = (client: ApolloClient, { onStart, onEvent }: Listener) =>
  NorkSubscription.subscribe(
    client,
    ChannelMemberAddedSubscription,
    {},
    {
      onStart,
      onEvent({ channelMemberAdded: { chatChannelMember } }) {
        onEvent?.();
        CachedList.of(client.cache, ChannelsMembersQuery).add(chatChannelMember, 'end');
      },
    },
  );

/** Follows each channel once, from the first time it is seen until the tabs go. */
function useWatchedChannels(members: readonly ChannelMember[] | undefined, listener: Listener) {
  const client = useApolloClient();
  const watched = useRef(new Map<string, () => void>());

  useEffect(() => {
    for (const { id, chatChannel } of members ?? []) {
      if (!watched.current.has(id)) watched.current.set(id, watchChannel(client, chatChannel.id, listener));
    }
  }, [client, members, listener]);

  useEffect(() => {
    const stopWatchingMembers = watchNewMembers(client, listener);
    const channels = watched.current;
    return () => {
      stopWatchingMembers();
      for (const stop of channels.values()) stop();
      channels.clear();
    };
  }, [client, listener]);
}

/** An answer that is on its way when an event comes may be older, and would undo it: the list is then read once more. */
function useListener(refetch: () => void, loading: boolean): Listener {
  const catchUp = NorkSubscription.useCatchUp(refetch, loading);
  const isLoading = useRef(loading);
  useEffect(() => {
    isLoading.current = loading;
  }, [loading]);
  return useMemo(() => ({ onStart: catchUp, onEvent: () => isLoading.current && catchUp() }), [catchUp]);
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
  useWatchedChannels(members, useListener(refetch, loading));

  return (
    <>
      <Nork__UI_TabBarIcon name="inbox" {...props} />
      <TabBadge count={unreadMessages(chatsAmong(members)) + unviewedPosts} />
    </>
  );
}

export const Nork__Inbox_BottomTabIcon = Object.assign(InboxIcon, { watchChannel });
