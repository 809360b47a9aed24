/*
 * Runs the channel screens against an in-memory sample server, with real navigation and the real
 * client cache. The open helper prepares a company, mounts a screen beside a holder of the
 * memberships, and returns readers for the server's data, while inbox() reads the client's cache;
 * many tests compare the two sides. Refusals and failures are staged by adding faults to the
 * company, usually after the screen has loaded, so that they hit the action and not the first
 * queries.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { NEVER } from 'rxjs';
import { Nork__SelectChannelScreen } from '#/features/messaging/channels/browser/Nork__SelectChannelScreen';
import { Nork__MessageChannelDetailsScreen } from '#/features/messaging/channels/details/Nork__MessageChannelDetailsScreen';
import { Nork__DirectMessagesScreen } from '#/features/messaging/channels/direct/Nork__DirectMessagesScreen';
import { Nork__EditMessageChannelScreen } from '#/features/messaging/channels/form/Nork__EditMessageChannelScreen';
import { Nork__NewMessageChannelScreen } from '#/features/messaging/channels/form/Nork__NewMessageChannelScreen';
import { Nork__InviteToChannelScreen } from '#/features/messaging/channels/invite/Nork__InviteToChannelScreen';
import { chatsAmong } from '#/features/messaging/unreadMessages';
import { ChannelMembersOperations } from '#/graphql/ChannelMembersOperations';
import { CacheRecords } from '#/graphql/cache/CacheRecords';
import { ChatChannel } from '#/graphql/fragments/chat.generated';
import { User } from '#/graphql/fragments/users.generated';
import { GraphqlClientSetup } from '#/graphql/GraphqlClientSetup';
import { navigate } from '#/navigation/api/navigate';
import { alert } from '#/platform/alert';
import { connection } from '#/platform/connection';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import { addChannelMember } from '#server/rules/messages';
import { type PersonName, person } from '#server/sample/people';
import { prepareScreen, type SampleScreen } from '#server/sample/screens';
import { createServer } from '#server/start';

const { ChannelsMembersNorkQuery, ChannelsMembersQuery } = ChannelMembersOperations;

beforeEach(() => {
  // Subscriptions stay open but deliver nothing, so each change in the inbox must come from a
  // mutation's answer, the cache or a refetch, and not from an event.
  jest.spyOn(GraphqlClientSetup.websocketLink, 'request').mockReturnValue(NEVER);
  // Presses the first button of every alert at once, so actions that ask for confirmation go ahead
  // without a dialog.
  jest.spyOn(alert, 'show').mockImplementation((_title, _message, [agree]) => agree?.onPress?.());
});
afterEach(jest.restoreAllMocks);

/** Holds the memberships, as the inbox does. */
function WithInbox({ Screen }: { Screen: ComponentType }) {
  // Keeps the membership query active, which a refetch by name depends on, and fills the cache
  // that inbox() reads.
  ChannelsMembersNorkQuery.use();
  return <Screen />;
}
/**
 * Gives the channel names in cached order, and no list until the first answer is cached.
 */
const inbox = () => {
  const cached = CacheRecords.readQuery(GraphqlClientSetup.client.cache, ChannelsMembersQuery);
  return cached && chatsAmong(cached.channelsMembers).map(({ chatChannel }) => chatChannel.displayName);
};
const route = () => navigate.ref.getCurrentRoute();
/**
 * Matches partially, so a test names only the parameters it cares about.
 */
const leadsTo = (name: string, params: object) =>
  waitFor(() => expect(route()).toMatchObject({ name, params }));

/**
 * A fresh server is the default, so tests share no data. A test passes its own company when a
 * fault must be in place before the screen mounts.
 */
async function open(Screen: ComponentType, row: SampleScreen, company = createServer()) {
  const { params, workspaceId } = prepareScreen(company, row);
  await mount(<WithInbox Screen={Screen} />, { as: row.as, company, name: row.route, params });
  // Waiting for the memberships here means that what a test reads later is a change, not a late
  // first answer.
  await waitFor(() => expect(inbox()).toBeDefined());
  const context = company.in(workspaceId);
  // Looked up anew at each call, so a channel created or renamed during the test is found under
  // its current name.
  const channel = (displayName: string) => context.db.ChatChannel.find({ displayName })!;
  // Read from the server's tables and not from the client, so it shows what was really stored.
  const memberIds = (displayName: string) =>
    context.db.ChannelMember.list({ chatChannelId: channel(displayName).id }).map(({ userId }) => userId);
  return { company, context, channel, memberIds, idOf: (name: PersonName) => person(company.db, name).id };
}

describe('details', () => {
  // Without a name, the person's direct conversation is opened.
  const openDetails = (as: PersonName, displayName?: string, company = createServer()) =>
    open(
      Nork__MessageChannelDetailsScreen,
      {
        route: 'MESSAGE_CHANNEL_DETAILS_SCREEN',
        as,
        params({ db, me, idOf }) {
          // Searches only the memberships of the person signed in, so the channel must be one they
          // belong to.
          const member = db.ChannelMember.list({ userId: me.id }).find(({ chatChannelId }) => {
            const channel = db.ChatChannel.get(chatChannelId)!;
            return displayName ? channel.displayName === displayName : channel.channelType === 'DIRECT';
          });
          return { channelId: member!.chatChannelId, channelMemberId: idOf(member) };
        },
      },
      company,
    );
  const [leave, archive, unarchive] = [
    'Leave This Channel',
    'Archive This Channel',
    'Unarchive This Channel',
  ];

  // The undefined name stands for a direct conversation, where none of the five is offered. Even
  // an owner cannot leave Everyone, and the archived Spring Menu offers unarchiving in place of
  // archiving.
  test.each<[PersonName, string | undefined, string[]]>([
    ['employee', 'Kitchen', ['Name', leave]],
    ['manager', 'Kitchen', ['Name', 'Edit', leave, archive]],
    ['owner', 'Everyone', ['Name', 'Edit']],
    ['owner', 'Spring Menu', ['Name', 'Edit', leave, unarchive]],
    ['employee', undefined, []],
  ])('what %s is offered in %s', async (as, name, offered) => {
    await openDetails(as, name);
    // The screen must have rendered first, or the texts would be absent merely for being early.
    await screen.findByText('Notifications');
    // The filter keeps the order of this array, so the expected lists have to follow it.
    expect(['Name', 'Edit', leave, archive, unarchive].filter((text) => screen.queryByText(text))).toEqual(
      offered,
    );
  });

  // The last value says whether the inbox lists the channel after the action succeeds; before that
  // it is the opposite.
  test.each<[PersonName, string, string, boolean]>([
    ['employee', 'Kitchen', leave, false],
    ['manager', 'Kitchen', archive, false],
    ['owner', 'Spring Menu', unarchive, true],
  ])('%s in %s: the inbox follows "%s", unless it is refused', async (as, name, action, isListed) => {
    const { company } = await openDetails(as, name);
    await screen.findByText(action);
    // Added once the screen is up, and for any operation, so it strikes the press that follows. It
    // is used up by then, and the second press succeeds.
    company.faults.add({ operation: '*', kind: 'refuse', message: 'Not now' });
    await press(action);
    await screen.findByText('Not now');
    // A refusal changes nothing: for leaving Kitchen isListed is false, so the channel must still
    // be listed here.
    expect(inbox()?.includes(name)).toBe(!isListed);
    await press(action);
    await waitFor(() => expect(inbox()?.includes(name)).toBe(isListed));
  });

  test('members that failed to load show when the connection is back', async () => {
    const listeners = new Set<(isOnline: boolean) => void>();
    const isOnline = jest.spyOn(connection, 'isOnline').mockReturnValue(false);
    // Collects the listeners, so that the test can announce the connection's return itself.
    jest.spyOn(connection, 'subscribe').mockImplementation((listener) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    });
    const company = createServer();
    company.faults.add({ operation: 'ChannelDetailQuery', kind: 'http500' });
    await openDetails('employee', 'Kitchen', company);
    await screen.findByText('Notifications');
    // An empty fault list proves that the failing request has been made. Without this wait, the
    // missing member count might only mean that nothing was asked yet.
    await waitFor(() => expect(company.faults.list()).toEqual([]));
    expect(screen.queryByText('Members (7)')).toBeNull();
    // Set before the listeners are told, so code that asks for the state on being notified gets
    // the new one.
    isOnline.mockReturnValue(true);
    act(() => {
      for (const listener of listeners) listener(true);
    });
    await screen.findByText('Members (7)');
  });

  test('the switch moves at once, and back when the change is refused', async () => {
    const { company } = await openDetails('employee', 'Kitchen');
    const toggle = await screen.findByLabelText('Notifications');
    // The delay leaves half a second in which the expected result can be seen before the refusal
    // takes it back.
    company.faults.add({ operation: 'UpdateChannelMemberMutation', kind: 'refuse', delay: 500 });
    fireEvent(toggle, 'valueChange', false);
    await waitFor(() => expect(toggle).toHaveProp('on', false));
    await waitFor(() => expect(toggle).toHaveProp('on', true));
  });

  /** Unticks somebody in the members picker, and tells whether there was anything to untick. */
  async function pickWithout(name: string) {
    await press('Add more');
    await leadsTo('EMPLOYEES_SELECT_SCREEN', { type_: 'all' });
    // The picker's route carries the people ticked so far and an instance id, which has to go back
    // with the answer.
    const { value, instanceId } = route()!.params as { value: User[]; instanceId: string };
    const selectedEmployees = value.filter((user) => user.name !== name);
    const answer = { fromScreenName: 'EMPLOYEES_SELECT_SCREEN', instanceId, selectedEmployees };
    // Answers in the picker's place, without its screen being operated.
    act(() => navigate.answer('MESSAGE_CHANNEL_DETAILS_SCREEN', answer as object));
    // False when the name was not among the ticked people to begin with.
    return selectedEmployees.length < value.length;
  }

  // Seven members and one who joins meanwhile make eight. The manager's removal brings that to 7;
  // the employee's does not go through, so it stays at 8 and the message names who remains.
  test.each<[PersonName, RegExp, number]>([
    ['manager', /Channel updated/, 7],
    ['employee', /they stay in the channel: Dmitri Volkov$/, 8],
  ])('%s takes somebody out: whoever joined meanwhile stays', async (as, outcome, count) => {
    const { context, channel, memberIds, idOf } = await openDetails(as, 'Kitchen');
    await screen.findByText('Members (7)');
    // Written straight to the server after the screen has loaded its seven, so the screen's own
    // list is out of date when the change is sent.
    addChannelMember(context, channel('Kitchen'), idOf('payroll'));
    const isTicked = await pickWithout('Dmitri Volkov');
    expect(isTicked).toBe(true);
    await screen.findByText(outcome);
    await screen.findByText(`Members (${count})`);
    expect(memberIds('Kitchen')).toContain(idOf('payroll'));
  });

  test('what was unticked before a refusal is so at the next attempt, and whoever joined since stays', async () => {
    const { company, context, channel, memberIds, idOf } = await openDetails('manager', 'Kitchen');
    await screen.findByText('Members (7)');
    company.faults.add({ operation: 'UpdateChannelMutation', kind: 'refuse', message: 'Not now' });
    await pickWithout('Dmitri Volkov');
    await screen.findByText('Not now');
    addChannelMember(context, channel('Kitchen'), idOf('payroll'));
    // The picker opens without the person unticked earlier, so there is nothing left to untick:
    // the choice outlived the refusal.
    expect(await pickWithout('Dmitri Volkov')).toBe(false);
    await screen.findByText(/Channel updated/);
    // Seven, plus the one who joined, minus the one taken out.
    expect(memberIds('Kitchen')).toHaveLength(7);
    expect(memberIds('Kitchen')).toContain(idOf('payroll'));
  });
});

test('a new channel needs a name, keeps it over a refusal, and opens as its admin', async () => {
  const { company, channel, memberIds, idOf } = await open(Nork__NewMessageChannelScreen, {
    route: 'NEW_MESSAGE_CHANNEL_SCREEN',
    as: 'employee',
  });
  // Pressed with the name still empty, which must bring up the message about the name.
  await press('Create');
  await screen.findByText('Please enter a name');
  fireEvent.changeText(screen.getByPlaceholderText('Channel Name'), 'Bar');
  company.faults.add({ operation: 'CreateChannelMutation', kind: 'refuse', message: 'Not now' });
  await press('Create');
  await screen.findByText('Not now');
  // The name is not typed again, so this succeeds only if the form kept it over the refusal.
  await press('Create');
  await leadsTo('MESSAGES_SCREEN', { channelMember: { role: 'ADMIN', chatChannel: { displayName: 'Bar' } } });
  expect(channel('Bar').channelType).toBe('PRIVATE');
  // The creator is the sole member, although nobody was chosen.
  expect(memberIds('Bar')).toEqual([idOf('employee')]);
});

test.each([
  ['Kitchen', ':nork_open_chat:'],
  ['Everyone', ':nork_everyone:'],
])('editing %s renames it in the inbox and leaves it open with %s', async (displayName, emojiIcon) => {
  const { channel } = await open(Nork__EditMessageChannelScreen, {
    route: 'EDIT_MESSAGE_CHANNEL_SCREEN',
    as: 'owner',
    params: ({ db, read }) => ({ channel: read(ChatChannel, db.ChatChannel.find({ displayName })) }),
  });
  fireEvent.changeText(screen.getByPlaceholderText('Channel Name'), 'Crew');
  // Everyone has no switch for privacy. For the other channel it is turned off, so both end up
  // OPEN, each with its own emoji.
  if (displayName === 'Everyone') expect(screen.queryByLabelText('Make private')).toBeNull();
  else fireEvent(screen.getByLabelText('Make private'), 'valueChange', false);
  await press('Save');
  await screen.findByText('Channel updated');
  expect(channel('Crew')).toMatchObject({ channelType: 'OPEN', emojiIcon });
  // With subscriptions silent, the new name can only have reached the cached list through the
  // client's own requests.
  expect(inbox()).toContain('Crew');
});

describe('browser', () => {
  const openBrowser = () =>
    open(Nork__SelectChannelScreen, { route: 'SELECT_CHANNEL_SCREEN', as: 'employee' });

  test('joining opens the conversation and adds the channel to the inbox', async () => {
    await openBrowser();
    // The badge is drawn only on channels the person has not joined, so one of those is on screen.
    await screen.findByText('Join Now');
    await press('Football on Sundays');
    await leadsTo('MESSAGES_SCREEN', { channelMember: { role: 'MEMBER' } });
    // The join appends the membership to the end of the cached list, hence the last place.
    expect(inbox()?.at(-1)).toBe('Football on Sundays');
  });

  test('a search finds archived channels, and a tap opens one whose membership failed to load', async () => {
    const { company } = await openBrowser();
    await screen.findByText('Kitchen');
    // Archived channels stay out until something is searched for.
    expect(screen.queryByText(/Spring Menu/)).toBeNull();
    // Enough repeats to fail both the row's early query and the one made on tapping, until the
    // faults are cleared.
    company.faults.add({ operation: 'ChannelMemberQuery', kind: 'error', times: 99 });
    // The spaces check that the keyword is trimmed before it reaches the filter.
    fireEvent.changeText(screen.getByPlaceholderText('Search for team members'), ' spring ');
    await screen.findByText('Spring Menu (Archived)');
    await press('Spring Menu (Archived)');
    await screen.findByText(/something went wrong/i);
    company.faults.clear();
    // The same row works on a second tap, so the failed load has not left it blocked.
    await press('Spring Menu (Archived)');
    await leadsTo('MESSAGES_SCREEN', { channelMember: { chatChannel: { displayName: 'Spring Menu' } } });
  });
});

test('a direct conversation starts on request, and warns of a recipient without an address', async () => {
  await open(Nork__DirectMessagesScreen, {
    route: 'DIRECT_MESSAGES_SCREEN',
    as: 'employee',
    // The address is emptied in the route's parameter only; the server's record keeps its own.
    params: ({ person, read }) => ({ recipient: { ...read(User, person('payroll')), email: '' } }),
  });
  await screen.findByText(/Grace Turner.s email address/);
  await screen.findByText('Start a private chat');
  // The message field is awaited only after this press, since the conversation starts on request.
  await press('Start a private chat');
  await screen.findByPlaceholderText('Send a message...');
  fireEvent.press(screen.getByLabelText('More options'));
  await screen.findByText("View Grace's Schedules");
  await press("View Grace's Schedules");
  await leadsTo('EMPLOYEE_SHIFTS_SCREEN', { employee: { name: 'Grace Turner' } });
});

test('people chosen for an invitation stay chosen over a search', async () => {
  const { memberIds } = await open(Nork__InviteToChannelScreen, {
    route: 'INVITE_TO_CHANNEL_SCREEN',
    as: 'manager',
    params: ({ db, idOf }) => ({ channelId: idOf(db.ChatChannel.find({ displayName: 'Kitchen' })) }),
  });
  await screen.findByText('Aisha Bello');
  // The button is absent until somebody has been chosen.
  expect(screen.queryByText('Invite')).toBeNull();
  await press('Aisha Bello');
  fireEvent.changeText(screen.getByPlaceholderText('Search'), 'grace');
  // The first person's row has to be gone, so that the invitation proves the choice is kept apart
  // from the visible results.
  await waitFor(() => expect(screen.queryByText('Aisha Bello')).not.toBeOnTheScreen());
  await screen.findByText('Grace Turner');
  await press('Grace Turner');
  await press('Invite');
  await screen.findByText('Invitation sent');
  // Seven members before, and the two invited from different searches, make nine.
  expect(memberIds('Kitchen')).toHaveLength(9);
});
