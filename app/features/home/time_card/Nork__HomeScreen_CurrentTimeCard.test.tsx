/*
 * Checks the home screen's first card against a simulated company, from the texts of each state to
 * the routes its buttons open. Most cases build their data with `clockedShift`, mount the card as
 * an employee and wait for a text to appear. Others move the clock, make queries fail or add leave
 * and calendar events first. Times are set relative to now, so the expected texts leave room for
 * the minutes that pass.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { CalendarDay } from '#/core/time/CalendarDay';
import { Nork__HomeScreen_CurrentTimeCard } from '#/features/home/time_card/Nork__HomeScreen_CurrentTimeCard';
import { ClockActions } from '#/features/time_clock/clock_card/ClockActions';
import { useTimeCard } from '#/features/time_clock/useTimeCard';
import type { Shift } from '#/graphql/Fragments';
import { navigate } from '#/navigation/api/navigate';
import { clockedShift } from '#/testing/clockedShift';
import { mount } from '#/testing/mount';
import { moveClock } from '#/testing/moveClock';
import { press } from '#/testing/press';

/**
 * Reads the time card by id as it would come from the app's data, and renders nothing until it is
 * there.
 */
function Home({ id }: { id: string }) {
  const { item } = useTimeCard(id);
  return item ? <Nork__HomeScreen_CurrentTimeCard timeCard={item} /> : null;
}

/**
 * Derived from the helper's own parameter, so the tables below follow its changes.
 */
type Options = NonNullable<Parameters<typeof clockedShift>[0]>;

async function open(options: Options) {
  const { company, card } = clockedShift(options);
  await mount(<Home id={card.id} />, { as: 'employee', company });
}

/**
 * Negative minutes lie in the past. In the tables it runs when the tests are collected, not when a
 * case starts, which is why the late case, set to -65, accepts any number of minutes after "1
 * hour".
 */
const fromNow = (minutes: number) => new Date(Date.now() + minutes * 60_000).toISOString();
const deducting = { autoDeductUnpaidBreaks: true };

// The spy in the tick test replaces a method on the shared ClockActions object and would otherwise
// stay there for later tests.
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

// Columns: name, options, label of the main button, state line and, if expected, the note. Punches
// are ages in seconds, oldest first, alternating in and out: [9000, 8000, 6500] is a break of 8000
// - 6500 = 1500 seconds, or 25 minutes, and 6440 makes it 26. An odd count means at work, an even
// one on a break.
test.each<[string, Options, string, RegExp, RegExp?]>([
  ['before work', {}, 'Clock In', /^TODAY SHIFT$/],
  ['until closing', { shift: { endType: 'CLOSE' } }, 'Clock In', / - CL$/],
  ['late', { shift: { state: 'LATE', startTime: fromNow(-65) } }, 'Clock In', /1 hour \d+ minutes late/],
  ['at work', { punches: [60] }, 'Start Break', /clocked in at/, /^Don't forget .* 30m of unpaid/],
  ['deducting', { punches: [60], settings: deducting }, 'Clock Out', /clocked in/, /will be auto-deducted/],
  [
    'deducting, after 25 minutes of break',
    { punches: [9000, 8000, 6500], settings: deducting },
    'Clock Out',
    /clocked in/,
    /will not be auto-deducted/,
  ],
  ['after 26 minutes of break', { punches: [9000, 8000, 6440] }, 'Clock Out', /clocked in/],
  ['on a break', { punches: [9000, 60] }, 'End Break', /clocked out at/],
  [
    'in another zone',
    { punches: [9000, 60], shift: { timezone: 'Asia/Kathmandu' } },
    'End Break',
    /! \(Asia\/Kathmandu\)$/,
  ],
  ['unscheduled', { unscheduled: true }, 'Clock In', /^UNSCHEDULED SHIFT$/],
  ['unscheduled, at work', { unscheduled: true, punches: [60] }, 'Clock Out', /^Unscheduled$/],
])('the card %s', async (_, options, label, ...[line, note]) => {
  await open(options);
  // Waits for the card to load; the checks after it can then look without waiting.
  await screen.findByText(label);
  expect(screen.getByText(line)).toBeOnTheScreen();
  if (note) expect(screen.getByText(note)).toBeOnTheScreen();
  else expect(screen.queryByText(/unpaid break/)).toBeNull();
});

// One punch is someone at work, who passes the check-in screen with `finish` set; two are someone
// on a break, who goes straight to finishing the card.
test.each<[number[], object]>([
  [[600], { name: 'CHECK_IN_SCREEN', params: { finish: true, shift: { state: 'ON_SHIFT' } } }],
  [[600, 60], { name: 'FINISH_TIME_CARD_SCREEN' }],
])('finishing after the punches %j', async (punches, route) => {
  await open({ punches });
  // The stop button holds an icon and no text, so its accessibility label is the way to find it.
  fireEvent.press(await screen.findByLabelText('Finish'));
  await waitFor(() => expect(navigate.ref.getCurrentRoute()).toMatchObject(route));
});

test('a next shift that can’t be loaded shows as far as the list knows it', async () => {
  const { company, shift } = clockedShift({ shift: { state: 'ASSIGNED' } });
  const [startTime, endTime] = [new Date(shift.startTime), new Date(shift.endTime)];
  // Dropped several times over, so that a repeated request doesn't succeed and replace the listed
  // shift.
  company.faults.add({ operation: 'ShiftQuery', kind: 'drop', times: 9 });
  // The list holds its times as Date objects, while the simulated shift has strings.
  const listed = { ...shift, startTime, endTime } as unknown as Shift;
  await mount(<Nork__HomeScreen_CurrentTimeCard shift={listed} />, { as: 'employee', company });
  await screen.findByText(/^Your next shift is on/);
});

test('the next-shift row turns into the card when its time comes, without the server', async () => {
  await open({ shift: { state: 'CONFIRMED', startTime: fromNow(90), endTime: fromNow(300) } });
  await screen.findByText(/^Your next shift is on/);
  // Moves 45 minutes on, halfway to a start that was 90 minutes away. The stored shift is still
  // CONFIRMED, so the change must come from the clock.
  moveClock(45);
  await screen.findByText('Clock In');
});

// Work began 65 minutes ago, but leave covers that start. If it ended 10 minutes ago, lateness
// counts from there and not from the 65; if it runs for another 30, the card isn't late at all.
test.each([
  [-10, /10 minutes late/],
  [30, /^TODAY SHIFT$/],
])('with leave until %i minutes from now, the card doesn’t count from the start', async (minutes, line) => {
  const { company, db, card } = clockedShift({ shift: { state: 'CONFIRMED', startTime: fromNow(-65) } });
  // An existing request serves as the pattern; without its id, the added copy doesn't claim to be
  // the same record.
  const { id: _, ...leave } = db.LeaveRequest.list()[0]!;
  db.LeaveRequest.add({
    ...leave,
    ...{ employeeId: card.creatorId, state: 'APPROVED', allDay: false },
    ...{ from: fromNow(-70), to: fromNow(minutes), days: [] },
  });
  await mount(<Home id={card.id} />, { as: 'employee', company });
  await screen.findByText(line);
});

test('a tick renders only the timer', async () => {
  // CardFrame calls this hook on each render, so its calls count the renders of the card.
  const renderCard = jest.spyOn(ClockActions, 'useClockOutLabel');
  // The break began 1700 seconds ago, which leaves 100 of its 1800. Two minutes later the timer is
  // at about -20 seconds, hence the minus sign below.
  await open({ punches: [9000, 1700] });
  await screen.findByText(/^00:0\d:\d\d ☕/);
  await act(async () => {});
  // Forgets the renders of loading, after the empty `act` has let pending updates finish.
  renderCard.mockClear();
  moveClock(2);
  await screen.findByText(/^-00:0\d:\d\d ☕/);
  expect(renderCard).not.toHaveBeenCalled();
});

describe('without a shift', () => {
  // Returns a company whose events today are exactly the given ones. The first seeded event is the
  // pattern for the new ones, so at least one has to exist.
  function withEvents(events: readonly (readonly ['NOTE' | 'CLOSED_BUSINESS' | 'PUBLIC_HOLIDAY', string])[]) {
    const { company, db } = clockedShift();
    const [{ id: _, ...model }] = db.CalendarEvent.list() as [ReturnType<typeof db.CalendarEvent.add>];
    // 9000 minutes are six and a quarter days, which takes the seeded events out of today.
    for (const event of db.CalendarEvent.list()) db.CalendarEvent.update(event, { from: fromNow(-9000) });
    const from = `${CalendarDay.of(new Date())}T00:00:00.000Z`;
    for (const [eventType, note] of events) {
      db.CalendarEvent.add({ ...model, state: 'ACTIVE', scheduleId: null, from, eventType, note });
    }
    return company;
  }

  test('the events of the day show in their order', async () => {
    // Given in nearly the reverse of the expected order, so that passing needs the sort. The blank
    // note has nothing to describe and must not leave a marker behind either, which the count of 🗒
    // checks.
    const company = withEvents([
      ['NOTE', 'Event one'],
      ['NOTE', ' '],
      ['CLOSED_BUSINESS', 'Event two'],
      ['PUBLIC_HOLIDAY', 'Event three'],
    ]);
    await mount(<Nork__HomeScreen_CurrentTimeCard />, { as: 'employee', company });
    expect((await screen.findAllByText(/Event/)).map(({ props }) => props.children)).toEqual([
      'Public Holiday: Event three',
      'Closed Business: Event two',
      'Event one',
    ]);
    expect(screen.getAllByText(/🗒/)).toHaveLength(1);
  });

  test('a failed load is not taken for a free day', async () => {
    const company = withEvents([]);
    // An empty day and a failed load both come without items; just the failure may offer a retry,
    // and the free-day line has to wait for the load that succeeds.
    company.faults.add({ operation: 'CalendarEventsQuery', kind: 'error' });
    await mount(<Nork__HomeScreen_CurrentTimeCard />, { as: 'employee', company });
    await screen.findByText('Could not be loaded.');
    await press('Retry');
    await screen.findByText(/^Rest up!/);
  });
});
