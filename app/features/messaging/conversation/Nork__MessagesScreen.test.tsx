/*
 * Runs the messages screen against a sample server and checks both what is on the screen and what
 * the server has stored. Tests start with `open`, which mounts the screen's wrapper, waits for the
 * memberships and navigates to a channel by its name. Failures come from faults added to the
 * company before the request they should hit, or from spies on the connection, the clock, `fetch`
 * and the application's state. Helpers that spy on subscriptions have to be called before the code
 * that subscribes.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { NEVER } from 'rxjs';
import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { ChatOperations } from '#/features/messaging/ChatOperations';
import { MessagesQuery } from '#/features/messaging/ChatOperations.generated';
import { Nork__MessagesScreen } from '#/features/messaging/conversation/Nork__MessagesScreen';
import { ChannelMembersOperations } from '#/graphql/ChannelMembersOperations';
import { CacheRecords } from '#/graphql/cache/CacheRecords';
import { ChatMessage } from '#/graphql/fragments/chat.generated';
import { GraphqlClientSetup } from '#/graphql/GraphqlClientSetup';
import { navigate } from '#/navigation/api/navigate';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { alert } from '#/platform/alert';
import { appState } from '#/platform/appState';
import { connection } from '#/platform/connection';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import { AutoLinkText } from '#/ui/text/AutoLinkText';
import type { PersonName } from '#server/sample/people';
import { createServer } from '#server/start';

const { cache } = GraphqlClientSetup.client;
const input = () => screen.getByPlaceholderText('Send a message...');
/**
 * Waits for the text to go, as a change may take several renders. `queryByText` gives null for a
 * missing text, where `getByText` would throw.
 */
const gone = (text: string) => waitFor(() => expect(screen.queryByText(text)).not.toBeOnTheScreen());
// Live updates are tested end to end.
beforeEach(() => jest.spyOn(GraphqlClientSetup.websocketLink, 'request').mockReturnValue(NEVER));
// The clock, `fetch` and the connection are replaced in some tests and would otherwise stay so in
// the next.
afterEach(jest.restoreAllMocks);

/** Loads the memberships, as the inbox does, and then shows the screen. */
function Loaded() {
  // Without a member nothing is shown, as the screen reads `channelMember.chatChannel` at once.
  // Tests leave a conversation by setting the parameter back to undefined.
  const { channelMember } = useRouteParams<'MESSAGES_SCREEN'>();
  ChannelMembersOperations.ChannelsMembersNorkQuery.use();
  return channelMember ? <Nork__MessagesScreen /> : null;
}

/**
 * Pass a `company` of your own when its data or faults must be in place before the first load.
 */
async function open(as: PersonName, displayName: string, company = createServer()) {
  await mount(<Loaded />, { as, company, name: 'MESSAGES_SCREEN', params: {} });
  // Until the query is in the cache, taking `channelsMembers` out of null throws and `waitFor`
  // tries again. The name must be among the channels loaded then.
  const channelMember = await waitFor(() => {
    const { channelsMembers } = CacheRecords.readQuery(cache, ChannelMembersOperations.ChannelsMembersQuery)!;
    return channelsMembers.find(({ chatChannel }) => chatChannel.displayName === displayName)!;
  });
  act(() => navigate('MESSAGES_SCREEN', { channelMember }));
  const channelId = channelMember.chatChannel.id;
  // A function, so that each call reads the cache as it is at that moment. Before the first page
  // it gives an empty list.
  const loaded = () => CacheRecords.readQuery(cache, MessagesQuery, { channelId })?.messages.edges ?? [];
  return { company, db: company.db, channelMember, channelId, loaded };
}

async function openMenu(text: string) {
  fireEvent((await screen.findAllByText(text))[0]!, 'longPress');
  // The bare emoji is a button of the menu. A chip under a message has its count in the label, as
  // in "🎉 1", and doesn't match.
  await screen.findByLabelText('🎉');
}

/**
 * Call it before `open`: only listeners that subscribe after the spy is set are told of a change.
 */
function followAppState() {
  const listeners = new Set<(state: 'active' | 'background') => void>();
  jest.spyOn(appState, 'subscribe').mockImplementation((listener) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  });
  return (state: 'active' | 'background') =>
    act(async () => {
      // Goes over a copy, since a listener may subscribe another one while it runs, and a set
      // would visit that one in the same loop.
      for (const listener of [...listeners]) listener(state);
    });
}

test('a refused message comes back into the input; sent again it stands once, with its mark', async () => {
  const { company, db } = await open('employee', 'Everyone');
  await screen.findByText('You are a star, thank you!');
  fireEvent(input(), 'focus');
  fireEvent.changeText(input(), 'Mine!');
  // The fault is spent on the first send, so the second press below gets through.
  company.faults.add({ operation: 'CreateMessageMutation', kind: 'refuse', message: 'Not now' });
  await press('Send');
  await screen.findByText('Not now');
  expect(input()).toHaveDisplayValue('Mine!');
  // Only the row has to go. The same words in the input are a value, which `queryByText` doesn't
  // match.
  await gone('Mine!');

  await press('Send');
  await screen.findByLabelText('Sent');
  // The row shown while sending must give way to the stored message, not stand beside it.
  expect(screen.getAllByText('Mine!')).toHaveLength(1);
  expect(db.ChatMessage.list({ message: 'Mine!' })).toHaveLength(1);
});

async function send(text: string) {
  fireEvent(input(), 'focus');
  fireEvent.changeText(input(), text);
  await press('Send');
}

test('a lost answer is asked for again; after several, a retry makes no second message, but the same words typed anew do', async () => {
  const { company, db } = await open('employee', 'Everyone');
  await screen.findByText('You are a star, thank you!');
  const stored = () => db.ChatMessage.list({ message: 'Mine!' });
  const loseAnswers = async (times: number) => {
    // With `cut` the server stores the message and only the answer is lost, so a repeated request
    // must be recognised as the same message.
    company.faults.add({ operation: 'CreateMessageMutation', kind: 'cut', times });
    await send('Mine!');
  };
  await loseAnswers(1);
  await screen.findByLabelText('Sent');
  expect(input()).toHaveDisplayValue('');
  expect(stored()).toHaveLength(1);

  // Enough lost answers to end the automatic attempts, which puts the words back into the input.
  await loseAnswers(3);
  await waitFor(() => expect(input()).toHaveDisplayValue('Mine!'));
  await press('Send');
  // One message from the first round and one from this, however many requests the second took.
  await waitFor(() => expect(screen.getAllByText('Mine!')).toHaveLength(2));
  expect(stored()).toHaveLength(2);

  await loseAnswers(3);
  await waitFor(() => expect(input()).toHaveDisplayValue('Mine!'));
  // Emptying the input cuts the tie to the failed send, so the same words count as a new message.
  // Two were stored before, the one with the lost answers makes three, and the one typed anew
  // four.
  fireEvent.changeText(input(), '');
  await send('Mine!');
  await waitFor(() => expect(stored()).toHaveLength(4));
});

function loseConnection() {
  const isOnline = jest.spyOn(connection, 'isOnline').mockReturnValue(false);
  // Spied on without a replacement: the real subscription still happens, and the recorded calls
  // give `reconnect` its listeners. Those that subscribed earlier are not among them.
  jest.spyOn(connection, 'subscribe');
  return function reconnect() {
    isOnline.mockReturnValue(true);
    act(() => {
      for (const [listener] of jest.mocked(connection.subscribe).mock.calls) listener(true);
    });
  };
}

test('a message whose answer goes with the connection is being sent until it is back, and arrives once', async () => {
  const { company, db } = await open('employee', 'Everyone');
  await screen.findByText('You are a star, thank you!');
  company.faults.add({ operation: 'CreateMessageMutation', kind: 'cut' });
  await send('Mine!');
  // The connection goes only after the send has begun, so the message still reaches the database
  // while its row says it is being sent.
  const reconnect = loseConnection();
  await waitFor(() => expect(db.ChatMessage.list({ message: 'Mine!' })).toHaveLength(1));
  expect(screen.getByLabelText('Sending')).toBeOnTheScreen();
  reconnect();
  await screen.findByLabelText('Sent');
  expect(input()).toHaveDisplayValue('');
  expect(db.ChatMessage.list({ message: 'Mine!' })).toHaveLength(1);
});

test('what is still being sent the next morning is in the input, in its order', async () => {
  const { company, db } = await open('employee', 'Everyone');
  await screen.findByText('You are a star, thank you!');
  // Unlike `cut`, `drop` keeps the message from being stored, which the last check relies on.
  company.faults.add({ operation: 'CreateMessageMutation', kind: 'drop' });
  await send('Ten minutes late');
  const reconnect = loseConnection();
  await send('Sorry');
  // Kept aside, because a mock that called `Date.now` itself would never end.
  const now = Date.now;
  // Eight hours on, 8 × 3,600,000 = 28,800,000 ms. The clock has to move before the connection
  // returns, or the messages would still be fresh enough to go out.
  jest.spyOn(Date, 'now').mockImplementation(() => now() + 8 * 3_600_000);
  reconnect();
  await waitFor(() => expect(input()).toHaveDisplayValue('Ten minutes late\nSorry'));
  expect(db.ChatMessage.list(({ message }) => /^(Ten minutes late|Sorry)$/.test(message ?? ''))).toEqual([]);
});

test('a send that fails after the conversation was left is in the input at the return', async () => {
  const { company, channelMember } = await open('employee', 'Everyone');
  await screen.findByText('You are a star, thank you!');
  let fail = () => {};
  // Holds the request back until the test calls `fail`, so that the failure surely comes after the
  // conversation was left.
  const failure = new Promise<void>((resolve) => {
    fail = resolve;
  });
  const answer = fetch;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, options) => {
    // Other requests pass at once; only the one that carries these words waits.
    if (String(options?.body).includes('Mine!')) await failure;
    return answer(address, options);
  });
  company.faults.add({ operation: 'CreateMessageMutation', kind: 'drop', times: 3 });
  await send('Mine!');
  await screen.findByText('Mine!');
  act(() => navigate('MESSAGES_SCREEN', { channelMember: undefined as never }));
  await gone('Mine!');
  fail();
  await screen.findByText(/Check your internet connection/);
  act(() => navigate('MESSAGES_SCREEN', { channelMember }));
  await waitFor(() => expect(input()).toHaveDisplayValue('Mine!'));
  await send('Mine!');
  await waitFor(() => expect(screen.queryByText(/Check your internet connection/)).not.toBeOnTheScreen());
});

test('what was on its way when the application ended goes out again, and stands once; older words are in the input', async () => {
  const { db, channelMember, channelId } = await open('employee', 'Everyone');
  await screen.findByText('You are a star, thank you!');
  const said = (message: string) => db.ChatMessage.list({ channelId, message });
  await send('Room 12 is done');
  await screen.findByLabelText('Sent');
  act(() => navigate('MESSAGES_SCREEN', { channelMember: undefined as never }));
  // A minute ago is recent enough to be sent again by itself; eight hours earlier, as in the
  // fourth entry, is not.
  const sentAt = Date.now() - 60_000;
  // The first entry has the send id of a message already stored, and must add nothing. The second
  // has the same words under a new id, and must add one. The last has no id, as it was only being
  // written.
  const messages = [
    { text: 'Room 12 is done', sendId: said('Room 12 is done')[0]!.clientMutationId!, sentAt },
    { text: 'Room 12 is done', sendId: 'again', sentAt },
    { text: 'Going home', sendId: 'never arrived', sentAt },
    { text: 'Ten minutes late', sendId: 'last night', sentAt: sentAt - 8 * 3_600_000 },
    { text: 'See' },
  ].map((message) => ({ ...message, attachments: [] }));
  // Has to equal the `draftKey` that `Nork__MessageCompose` builds, or the composer won't find the
  // entries.
  const key = `${AppStoreSetup.getAppState().session.user?.id}/${channelId}`;
  // Stored while the conversation is closed, so that the composer meets the entries when it
  // mounts, as after a restart.
  act(() => AppStoreSetup.store.dispatch(AppAction.Session.SetUnsentMessages({ key, messages })));
  act(() => navigate('MESSAGES_SCREEN', { channelMember }));
  await waitFor(() => expect(said('Going home')).toHaveLength(1));
  // One from the send above and one from the entry "again"; the entry with the known id made no
  // third.
  expect(said('Room 12 is done')).toHaveLength(2);
  expect(input()).toHaveDisplayValue('Ten minutes late\nSee');
  // Of five entries one is left once the sends are settled, as the old message and the draft now
  // share the input.
  await waitFor(() => expect(AppStoreSetup.getAppState().session.unsentMessages?.[key]).toHaveLength(1));
});

/**
 * Stands in for a live update, since the websocket is silenced here. `like` lends the remaining
 * fields. The id is fixed, so a second call in one test would overwrite the first message.
 */
function receive(message: string, channelId: string, like: ChatMessage) {
  const incoming = { ...like, id: 'new', message, createdAt: new Date() };
  act(() => {
    CacheRecords.writeFragment(cache, ChatMessage, incoming);
    ChatOperations.placeMessage(cache, channelId, incoming);
  });
}

test('the messages stay where they are under an open menu, which points at one of them', async () => {
  const { channelId, loaded } = await open('owner', 'Everyone');
  await openMenu('You are a star, thank you!');
  receive('Hello', channelId, loaded()[0]!.node!);
  // Gives waiting updates the time to render. Without it the text could be missing merely because
  // it is late.
  await act(async () => {});
  expect(screen.queryByText('Hello')).toBeNull();
  fireEvent.press(screen.getAllByLabelText('Close').at(-1)!);
  await screen.findByText('Hello');
});

test('typing renders no message, and a new one only itself', async () => {
  const { channelId, loaded } = await open('employee', 'Everyone');
  await screen.findByText('You are a star, thank you!');
  // Set after the first render, so that only later ones count. The row looks `AutoLink` up on
  // `AutoLinkText` at each render and so meets the spy.
  const rendered = jest.spyOn(AutoLinkText, 'AutoLink');
  fireEvent(input(), 'focus');
  fireEvent.changeText(input(), 'Hm');
  receive('Hello', channelId, loaded()[0]!.node!);
  await screen.findByText('Hello');
  // The older rows are held back by the comparison in `Nork__Message`; a single needless render
  // would add its text here.
  expect(rendered.mock.calls.map(([{ text }]) => text)).toEqual(['Hello']);
});

test.each([
  ['employee', 'Beautiful! Thanks to all of you.', ['Tap to copy']],
  ['manager', 'Beautiful! Thanks to all of you.', ['Seen by', 'Tap to copy', 'Delete message']],
  ['manager', 'This message was removed', []],
] as const)('the menu for the %s on "%s"', async (as, text, items) => {
  await open(as, 'Front of House');
  await openMenu(text);
  const all = ['Seen by', 'Tap to copy', 'Delete message', 'Edit History'];
  // Filters the full list, so an unexpected entry fails the test as much as a missing one.
  // Expected entries must stand in the order of `all`.
  expect(all.filter((item) => screen.queryByText(item, { exact: false }))).toEqual(items);
});

test('the owner deletes what another wrote, and can still read it', async () => {
  const { db } = await open('owner', 'Everyone');
  const text = 'You are a star, thank you!';
  // Answers the question at once by pressing the alert's first button.
  jest.spyOn(alert, 'show').mockImplementation((_title, _message, [agree]) => agree?.onPress?.());
  await openMenu(text);
  await press('Delete message');
  await gone(text);
  // The words move to `deletedMessage`, from where the edit history below can still show them.
  await waitFor(() => expect(db.ChatMessage.find({ deletedMessage: text })).toBeDefined());

  await openMenu('This message was removed');
  await press('Edit History');
  await screen.findByText(text);
});

test("a chip takes back only one's own reaction, and a failure restores it", async () => {
  const { company } = await open('employee', 'Everyone');
  company.faults.add({ operation: 'ToggleMessageReactionMutation', kind: 'drop' });
  fireEvent.press(await screen.findByLabelText('👍 2'));
  await screen.findByText(/Check your internet connection/);
  // The count is back at 2 after the failure. This press succeeds and leaves 1, which is another
  // person's, so the chip is no longer selected.
  fireEvent.press(await screen.findByLabelText('👍 2'));
  expect(await screen.findByLabelText('👍 1')).not.toBeSelected();
});

test('a channel is marked as read on leaving, but not from under another screen', async () => {
  const setAppState = followAppState();
  const { db, channelMember } = await open('employee', 'Front of House');
  const member = () => db.ChannelMember.get(channelMember.id)!;
  const { chatMessagesCount } = channelMember.chatChannel;
  await screen.findByText('Beautiful! Thanks to all of you.');
  // Two messages still count as unread while the conversation is open; only leaving it brings the
  // count up to date.
  expect(member().lastViewedMessagesCount).toBe(chatMessagesCount - 2);

  act(() => navigate('VIDEO_SCREEN', { uri: '' }));
  await waitFor(() => expect(member().lastViewedMessagesCount).toBe(chatMessagesCount));

  // Set after the first marking, so that only what going to the background causes is counted.
  const mutate = jest.spyOn(GraphqlClientSetup.client, 'mutate');
  await setAppState('background');
  expect(mutate).not.toHaveBeenCalled();
});

test('it opens with one page, and a refetch keeps the older ones', async () => {
  const setAppState = followAppState();
  const { db, loaded } = await open('manager', 'Kitchen');
  await screen.findByPlaceholderText('Send a message...');
  expect(loaded()).toHaveLength(40);
  // The list is inverted, so its end is where older messages are loaded: 40 more make 80.
  fireEvent(
    screen.UNSAFE_getByProps({ inverted: true, onEndReachedThreshold: 0.42, removeClippedSubviews: false }),
    'endReached',
  );
  await waitFor(() => expect(loaded()).toHaveLength(80));

  // Changed in the database alone. Live updates are silenced, so the new text can arrive only
  // through the refetch on coming back.
  db.ChatMessage.update(db.ChatMessage.get(loaded()[0]!.node!.id)!, { message: 'Changed meanwhile' });
  await setAppState('background');
  await setAppState('active');
  await screen.findByText('Changed meanwhile');
  // A set drops repeated ids, so 80 shows that the refetch neither lost a message nor doubled one.
  expect(new Set(loaded().map((edge) => edge?.node?.id)).size).toBe(80);
});

test('a failed load offers a retry; a read-only channel has no composer, and only web addresses are links', async () => {
  const company = createServer();
  // The server is made before `open`, because both the changed notice and the fault must be there
  // for the first load.
  const notice = company.db.ChatMessage.find({ message: 'Please hand in your timesheets by Friday noon.' })!;
  company.db.ChatMessage.update(notice, {
    message: 'intent://a.example/x file://a.example/y https://b.example/z',
  });
  company.faults.add({ operation: 'MessagesQuery', kind: 'error' });
  await open('employee', 'Announcements', company);
  fireEvent.press(await screen.findByText(/retry|try again$/i));
  // Of the three addresses only the `https` one may become a link.
  expect(await screen.findAllByRole('link')).toHaveLength(1);
  expect(screen.queryByPlaceholderText('Send a message...')).toBeNull();
});
