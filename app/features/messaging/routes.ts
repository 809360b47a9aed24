/*
 * Declares the messaging routes twice over: `Params` gives the type of what each screen receives,
 * and `messagingRoutes` says which stack it belongs to, which component it shows and how its
 * header looks. The two are tied together by `RouteTable<Params>`, and the module declaration adds
 * the same params to the app-wide `RouteParams`. A new screen therefore needs an entry in both,
 * under the same name.
 */
import { Nork__SelectChannelScreen } from '#/features/messaging/channels/browser/Nork__SelectChannelScreen';
import { Nork__MessageChannelDetailsScreen } from '#/features/messaging/channels/details/Nork__MessageChannelDetailsScreen';
import { Nork__DirectMessagesScreen } from '#/features/messaging/channels/direct/Nork__DirectMessagesScreen';
import { Nork__EditMessageChannelScreen } from '#/features/messaging/channels/form/Nork__EditMessageChannelScreen';
import { Nork__NewMessageChannelScreen } from '#/features/messaging/channels/form/Nork__NewMessageChannelScreen';
import { Nork__InviteToChannelScreen } from '#/features/messaging/channels/invite/Nork__InviteToChannelScreen';
import { Nork__MessagesScreen } from '#/features/messaging/conversation/Nork__MessagesScreen';
import { Nork__InboxScreen } from '#/features/messaging/inbox/Nork__InboxScreen';
import { Nork__NotificationsScreen } from '#/features/messaging/notifications/Nork__NotificationsScreen';
import type { ChannelMember, ChatChannel } from '#/graphql/fragments/chat.generated';
import type { User } from '#/graphql/fragments/users.generated';
import type { NoParams } from '#/navigation/api/RouteParams';
import type { RouteTable } from '#/navigation/api/RouteTable';
import { ScreenOptions } from '#/navigation/api/ScreenOptions';

/**
 * Some routes carry whole records and others only ids. A screen given a record starts with the
 * copy its caller had, while one given an id has to look the record up.
 */
type Params = {
  INBOX_SCREEN: NoParams;
  NOTIFICATION_SCREEN: NoParams;
  MESSAGES_SCREEN: { channelMember: ChannelMember };
  /**
   * `recipient` is required and `channelMember` is not, so a conversation can be opened with
   * somebody before there is a membership to pass. That is also why `recipient` is the key param
   * of this route.
   */
  DIRECT_MESSAGES_SCREEN: { recipient: User; channelMember?: ChannelMember };
  MESSAGE_CHANNEL_DETAILS_SCREEN: { channelId: string; channelMemberId: string };
  NEW_MESSAGE_CHANNEL_SCREEN: NoParams;
  EDIT_MESSAGE_CHANNEL_SCREEN: { channel: ChatChannel };
  INVITE_TO_CHANNEL_SCREEN: { channelId: string; title?: string };
  SELECT_CHANNEL_SCREEN: { title?: string };
};

/**
 * Interfaces of the same name merge, so this extends the shared type without editing it. A route
 * name declared elsewhere with different params would be a type error. It exists for the type
 * checker only and does nothing at run time.
 */
declare module '#/navigation/api/RouteParams' {
  interface RouteParams extends Params {}
}

export const messagingRoutes: RouteTable<Params> = {
  INBOX_SCREEN: {
    stacks: ['inboxTab'],
    // Passed as a function, here and below, so the imported component is read when the function is
    // called and not while this table is being built. That matters if a screen's own imports lead
    // back to the routes.
    screen: () => Nork__InboxScreen,
    options: ScreenOptions.leftTitle('inbox'),
  },
  NOTIFICATION_SCREEN: {
    stacks: ['notificationTab'],
    screen: () => Nork__NotificationsScreen,
    options: ScreenOptions.leftTitle('notifications'),
  },
  MESSAGES_SCREEN: {
    stacks: ['main'],
    screen: () => Nork__MessagesScreen,
    keyParam: 'channelMember',
    header: 'without line',
  },
  DIRECT_MESSAGES_SCREEN: {
    stacks: ['main'],
    screen: () => Nork__DirectMessagesScreen,
    keyParam: 'recipient',
    header: 'without line',
  },
  MESSAGE_CHANNEL_DETAILS_SCREEN: {
    stacks: ['main'],
    screen: () => Nork__MessageChannelDetailsScreen,
    keyParam: 'channelId',
    title: 'message_channel_details_screen.title',
    header: 'without line',
  },
  NEW_MESSAGE_CHANNEL_SCREEN: {
    stacks: ['app'],
    screen: () => Nork__NewMessageChannelScreen,
    title: 'new_message_channel_screen.title',
  },
  EDIT_MESSAGE_CHANNEL_SCREEN: {
    stacks: ['app'],
    screen: () => Nork__EditMessageChannelScreen,
    keyParam: 'channel',
    title: 'edit_message_channel_screen.title',
  },
  INVITE_TO_CHANNEL_SCREEN: {
    stacks: ['app'],
    screen: () => Nork__InviteToChannelScreen,
    keyParam: 'channelId',
    title: 'invite_to_channel_screen.title',
    // A title given by the caller is returned as an option: `{ title: 'Kitchen' }` gives exactly
    // that. A missing or empty one gives `{}`, with no `title` key at all, so nothing is
    // overridden with a blank.
    options: ({ title }) => (title ? { title } : {}),
  },
  SELECT_CHANNEL_SCREEN: {
    stacks: ['app'],
    screen: () => Nork__SelectChannelScreen,
  },
};
