/*
 * Tests the notifications screen and its tab icon against an in-memory server whose database the
 * tests read and change directly. `companyWith` prepares an employee's inbox with known messages,
 * and the mounted screen then works on that same company. Live updates are silenced, so a change
 * made on the server reaches the client only when something fetches it. Failures are injected
 * through `company.faults` before the request they are meant for.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { startOfDay, subDays } from 'date-fns';
import { Text } from 'react-native';
import { NEVER } from 'rxjs';
import { DateFormat } from '#/core/time/DateFormat';
import { Nork__Notifications_BottomTabIcon } from '#/features/messaging/Nork__Notifications_BottomTabIcon';
import { Nork__NotificationsScreen } from '#/features/messaging/notifications/Nork__NotificationsScreen';
import { ShiftsNorkQuery } from '#/features/shifts/ShiftListOperations';
import { GraphqlClientSetup } from '#/graphql/GraphqlClientSetup';
import { navigate } from '#/navigation/api/navigate';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import { inboxOf, type Notification, notify, recountInbox } from '#server/rules/messages';
import { person } from '#server/sample/people';
import { sampleWorkspace } from '#server/sample/workspaces';
import { createServer } from '#server/start';

// Live updates are tested end to end.
beforeEach(() => jest.spyOn(GraphqlClientSetup.websocketLink, 'request').mockReturnValue(NEVER));
// Takes the spy on the websocket link off again, so that each test starts with a fresh one.
afterEach(jest.restoreAllMocks);

/** A company whose employee has these notifications and no others. */
function companyWith(...notifications: Notification[]) {
  // Emptying the sample inbox first makes the unread counts depend on the arguments alone. `tell`
  // is returned as well, so a test can send another notification after mounting.
  const company = createServer();
  const context = company.in(sampleWorkspace(company.db, 'restaurants').id);
  const { id } = person(company.db, 'employee');
  const channelId = inboxOf(context, id).id;
  for (const message of company.db.ChatMessage.list({ channelId })) company.db.ChatMessage.remove(message);
  function tell(notification: Notification): void {
    notify(context, [id], notification);
    recountInbox(context, id);
  }
  notifications.forEach(tell);
  // With no arguments the loop above never runs `tell`, so this is the recount that takes the
  // removed messages into account.
  recountInbox(context, id);
  return { company, tell, unread: () => company.db.ChatMessage.list({ channelId, readAt: null }).length };
}

test('notifications stand under their days; following one reads only that one, "Read all" the rest', async () => {
  // One millisecond before this midnight belongs to the previous day, so the two messages are as
  // close as they can be and still need two sections.
  const midnight = startOfDay(subDays(new Date(), 3));
  const { company, unread } = companyWith(
    { title: 'Late', text: '', at: new Date(+midnight - 1).toISOString() },
    { title: 'Early', text: '', at: midnight.toISOString(), path: 'leaves/12' },
  );
  await mount(<Nork__NotificationsScreen />, { as: 'employee', company });
  await screen.findByText('Late');
  const [day, dayBefore] = [midnight, subDays(midnight, 1)].map((one) =>
    DateFormat.format(one, 'E, dd MMM yyyy'),
  );
  // The pattern matches both titles and anything shaped like "Mon, 01 Jan 2024", so the array
  // holds headings and messages together in the order they are rendered.
  const texts = screen.getAllByText(/^(Late|Early|\w+, .*)$/).map(({ props }) => props.children);
  expect(texts).toEqual([day, 'Early', dayBefore, 'Late']);
  expect(unread()).toBe(2);

  // Kept from before the navigation, because the label contains the count: looking for "Read all
  // (2)" later would fail once another number is shown.
  const readAll = screen.getByText('Read all (2)');
  await press('View details');
  // The path `leaves/12` has to arrive as the leave route with the id as a string.
  expect(navigate.ref.getCurrentRoute()).toMatchObject({
    name: 'LEAVE_DETAILS_SCREEN',
    params: { id: '12' },
  });
  await waitFor(() => expect(unread()).toBe(1));
  act(() => navigate.back());
  fireEvent.press(readAll);
  await waitFor(() => expect(unread()).toBe(0));
});

/**
 * Mounts a shift list beside the tab icon, so that the test can see whether news counted by the
 * icon also refreshes a list that is already open.
 */
function Tabs({ assigneeId }: { assigneeId: string }) {
  const { items } = ShiftsNorkQuery.use({ filter: { userIds: [assigneeId] }, first: 1000 });
  return (
    <>
      <Text>{items.length > 0 ? 'Some shifts' : 'No shifts'}</Text>
      <Nork__Notifications_BottomTabIcon focused={false} color="" size={24} />
    </>
  );
}

test('the open lists follow what a notification tells', async () => {
  const { company, tell } = companyWith({ title: 'Welcome', text: '' });
  const assigneeId = person(company.db, 'employee').id;
  await mount(<Tabs assigneeId={assigneeId} />, { as: 'employee', company });
  await screen.findByText('Some shifts');
  await screen.findByText('1');
  // Written straight to the database, so the client hears nothing and the open list goes on
  // showing "Some shifts".
  for (const shift of company.db.Shift.list({ assigneeId }))
    company.db.Shift.update(shift, { assigneeId: null });
  tell({ title: 'Your shift swap was approved', text: '' });
  // Stands in for the silenced live event. Only the membership query is named, so "No shifts" can
  // appear only if the new count leads to a refetch of the shifts.
  await act(() => GraphqlClientSetup.client.refetchQueries({ include: ['ChannelsMembersQuery'] }));
  await screen.findByText('No shifts');
});

test('a refused action keeps its buttons; one that is made gives way to the answer', async () => {
  const { company } = await mount(<Nork__NotificationsScreen />, { as: 'owner' });
  await screen.findByText('Somebody wants to join');
  // The fault is used up by the first "Approve"; the second press goes through.
  company.faults.add({ operation: 'MessageActionMutation', kind: 'refuse', message: 'Not now' });
  await press('Approve');
  await screen.findByText('Not now');
  await press('Approve');
  await screen.findByText('Ruth Alvarez is now a member');
  expect(screen.queryByText('Reject')).toBeNull();
});

test('a failed load is an error, and "No notifications" only an answer', async () => {
  // No notifications at all, so the empty state would be the right answer, but only once the
  // server has really given it.
  const { company } = companyWith();
  company.faults.add({ operation: 'MessagesQuery', kind: 'http500' });
  await mount(<Nork__NotificationsScreen />, { as: 'employee', company });
  await screen.findByText('Retry');
  expect(screen.queryByText('No notifications')).toBeNull();
  await press('Retry');
  await screen.findByText('No notifications');
  // Without a number, since nothing is unread: this is the plain text and not the button.
  expect(screen.getByText('Read all')).toBeOnTheScreen();
});
