/*
 * Runs the set-up screens against a sample server and checks both the route they reach and what
 * the database then holds. Each test opens one screen with the step's id as its route parameter,
 * then types, presses and answers questions. Alerts are replaced by a spy, so a question is
 * answered through the buttons it was called with, not on screen. Several tests let one request
 * fail and repeat the action, to show that nothing is made twice.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { AppAction } from '#/core/store/AppAction';
import { Nork__GetStartedStepsScreen } from '#/features/getting_started/checklist/Nork__GetStartedStepsScreen';
import { Nork__AddYourTeamScreen } from '#/features/getting_started/team/Nork__AddYourTeamScreen';
import { Nork__GetStartedSteps_AddYourTeamScreen } from '#/features/getting_started/team/Nork__GetStartedSteps_AddYourTeamScreen';
import { Nork__GetStartedSteps_ShareJoinCodeScreen } from '#/features/getting_started/team/Nork__GetStartedSteps_ShareJoinCodeScreen';
import { Nork__GetStartedSteps_AddAddressScreen } from '#/features/getting_started/workspace_details/Nork__GetStartedSteps_AddAddressScreen';
import { Nork__GetStartedSteps_AddPositionsScreen } from '#/features/getting_started/workspace_details/Nork__GetStartedSteps_AddPositionsScreen';
import { Nork__GetStartedSteps_AddWorkTimeScreen } from '#/features/getting_started/workspace_details/Nork__GetStartedSteps_AddWorkTimeScreen';
import { DateTimePicker } from '#/form/time/DateTimePicker';
import { navigate } from '#/navigation/api/navigate';
import { alert } from '#/platform/alert';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import { turnWheel } from '#/testing/turnWheel';
import type { Fault } from '#server/core/faults';
import { sampleWorkspace } from '#server/sample/workspaces';
import { createServer } from '#server/start';

type StepName = 'WORKSPACE_DETAILS' | 'ADD_YOUR_TEAM';
type Options = { step?: StepName; fault?: Fault; finished?: number };

/**
 * What it returns are mostly functions, so that each call reads the server's present state and not
 * the one from before the screen changed it. The finished steps and the fault are set before
 * mounting, so that even the screen's first query meets them.
 */
async function open(
  element: ReactElement,
  { step = 'WORKSPACE_DETAILS', fault, finished = 0 }: Options = {},
) {
  const company = createServer();
  const workspace = () => sampleWorkspace(company.db, 'catering');
  const db = () => company.in(workspace().id).db;
  const getStep = () => db().WorkspaceGetStartedStep.find({ name: step });
  // With `finished` at 1, the second step is current; with 3, the product guide is.
  for (const one of db().WorkspaceGetStartedStep.list())
    if (one.order <= finished) db().WorkspaceGetStartedStep.update(one, { state: 'FINISHED' });
  if (fault) company.faults.add(fault);
  const params = { getStartedStepId: getStep()?.id };
  // Marks the app tour as viewed, the one that the checklist screen prompts for when it mounts.
  const before = [AppAction.Session.AddViewedProductTour('app')];
  await mount(element, { as: 'justSignedUp', company, params, before });
  // Waits, because the route can change before the server has finished the step.
  const isFinished = () => waitFor(() => expect(getStep()?.state).toBe('FINISHED'));
  return { company, db, workspace, params, isFinished };
}

/**
 * Only the parameters given are compared, as toMatchObject ignores further ones. Without any, the
 * name alone decides.
 */
const reaches = (name: string, params?: object) =>
  waitFor(() => expect(navigate.ref.getCurrentRoute()).toMatchObject({ name, ...(params && { params }) }));
const type = (placeholder: string | RegExp, text: string) =>
  fireEvent.changeText(screen.getByPlaceholderText(placeholder), text);

let showAlert: jest.SpiedFunction<typeof alert.show>;
beforeEach(() => {
  // Nothing is shown, but the arguments are kept for `answer` to read.
  showAlert = jest.spyOn(alert, 'show').mockImplementation(() => {});
});
afterEach(() => jest.restoreAllMocks());

/**
 * Answers the latest alert: its second argument is the text, its third the buttons. Waiting for
 * the text matters, since the question may come only after a request.
 */
async function answer(question: RegExp, button: string) {
  await waitFor(() => expect(showAlert.mock.lastCall?.[1]).toMatch(question));
  const buttons = showAlert.mock.lastCall?.[2];
  // Cleared before the button runs. The button may raise the next question, which has to be kept,
  // while the old one must not match again.
  showAlert.mockClear();
  await act(async () => buttons?.find(({ text }) => text === button)?.onPress?.());
}

/**
 * A disabled button ignores a press, so the test waits until a running request has let go of it.
 */
async function pressWhenReady(name: string) {
  await waitFor(() => expect(screen.getByRole('button', { name })).toBeEnabled());
  await press(name);
}

describe('the checklist', () => {
  test('can be retried, and opens the current step but no later one', async () => {
    const fault = { operation: 'WorkspaceGetStartedStepsQuery', kind: 'error' } as const;
    const { params } = await open(<Nork__GetStartedStepsScreen />, {
      step: 'ADD_YOUR_TEAM',
      finished: 1,
      fault,
    });
    // The fault is used up by the first load, so the retry succeeds.
    await pressWhenReady('Retry');
    expect(await screen.findByRole('button', { name: /Assign your first shift/ })).toBeDisabled();
    expect(screen.getByRole('button', { name: /Customize your business/ })).toBeEnabled();
    await press('Add your team');
    await reaches('GET_STARTED_STEPS_STACK', { screen: 'ADD_YOUR_FIRST_MEMBERS_SCREEN', params });
  });

  test('gives way to the tabs after the product guide', async () => {
    // The guide is the last step the checklist waits for. Finishing it leaves only TRY_WEB_APP
    // open, which does not count.
    await open(<Nork__GetStartedStepsScreen />, { finished: 3 });
    await pressWhenReady('Maybe later');
    await reaches('MAIN_BOTTOM_TAB');
    expect(navigate.ref.canGoBack()).toBe(false);
  });
});

test('positions are only offered once loaded, and at least one is kept', async () => {
  const fault = { operation: 'GroupsQuery', kind: 'error' } as const;
  const { db, params } = await open(<Nork__GetStartedSteps_AddPositionsScreen />, { fault });
  await screen.findByText('Retry');
  expect(screen.queryByText('Next')).not.toBeOnTheScreen();
  await press('Retry');
  await screen.findByText('Driver');
  // Positions start out selected and a press toggles them, so pressing each one leaves none, which
  // Next refuses.
  for (const { name } of db().Group.list()) await press(name);
  await press('Next');
  await screen.findByText(/Please select at least/);

  await press('Driver');
  // Added after the screen has loaded its list. Saving must leave alone a position that the owner
  // was never shown, so Baker stays beside Driver.
  db().Group.add({ name: 'Baker', color: 'red', userIds: [], archived: false });
  await press('Next');
  await reaches('ADD_ADDRESS_SCREEN', params);
  expect(db().Group.list({ archived: false })).toMatchObject([{ name: 'Driver' }, { name: 'Baker' }]);
});

describe('the address', () => {
  // Types only part of the address and picks the suggestion. The city appears in the field once
  // the place is known, and Next must not be pressed before that.
  async function chooseAddress(number = 7) {
    await screen.findByText('Add Main Address');
    type(/Physical address/, `${number} Exchange`);
    await screen.findByText(`${number} Exchange Street`, {}, { timeout: 10_000 });
    await press(`${number} Exchange Street`);
    await screen.findByDisplayValue(/Portland/);
  }

  // In the first case the site is made but the answer is lost; in the others the site is made and
  // the schedule's update is refused. The last case also changes the address between the attempts,
  // from number 9 to number 7.
  test.each([
    { fault: { operation: 'CreateJobSiteMutation', kind: 'cut' }, first: 7 },
    { fault: { operation: 'UpdateScheduleMutation', kind: 'refuse' }, first: 7 },
    { fault: { operation: 'UpdateScheduleMutation', kind: 'refuse' }, first: 9 },
  ] as const)(
    'makes one job site when $fault.operation fails for number $first',
    async ({ fault, first }) => {
      const { company, db, params } = await open(<Nork__GetStartedSteps_AddAddressScreen />, { fault });
      // Copies a site from the sample without its id and workspace, so that the new one belongs to
      // this workspace. It stands for a site that was there before and has to keep its address.
      const { id: _, workspaceId: _other, ...site } = company.db.JobSite.list()[0]!;
      const { address } = db().JobSite.add({ ...site, name: 'Main' });
      await chooseAddress(first);
      await press('Next');
      await screen.findByText('Error');
      // The earlier site and the new one, which was made although the owner was shown an error.
      expect(db().JobSite.list()).toHaveLength(2);
      // Number 9 is already saved, so choosing 7 has to change that site, not add another. The
      // first update is made to fail too, and the press after this block completes it.
      if (first !== 7) {
        await chooseAddress();
        company.faults.add({ operation: 'UpdateJobSiteMutation', kind: 'drop' });
        await pressWhenReady('Next');
      }
      await pressWhenReady('Next');
      await reaches('ADD_WORK_TIME_SCREEN', params);
      const id = db().Schedule.find({ default: true })?.defaultJobSiteId;
      // An array must match in length as well, so this also rules out a third site. The schedule's
      // default has to be the new one.
      expect(db().JobSite.list()).toMatchObject([
        { address },
        { id, address: expect.stringMatching(/^7 Exchange/) },
      ]);
    },
  );

  test('loses its place when it is edited, and is then not saved', async () => {
    const { db } = await open(<Nork__GetStartedSteps_AddAddressScreen />);
    await chooseAddress();
    // Editing the text after choosing a suggestion discards the chosen place, so the screen asks
    // before it goes on without an address.
    type(/Physical address/, 'Somewhere else');
    await press('Next');
    await answer(/Cannot determine location/, 'Continue');
    await reaches('ADD_WORK_TIME_SCREEN');
    expect(db().JobSite.list()).toEqual([]);
  });
});

describe('the work time', () => {
  test('a night shift ends on the next day, and survives a failed request', async () => {
    const fault = { operation: 'UpdateWorkspaceSettingsMutation', kind: 'http500' } as const;
    const { workspace, isFinished } = await open(<Nork__GetStartedSteps_AddWorkTimeScreen />, { fault });
    await press('Starts');
    await turnWheel('2001-01-15 22:00');
    await press('Ends');
    // The wheel of the start goes when its row has closed.
    await waitFor(() => expect(screen.UNSAFE_getAllByType(DateTimePicker)).toHaveLength(1));
    // An end earlier in the day than the start is taken as the next day's.
    await turnWheel('2001-01-15 06:00');
    await screen.findByText(/from 10:00 PM to 06:00 AM of the next day/);
    await press('Finish');
    await screen.findByText('Error');
    await pressWhenReady('Finish');
    await reaches('MAIN_STACK');
    await isFinished();
    expect(showAlert).not.toHaveBeenCalled();
    // Offsets are minutes from the midnight that begins the shift's day: 22:00 is 22 times 60, or
    // 1320, and 06:00 on the next day is 6 times 60 plus 1440, or 1800.
    expect(workspace().settings).toMatchObject({ shiftStartTimeOffset: 1320, shiftEndTimeOffset: 1800 });
  });

  test('warns of a duration that does not fit, and refuses none at all', async () => {
    const { workspace, isFinished } = await open(<Nork__GetStartedSteps_AddWorkTimeScreen />);
    await press('Other');
    await press('Finish');
    // Nothing has been typed under Other, so it counts as 0h 0m against a shift of 8 hours.
    // Continue gets past the mismatch but not past the check for zero.
    await answer(/\(0h 0m\) does not match .* \(8h 0m\)/, 'Continue');
    await screen.findByText('Typical shift duration must be greater than 0');
    // The digits are read as hours and minutes, not as a number of minutes: 630 is 6h 30m, which
    // is saved as 390.
    fireEvent.changeText(screen.getByLabelText('Other'), '630');
    await press('Finish');
    await isFinished();
    expect(workspace().settings.typicalWorkDuration).toBe(390);
  });
});

describe('the team', () => {
  const step = 'ADD_YOUR_TEAM';

  test('a member without an address is added once, though the first answer is lost', async () => {
    const fault = { operation: 'CreateUsersMutation', kind: 'cut' } as const;
    const { company, db } = await open(<Nork__GetStartedSteps_AddYourTeamScreen />, { step, fault });
    const added = () => company.db.User.list({ firstName: 'Ada' });
    await screen.findByText('Add Your Team');
    // Blanks alone do not count as a name.
    type('Name', '  ');
    await press('Add');
    await screen.findByText('Please enter a name');
    type('Name', ' Ada van Okafor ');
    await pressWhenReady('Driver');
    await press('Add');
    // This choice returns to the form without sending anything, so the fault is still waiting when
    // Continue is chosen below.
    await answer(/Ada's email/, 'Add email now');

    await pressWhenReady('Add');
    await answer(/Ada's email/, 'Continue');
    await screen.findByText('Error');
    // The member is already on the server although an error is shown. The repeated request must
    // lead to the same single member.
    expect(added()).toHaveLength(1);
    await pressWhenReady('Add');
    await answer(/Ada's email/, 'Continue');
    await screen.findByText('Ada van Okafor was added to your team.');
    await reaches('MAIN_STACK');
    // The name is trimmed and split at its first space: "Ada" is the first name and "van Okafor"
    // the rest. No address is stored as null.
    expect(added()).toMatchObject([{ lastName: 'van Okafor', email: null }]);
    expect(db().Group.find({ name: 'Driver' })?.userIds).toContain(added()[0]?.id);
  });

  // Either way out ends the step, whether or not a member was added.
  test.each([
    ['Skip', Nork__GetStartedSteps_AddYourTeamScreen],
    ['Done', Nork__GetStartedSteps_ShareJoinCodeScreen],
  ])('%s finishes the step', async (button, Screen) => {
    const { isFinished } = await open(<Screen />, { step });
    await pressWhenReady(button);
    await reaches('MAIN_STACK');
    await isFinished();
  });

  // The pattern has one piece of text for each of the three ways, so the count tells how many of
  // them a role is offered.
  test.each([
    ['owner', 3],
    ['manager', 1],
    ['employee', 0],
  ] as const)('the %s gets %i of the ways to add members', async (as, count) => {
    await mount(<Nork__AddYourTeamScreen />, { as });
    expect(screen.queryAllByText(/email manually|phone contacts|join code/)).toHaveLength(count);
  });
});
