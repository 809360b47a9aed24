/*
 * Plays the scheduler's tours and the empty week's explanation as a manager would, from the first
 * card to the last button. Each test mounts one component, goes through its texts with read, and
 * then checks what is left behind: the step in the store, the children on the screen or the route
 * navigated to. The order of the read calls is itself under test, since a text that doesn't come
 * up fails the test there.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { Nork__ShiftsScheduleScreen_AWeekView_AvailabilityWalkthrough as AvailabilityTour } from '#/features/team_schedule/walkthrough/Nork__ShiftsScheduleScreen_AWeekView_AvailabilityWalkthrough';
import { Nork__ShiftsScheduleScreen_AWeekView_NoShifts as NoShifts } from '#/features/team_schedule/walkthrough/Nork__ShiftsScheduleScreen_AWeekView_NoShifts';
import { Nork__ShiftsScheduleScreen_AWeekView_Walkthrough as SchedulerTour } from '#/features/team_schedule/walkthrough/Nork__ShiftsScheduleScreen_AWeekView_Walkthrough';
import type { User } from '#/graphql/fragments/users.generated';
import { navigate } from '#/navigation/api/navigate';
import { emptyWeek } from '#/testing/emptyWeek';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';

/**
 * Months count from zero, so this is Monday 7 June 2021, at local midnight.
 */
const week = new Date(2021, 5, 7);
/**
 * Longer than the library's default wait, because a tour paced by useTour pauses 500 ms before its
 * welcome card and before each tooltip.
 */
const patience = { timeout: 10_000 };
const tours = () => AppStoreSetup.getAppState().walkthrough.schedulerWalkthrough;
/**
 * One user per character: 'ABCDE' gives five, whose ids and names are single letters. The cast
 * stands in for the fields left out.
 */
const people = (names: string) =>
  [...names].map((name) => ({ id: name, name, avatarUrl: null, dataState: 'COMPLETE' }) as User);

/**
 * Waits for the text before pressing, because several tooltips share the button 'Next' and a press
 * must not land on the previous one.
 */
async function read(text: string | RegExp, button: string) {
  await screen.findByText(text, {}, patience);
  await press(button);
}

test('the tour of a schedule without members passes the step that shows a member', async () => {
  await mount(<SchedulerTour.WalkthroughContent users={[]} week={week} />, { ...emptyWeek(), as: 'manager' });
  await read(/^Norvik Scheduler/, 'Yay! Show me how it works');
  for (const title of ['Add New Shift', "View Date's Schedules", 'Add Employees']) await read(title, 'Next');
  await waitFor(() => expect(tours().schedulerWalkthroughState.currentStep).toBe('switchSchedule'), patience);
});

// The second string is taken apart by letter: for 'ABCDE' the leave is B's, the mark C's and the
// preference D's, while a lone A has to serve for all three.
test.each([
  ['A', 'AAA'],
  ['ABCDE', 'BCD'],
])(
  'with the members %s the tour of availability speaks of %s, and ends',
  async (names, [one, two, three]) => {
    const start = AppAction.SchedulerWalkthrough.SetSchedulerAvailabilityWalkthroughStep('leave');
    await mount(<AvailabilityTour.WalkthroughContent users={people(names)} week={week} />, {
      as: 'manager',
      before: [AppAction.Walkthrough.SchedulerWalkthroughAction(start)],
    });
    await read('Employee Availability', 'Ok, show me');
    await read(`${one} is on leave on this day`, 'Next');
    await read(new RegExp(`^${two} has marked`), 'Next');
    await read(new RegExp(`^${three} has a preference`), 'Got it');
    // toEqual passes over undefined properties, so a currentStep that is present but undefined
    // also counts as ended.
    await waitFor(() => expect(tours().schedulerAvailabilityWalkthroughState).toEqual({}), patience);
  },
);

test("a tour whose schedule can't be loaded makes way for the scheduler", async () => {
  const plan = emptyWeek();
  plan.company.faults.add({ operation: 'ScheduleQuery', kind: 'error', times: 9 });
  await mount(
    <SchedulerTour>
      <Text>The weeks</Text>
    </SchedulerTour>,
    { ...plan, as: 'manager' },
  );
  await screen.findByText('The weeks');
});

test('an empty week explains its two choices, and copying aims at that week', async () => {
  await mount(<NoShifts week={week} isFocused canManageShifts refetch={async () => {}} />, { as: 'manager' });
  await read(/^Add shifts manually/, 'Next');
  await read(/^Copy shifts from the previous week/, 'Got it');
  // Checked without waiting, unlike the tours above: the state has to be empty by the time the
  // press resolves.
  expect(tours().blankSchedulerWalkthroughState).toEqual({});
  await press('From previous week to this week');
  expect(navigate.ref.getCurrentRoute()).toMatchObject({
    name: 'COPY_SHIFTS_SCREEN',
    params: { toWeek: week.toISOString() },
  });
});
