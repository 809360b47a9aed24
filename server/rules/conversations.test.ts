/*
 * Runs chat, notification and message board operations against a sample company, each in the name
 * of a person with a certain role. Changes hand back their result and errors for comparison, while
 * a query that fails rejects. Subscriptions collect what they hear in a list that the tests read
 * after the changes. Where the API does not show enough, the tests read or alter the tables
 * directly. The company is opened anew before each test, so no test builds on what another one
 * did.
 */
import { parse } from 'graphql';
import type { PersonName } from '#server/sample/people';
import { openSampleCompany } from '#server/testing/sampleCompany';

let company: ReturnType<typeof openSampleCompany>;
beforeEach(() => {
  company = openSampleCompany();
});

/**
 * Undefined when no channel has the name, so a misspelt name shows up only in the operation that
 * uses the id.
 */
const channelNamed = (displayName: string) => company.db.ChatChannel.find({ displayName })?.id;

/**
 * Returns the list at once, while it is still empty; events are added to it later. It has to be
 * called before the change whose events are wanted. No variables are passed, so callers write ids
 * into the query text.
 */
function listen(name: PersonName, query: string) {
  const { server, idOf, db } = company;
  const workspaceId = db.Workspace.find({ name: 'Juniper & Salt' })?.id;
  const heard: unknown[] = [];
  server.events.listen({
    document: parse(query),
    context: () => server.contextFor(idOf(name), workspaceId),
    // The round trip through JSON copies the data at the moment of the event, so later changes to
    // the same objects cannot alter what was heard.
    onResult: ({ data }) => heard.push(JSON.parse(JSON.stringify(data))),
  });
  return heard;
}

/**
 * Unread is what the channel holds minus what the person has seen: 100 messages with 1 seen give
 * 99. It works for members only, since for others no entry is found and reading it throws.
 */
const unreadOf = async (name: PersonName, channelId: string | undefined) => {
  const members = await company.ask(
    name,
    '{ channelsMembers { lastViewedMessagesCount chatChannel { id chatMessagesCount } } }',
  );
  const member = members.find(
    ({ chatChannel }: { chatChannel: { id: string } }) => chatChannel.id === channelId,
  );
  return member.chatChannel.chatMessagesCount - member.lastViewedMessagesCount;
};

test('a message is unread for whom it reaches after their last look, and never for who wrote it', async () => {
  const { change, db } = company;
  const channelId = channelNamed('Kitchen');
  const fields = 'chatChannel { chatMessagesCount currentMember { lastViewedMessagesCount } }';
  // The writer listens too, as if on a second device, to learn there that their own messages count
  // as seen.
  const otherDevice = listen(
    'manager',
    `subscription { channelUpdated(channelId: "${channelId}") { ${fields} } }`,
  );
  const send = (message: string) => change('manager', 'createMessage', { channelId, message }, 'createdAt');
  const { result: seen } = await send('Knives are sharpened');
  // So that the next one is later, also on a fast machine.
  db.ChatMessage.update(db.ChatMessage.find({ message: 'Knives are sharpened' })!, {
    createdAt: new Date(Date.parse(seen.createdAt) - 1).toISOString(),
  });
  await send('Spoons too');

  // Read back from the table, because the time was moved above. A message sent at .500 is now
  // stored at .499, so the second one, at .500 or later, is strictly after it and remains the one
  // unread message.
  const lastMessageAt = db.ChatMessage.find({ message: 'Knives are sharpened' })!.createdAt;
  await change('employee', 'lastViewedAtChannel', { channelId, lastMessageAt }, 'id');
  expect(await unreadOf('employee', channelId)).toBe(1);

  // The total comes from the table, so the expectation holds however many messages the sample has.
  // Both numbers in the last event must equal it, which leaves the writer with nothing unread.
  const { chatMessagesCount } = db.ChatChannel.get(channelId)!;
  expect(otherDevice.at(-1)).toEqual({
    channelUpdated: {
      chatChannel: { chatMessagesCount, currentMember: { lastViewedMessagesCount: chatMessagesCount } },
    },
  });
});

test('a message reaches the members of its channel, who count it until they look', async () => {
  const { change } = company;
  const channelId = channelNamed('Kitchen');
  const subscription = `subscription { messageAdded(channelId: "${channelId}") { message { message read } } }`;
  // Both subscribe before anything is sent, and the contractor's subscription is expected to stay
  // silent rather than to fail.
  const [member, stranger] = [listen('employee', subscription), listen('contractor', subscription)];
  expect(await unreadOf('employee', channelId)).toBe(99);
  const send = (name: PersonName, message: string) =>
    change(name, 'createMessage', { channelId, message }, 'id read user { name }');

  // The two refused messages come first: the single event and the count of 100 below then also
  // show that neither was delivered or counted.
  expect((await send('contractor', 'Hi')).errors).toEqual([{ type: 'not_authorized' }]);
  expect((await send('manager', ' ')).errors).toEqual([{ type: 'invalid' }]);
  const { result } = await send('manager', 'Knives are sharpened');
  // Whether a message is read depends on who asks: true for its writer here, false in the event
  // that the employee hears.
  expect(result).toMatchObject({ read: true, user: { name: 'Marcus Reed' } });
  // Gives callbacks that are already queued a turn, so that the events have arrived before the
  // lists are compared.
  await Promise.resolve();
  expect(member).toEqual([{ messageAdded: { message: { message: 'Knives are sharpened', read: false } } }]);
  expect(stranger).toEqual([]);
  expect(await unreadOf('employee', channelId)).toBe(100);
  expect(await unreadOf('manager', channelId)).toBe(0);

  // The time given is that of 1970, older than the messages, and everything is expected to become
  // read. In the test above, the time of an actual message leaves the later one unread.
  await change(
    'employee',
    'lastViewedAtChannel',
    { channelId, lastMessageAt: new Date(0).toISOString() },
    'id',
  );
  expect(await unreadOf('employee', channelId)).toBe(0);
  const readers = await company.ask('manager', `{ messageReadReceipts(id: "${result.id}") { name } }`);
  // The writer is not among the readers, although the message is read for them as well.
  expect(readers).toEqual([{ name: 'Emma Castillo' }]);

  expect((await change('employee', 'destroyMessage', { messageId: result.id }, 'id')).errors).toHaveLength(1);
  // What it said is for owners alone.
  for (const [name, deletedMessage] of [
    ['manager', null],
    ['owner', 'Knives are sharpened'],
  ] as const) {
    // The second round removes a message that is already removed. It has to give the same
    // replacement text, and the original words to the owner.
    const input = { messageId: result.id };
    expect((await change(name, 'destroyMessage', input, 'message deletedMessage')).result).toEqual({
      message: 'This message was removed',
      deletedMessage,
    });
  }
});

test('notifications are read one by one or all at once', async () => {
  const { ask, change, idOf, db } = company;
  const inbox = db.ChatChannel.find({ channelType: 'INBOX', creatorId: idOf('employee') })?.id;
  const before = await unreadOf('employee', inbox);
  // At least two are needed: one to be read by itself, and one left over for reading all at once.
  expect(before).toBeGreaterThan(1);
  const page = await ask('employee', `{ messages(channelId: "${inbox}") { edges { node { id read } } } }`);
  const messageId = page.edges.find(({ node }: { node: { read: boolean } }) => !node.read).node.id;
  // Read twice on purpose: the second time must not lower the count again, so it ends at before -
  // 1 and not before - 2.
  for (let times = 0; times < 2; times += 1)
    await change('employee', 'readInboxMessage', { messageId }, 'read');
  expect(await unreadOf('employee', inbox)).toBe(before - 1);
  const { result } = await change('employee', 'markAllInboxAsRead', {}, 'read');
  // Only those that were still unread come back. With 5 at first, one is read singly and 4 are
  // returned here.
  expect(result).toHaveLength(before - 1);
  expect(await unreadOf('employee', inbox)).toBe(0);
});

test('channels are found, joined and left, but not the fixed ones, and never a stranger’s', async () => {
  const { ask, change, idOf } = company;
  const find = async (filter: string) =>
    (await ask('employee', `{ channels(filter: {${filter}}) { edges { node { displayName } } } }`)).edges.map(
      ({ node }: { node: { displayName: string } }) => node.displayName,
    );
  expect(await find('joined: false, channelType: OPEN')).toEqual(['Football on Sundays']);
  // Without a type the answer stays the same, so closed channels that the employee does not belong
  // to are not given away. Archived ones appear only when asked for, as the next line does.
  expect(await find('joined: false')).toEqual(['Football on Sundays']);
  expect(await find('joined: true, archived: true')).toEqual(['Spring Menu']);
  const channelId = channelNamed('Football on Sundays');
  expect((await change('employee', 'joinChannel', { channelId }, 'role')).result).toEqual({ role: 'MEMBER' });
  const left = await change(
    'employee',
    'leaveChannel',
    { channelId },
    'chatChannel { currentMember { id } }',
  );
  // The channel itself is still returned after leaving; only the membership in it is gone.
  expect(left.result.chatChannel.currentMember).toBeNull();
  expect(
    (await change('employee', 'leaveChannel', { channelId: channelNamed('Everyone') }, 'id')).errors,
  ).toEqual([{ type: 'not_authorized' }]);

  const direct = (name: PersonName, other: PersonName) =>
    ask(
      name,
      `{ directChannel(recipientId: "${idOf(other)}") { chatChannel { id members(limit: 2) { user { name } } } } }`,
    );
  // Asking for a direct channel does not create one; until somebody starts it, the answer is null.
  expect(await direct('employee', 'payroll')).toBeNull();
  const start = (name: PersonName, other: PersonName) =>
    change(name, 'createChannel', { channelType: 'DIRECT', displayName: '', memberIds: [idOf(other)] }, 'id');
  const { result } = await start('employee', 'payroll');
  // Started from the other side, the same two people get the channel they already have, not a
  // second one.
  expect((await start('payroll', 'employee')).result).toEqual(result);
  const one = await direct('employee', 'payroll');
  expect(one.chatChannel.id).toBe(result.id);
  expect(one.chatChannel.members[0].user.name).toBe('Grace Turner');
});

test('members may add people to their channel, but only who leads it takes somebody out', async () => {
  const { change, db, idOf } = company;
  const channelId = channelNamed('Kitchen');
  const before = db.ChannelMember.list({ chatChannelId: channelId }).length;
  const userIds = [idOf('employee'), idOf('payroll')];
  const update = (name: PersonName, input: object) =>
    change(name, 'updateChannel', { channelId, ...input }, 'members { id }');
  // Adding people is allowed to a member, but the purpose in the same request is not, and so the
  // request is refused.
  expect((await update('employee', { userIds, purpose: 'Mine' })).errors).toEqual([
    { type: 'not_authorized' },
  ]);
  // The list leaves out members of the channel, but from somebody who does not lead it, it only
  // adds. The employee is in the channel already, so one person is new.
  expect((await update('employee', { userIds })).result.members).toHaveLength(before + 1);
  // The manager made the channel and stays in it.
  expect((await update('manager', { userIds })).result.members).toHaveLength(3);
});

test.each(['updateChannel', 'archiveChannel', 'leaveChannel'])(
  '%s is refused for the channel of notifications, also to an owner',
  async (mutation) => {
    const { change, db, idOf } = company;
    // The inbox is the owner's own, so the refusal comes from the kind of channel and not from a
    // missing right. That is why the error is invalid_action and not not_authorized.
    const channelId = db.ChatChannel.find({ channelType: 'INBOX', creatorId: idOf('owner') })?.id;
    const { errors } = await change('owner', mutation, { channelId }, 'id');
    expect(errors).toEqual([{ type: 'invalid_action' }]);
  },
);

test('somebody who is taken out of a channel, even an open one, gets no more of it', async () => {
  const { ask, change, idOf } = company;
  const channelId = channelNamed('Spring Menu');
  const added = listen('employee', 'subscription { channelMemberAdded { chatChannelMember { id } } }');
  // The channel is archived in the sample. Bringing it back is announced to its members as if they
  // had been added, which is the one event expected below.
  await change('owner', 'unarchiveChannel', { channelId }, 'id');
  expect(added).toHaveLength(1);
  const heard = listen(
    'employee',
    `subscription { messageAdded(channelId: "${channelId}") { message { id } } }`,
  );
  await change('owner', 'createMessage', { channelId, message: 'Before' }, 'id');
  // The list names who stays, and the employee is not on it. Their subscription remains open, so
  // the next message tests that delivery checks membership anew and not only at the start.
  await change('owner', 'updateChannel', { channelId, userIds: [idOf('manager')] }, 'id');
  await change('owner', 'createMessage', { channelId, message: 'After' }, 'id');
  // One event, for the message sent before the removal; a second would mean that the later one
  // still got through.
  expect(heard).toHaveLength(1);
  expect(await ask('employee', '{ channelsMembers { chatChannel { id } } }')).not.toContainEqual({
    chatChannel: { id: channelId },
  });
  await expect(
    ask('employee', `{ messages(channelId: "${channelId}") { edges { cursor } } }`),
  ).rejects.toThrow();
  const preview = (name: PersonName) =>
    ask(name, `{ channel(id: "${channelId}") { lastAddedMessageContent } }`);
  expect(await preview('manager')).toEqual({ lastAddedMessageContent: 'After' });
  // The preview is null rather than an error, unlike the messages above, which are refused
  // altogether.
  expect(await preview('employee')).toEqual({ lastAddedMessageContent: null });
});

test('posts are unread until viewed, and confirmed by who was asked', async () => {
  const { ask, change, db, idOf } = company;
  const board = db.MessageBoard.find({ name: 'News' });
  const unread = async () =>
    (await ask('employee', '{ messageBoards { name unreadMessagesCount } }')).find(
      ({ name }: { name: string }) => name === 'News',
    ).unreadMessagesCount;
  // Counts are compared with this start value, so posts that the sample already has on the board
  // do not matter.
  const before = await unread();
  const blocks = { type: 'doc', content: [] };
  const input = { messageBoardId: board?.id, title: 'Inventory', blocks, acknowledgementRequired: true };
  expect((await change('employee', 'createMessageBoardPost', input, 'id')).errors).toEqual([
    { type: 'not_authorized' },
  ]);
  const { result: post } = await change(
    'shiftPlanner',
    'createMessageBoardPost',
    { ...input, notifyUserIds: [idOf('employee')] },
    'id blocks readAt acknowledgements { user { name } acknowledgedAt }',
  );
  // The writer has read their own post from the start, while the person asked is listed with no
  // time of confirmation yet.
  expect(post).toMatchObject({
    blocks,
    readAt: expect.any(String),
    acknowledgements: [{ user: { name: 'Emma Castillo' }, acknowledgedAt: null }],
  });
  expect(await unread()).toBe(before + 1);
  const messageBoardPostId = post.id;
  await change('employee', 'viewMessageBoardPost', { messageBoardPostId }, 'id');
  expect(await unread()).toBe(before);
  const selection = 'acknowledgements { acknowledgedAt }';
  const confirmed = await change('employee', 'confirmMessageBoardPost', { messageBoardPostId }, selection);
  expect(confirmed.result.acknowledgements).toEqual([{ acknowledgedAt: expect.any(String) }]);
  // The manager was not asked to confirm, so a higher role does not help here.
  expect(
    (await change('manager', 'confirmMessageBoardPost', { messageBoardPostId }, 'id')).errors,
  ).toHaveLength(1);
  expect(
    (await change('employee', 'destroyMessageBoardPost', { messageBoardPostId }, 'id')).errors,
  ).toHaveLength(1);
});

test('a post notifies and waits for only those who can open its board and are still asked', async () => {
  const { ask, change, db, idOf } = company;
  const messageBoardId = db.MessageBoard.find({ name: 'Kitchen Notes' })?.id;
  const [employee, owner, outsider] = [idOf('employee'), idOf('owner'), idOf('payroll')];
  // An owner opens every board.
  for (const entry of db.MessageBoardsMember.list({ userId: owner })) db.MessageBoardsMember.remove(entry);
  // Counts the notifications stored for a person; the differences from before show who was told.
  const told = (userId: string) => db.Message.list({ userId }).length;
  const before = { employee: told(employee), outsider: told(outsider) };
  const input = { messageBoardId, title: 'Knives', acknowledgementRequired: true };
  const notifyUserIds = [employee, owner, outsider];
  const { id } = (await change('manager', 'createMessageBoardPost', { ...input, notifyUserIds }, 'id'))
    .result;
  const asked = () => db.MessageBoardPost.get(id)?.acknowledgements.map(({ userId }) => userId);
  // The outsider cannot open the board and is dropped without an error. The owner stays even
  // without a membership.
  expect(asked()).toEqual([employee, owner]);
  // The membership is kept so that it can be put back below. While it is gone, the employee must
  // not be shown among those who are awaited.
  const seat = db.MessageBoardsMember.find({ boardId: messageBoardId, userId: employee })!;
  db.MessageBoardsMember.remove(seat);
  const seen = await ask('manager', `{ messageBoardPost(id: "${id}") { acknowledgements { user { id } } } }`);
  expect(seen.acknowledgements).toEqual([{ user: { id: owner } }]);
  db.MessageBoardsMember.add(seat);

  await change('employee', 'confirmMessageBoardPost', { messageBoardPostId: id }, 'id');
  await change(
    'manager',
    'updateMessageBoardPost',
    { messageBoardPostId: id, notifyUserIds: [outsider] },
    'id',
  );
  // Three rules meet here: the employee stays because they have confirmed, the owner goes because
  // they have not and are no longer named, and the outsider is again not let in.
  expect(asked()).toEqual([employee]);
  expect(told(employee)).toBeGreaterThan(before.employee);
  expect(told(outsider)).toBe(before.outsider);
});

test('no other channel gets the icon of those that everybody belongs to', async () => {
  const { change } = company;
  const fields = { channelType: 'OPEN', displayName: 'Mine' };
  const { id: channelId } = (await change('employee', 'createChannel', fields, 'id')).result;
  // Each icon is tried on a new channel and on an existing one, since a check at creation alone
  // could be passed by changing the icon afterwards.
  for (const emojiIcon of [':nork_everyone:', ':nork_announcements:']) {
    const refused = { errors: [{ type: 'invalid' }] };
    expect(await change('employee', 'createChannel', { ...fields, emojiIcon }, 'id')).toMatchObject(refused);
    expect(await change('employee', 'updateChannel', { channelId, emojiIcon }, 'id')).toMatchObject(refused);
  }
  // The channel for everyone may keep its own icon, so sending it along with another change must
  // not be refused.
  const kept = { channelId: channelNamed('Everyone'), purpose: 'For all', emojiIcon: ':nork_everyone:' };
  expect((await change('owner', 'updateChannel', kept, 'id')).errors).toEqual([]);
});

test('who has left hears no chat', async () => {
  const { change, idOf, server } = company;
  await change('owner', 'archiveMember', { userId: idOf('employee') });
  // Remembers how many notifications exist, so that the slice below holds only those added by the
  // new message. This relies on the list giving rows in the order they were added.
  const seen = server.db.Message.list().length;
  const message = { channelId: channelNamed('Everyone'), message: 'The safe: 4711' };
  await change('owner', 'createMessage', message, 'id');
  const told = server.db.Message.list().slice(seen);
  // Shows that notifications went out at all; without it, the next check would also pass on an
  // empty list.
  expect(told.map(({ userId }) => userId)).toContain(idOf('manager'));
  expect(told.map(({ userId }) => userId)).not.toContain(idOf('employee'));
});
