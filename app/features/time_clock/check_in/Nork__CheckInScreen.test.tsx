/*
 * Drives the check-in screen inside a real stack navigator, together with the screens that lead to
 * it. Each test goes through start, which builds the data, mounts the navigator and waits for the
 * home's list to load. The tests then navigate, type and slide, and look at the texts on screen,
 * the open routes or the database rows. The module variable listed is shared: Home rewrites it on
 * each render, so it shows what the app believes, while db shows what was stored.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { PageHold } from '#/core/PageHold';
import { Nork__ShiftDetailsScreen } from '#/features/shifts/details/Nork__ShiftDetailsScreen';
import { Nork__CheckInScreen } from '#/features/time_clock/check_in/Nork__CheckInScreen';
import { Nork__TimeCardDetailScreen } from '#/features/time_clock/details/Nork__TimeCardDetailScreen';
import { Nork__NewTimeCardScreen } from '#/features/time_clock/new/Nork__NewTimeCardScreen';
import { openTimeCardsVariables, TimeCardsNorkQuery } from '#/features/time_clock/TimeCardsOperations';
import { useNextShifts } from '#/features/time_clock/useNextShifts';
import { navigate } from '#/navigation/api/navigate';
import { alert } from '#/platform/alert';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { clockedShift } from '#/testing/clockedShift';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import { addPunches } from '#server/rules/addPunches';

const Stack = createStackNavigator();

/** The notes of the home's open time cards. */
let listed: (string | null)[] = [];

/**
 * Home draws nothing; a test reads its query through listed instead. It stays at the bottom of the
 * stack, so the list can still change while other screens are open.
 */
function Home() {
  useNextShifts(false, false);
  const { items } = TimeCardsNorkQuery.use(openTimeCardsVariables(CurrentUserHooks.useCurrentUser().id));
  listed = items.map(({ note }) => note);
  return null;
}

const Empty = () => null;

async function start(options: Parameters<typeof clockedShift>[0] = {}) {
  // The three proofs are off unless a test asks for one, so the slide needs none. The test's own
  // settings are spread last: wifiClockIn: true turns on just that one and leaves the other two
  // off.
  const settings = { facialClockIn: false, locationClockIn: false, wifiClockIn: false, ...options.settings };
  const made = clockedShift({ ...options, settings });
  // The variable outlives a test, and notes left from the one before would let the wait below pass
  // at once.
  listed = [];
  await mount(
    <Stack.Navigator screenOptions={{ animation: 'none' }}>
      <Stack.Screen name="MAIN_STACK" component={Home} />
      <Stack.Screen name="SHIFT_DETAILS_SCREEN" component={Nork__ShiftDetailsScreen} />
      <Stack.Screen name="TIMECARD_DETAILS_SCREEN" component={Nork__TimeCardDetailScreen} />
      <Stack.Screen name="NEW_TIMECARD_SCREEN" component={Nork__NewTimeCardScreen} />
      <Stack.Screen name="CHECK_IN_SCREEN" component={Nork__CheckInScreen} />
      <Stack.Screen name="FINISH_TIME_CARD_SCREEN" component={Empty} />
    </Stack.Navigator>,
    { as: 'employee', company: made.company, isNavigator: true },
  );
  // A card without a note gives [null], which differs from [], so this waits for a card and not
  // for a note.
  await waitFor(() => expect(listed).not.toEqual([]));
  return made;
}

/**
 * Fires the switch's accessibility action in place of a drag. The query waits for an unchecked
 * switch, so a second slide starts only once one is there.
 */
const slide = async () =>
  fireEvent(await screen.findByRole('switch', { checked: false }), 'accessibilityAction');

/**
 * Compares the whole stack from the bottom up, so a screen left behind fails as surely as a
 * missing one. Without names it means that only the home is open.
 */
const expectOpen = (...names: string[]) =>
  waitFor(() =>
    expect(navigate.ref.getRootState()?.routes.map(({ name }) => name)).toEqual(['MAIN_STACK', ...names]),
  );

beforeEach(() => jest.spyOn(console, 'log').mockImplementation(() => {}));
afterEach(() => jest.restoreAllMocks());

test('a refused punch keeps the note, and the next slide sends it', async () => {
  const { company, db, shift, card } = await start();
  // The test counts on this refusal being used up by the first slide, as the second is expected to
  // get through.
  company.faults.add({ operation: 'SyncTimeCardPunchesMutation', kind: 'refuse', message: 'Not now' });
  act(() => navigate('SHIFT_DETAILS_SCREEN', { id: shift.id }));
  fireEvent.press(await screen.findByText('Clock In'));
  // The spaces around the text are there on purpose: the stored note is expected without them.
  fireEvent.changeText(await screen.findByPlaceholderText('+ Type your note here...'), ' Bus was late ');
  const openPushMessage = jest.fn();
  // The typed note holds the page, so this callback must wait through the refused punch and run
  // only after the screen has closed.
  PageHold.whenFree(openPushMessage);
  await slide();
  await screen.findByText('Not now');
  expect(openPushMessage).not.toHaveBeenCalled();
  await slide();
  await expectOpen('SHIFT_DETAILS_SCREEN');
  expect(db.TimeCardPunch.list({ timeCardId: card.id })).toMatchObject([{ note: 'Bus was late' }]);
  await waitFor(() => expect(openPushMessage).toHaveBeenCalled());
});

test('whoever has clocked in on another phone meanwhile is told, and can clock out', async () => {
  const { company, shift, card } = await start();
  act(() => navigate('SHIFT_DETAILS_SCREEN', { id: shift.id }));
  fireEvent.press(await screen.findByText('Clock In'));
  await screen.findByText('Slide to clock in');
  const atTime = new Date(Date.now() - 60_000).toISOString();
  const punch = { timeCardId: card.id, atTime, punchType: 'CLOCK_IN' as const, note: null };
  // The punch is added behind the app's back, so the screen still takes the card for not clocked
  // in and the slide sends a second CLOCK_IN.
  addPunches(company.in(shift.workspaceId!), card, [punch]);
  await slide();
  await screen.findByText(/^Your punch was not accepted: Clock In, /);
  // The slide has turned round because the refusal made the screen read the card again.
  await screen.findByText('Slide to clock out');
});

// The limit is 15 minutes before the end. At 14 minutes it has passed, so the finish screen opens;
// at 25 it is still 10 minutes ahead, so the screen only closes.
test.each([
  [14, ['FINISH_TIME_CARD_SCREEN']],
  [25, []],
])('a clock-out %i minutes before the end leads on to %j', async (minutes, next) => {
  const endTime = new Date(Date.now() + minutes * 60_000).toISOString();
  const { shift } = await start({ punches: [3600], shift: { endTime } });
  act(() => navigate('SHIFT_DETAILS_SCREEN', { id: shift.id }));
  fireEvent.press(await screen.findByText('Start Break'));
  await slide();
  await expectOpen('SHIFT_DETAILS_SCREEN', ...next);
});

// The number is the hours since the shift's end: 1 puts the end an hour ago, -1 an hour ahead.
// Only after the end does the need for the network fall away.
test.each([
  ['after the end', 1, false],
  ['not before', -1, true],
])(
  'who is due at another job site can clock out without this one’s network: %s',
  async (_, since, disabled) => {
    const ago = (hours: number) => new Date(Date.now() - hours * 3_600_000).toISOString();
    const { db, shift } = await start({
      punches: [5 * 3600],
      shift: { startTime: ago(5), endTime: ago(since), breakDuration: 0 },
      settings: { wifiClockIn: true },
    });
    // The id is left out of the copy so that the new site does not take over that of the first.
    const { id: _id, ...site } = db.JobSite.list()[0]!;
    const here = db.JobSite.add({ ...site, wifiSsid: 'Here', wifiBssid: '02:11:22:33:44:55' });
    db.Shift.update(shift, { jobSiteId: here.id });
    act(() => navigate('SHIFT_DETAILS_SCREEN', { id: shift.id }));
    fireEvent.press(await screen.findByText('Clock Out'));
    // The query itself is the check: it fails unless a switch in the expected state turns up.
    await screen.findByRole('switch', { disabled });
  },
);

describe('work without a shift', () => {
  // Makes a card from the new-card screen and stops on the check-in screen. It returns a function,
  // not the row, so that callers look the card up again after it may have been deleted.
  async function create() {
    const { db } = await start();
    act(() => navigate('NEW_TIMECARD_SCREEN'));
    await screen.findByText(/You currently have an assigned shift/);
    await screen.findByText('Harbour Street');
    await screen.findByText('Server');
    fireEvent.changeText(screen.getByPlaceholderText('+ Add note...'), 'Delivery');
    await press('Next');
    await expectOpen('NEW_TIMECARD_SCREEN', 'CHECK_IN_SCREEN');
    expect(listed[0]).toBe('Delivery');
    return () => db.TimeCard.find({ note: 'Delivery' });
  }

  test('whoever is still clocked in clocks out first', async () => {
    await start({ punches: [3600], unscheduled: true });
    act(() => navigate('NEW_TIMECARD_SCREEN'));
    await press('Next');
    await expectOpen('NEW_TIMECARD_SCREEN', 'TIMECARD_DETAILS_SCREEN');
  });

  test('going back takes the new card along', async () => {
    const saved = await create();
    // The void drops what back returns, so act takes the callback for a synchronous one.
    act(() => void navigate.back());
    await expectOpen();
    await waitFor(() => expect(listed).not.toContain('Delivery'));
    expect(saved()).toBeUndefined();
  });

  test('whoever leaves before the card is made stays where they are, without it', async () => {
    const { company, db } = await start();
    // The delays make room to leave before the card exists, and keep it listed long enough to be
    // seen before it is destroyed.
    for (const operation of ['CreateTimeCardMutation', 'DestroyTimeCardMutation'])
      company.faults.add({ operation, kind: 'delay', delay: 200 });
    act(() => navigate('NEW_TIMECARD_SCREEN'));
    await screen.findByText('Harbour Street');
    fireEvent.changeText(screen.getByPlaceholderText('+ Add note...'), 'Delivery');
    await press('Next');
    act(() => void navigate.back());
    // The card must be seen first; without this wait the next one would pass before the card had
    // been made.
    await waitFor(() => expect(listed).toContain('Delivery'));
    await waitFor(() => expect(listed).not.toContain('Delivery'));
    await expectOpen();
    expect(db.TimeCard.find({ note: 'Delivery' })).toBeUndefined();
  });

  test('a clock-in keeps it, until it is deleted on its page', async () => {
    // Agrees to the question at once by calling the first button's handler. The spy is undone
    // after each test.
    jest.spyOn(alert, 'show').mockImplementation((_title, _message, [agree]) => agree?.onPress?.());
    const saved = await create();
    await slide();
    await expectOpen();
    expect(saved()).toMatchObject({ state: 'CLOCKED_IN', shiftId: null, groupId: expect.any(String) });

    act(() => navigate('TIMECARD_DETAILS_SCREEN', { id: saved()?.id ?? '' }));
    fireEvent.press(await screen.findByLabelText('More options'));
    fireEvent.press(await screen.findByText('Delete Shift'));
    await screen.findByText('Unscheduled shift deleted');
    await expectOpen();
    expect(saved()).toBeUndefined();
  });
});
