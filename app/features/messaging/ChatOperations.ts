/*
 * Holds the queries and mutations of a channel's messages together with the cache changes that
 * follow them. A sent message is first written as an optimistic answer and then as the server's,
 * and both pass through placeMessage. The subscription to new messages uses placeMessage as well,
 * so one message can arrive twice and its duplicate check keeps it listed once. Marking as read
 * also shows before the server answers, whereas leaving a channel and replacing a message wait for
 * the answer.
 */
import type { ApolloCache } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import {
  CreateMessageMutation,
  type CreateMessageMutationVariables,
  DestroyMessageMutation,
  LastViewedAtChannel,
  LeaveChannelMutation,
  MessageActionMutation,
  MessageReadReceiptsQuery,
  MessagesQuery,
  ToggleMessageReactionMutation,
} from '#/features/messaging/ChatOperations.generated';
import { ChannelMembersOperations } from '#/graphql/ChannelMembersOperations';
import { CachedList } from '#/graphql/cache/CachedList';
import { CacheRecords } from '#/graphql/cache/CacheRecords';
import { ChannelMember, type ChatAttachment, ChatMessage } from '#/graphql/fragments/chat.generated';
import { userFromWhoami } from '#/graphql/fragments/userFromWhoami';
import { NorkMutation } from '#/graphql/NorkMutation';
import { NorkQuery } from '#/graphql/NorkQuery';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';

/**
 * The type of one attachment: the list may be null in the input, so that is stripped before its
 * element type is taken.
 */
export type MessageAttachmentInput = NonNullable<
  CreateMessageMutationVariables['input']['attachments']
>[number];

const MessagesNorkQuery = NorkQuery.MakeConnection({ Query: MessagesQuery });
const MessageReadReceiptsNorkQuery = NorkQuery.Make({ Query: MessageReadReceiptsQuery });

const CreateMessageNorkMutation = NorkMutation.Make({ Mutation: CreateMessageMutation });
const ToggleMessageReactionNorkMutation = NorkMutation.Make({ Mutation: ToggleMessageReactionMutation });
const DestroyMessageNorkMutation = NorkMutation.Make({ Mutation: DestroyMessageMutation });
const LastViewedAtChannelNorkMutation = NorkMutation.Make({ Mutation: LastViewedAtChannel });
const MessageActionNorkMutation = NorkMutation.Make({ Mutation: MessageActionMutation });
const LeaveChannelNorkMutation = NorkMutation.Make({ Mutation: LeaveChannelMutation });

/** Puts a cached message first in its channel's list, unless it is listed already; also while another is being sent. */
const placeMessage = (cache: ApolloCache, channelId: string, message: ChatMessage) =>
  CachedList.of(cache, MessagesQuery, { channelId }).add(message, 'start', { alsoOptimistic: true });

/** Until the server has answered, the files show from this device. */
const localAttachments = (attachments: readonly MessageAttachmentInput[]): ChatAttachment[] =>
  attachments
    .flatMap(({ localUrl, ...attachment }) => (localUrl ? [{ ...attachment, localUrl }] : []))
    .map(({ type, localUrl, metadata }, index) => ({
      __typename: 'ChatAttachment',
      id: String(index),
      type,
      url: localUrl,
      thumbUrl: type === 'VIDEO' ? null : localUrl,
      metadata: metadata
        ? { __typename: 'ChatAttachmentMetadata', duration: metadata.duration ?? null, mime: metadata.mime }
        : null,
    }));

/**
 * The serialization key holds the channel's id, so messages keep their order within one channel,
 * and those of different channels don't wait for each other.
 */
function useSendMessageMutation(channelId: string) {
  const me = CurrentUserHooks.useCurrentUser();
  return CreateMessageNorkMutation.use({
    // On a slow connection a message could overtake the one before.
    context: { serializationKey: `messages/${channelId}` },
    // Has the shape of a successful answer. A field added to the ChatMessage fragment is needed
    // here too, or Apollo can't read the temporary message from the cache as complete. The author
    // comes from the current user, as the input names none. Attachments without a localUrl are
    // left out until the server's answer brings them.
    optimisticResponse: ({ input }) => ({
      createMessage: {
        __typename: 'CreateMessagePayload',
        errors: [],
        result: {
          __typename: 'ChatMessage',
          id: NorkMutation.buildOptimisticResponseId(),
          user: userFromWhoami(me),
          message: input.message,
          deletedMessage: null,
          blocks: null,
          read: false,
          chatReactions: [],
          chatAttachments: localAttachments(input.attachments ?? []),
          createdAt: new Date(),
          updatedAt: new Date(),
          deletedAt: null,
        },
      },
    }),
    // Apollo runs this for the optimistic answer and again for the real one. The optimistic layer
    // is dropped in between, so the temporary message with its made-up id gives way to the stored
    // one.
    update(cache, { createMessage }) {
      // A refused message comes back without a result. Nothing is listed then, and the temporary
      // message disappears with its layer.
      if (createMessage?.result) placeMessage(cache, channelId, createMessage.result);
    },
  });
}

/** The channel's unread count is zero at once, on every list and badge. */
function useMarkAsRead(channelMemberId: string) {
  const { cache } = useApolloClient();
  return LastViewedAtChannelNorkMutation.use({
    // No event tells that the person was taken out of a channel.
    refetchQueries: ['ChannelsMembersQuery'],
    // A function, so the member is read at the moment of the call and not when the component
    // rendered.
    optimisticResponse() {
      // Reads beneath the optimistic layers, so that this guess is not built on another one still
      // pending.
      const member = CacheRecords.readFragment(cache, ChannelMember, channelMemberId, { optimistic: false });
      // Sets the viewed count to the channel's total. With 120 messages of which 113 were viewed,
      // it goes from 113 to 120, and the 7 unread become 0. If the member isn't cached, the result
      // is null and no count changes ahead of the answer.
      const result = member
        ? { ...member, lastViewedMessagesCount: member.chatChannel.chatMessagesCount }
        : null;
      return { lastViewedAtChannel: { __typename: 'LastViewedAtChannelPayload', errors: [], result } };
    },
  });
}

const useLeaveChannel = () =>
  LeaveChannelNorkMutation.use({
    // The list holds memberships and not channels, and the result's id is that of the membership
    // to remove. Without a result the channel stays listed.
    update(cache, { leaveChannel }) {
      if (!leaveChannel?.result) return;
      CachedList.of(cache, ChannelMembersOperations.ChannelsMembersQuery).remove(leaveChannel.result.id);
    },
  });

/** The answer to a button can take the place of the message that carries it. */
function updateMessageInCache(
  messageId: string,
  cache: ApolloCache,
  { messageAction }: MessageActionMutation,
) {
  const result = messageAction?.result;
  // Other kinds of answer, and a missing one, leave the message as it was.
  if (result?.responseType !== 'REPLACE_ORIGINAL') return;
  // Only the text, the blocks and updatedAt change; the id, the author and the reactions are kept.
  // Missing blocks become null, so that the old ones don't stay beside the new text.
  CacheRecords.updateFragment(cache, ChatMessage, messageId, (message) => ({
    ...message,
    message: result.message,
    blocks: result.blocks ?? null,
    updatedAt: new Date(),
  }));
}

/** A channel's messages, newest first, and all that is done to them. */
export const ChatOperations = {
  MessagesNorkQuery,
  MessageReadReceiptsNorkQuery,
  ToggleMessageReactionNorkMutation,
  DestroyMessageNorkMutation,
  MessageActionNorkMutation,
  placeMessage,
  useSendMessageMutation,
  useMarkAsRead,
  useLeaveChannel,
  updateMessageInCache,
};
