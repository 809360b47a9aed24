/*
 * Describes sample visits to the messaging screens: a route, the role that looks at it and, where
 * the screen needs them, route params built from the sample database. Some entries add steps or
 * name a state.
 */
import { ChatChannel } from '#/graphql/fragments/chat.generated';
import { User } from '#/graphql/fragments/users.generated';
import type { SampleScreen } from '#server/sample/screens';

export const screens: SampleScreen[] = [
  { route: 'SELECT_CHANNEL_SCREEN', as: 'employee' },
  { route: 'NEW_MESSAGE_CHANNEL_SCREEN', as: 'employee', steps: ['create'] },
  {
    route: 'MESSAGE_CHANNEL_DETAILS_SCREEN',
    as: 'manager',
    // The screen wants the viewer's own membership too, so the channel is found first and its id
    // then narrows the search for the member.
    params({ db, me, idOf }) {
      const channelId = idOf(db.ChatChannel.find({ displayName: 'Kitchen' }));
      const member = db.ChannelMember.find({ chatChannelId: channelId, userId: me.id });
      return { channelId, channelMemberId: idOf(member) };
    },
  },
  {
    route: 'EDIT_MESSAGE_CHANNEL_SCREEN',
    as: 'manager',
    // Here the route takes the whole channel, read as a `ChatChannel`, and not just its id.
    params: ({ db, read }) => ({
      channel: read(ChatChannel, db.ChatChannel.find({ displayName: 'Kitchen' })),
    }),
  },
  {
    route: 'INVITE_TO_CHANNEL_SCREEN',
    as: 'manager',
    params: ({ db, idOf }) => ({ channelId: idOf(db.ChatChannel.find({ displayName: 'Kitchen' })) }),
    steps: ['Aisha Bello'],
  },
  {
    route: 'DIRECT_MESSAGES_SCREEN',
    as: 'employee',
    params: ({ person, read }) => ({ recipient: read(User, person('manager')) }),
    steps: ['accessibility.more_options'],
  },
  {
    route: 'DIRECT_MESSAGES_SCREEN',
    as: 'employee',
    state: 'not started',
    // Same route and role as the entry before; the other recipient and the `state` set it apart.
    params: ({ person, read }) => ({ recipient: read(User, person('payroll')) }),
  },
];
