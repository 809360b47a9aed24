import { act, screen, waitFor } from '@testing-library/react-native';
import { addDays } from 'date-fns';
import { useState } from 'react';
import { Text } from 'react-native';
import { ConfirmShiftMutation } from '#/features/shifts/MyShiftsOperations.generated';
import { MyScheduleHooks } from '#/features/shifts/my_schedule/MyScheduleHooks';
import { GraphqlClientSetup } from '#/graphql/GraphqlClientSetup';
import { clockedShift } from '#/testing/clockedShift';
import { mount } from '#/testing/mount';
import { person } from '#server/sample/people';

const now = new Date();
let show: (next: { visit: number; days: number }) => void;

function Shifts({ days }: { days: number }) {
  const { items1, loading, failed } = MyScheduleHooks.useMySchedulesQuery(now, addDays(now, days));
  if (loading) return null;
  // Puts both facts into one text, so that a single assertion covers a failed load that still has
  // shifts to show.
  return <Text>{`${failed ? 'Failed' : 'Loaded'}, ${items1.length > 0 ? 'with' : 'without'} shifts`}</Text>;
}

function Visits() {
  const [{ visit, days }, setShown] = useState({ visit: 1, days: 14 });
  show = setShown;
  // A new `visit` changes the key and so remounts the list, while new `days` alone change the
  // variables of the mounted one.
  return <Shifts key={visit} days={days} />;
}

test('the next shifts stand in when a list that opened from the cache goes on to days that are not in it', async () => {
  const { company } = await mount(<Visits />, { as: 'employee' });
  await screen.findByText('Loaded, with shifts');
  const cached = () => GraphqlClientSetup.cache.getEntries().map(({ entry }) => entry.name);
  await waitFor(() => expect(cached()).toContain('NextShiftsQuery'));

  company.faults.add({ operation: '*', kind: 'drop', times: 100 });
  // The second visit asks for the same 14 days and is served from the cache although each request
  // is dropped. Going on to 15 days without a remount then asks for something that was never
  // cached.
  act(() => show({ visit: 2, days: 14 }));
  await screen.findByText('Loaded, with shifts');
  act(() => show({ visit: 2, days: 15 }));
  expect(await screen.findByText('Failed, with shifts')).toBeOnTheScreen();
});

let openNextWeek: () => void;

function Week({ start }: { start: Date }) {
  const { items1 } = MyScheduleHooks.useMySchedulesQuery(start, addDays(start, 6));
  return items1.map(({ id }) => <Text key={id}>{id}</Text>);
}

function Weeks() {
  const [start, setStart] = useState(now);
  openNextWeek = () => setStart(addDays(now, 7));
  // The key remounts the list for each start, as if the other week were opened afresh.
  return <Week key={+start} start={start} />;
}

test.each<[how: string, state: 'ASSIGNED' | 'CONFIRMED', isOnline: boolean]>([
  ['', 'CONFIRMED', true],
  [', also if they have never confirmed the evening', 'ASSIGNED', true],
  [', also without a connection', 'CONFIRMED', false],
  [', also without either', 'ASSIGNED', false],
])(
  'who works the week’s last evening on the lunch’s clock sees both shifts in the new week%s: the home goes by them',
  async (_how, state, isOnline) => {
    const ago = (hours: number) => new Date(+now - hours * 3_600_000).toISOString();
    const times = { startTime: ago(10), endTime: ago(6) };
    const { company, db, shift, card } = clockedShift({ shift: times, punches: [36_000] });
    // The sample company has hours of its own on a Saturday evening.
    for (const other of db.TimeCard.list({ creatorId: card.creatorId }))
      if (other.id !== card.id) db.TimeCard.remove(other);
    const { id: _, ...lunch } = shift;
    // The lunch ran from 10 to 6 hours ago and this one from 5 hours to 6 minutes ago. Both lie
    // before the week opened later, which starts 7 days from now, so they appear there only
    // because they count as being worked. The lunch's id is left out of the copy.
    const evening = db.Shift.add({ ...lunch, state, startTime: ago(5), endTime: ago(0.1) });
    // The phone has last heard of the evening before it opened.
    if (!isOnline) company.clock.set(ago(7));
    company.keepUp();
    await mount(<Weeks />, { as: 'employee', company });
    await screen.findByText(shift.id);
    const cached = () => GraphqlClientSetup.cache.getEntries().map(({ entry }) => entry.name);
    await waitFor(() => expect(cached()).toContain('NextShiftsQuery'));
    if (!isOnline) company.faults.add({ operation: '*', kind: 'drop', times: 100 });
    act(openNextWeek);
    await screen.findByText(shift.id);
    expect(screen.getByText(evening.id)).toBeOnTheScreen();
  },
);

test('whoever confirms a shift just before the signal goes still has the next ones', async () => {
  const { company } = await mount(<Weeks />, { as: 'employee' });
  const { client, cache } = GraphqlClientSetup;
  const cached = () => cache.getEntries().map(({ entry }) => entry.name);
  await waitFor(() => expect(cached()).toContain('NextShiftsQuery'));
  // Only the two list queries fail, so the confirmation below still reaches the server.
  for (const operation of ['MyShiftsQuery', 'NextShiftsQuery'])
    company.faults.add({ operation, kind: 'drop', times: 100 });

  const assigneeId = person(company.db, 'employee').id;
  const { id: shiftId } = company.db.Shift.find({ assigneeId, state: 'ASSIGNED' })!;
  await act(() => client.mutate({ mutation: ConfirmShiftMutation, variables: { input: { shiftId } } }));
  act(openNextWeek);
  const nextWeek = addDays(now, 7).toISOString();
  // Both times are ISO strings in UTC, so comparing them as text compares them as times.
  const [next] = company.db.Shift.list({ assigneeId, state: 'CONFIRMED' }).filter(
    ({ startTime }) => startTime > nextWeek,
  );
  // The list of the new week can't be loaded, so the shift has to come from the prefetched ones.
  expect(await screen.findByText(next!.id)).toBeOnTheScreen();
});
