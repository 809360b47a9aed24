/*
 * Mounts the whole application for different people and checks the screen on which each begins. A
 * row of `starts` names the person, the actions that `mount` gets in `before`, and the screen
 * expected.
 */
import { screen } from '@testing-library/react-native';
import { AppAction } from '#/core/store/AppAction';
import { navigate } from '#/navigation/api/navigate';
import { AppStack } from '#/navigation/stacks/AppStack';
import { mount } from '#/testing/mount';
import type { PersonName } from '#server/sample/people';
import { createServer } from '#server/start';

/**
 * Shared by all rows, so none may change the data from which another begins.
 */
const company = createServer();

const { SchedulerWalkthrough, Session, Walkthrough } = AppAction;
const {
  EndSchedulerWalkthrough,
  EndSchedulerAvailabilityWalkthrough,
  SetSchedulerAvailabilityWalkthroughStep,
} = SchedulerWalkthrough;
/**
 * Wraps each step in the walkthrough's action, in the order given.
 */
const tours = (...steps: Parameters<typeof Walkthrough.SchedulerWalkthroughAction>[0][]) =>
  steps.map(Walkthrough.SchedulerWalkthroughAction);

const schedulerSeen = EndSchedulerWalkthrough();

type Start = { who: PersonName; before?: AppAction[]; first: string; scheduleTab?: string };

/**
 * An owner who has ended the first tour, or is in the midst of the second, still begins on the
 * schedule; a manager who has ended both begins at home.
 */
const starts: Start[] = [
  { who: 'employee', first: 'HOME_SCREEN', scheduleTab: 'My Shifts' },
  { who: 'payroll', first: 'HOME_SCREEN', scheduleTab: 'My Shifts' },
  { who: 'owner', first: 'SHIFTS_SCHEDULE_SCREEN', scheduleTab: 'Scheduler' },
  { who: 'manager', first: 'SHIFTS_SCHEDULE_SCREEN', scheduleTab: 'Scheduler' },
  { who: 'owner', before: tours(schedulerSeen), first: 'SHIFTS_SCHEDULE_SCREEN' },
  {
    who: 'owner',
    before: tours(schedulerSeen, SetSchedulerAvailabilityWalkthroughStep('unavailability')),
    first: 'SHIFTS_SCHEDULE_SCREEN',
  },
  {
    who: 'manager',
    before: tours(schedulerSeen, EndSchedulerAvailabilityWalkthrough()),
    first: 'HOME_SCREEN',
  },
  { who: 'newOwner', first: 'NEW_WORKSPACE_GET_STARTED_STEPS_SCREEN' },
  {
    who: 'newOwner',
    before: [Session.MarkPendingBusinessOnboarding()],
    first: 'NEW_BUSSINESS_CONGRATS_SCREEN',
  },
];

test.each(starts)('$who begins on $first', async ({ who, before, first, scheduleTab }) => {
  await mount(<AppStack />, { as: who, isNavigator: true, company, before });
  // This is the innermost route in focus, not the tab or stack around it.
  expect(navigate.ref.getCurrentRoute()?.name).toBe(first);
  if (scheduleTab) screen.getByRole('tab', { name: new RegExp(scheduleTab) });
});
