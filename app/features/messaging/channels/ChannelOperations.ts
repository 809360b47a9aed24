/*
 * Turns the channel queries and mutations into hooks that screens reach through one exported
 * object. Some add cache work: joining appends the new membership to the cached list, unarchiving
 * has that list fetched again, and the member switch shows an expected result before the server
 * answers. Starting a direct conversation builds on the hook that creates channels.
 */
import { useApolloClient } from '@apollo/client/react';
import {
  ArchiveChannelMutation,
  ChannelDetailQuery,
  ChannelInvitableUsersQuery,
  ChannelMemberQuery,
  ChannelsQuery,
  CreateChannelMutation,
  DirectChannelQuery,
  InviteToChannelMutation,
  JoinChannelMutation,
  UnarchiveChannelMutation,
  UpdateChannelMemberMutation,
  UpdateChannelMutation,
} from '#/features/messaging/channels/ChannelOperations.generated';
import { ChannelMembersOperations } from '#/graphql/ChannelMembersOperations';
import { CachedList } from '#/graphql/cache/CachedList';
import { CacheRecords } from '#/graphql/cache/CacheRecords';
import { ChannelMember } from '#/graphql/fragments/chat.generated';
import { NorkMutation } from '#/graphql/NorkMutation';
import { NorkQuery } from '#/graphql/NorkQuery';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';

const { ChannelsMembersQuery } = ChannelMembersOperations;

const ChannelsNorkQuery = NorkQuery.MakeConnection({ Query: ChannelsQuery });
const ChannelMemberNorkQuery = NorkQuery.Make({ Query: ChannelMemberQuery });
const ChannelDetailNorkQuery = NorkQuery.Make({ Query: ChannelDetailQuery });
const DirectChannelNorkQuery = NorkQuery.Make({ Query: DirectChannelQuery });

const InvitableUsersNorkableQuery = {
  Query: ChannelInvitableUsersQuery,
  getQueryResult: (data: ChannelInvitableUsersQuery | undefined) => data?.channelsInvitableUsers,
};

const JoinChannelNorkMutation = NorkMutation.Make({ Mutation: JoinChannelMutation });
const UpdateChannelNorkMutation = NorkMutation.Make({ Mutation: UpdateChannelMutation });
const UpdateChannelMemberNorkMutation = NorkMutation.Make({ Mutation: UpdateChannelMemberMutation });
const ArchiveChannelNorkMutation = NorkMutation.Make({ Mutation: ArchiveChannelMutation });
const UnarchiveChannelNorkMutation = NorkMutation.Make({ Mutation: UnarchiveChannelMutation });
const CreateChannelNorkMutation = NorkMutation.Make({ Mutation: CreateChannelMutation });
const InviteToChannelNorkMutation = NorkMutation.Make({ Mutation: InviteToChannelMutation });

const useJoinChannel = () =>
  JoinChannelNorkMutation.use({
    // Without a result in the payload the cached list stays as it is.
    update(cache, { joinChannel }) {
      if (joinChannel?.result) CachedList.of(cache, ChannelsMembersQuery).add(joinChannel.result, 'end');
    },
  });

/** The notification switch moves at once. */
function useUpdateChannelMember() {
  const { cache } = useApolloClient();
  return UpdateChannelMemberNorkMutation.use({
    // Apollo shows this result until the real answer arrives and then drops it, so a refused
    // change falls back to the earlier value by itself.
    optimisticResponse({ input: { channelMemberId, notification, muted } }) {
      const member = CacheRecords.readFragment(cache, ChannelMember, channelMemberId);
      // Whatever is not ALL becomes NONE, and a missing muted counts as false: an input with only
      // notification 'ALL' gives ALL and false.
      const notifyProps = {
        __typename: 'ChannelMemberNotifyProps',
        notification: notification === 'ALL' ? 'ALL' : 'NONE',
        muted: muted ?? false,
      } as const;
      // The copy keeps the member's other fields, so just the switch changes. A member that is not
      // in the cache gives a null result.
      const result = member ? { ...member, notifyProps } : null;
      return { updateChannelMember: { __typename: 'UpdateChannelMemberPayload', errors: [], result } };
    },
  });
}

/** The inbox leaves out what is archived, whoever has done it. */
const useArchiveChannel = () => ArchiveChannelNorkMutation.use();

/**
 * Apollo looks up a query given by name among the active ones, so the list is fetched again at
 * once only while something mounted uses it.
 */
const useUnarchiveChannel = () =>
  UnarchiveChannelNorkMutation.use({ refetchQueries: ['ChannelsMembersQuery'] });

/** The new membership reaches the inbox as an event. */
const useCreateChannel = () => CreateChannelNorkMutation.use();

const useInviteToChannel = () => InviteToChannelNorkMutation.use();

function useCreateDirectMessageChannel(recipientId: string) {
  const myId = CurrentUserHooks.useCurrentUser().id;
  const [create, creating] = useCreateChannel();
  // The ids are sorted as strings: recipient 'u7' and own id 'u3' give 'u3:u7', and so do the same
  // two the other way round.
  const start = (onCompleted: () => void) => {
    // The same name, whichever of the two starts.
    const displayName = [recipientId, myId].sort().join(':');
    // Only the recipient is listed as a member; the one who starts the conversation is not sent
    // along.
    return create({
      variables: { input: { channelType: 'DIRECT', displayName, emojiIcon: '🔒', memberIds: [recipientId] } },
      onCompleted,
    });
  };
  return [start, creating] as const;
}

/** Finding, joining, creating and changing channels. Leaving one, and its messages, are `ChatOperations`. */
export const ChannelOperations = {
  ChannelsNorkQuery,
  ChannelMemberNorkQuery,
  ChannelDetailNorkQuery,
  DirectChannelNorkQuery,
  InvitableUsersNorkableQuery,
  UpdateChannelNorkMutation,
  useJoinChannel,
  useUpdateChannelMember,
  useArchiveChannel,
  useUnarchiveChannel,
  useCreateChannel,
  useInviteToChannel,
  useCreateDirectMessageChannel,
};
