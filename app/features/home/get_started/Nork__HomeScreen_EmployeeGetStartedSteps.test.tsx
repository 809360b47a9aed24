/*
 * Tests the steps that lead a new employee through the app, and the function behind the clock-in
 * step. The first two tests mount the card, leave it for a step's screen, change the server's data
 * meanwhile and come back to see the next step. The table at the end calls openFirstClockIn
 * directly with made-up shifts and checks where it leads and what it says.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { addMinutes } from 'date-fns';
import { FlashMessage } from '#/core/FlashMessage';
import { openFirstClockIn } from '#/features/home/get_started/clockInStep';
import { Nork__HomeScreen_EmployeeGetStartedSteps } from '#/features/home/get_started/Nork__HomeScreen_EmployeeGetStartedSteps';
import type { Shift } from '#/graphql/fragments/shifts.generated';
import { navigate } from '#/navigation/api/navigate';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import { employeeStepsOf } from '#server/rules/steps';
import { person } from '#server/sample/people';
import { createServer } from '#server/start';

/**
 * Mounted without shifts, as the first two tests don't get as far as clocking in.
 */
const card = <Nork__HomeScreen_EmployeeGetStartedSteps myShifts={[]} />;
const route = () => navigate.ref.getCurrentRoute();
/**
 * Wrapped in an async act, so the updates that follow the return are handled before the test goes
 * on.
 */
const back = () => act(async () => navigate.back());

// The table spies on the flash message in each case. Restoring it gives each case a fresh record,
// so the last call can't be that of an earlier one.
afterEach(() => jest.restoreAllMocks());

test('a newcomer is led from the photo to the availability and on to clocking in', async () => {
  const company = createServer();
  const me = person(company.db, 'contractor');
  // Without a photo the profile step is still open, whatever the sample data holds.
  company.db.User.update(me, { avatarUrl: null });
  await mount(card, { as: 'contractor', company });
  await screen.findByText("Hi, I'm Maya from Norvik!", {}, { timeout: 10_000 });
  expect(screen.getByText(/desktop version/)).toBeOnTheScreen();

  await press('Update Your Profile');
  expect(route()).toMatchObject({ name: 'EDIT_USER_PROFILE_SCREEN', params: { employeeId: me.id } });
  // Saved straight to the server while the edit screen is open. The card can only move on if it
  // loads the data again on the way back.
  company.db.User.update(me.id, { avatarUrl: 'https://norvik.example/photo.jpg' });
  await back();
  await screen.findByText('Great!', {}, { timeout: 10_000 });

  await press('Set Your Availability');
  expect(route()?.name).toBe('MY_AVAILABILITY_SCREEN');
  await back();
  await waitFor(() => expect(screen.queryByText('Great!')).not.toBeOnTheScreen(), { timeout: 10_000 });
});

test('a refusal keeps the product guide; once it is put off only the banner is left', async () => {
  const { company } = await mount(card, { as: 'contractor' });
  await screen.findByText('Update Your Profile');
  await press('Update Your Profile');
  // Finishing the first three steps on the server leaves the product guide as the next one.
  for (const step of employeeStepsOf(company.db, person(company.db, 'contractor')).slice(0, 3))
    company.db.EmployeeGetStartedStep.update(step, { state: 'FINISHED' });
  await back();
  await screen.findByText('Maybe later');
  expect(screen.queryByText('Update Your Profile')).not.toBeOnTheScreen();

  // The first press is refused and shows an error, and the button has to stay for a second try.
  // That one gets through and removes the guide, while the note on the desktop version remains.
  company.faults.add({ operation: 'FinishEmployeeGetStartedStepMutation', kind: 'refuse' });
  await press('Maybe later');
  await screen.findByText('Error');
  await press('Maybe later');
  await waitFor(() => expect(screen.queryByText('Maybe later')).not.toBeOnTheScreen());
  expect(screen.getByText(/desktop version/)).toBeOnTheScreen();
});

/**
 * Minutes count from now, so a negative number is a shift that has already begun.
 */
type Plan = [state: Shift['state'], startsInMinutes: number];

// The columns are the shifts, whether unscheduled ones are allowed, what opens and the message.
// What opens is a shift's state, a route's name or undefined for staying put; no message means
// none may be shown. In the first case the confirmed shift 50 minutes ahead wins over the
// unconfirmed one that began 10 minutes ago. An unconfirmed shift is opened for confirmation at 20
// minutes ahead, but at 40 the new timecard opens instead.
test.each<[Plan[], boolean, string | undefined, RegExp | undefined]>([
  [
    [
      ['ASSIGNED', -10],
      ['CONFIRMED', 50],
    ],
    true,
    'CONFIRMED',
    undefined,
  ],
  // Tomorrow's is confirmed already.
  [
    [
      ['ASSIGNED', -10],
      ['CONFIRMED', 1440],
    ],
    true,
    'ASSIGNED',
    /^Kindly confirm/,
  ],
  // Missed, and the next one begins.
  [
    [
      ['LATE', -235],
      ['READY', 10],
    ],
    true,
    'READY',
    undefined,
  ],
  [[['ASSIGNED', 20]], true, 'ASSIGNED', /^Kindly confirm/],
  [
    [
      ['ASSIGNED', 40],
      ['LATE', -3000],
    ],
    true,
    'NEW_TIMECARD_SCREEN',
    /unscheduled shift below$/,
  ],
  [[], false, undefined, /for today\.$/],
])('clocking in with %j, unscheduled shifts %s, opens %s', async (plans, allowed, opens, message) => {
  await mount(card, { as: 'employee' });
  // Noted before the call, as a case that opens nothing must end on this same route.
  const before = route()?.name;
  const show = jest.spyOn(FlashMessage, 'showCustomMessage').mockImplementation(() => {});
  const shifts = plans.map(([state, minutes]) => {
    // Each shift lasts 240 minutes, so the late one that began 235 minutes ago has 5 left, and the
    // one from 3000 minutes ago is long over. Using the state as the id lets the route's params
    // tell which shift was opened.
    const startTime = addMinutes(new Date(), minutes);
    return { id: state, state, startTime, endTime: addMinutes(startTime, 240) } as Shift;
  });
  await act(async () => openFirstClockIn(shifts, allowed));
  // A shift's screen is recognised by the id in its params, and a route without one by its name.
  expect((route()?.params as { id?: string } | undefined)?.id ?? route()?.name).toBe(opens ?? before);
  // If no message was shown there is no last call, so the description is undefined and equals the
  // table's undefined.
  expect(show.mock.lastCall?.[0].description).toEqual(message && expect.stringMatching(message));
});
