/*
 * Mounts the whole inbox against a sample server and checks what its rows and tabs show. Each test
 * works on that server's records: what is changed before mounting is there at the first load,
 * while a later change needs a refetch or a write to the cache to reach the screen. Navigation is
 * real enough that the current route can be read and one can go back.
 */
import { act, screen, waitFor, within } from '@testing-library/react-native';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { Nork__InboxScreen } from '#/features/messaging/inbox/Nork__InboxScreen';
import { CacheRecords } from '#/graphql/cache/CacheRecords';
import { ChatChannel } from '#/graphql/fragments/chat.generated';
import { GraphqlClientSetup } from '#/graphql/GraphqlClientSetup';
import { navigate } from '#/navigation/api/navigate';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import { person } from '#server/sample/people';
import { sampleWorkspace } from '#server/sample/workspaces';
import { createServer } from '#server/start';

const route = () => navigate.ref.getCurrentRoute();
/**
 * Searches within one row, so that a text in another row cannot satisfy a check.
 */
const row = (name: RegExp) => within(screen.getByRole('button', { name }));

test('rows show what is unread and the last message, or else the purpose; a direct chat is the other person', async () => {
  const company = createServer();
  const { db } = company;
  const userId = person(db, 'employee').id;
  // Finds the channel by its present name; a new name goes into `fields`. The channel is updated
  // first, because the viewed count is reckoned from its new total: for Kitchen 200 - 100 = 100
  // viewed, which leaves 100 unread.
  const change = (displayName: string, unread: number, fields: object = {}) => {
    const channel = db.ChatChannel.update(db.ChatChannel.find({ displayName })!, fields);
    const member = db.ChannelMember.find({ chatChannelId: channel.id, userId })!;
    db.ChannelMember.update(member, { lastViewedMessagesCount: channel.chatMessagesCount - unread });
  };
  change('Kitchen', 100, { chatMessagesCount: 200 });
  // The last message must be null for the purpose to show. An empty one would count as a photo
  // without a text.
  change('Front of House', 0, {
    displayName: 'Front of House and Terraces',
    lastAddedMessageContent: null,
    purpose: 'Tables and guests',
  });
  await mount(<Nork__InboxScreen />, { as: 'employee', company });

  // The new name has 27 characters, one more than a title may have. It keeps 23 and gets three
  // dots, 26 in all.
  await screen.findByText('Front of House and Terr...');
  expect(row(/Front of House/).getByText('Tables and guests')).toBeOnTheScreen();
  // No text that begins with a digit means no badge.
  expect(row(/Front of House/).queryByText(/^\d/)).toBeNull();
  expect(row(/Kitchen/).getByText('99+')).toBeOnTheScreen();
  expect(screen.queryByText('Notifications')).toBeNull();

  await press('Marcus Reed');
  expect(route()).toMatchObject({
    name: 'DIRECT_MESSAGES_SCREEN',
    params: { recipient: { name: 'Marcus Reed' }, channelMember: { chatChannel: { channelType: 'DIRECT' } } },
  });
});

test('a new message moves its conversation up', async () => {
  const { company } = await mount(<Nork__InboxScreen />, { as: 'employee' });
  const order = () => screen.getAllByText(/^(Kitchen|Everyone)$/).map(({ props }) => props.children);
  await screen.findByText('Kitchen');
  // Takes whichever of the two is lower, so the test does not depend on the times in the sample
  // data.
  const [, last] = order();
  const { id } = company.db.ChatChannel.find({ displayName: last })!;
  const { cache } = GraphqlClientSetup;
  // Only the cached time changes, so the list has to sort itself anew from the cache.
  act(() =>
    CacheRecords.updateFragment(cache, ChatChannel, id, (channel) => ({
      ...channel,
      lastMessageAt: new Date(),
    })),
  );
  await waitFor(() => expect(order()[0]).toBe(last));
});

test('a deleted board is gone when one comes back from it', async () => {
  const { company } = await mount(<Nork__InboxScreen />, { as: 'employee' });
  await press('Message Boards');
  await screen.findByText('Kitchen Notes');
  await press('Kitchen Notes');
  // Removed while its own screen is open, so the inbox still holds the old list when one returns.
  company.db.MessageBoard.remove(company.db.MessageBoard.find({ name: 'Kitchen Notes' })!);
  act(() => navigate.back());
  // Another board must be in sight first; otherwise an empty list would pass the next check too.
  await screen.findByText('News');
  await waitFor(() => expect(screen.queryByText('Kitchen Notes')).not.toBeOnTheScreen());
});

test('without boards there are only the chats; a failed load can be retried, and the browser stays', async () => {
  const company = createServer();
  const workspace = sampleWorkspace(company.db, 'restaurants');
  company.db.Workspace.update(workspace, {
    settings: { ...workspace.settings, disabledFeatures: ['MESSAGE_BOARD'] },
  });
  // Only the query of the chats fails. The row for browsing stands outside it and has to stay.
  company.faults.add({ operation: 'ChannelsMembersQuery', kind: 'http500' });
  await mount(<Nork__InboxScreen />, { as: 'owner', company });
  await screen.findByText('Retry');
  expect(screen.getByText('Others')).toBeOnTheScreen();
  await press('Retry');
  await screen.findByText('Everyone');
  expect(screen.queryByText('Message Boards')).toBeNull();
});

test.each([
  ['owner', "You don't have any message boards", true],
  ['manager', "You've not been assigned to any message boards", false],
] as const)('the introduction leads the %s to the boards', async (as, headline, mayCreate) => {
  const company = createServer();
  for (const board of company.db.MessageBoard.list()) company.db.MessageBoard.remove(board);
  for (const post of company.db.MessageBoardPost.list()) company.db.MessageBoardPost.remove(post);
  await mount(<Nork__InboxScreen />, { as, company });
  // A timer opens the introduction, so its button has to be awaited.
  await screen.findByText('Ok, show me');
  await press('Ok, show me');
  await screen.findByText(headline);
  await waitFor(() => expect(screen.queryByText('Ok, show me')).not.toBeOnTheScreen());
  expect(AppStoreSetup.store.getState().walkthrough.viewedMessageBoardInstruction).toBe(true);
  // The button in the empty list goes by ownership and the one in the header by the policy. Both
  // must give the same answer.
  expect(screen.queryByText('Create a board') !== null).toBe(mayCreate);
  expect(screen.queryByLabelText('Add') !== null).toBe(mayCreate);
});
