/*
 * Fills the chat of the sample company. Three workspaces first get their fixed channels; the
 * restaurants workspace then gets group channels, direct talks, a join request and inbox notices.
 * Times are counted back from now in minutes, so a smaller number is a later message. Read markers
 * are set after a channel's messages, because they are worked out from its message count. Inbox
 * counts come last, once older notices are marked as read.
 */
import { addMinutes, defineSample, newId, type WorkspaceContext } from '#server/core';
import { askOwners } from '#server/rules/joining';
import { activeMembers, holdersOf } from '#server/rules/members';
import {
  addChannel,
  addChannelMember,
  addFixedChannels,
  addMessage,
  announcementsIcon,
  type Block,
  type ChatChannel,
  everyoneIcon,
  joinFixedChannels,
  newReaction,
  notify,
  recountInbox,
} from '#server/rules/messages';
import { pictureKey, videoKey } from './files';
import { type PersonName, person } from './people';
import { sampleWorkspace, type WorkspaceName } from './workspaces';

const hour = 60;
const day = 24 * hour;

/** What is said in the kitchen, again and again: by whom, and how many minutes after the line before. */
const kitchenTalk: [by: PersonName | string, after: number, text: string][] = [
  ['Dmitri Volkov', 55, 'Hi all. Fish delivery is here, cod looks great today.'],
  ['Isaac Boateng', 9, 'On my way, bus is late. Ten minutes.'],
  ['Dmitri Volkov', 3, 'No rush, I started the stock.'],
  ['Nina Kowalski', 10, 'Do we still have fennel?'],
  ['Felix Grant', 4, 'Two crates in the walk-in, bottom left.'],
  ['Nina Kowalski', 2, 'Found it, thanks!'],
  ['Marcus Reed', 48, 'Heads up: party of 14 at 7:30, two gluten free and one nut allergy.'],
  ['Dmitri Volkov', 5, 'Got it. I will plate those separately.'],
  ['Isaac Boateng', 31, 'The left oven runs hot again, turn it down by 20.'],
  ['Felix Grant', 12, 'Can somebody bring up more half pans?'],
  ['Isaac Boateng', 6, 'Here you go.'],
  ['Dmitri Volkov', 95, 'We are 86 on the chowder.'],
  ['Marcus Reed', 2, 'Thanks, telling the floor.'],
  ['Nina Kowalski', 64, 'Table 9 loves the new sauce.'],
  ['Felix Grant', 22, 'Grill is clean, hood filters are soaking.'],
  ['Dmitri Volkov', 18, 'Great work, everybody!'],
];

/**
 * Joining and dating back are two steps: the member is created first, then the update moves
 * createdAt to the day the workspace began.
 */
function joinOlder(context: WorkspaceContext, channel: ChatChannel, userId: string, role?: 'ADMIN') {
  const member = addChannelMember(context, channel, userId, role);
  // Everybody was there from the beginning: otherwise nobody would count as a reader.
  return context.db.ChannelMember.update(member, { createdAt: context.workspace.createdAt });
}

/**
 * Marks a channel as read except for its last messages: with 128 messages and 3 unread, the viewed
 * count becomes 125. It never drops below 0, even if unread exceeds the number of messages.
 * Somebody who is not a member is passed over, and a channel without a last message passes
 * undefined as lastViewedAt.
 */
function lookAt({ db }: WorkspaceContext, channel: ChatChannel, userId: string, unread = 0): void {
  const member = db.ChannelMember.find({ chatChannelId: channel.id, userId });
  if (member) {
    db.ChannelMember.update(member, {
      lastViewedMessagesCount: Math.max(0, channel.chatMessagesCount - unread),
      lastViewedAt: channel.lastMessageAt ?? undefined,
    });
  }
}

export const chatSample = defineSample({
  create({ db: all, company, now }) {
    // With satisfies the names are checked against WorkspaceName, yet keep their literal types.
    for (const name of ['restaurants', 'bakery', 'catering'] satisfies WorkspaceName[]) {
      const context = company.in(sampleWorkspace(all, name).id);
      const [owner] = holdersOf(context.db, 'OWNER');
      // The owner's id is needed to create the fixed channels, so a workspace without an owner
      // gets none.
      if (!owner) continue;
      addFixedChannels(context, owner.id);
      for (const user of activeMembers(context.db)) joinFixedChannels(context, user);
      // Runs after everybody has joined. The owner becomes ADMIN, the others keep the role they
      // got on joining, and all memberships are dated back as in joinOlder.
      for (const member of context.db.ChannelMember.list()) {
        const role = member.userId === owner.id ? 'ADMIN' : member.role;
        context.db.ChannelMember.update(member, { role, createdAt: context.workspace.createdAt });
      }
    }

    const context = company.in(sampleWorkspace(all, 'restaurants').id);
    const { db } = context;
    // A space marks a full name, which is looked up among this workspace's users; a key such as
    // 'manager' goes to person instead.
    const who = (name: PersonName | string) =>
      name.includes(' ') ? (db.User.find({ name })?.id ?? '') : person(all, name as PersonName).id;
    const ago = (minutes: number) => addMinutes(now(), -minutes);
    // Opens a channel that is private unless fields says otherwise, since fields is spread last
    // and overrides the defaults. The first member is the creator and the only one given ADMIN
    // here, so the order of the list matters.
    const open = (
      displayName: string,
      fields: Partial<ChatChannel>,
      members: (PersonName | string)[],
    ): ChatChannel => {
      const [creator = 'owner'] = members;
      const channel = addChannel(context, {
        channelType: 'PRIVATE',
        displayName,
        color: '#5856D6',
        emojiIcon: ':nork_private_chat:',
        creatorId: who(creator),
        createdAt: context.workspace.createdAt,
        ...fields,
      });
      for (const member of members) {
        joinOlder(context, channel, who(member), member === creator ? 'ADMIN' : undefined);
      }
      return channel;
    };
    // Returns the message, so that callers can add reactions to it or mark it as deleted.
    const say = (channel: ChatChannel, by: PersonName | string, minutesAgo: number, message: string) =>
      addMessage(context, channel, { userId: who(by), message, at: ago(minutesAgo) });

    const everyone = db.ChatChannel.find({ emojiIcon: everyoneIcon });
    const announcements = db.ChatChannel.find({ emojiIcon: announcementsIcon });
    // Both channels come from addFixedChannels above and are recognised by their icons, not by a
    // name.
    if (everyone && announcements) {
      say(announcements, 'owner', 6 * day, 'The terrace opens this weekend! New shifts are in the schedule.');
      say(announcements, 'owner', 2 * day, 'Please hand in your timesheets by Friday noon.');
      say(everyone, 'Camila Ortiz', 3 * day, 'Has anybody found a grey scarf at the host stand?');
      // Nine minutes after the question: subtracting from the minutes ago moves a message forward
      // in time.
      say(everyone, 'Aisha Bello', 3 * day - 9, 'Yes! It is in the office, on the hook behind the door.');
      const thanks = say(everyone, 'Camila Ortiz', 3 * day - 19, 'You are a star, thank you!');
      db.ChatMessage.update(thanks, {
        chatReactions: [
          newReaction(who('Aisha Bello'), '❤️', thanks.createdAt),
          newReaction(who('employee'), '👍', thanks.createdAt),
          newReaction(who('manager'), '👍', thanks.createdAt),
        ],
      });
      // Has to follow the messages above, so that they are counted. Everybody but the owner keeps
      // one unread announcement.
      for (const { id } of activeMembers(db)) {
        lookAt(context, everyone, id);
        lookAt(context, announcements, id, id === who('owner') ? 0 : 1);
      }
    }

    // Four days of messages, on both sides of midnight.
    const cooks = [
      'manager',
      'Dmitri Volkov',
      'inTwoWorkspaces',
      'Isaac Boateng',
      'Felix Grant',
      'owner',
      'employee',
    ];
    const kitchen = open('Kitchen', { purpose: 'Deliveries, prep and service', emojiIcon: '🍳' }, cooks);
    // The 16 lines are repeated 8 times, which makes 128 messages. Their gaps add up to 8 × 386 =
    // 3088 minutes.
    const lines = Array.from({ length: 8 }, () => kitchenTalk).flat();
    const whole = lines.reduce((sum, [, after]) => sum + after, 0);
    let passed = 0;
    for (const [by, after, text] of lines) {
      passed += after;
      // Stretches the gaps so that the talk spans four days and ends 40 minutes ago. The first
      // line has 55 of 3088 minutes behind it and lands about 5697 minutes back. The last has
      // passed equal to whole, which leaves just the 40.
      say(kitchen, by, 40 + ((whole - passed) * 4 * day) / whole, text);
    }
    lookAt(context, kitchen, who('manager'));
    lookAt(context, kitchen, who('owner'), 100);
    lookAt(context, kitchen, who('employee'), 99);
    lookAt(context, kitchen, who('inTwoWorkspaces'), 3);

    const floor = open('Front of House', { purpose: 'Floor plan and specials', color: '#FF9500' }, [
      'manager',
      'shiftPlanner',
      'employee',
      'Aisha Bello',
      'Ben Whitaker',
      'Camila Ortiz',
      'withDeadPhoto',
    ]);
    say(floor, 'shiftPlanner', 5 * hour, 'The new special, please learn it before service:');
    // Each call makes a new id, so the same picture can be attached to several messages. The
    // attachment holds the file key itself, whereas the notices below ask company.files.url for an
    // address.
    const picture = (name: string) => ({
      id: newId(),
      type: 'PHOTO' as const,
      url: pictureKey(name),
      thumbUrl: pictureKey(name),
      metadata: { duration: null, mime: 'image/png' },
    });
    addMessage(context, floor, {
      userId: who('shiftPlanner'),
      message: 'Roasted squash with sage butter',
      attachments: [picture('dish')],
      at: ago(5 * hour - 2),
    });
    // The text is empty here, so the video alone is the message. It has no thumbnail, hence the
    // null.
    addMessage(context, floor, {
      userId: who('shiftPlanner'),
      message: '',
      attachments: [
        {
          id: newId(),
          type: 'VIDEO',
          url: videoKey,
          thumbUrl: null,
          metadata: { duration: 4000, mime: 'video/webm' },
        },
      ],
      at: ago(5 * hour - 6),
    });
    const wrong = say(floor, 'Ben Whitaker', 4 * hour, 'It comes with walnuts, right?');
    // Puts the message in the state of one deleted three minutes after it was sent: the text moves
    // to deletedMessage and message becomes null. The old text is read while the arguments are
    // built, before the update can clear it.
    db.ChatMessage.update(wrong, {
      message: null,
      deletedMessage: wrong.message,
      deletedAt: ago(4 * hour - 3),
    });
    say(floor, 'Ben Whitaker', 4 * hour - 4, 'Never mind, it says nut free on the card.');
    addMessage(context, floor, {
      userId: who('Camila Ortiz'),
      message: 'Terrace is ready 🌅',
      attachments: [picture('terrace'), picture('dish')],
      at: ago(50),
    });
    say(floor, 'manager', 35, 'Beautiful! Thanks to all of you.');
    lookAt(context, floor, who('employee'), 2);
    lookAt(context, floor, who('shiftPlanner'), 0);

    open(
      'Football on Sundays',
      { channelType: 'OPEN', purpose: 'Eastern Promenade, 10 AM', emojiIcon: '⚽', color: '#34C759' },
      ['Kieran Walsh', 'Mateo Silva', 'Noah Fischer'],
    );
    const menu = open(
      'Spring Menu',
      { channelType: 'OPEN', emojiIcon: ':nork_open_chat:', color: '#AF52DE' },
      ['owner', 'Dmitri Volkov', 'employee', 'manager'],
    );
    say(menu, 'owner', 40 * day, 'Menu is printed. Thanks everybody!');
    for (const name of ['owner', 'employee', 'manager'] as const) lookAt(context, menu, who(name));
    // Archived five days after its one message, and after the read markers above are set.
    db.ChatChannel.update(menu, { archivedAt: ago(35 * day) });

    // Opens a direct channel between two people and plays their messages, oldest first. The flag
    // mine means that a is speaking, otherwise b.
    const talk = (
      a: PersonName,
      b: PersonName | string,
      messages: [mine: boolean, ago: number, text: string][],
    ) => {
      // Sorting gives the pair the same display name whichever of the two is passed first.
      const ids = [who(a), who(b)].sort();
      const channel = open(ids.join(':'), { channelType: 'DIRECT', color: null, emojiIcon: null }, [a, b]);
      for (const [mine, minutes, text] of messages) say(channel, mine ? a : b, minutes, text);
      // Looks at who spoke last. The manager ends the first talk, so the employee has one unread
      // message; the owner ends the second and has none. The other side, b, has read everything.
      lookAt(context, channel, who(a), messages.at(-1)?.[0] ? 0 : 1);
      lookAt(context, channel, who(b));
    };
    talk('employee', 'manager', [
      [true, 26 * hour, 'Hi Marcus, could I start an hour later on Thursday? Dentist.'],
      [false, 25 * hour, 'Sure, I’ll change the shift.'],
      [true, 25 * hour - 4, 'Thank you!'],
      [false, 90, 'Could you bring the spare keys tomorrow?'],
    ]);
    talk('owner', 'payroll', [
      [false, 3 * day, 'All timesheets of last month are exported.'],
      [true, 3 * day - 30, 'Perfect, thanks Grace.'],
    ]);
    talk('employee', 'Aisha Bello', [[false, 5 * day, 'Do you want to swap Saturday?']]);

    // The request is stored first, because askOwners is handed the finished record.
    const request = db.JoinRequest.add({ userId: who('pending'), claimedUserId: null, state: 'PENDING' });
    askOwners(context, request, ago(7 * hour));
    notify(
      context,
      activeMembers(db).map(({ id }) => id),
      {
        title: 'Your team is growing',
        text: 'Say hello to Yara Haddad-Montgomery, who joined as Shift Lead.',
        path: `users/${who('Yara Haddad-Montgomery')}`,
        by: who('owner'),
        at: ago(4 * day),
      },
    );
    const uri = (name: string) => company.files.url(pictureKey(name));
    // Being five days old, this notice falls under the three-day limit of the loop below, as does
    // the one of four days ago.
    notify(
      context,
      activeMembers(db).map(({ id }) => id),
      {
        title: 'Last week in pictures',
        text: '412 guests, and not one plate was sent back.',
        by: who('owner'),
        at: ago(5 * day),
        blocks: [
          { type: 'images', value: [{ uri: uri('dish') }, { uri: uri('terrace') }] },
          {
            type: 'card',
            elements: [
              { type: 'text', text: 'Dish of the week', size: 'headline', style: 'primary' },
              { type: 'image', uri: uri('dish') },
              { type: 'text', text: 'Roasted squash with sage butter', size: 'footnote', style: 'secondary' },
            ],
          },
          // A later version of the server may send more than this application can draw.
          { type: 'poll', question: 'Which dish should stay?' } as unknown as Block,
        ],
      },
    );
    // Inbox messages older than three days count as read half an hour after they arrived; the join
    // request of seven hours ago stays unread. Messages in other channels are left alone, since
    // their reading is tracked per member by lookAt.
    for (const message of db.ChatMessage.list(
      ({ createdAt, readAt }) => !readAt && createdAt < ago(3 * day),
    )) {
      if (db.ChatChannel.get(message.channelId)?.channelType === 'INBOX')
        db.ChatMessage.update(message, { readAt: addMinutes(message.createdAt, 30) });
    }
    // Follows the loop above, so that the counts take in the notices just marked as read.
    for (const { id } of activeMembers(db)) recountInbox(context, id);
  },
});
