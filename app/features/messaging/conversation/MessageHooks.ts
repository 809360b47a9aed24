/*
 * Gives the mutations that delete a message and that toggle a reaction, both with an optimistic
 * result. That result is built from the message as the Apollo cache has it, with the changed
 * fields laid over it, so the screen can show the change before the server answers.
 */
import { useApolloClient } from '@apollo/client/react';
import { ChatOperations } from '#/features/messaging/ChatOperations';
import { CacheRecords } from '#/graphql/cache/CacheRecords';
import { ChatMessage, type ChatReaction } from '#/graphql/fragments/chat.generated';
import { userFromWhoami } from '#/graphql/fragments/userFromWhoami';
import type { User } from '#/graphql/fragments/users.generated';
import { NorkMutation } from '#/graphql/NorkMutation';
import { t } from '#/i18n/I18n';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';

/** Gives the function that makes the optimistic result from the cached message. */
function useChanged() {
  const { cache } = useApolloClient();
  // The whole message is returned, not just the changed fields. A message that is not in the cache
  // gives null as the optimistic `result`.
  return (id: string, change: (message: ChatMessage) => Partial<ChatMessage>) => {
    const message = CacheRecords.readFragment(cache, ChatMessage, id);
    return message ? { ...message, ...change(message), updatedAt: new Date() } : null;
  };
}

function useDestroyMessage() {
  const changed = useChanged();
  return ChatOperations.DestroyMessageNorkMutation.use({
    // Leaves a message without content but with `deletedAt` set, which is what the menu goes by
    // when it chooses its items.
    optimisticResponse: ({ input }) => ({
      destroyMessage: {
        __typename: 'DestroyMessagePayload',
        errors: [],
        result: changed(input.messageId, () => ({
          message: t('message_removed'),
          blocks: null,
          chatAttachments: [],
          deletedAt: new Date(),
        })),
      },
    }),
  });
}

/**
 * One user has at most one reaction per emoji here. If Ann has 👍 and toggles 👍, hers goes and
 * Bob's 👍 stays; if she toggles ❤️, it is added at the end beside her 👍.
 */
function toggled(reactions: readonly ChatReaction[], emoji: string, user: User): ChatReaction[] {
  const own = reactions.find((reaction) => reaction.emoji === emoji && reaction.user.id === user.id);
  if (own) return reactions.filter(({ id }) => id !== own.id);
  // The server has not given the new reaction an id yet, so it gets a temporary one.
  const id = NorkMutation.buildOptimisticResponseId();
  return [...reactions, { __typename: 'ChatReaction', id, user, emoji, createdAt: new Date() }];
}

function useToggleMessageReaction() {
  const changed = useChanged();
  const me = CurrentUserHooks.useCurrentUser();
  return ChatOperations.ToggleMessageReactionNorkMutation.use({
    // Each answer holds all reactions of the message, so a late one would undo a newer one.
    context: { serializationKey: 'reactions' },
    optimisticResponse: ({ input }) => ({
      toggleReaction: {
        __typename: 'ToggleReactionPayload',
        errors: [],
        result: changed(input.messageId, ({ chatReactions }) => ({
          chatReactions: toggled(chatReactions, input.emoji, userFromWhoami(me)),
        })),
      },
    }),
  });
}

export const MessageHooks = { useDestroyMessage, useToggleMessageReaction };
