/*
 * Describes sample screens of conversations, each with a person, a channel, a state and sometimes
 * steps to carry out. `row` builds the common part and finds the route's parameters in the sample
 * database. Entries that need other data spread a row and add a `prepare`, which changes the
 * database; `say` makes one that posts a message.
 */
import { ChannelMember } from '#/graphql/fragments/chat.generated';
import { addMessage } from '#server/rules/messages';
import { pictureKey } from '#server/sample/files';
import type { PersonName } from '#server/sample/people';
import type { SampleScreen, Step } from '#server/sample/screens';

/**
 * Narrowed to this route, so that `params` and `prepare` are typed for it.
 */
type Row = Extract<SampleScreen, { route: 'MESSAGES_SCREEN' }>;

const row = (as: PersonName, displayName: string, state: string, steps?: Step[]): Row => ({
  route: 'MESSAGES_SCREEN',
  as,
  state,
  steps,
  // The screen is opened with the person's own membership of the channel, so `as` has to be a
  // member of the channel called `displayName`.
  params({ db, me, idOf, read }) {
    const chatChannelId = idOf(db.ChatChannel.find({ displayName }));
    return { channelMember: read(ChannelMember, db.ChannelMember.find({ chatChannelId, userId: me.id })) };
  },
});

/**
 * Returns a `prepare` that posts to 'Everyone' in the name of the person viewing. Without
 * `makeBlocks` the message has no blocks; with it, the function gets the address of a sample
 * picture.
 */
const say =
  (message: string, makeBlocks?: (uri: string) => unknown): Row['prepare'] =>
  ({ company, db, me }) => {
    const channel = db.ChatChannel.find({ displayName: 'Everyone' })!;
    const blocks = makeBlocks?.(company.files.url(pictureKey('dish')));
    addMessage(company.in(company.workspacesOf(me)[0]!.id), channel, { userId: me.id, message, blocks });
  };

/**
 * The text is also the value, so a press on "Yes" sends 'answer' with "Yes".
 */
const button = (text: string, style: string) => ({ text, style, action_id: 'answer', value: text });
/**
 * 'poll' is a type that `MessageBlocks` does not know, so the list also covers a block that draws
 * nothing. The same picture twice gives the layout with two columns.
 */
const card = (uri: string) => [
  { type: 'poll' },
  {
    type: 'card',
    elements: [
      { type: 'text', text: 'Shall the squash stay?', size: 'headline' },
      { type: 'images', value: [{ uri }, { uri }] },
      { type: 'buttons', direction: 'row', elements: [button('Yes', 'primary'), button('No', 'danger')] },
    ],
  },
];

export const screens: SampleScreen[] = [
  row('employee', 'Front of House', 'pictures'),
  row('manager', 'Front of House', 'menu', [{ longPress: 'Beautiful! Thanks to all of you.' }]),
  row('employee', 'Everyone', 'writing', [{ type: 'It was mine!', into: 'messages_screen.new_message' }]),
  row('employee', 'Everyone', 'reactions', [{ longPress: '👍 2' }]),
  row('employee', 'Announcements', 'read only'),
  {
    ...row('owner', 'Announcements', 'empty'),
    // Removes all messages of the channel, so that the conversation is shown without any.
    prepare({ db, idOf }) {
      const channelId = idOf(db.ChatChannel.find({ displayName: 'Announcements' }));
      for (const message of db.ChatMessage.list({ channelId })) db.ChatMessage.remove(message);
    },
  },
  {
    ...row('owner', 'Everyone', 'blocks'),
    prepare: say(`${'Yum'.repeat(20)} https://example.com/menu`, card),
  },
  {
    ...row('owner', 'Everyone', 'history', [
      { longPress: 'message_removed' },
      'messages_screen.edit_history',
    ]),
    // Marks an existing message as removed and keeps its text in `deletedMessage`. The steps then
    // press long on the removed message and choose its edit history.
    prepare({ db }) {
      const message = db.ChatMessage.find({ message: 'You are a star, thank you!' })!;
      db.ChatMessage.update(message, { deletedMessage: message.message, deletedAt: message.createdAt });
    },
  },
];
