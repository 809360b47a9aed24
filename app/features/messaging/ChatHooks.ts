import { useApolloClient } from '@apollo/client/react';
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { ClockHooks } from '#/core/time/ClockHooks';
import { useLatest } from '#/core/useLatest';
import { ChatOperations, type MessageAttachmentInput } from '#/features/messaging/ChatOperations';
import {
  type MessageActionMutation,
  MessageAddedSubscription,
  MessageDeletedSubscription,
  type MessagesQuery,
  MessageUpdatedSubscription,
} from '#/features/messaging/ChatOperations.generated';
import { isPending } from '#/features/messaging/conversation/conversationRows';
import type { SubscribeToMore } from '#/graphql/ConnectionBuilder';
import type { ChatMessage } from '#/graphql/fragments/chat.generated';
import type { MutationError } from '#/graphql/fragments/common.generated';
import { GraphQLScalars } from '#/graphql/GraphQLScalars';
import { GraphqlClientSetup } from '#/graphql/GraphqlClientSetup';

type ActionResult = NonNullable<NonNullable<MessageActionMutation['messageAction']>['result']>;

/** Runs the action of a button in one message. The banner of a refusal or a failure shows by itself. */
export type PerformAction = (
  action: readonly [actionId: string, value: string],
  onCompleted: (result: ActionResult | undefined) => void,
  onError: (errors: MutationError[]) => void,
  onFailure: () => void,
) => void;
export type PerformMessageAction = (messageId: string) => PerformAction;

/** `onNotSent` runs after a refusal and after a failure. */
function useMessageSender(channelId: string) {
  const [send] = ChatOperations.useSendMessageMutation(channelId);
  return useCallback(
    (
      message: string,
      attachments: MessageAttachmentInput[] | undefined,
      onSent: () => void,
      onNotSent: () => void,
      clientMutationId: string,
    ) =>
      send({
        variables: { input: { channelId, message, attachments, clientMutationId } },
        onCompleted: onSent,
        onError: onNotSent,
        onFailure: onNotSent,
      }),
    [channelId, send],
  );
}

function useMessageAttachmentAction(): PerformMessageAction {
  const [perform] = ChatOperations.MessageActionNorkMutation.use();
  return useCallback(
    (messageId) =>
      ([actionId, value], onCompleted, onError, onFailure) =>
        perform({
          variables: { input: { messageId, actionId, value } },
          update: (layer, answer) => ChatOperations.updateMessageInCache(messageId, layer, answer),
          onCompleted(result) {
            onCompleted(result);
            // The answer to a button doesn't say what the server has changed.
            GraphqlClientSetup.cache.lists?.reloadAfterNews();
          },
          onError,
          onFailure,
        }),
    [perform],
  );
}

/** Whatever has come in while the conversation was in front counts as read once it no longer is. */
function useMarkAsReadAfterLeaving(
  channelId: string,
  channelMemberId: string,
  messages: readonly ChatMessage[],
): void {
  const [markAsRead] = ChatOperations.useMarkAsRead(channelMemberId);
  const navigation = useNavigation();
  const mark = useLatest(() => {
    // The server counts up to this message. What has yet to show here, or is still being sent, stays as it is.
    const times = messages.flatMap((message) => (isPending(message) ? [] : +message.createdAt));
    if (times.length === 0) return;
    const lastMessageAt = GraphQLScalars.ISO8601DateTime.serialize(new Date(Math.max(...times)));
    // Somebody who has been removed from the channel meanwhile needs no banner about it.
    markAsRead({ variables: { input: { channelId, lastMessageAt } }, showErrors: false });
  });
  useFocusEffect(useCallback(() => mark, []));
  ClockHooks.useAppStateChange(
    undefined,
    useCallback(() => navigation.isFocused() && mark(), [navigation]),
  );
}

type Subscribe = SubscribeToMore<MessagesQuery>;

function useNewlyAddedMessagesSubscription(channelId: string, subscribeToMore: Subscribe): void {
  const { cache } = useApolloClient();
  useEffect(
    () =>
      subscribeToMore({
        document: MessageAddedSubscription,
        variables: { channelId },
        // Edited in place: a changed result would have every loaded message written anew.
        updateQuery(unchanged, { messageAdded }) {
          ChatOperations.placeMessage(cache, channelId, messageAdded.message);
          return unchanged;
        },
      }),
    [cache, channelId, subscribeToMore],
  );
}

function useUpdatedMessagesSubscription(channelId: string, subscribeToMore: Subscribe): void {
  useEffect(
    () => subscribeToMore({ document: MessageUpdatedSubscription, variables: { channelId } }),
    [channelId, subscribeToMore],
  );
}

/** A deleted message stays in the list, as a notice. */
function useDeletedMessagesSubscription(channelId: string, subscribeToMore: Subscribe): void {
  useEffect(
    () => subscribeToMore({ document: MessageDeletedSubscription, variables: { channelId } }),
    [channelId, subscribeToMore],
  );
}

export const ChatHooks = {
  useMessageSender,
  useMessageAttachmentAction,
  useMarkAsReadAfterLeaving,
  useNewlyAddedMessagesSubscription,
  useUpdatedMessagesSubscription,
  useDeletedMessagesSubscription,
};
