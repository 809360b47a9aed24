import { useApolloClient } from '@apollo/client/react';
import { useCallback, useRef } from 'react';
import { MessagesQuery } from '#/features/messaging/ChatOperations.generated';
import { CacheRecords } from '#/graphql/cache/CacheRecords';
import type { ChatMessage } from '#/graphql/fragments/chat.generated';
import { NorkMutation } from '#/graphql/NorkMutation';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';

/** For a send that gets no answer: finds the message among those that the server has listed since it went out. */
export function useArrivals(channelId: string) {
  const { cache } = useApolloClient();
  const myId = CurrentUserHooks.useCurrentUser().id;
  // Of two sends with the same words, the first one's message proves nothing about the second.
  const claimed = useRef(new Set<string>());

  return useCallback(
    (text: string, attachmentCount: number) => {
      const listed = () =>
        (CacheRecords.readQuery(cache, MessagesQuery, { channelId })?.messages.edges ?? [])
          .flatMap((edge) => edge?.node ?? [])
          .filter(({ id }) => !NorkMutation.isOptimisticResponse(id));
      const newestBefore = Math.max(0, ...listed().map(({ createdAt }) => +createdAt));
      return {
        claim: (message: ChatMessage | undefined) => message && claimed.current.add(message.id),
        find: () =>
          listed().find(
            ({ id, user, message, chatAttachments, createdAt }) =>
              +createdAt > newestBefore &&
              !claimed.current.has(id) &&
              user.id === myId &&
              message === text &&
              chatAttachments.length === attachmentCount,
          ),
      };
    },
    [cache, channelId, myId],
  );
}
