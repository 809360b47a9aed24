import { useFragment } from '@apollo/client/react';
import { ChatChannel } from '#/graphql/fragments/chat.generated';
import { GraphQLRecords, type Wire } from '#/graphql/GraphQLRecords';

/** The channel as the cache now has it. The server is never asked. */
export function useChannelChangesObserver(channel: ChatChannel): ChatChannel {
  const { complete, data } = useFragment({
    fragment: ChatChannel,
    fragmentName: 'ChatChannel',
    from: `ChatChannel:${channel.id}`,
  });
  return complete ? GraphQLRecords.read(data as Wire<ChatChannel>) : channel;
}
