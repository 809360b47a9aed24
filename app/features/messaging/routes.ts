import { Nork__MessagesScreen } from '#/features/messaging/conversation/Nork__MessagesScreen';
import type { ChannelMember, ChatChannel } from '#/graphql/fragments/chat.generated';
import type { User } from '#/graphql/fragments/users.generated';
import type { NoParams } from '#/navigation/api/RouteParams';
import type { RouteTable } from '#/navigation/api/RouteTable';
import { ScreenOptions } from '#/navigation/api/ScreenOptions';

type Params = {
  INBOX_SCREEN: NoParams;
  NOTIFICATION_SCREEN: NoParams;
  MESSAGES_SCREEN: { channelMember: ChannelMember };
  DIRECT_MESSAGES_SCREEN: { recipient: User; channelMember?: ChannelMember };
  MESSAGE_CHANNEL_DETAILS_SCREEN: { channelId: string; channelMemberId: string };
  NEW_MESSAGE_CHANNEL_SCREEN: NoParams;
  EDIT_MESSAGE_CHANNEL_SCREEN: { channel: ChatChannel };
  INVITE_TO_CHANNEL_SCREEN: { channelId: string; title?: string };
  SELECT_CHANNEL_SCREEN: { title?: string };
};

declare module '#/navigation/api/RouteParams' {
  interface RouteParams extends Params {}
}

export const messagingRoutes: RouteTable<Params> = {
  INBOX_SCREEN: {
    stacks: ['inboxTab'],
    options: ScreenOptions.leftTitle(3, 'inbox'),
  },
  NOTIFICATION_SCREEN: {
    stacks: ['notificationTab'],
    options: ScreenOptions.leftTitle(3),
  },
  MESSAGES_SCREEN: {
    stacks: ['main'],
    screen: () => Nork__MessagesScreen,
    keyParam: 'channelMember',
    header: 'without line',
  },
  DIRECT_MESSAGES_SCREEN: {
    stacks: ['main'],
    keyParam: 'recipient',
    header: 'without line',
  },
  MESSAGE_CHANNEL_DETAILS_SCREEN: {
    stacks: ['main'],
    keyParam: 'channelId',
    title: 'message_channel_details_screen.title',
    header: 'without line',
  },
  NEW_MESSAGE_CHANNEL_SCREEN: {
    stacks: ['app'],
    title: 'new_message_channel_screen.title',
  },
  EDIT_MESSAGE_CHANNEL_SCREEN: {
    stacks: ['app'],
    keyParam: 'channel',
    title: 'edit_message_channel_screen.title',
  },
  INVITE_TO_CHANNEL_SCREEN: {
    stacks: ['app'],
    keyParam: 'channelId',
    title: 'invite_to_channel_screen.title',
    options: ({ title }) => (title ? { title } : {}),
  },
  SELECT_CHANNEL_SCREEN: {
    stacks: ['app'],
  },
};
