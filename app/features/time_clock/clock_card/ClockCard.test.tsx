/*
 * Mounts the clock bar on a shift from the test database and checks its label, where a press
 * leads, and what a tick renders. Punches are given in seconds before now, oldest first, and
 * alternate between in and out. Tests about other cards mount PageAfterHome, because
 * useOtherCardFirst only reads the cache and would miss what no query has loaded.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { AppAction } from '#/core/store/AppAction';
import { useShift } from '#/features/shifts/useShift';
import { ClockActions } from '#/features/time_clock/clock_card/ClockActions';
import { Nork__ShiftDetailsScreen_BottomTimeCard } from '#/features/time_clock/clock_card/Nork__ShiftDetailsScreen_BottomTimeCard';
import { openTimeCardsVariables, TimeCardsNorkQuery } from '#/features/time_clock/TimeCardsOperations';
import { useNextShifts } from '#/features/time_clock/useNextShifts';
import { navigate } from '#/navigation/api/navigate';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { clockedShift } from '#/testing/clockedShift';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { addPunches } from '#server/rules/addPunches';
import { newTimeCard } from '#server/rules/newTimeCard';

function Page({ id }: { id: string }) {
  const { item: shift } = useShift(id);
  // "Loaded" appears in the same render as the bar, so a button that is missing after it was left
  // out on purpose and isn't merely late.
  if (!shift?.timeCard) return null;
  return (
    <>
      <Nork__UI_Text.Body>Loaded</Nork__UI_Text.Body>
      <Nork__ShiftDetailsScreen_BottomTimeCard timeCard={shift.timeCard} shift={shift} />
    </>
  );
}

type Options = Parameters<typeof clockedShift>[0];

async function open(options: Options, more?: Parameters<typeof mount>[1]) {
  const { company, shift } = clockedShift(options);
  await mount(<Page id={shift.id} />, { as: 'employee', company, ...more });
  await screen.findByText('Loaded');
}

// Also puts Date.now back when a test fails halfway, so that its shifted clock can't reach the
// next one.
afterEach(() => jest.restoreAllMocks());

// The break counts once it is completed: from 8000 to 6500 seconds ago are 25 minutes, which
// leaves 5 of the planned 30, and 5 isn't less than 5. With 6440 it is 26 minutes, 4 are left, and
// the label changes.
test.each<[string, Options, string | undefined]>([
  ['before work', {}, 'Clock In'],
  ['at work', { punches: [60] }, 'Start Break'],
  ['where breaks are deducted', { punches: [60], settings: { autoDeductUnpaidBreaks: true } }, 'Clock Out'],
  ['without a planned break', { punches: [60], shift: { breakDuration: 0 } }, 'Clock Out'],
  ['with five minutes of break left', { punches: [9000, 8000, 6500, 60] }, 'End Break'],
  ['with four minutes left', { punches: [9000, 8000, 6440, 60] }, 'Clock In'],
  ['without mobile attendance', { settings: { mobileAttendance: false } }, undefined],
  ['without the feature', { settings: { disabledFeatures: ['TIME_ATTENDANCE'] } }, undefined],
])('the button %s', async (_, options, label) => {
  await open(options);
  const labels = ['Clock In', 'Clock Out', 'Start Break', 'End Break'];
  // Gives the first label on the screen, or undefined where the bar is absent, as the last two
  // rows expect.
  expect(labels.find((each) => screen.queryByText(each))).toBe(label);
});

test('a manager has no clock on the shift of another', async () => {
  await open({ punches: [60] }, { as: 'manager' });
  expect(screen.queryByRole('button')).toBeNull();
});

/** The home has loaded the open cards and the next shifts before. */
function PageAfterHome({ id }: { id: string }) {
  const { result } = TimeCardsNorkQuery.use(openTimeCardsVariables(CurrentUserHooks.useCurrentUser().id));
  const shifts = useNextShifts(false, true);
  // The page waits for both results, so the press can't come before the cache is filled.
  return result.data && shifts.length > 0 ? <Page id={id} /> : null;
}

// The numbers are hours: since the other shift ended, where undefined means there is none, and
// since this one started. With 7 and 0 the other ran from 12 to 7 hours ago and this one starts
// now; with 7 and 7 this one began just when the other ended.
test.each([
  ['the check-in opens while nothing else runs', undefined, 0, 'CHECK_IN_SCREEN'],
  ['a running card comes first', 0, 0, 'SHIFT_DETAILS_SCREEN'],
  ['a shift that was forgotten keeps nobody from clocking in', 7, 0, 'CHECK_IN_SCREEN'],
  ['a card on which this shift may have been worked comes first', 7, 7, 'SHIFT_DETAILS_SCREEN'],
  ['not one that the server has given up', 7, 7, 'CHECK_IN_SCREEN', 'UNFINISHED' as const],
])('%s', async (_, hoursSinceEnd, hoursSinceStart, route, state: 'ON_SHIFT' | 'UNFINISHED' = 'ON_SHIFT') => {
  const at = (hours: number) => new Date(Date.now() + hours * 3_600_000).toISOString();
  const { company, db, shift } = clockedShift({ shift: { startTime: at(-hoursSinceStart), endTime: at(1) } });
  // Drops the id, so that the copy below doesn't carry that of the shift it is made from.
  const { id: _id, ...model } = shift;
  if (hoursSinceEnd !== undefined) {
    const [startTime, endTime] = [at(-hoursSinceEnd - 5), at(-hoursSinceEnd)];
    const other = db.Shift.add({ ...model, startTime, endTime, state: 'ON_SHIFT' });
    const { scheduleId, timezone } = other;
    const place = { shiftId: other.id, creatorId: shift.assigneeId!, groupId: null, scheduleId, timezone };
    const card = newTimeCard(db, place);
    // A clock-in without a clock-out leaves the card running.
    const punch = { timeCardId: card.id, atTime: startTime, punchType: 'CLOCK_IN' as const, note: null };
    addPunches(company.in(shift.workspaceId!), card, [punch]);
    // Written last, so that the row's state stands. With 'UNFINISHED' the running card is passed
    // over.
    db.Shift.update(other, { state });
  }
  await mount(<PageAfterHome id={shift.id} />, { as: 'employee', company });
  await screen.findByText('Clock In');
  await press('Clock In');
  await waitFor(() => expect(navigate.ref.getCurrentRoute()?.name).toBe(route));
});

// The card was worked from 6 hours to 1 hour ago. If the shift ended 1 hour ago, none of that
// falls into the next; if it ended 4 hours ago, 3 hours do, so the break ends on the same card.
test.each([
  ['leads to the next that is open', 1, 'SHIFT_DETAILS_SCREEN'],
  ['ends a break in the next, which is worked on the same clock', 4, 'CHECK_IN_SCREEN'],
])('the clock-in of a shift that is over %s', async (_, hoursOver, name) => {
  const at = (hours: number) => new Date(Date.now() + hours * 3_600_000).toISOString();
  const over = { startTime: at(-6), endTime: at(-hoursOver) };
  const { company, db, shift } = clockedShift({ punches: [6 * 3600, 3600], shift: over });
  const next = db.Shift.find({ assigneeId: shift.assigneeId, state: 'READY' })!;
  db.Shift.update(next, { startTime: over.endTime, endTime: at(4) });
  // Nobody can clock in to a shift that they haven't confirmed.
  const { id: _id, ...model } = next;
  db.Shift.add({ ...model, state: 'ASSIGNED', startTime: at(0) });
  await mount(<PageAfterHome id={shift.id} />, { as: 'employee', company });
  await screen.findByText('End Break');
  await press('End Break');
  // The check-in gets the old shift itself, the details page only the id of the next.
  const params = name === 'CHECK_IN_SCREEN' ? { shift: { id: shift.id } } : { id: next.id };
  await waitFor(() => expect(navigate.ref.getCurrentRoute()).toMatchObject({ name, params }));
});

test('timers catch up with the clock, and a tick renders only their texts', async () => {
  // The bar calls this hook once in each render, so its calls count the renders.
  const renderBar = jest.spyOn(ClockActions, 'useClockOutLabel');
  await open({ punches: [9000, 5400, 60] }, { before: [AppAction.Session.ToggleCountDownShiftTimer()] });
  expect(screen.getByText(/^01:5\d:\d\d$|^02:00:00$/)).toBeOnTheScreen();
  await act(async () => {});
  // Forgets the renders of the mount, which the empty act above has let settle.
  renderBar.mockClear();

  // Bound before the spy is set, or the mock would call itself without end. Three hours on, the
  // shift with about two hours left is over and its countdown stays at zero. The total is 1 hour
  // before the break plus 3 hours and a minute or two since.
  const now = Date.now.bind(Date);
  jest.spyOn(Date, 'now').mockImplementation(() => now() + 3 * 3_600_000);
  await screen.findByText('00:00:00');
  await screen.findByText(/^4h [12]m$/);
  expect(renderBar).not.toHaveBeenCalled();
});
