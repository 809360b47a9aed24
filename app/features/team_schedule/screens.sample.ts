/*
 * Lists sample states of the schedule's screens, each with a route, a role, the walkthrough state
 * and, where needed, the taps that lead to it. Entries for the scheduler spread `scheduler` first,
 * so that a tour can replace the shared `walkthrough` after it.
 */
import { walkthrough } from '#/features/team_schedule/week/screens.sample';
import type { SampleScreen } from '#server/sample/screens';

const scheduler = { route: 'SHIFTS_SCHEDULE_SCREEN', as: 'owner', walkthrough } as const;
const more = 'accessibility.more_options';

/**
 * Puts one tour at the given step and leaves the others as they are. That tour's entry is replaced
 * as a whole, so `currentStep` is all it holds.
 */
const inTour = (tour: keyof typeof walkthrough.schedulerWalkthrough, currentStep: string) => ({
  ...walkthrough,
  schedulerWalkthrough: { ...walkthrough.schedulerWalkthrough, [tour]: { currentStep } },
});

export const screens: SampleScreen[] = [
  {
    ...scheduler,
    state: 'tour',
    walkthrough: inTour('schedulerWalkthroughState', 'blankCell'),
    // A tooltip comes after a pause. The tap on its title does nothing but wait for it.
    steps: ['walkthrough.scheduler.welcome.button', 'next', 'walkthrough.scheduler.employee_cell.title'],
  },
  {
    ...scheduler,
    state: 'tour of availability',
    walkthrough: inTour('schedulerAvailabilityWalkthroughState', 'leave'),
    steps: [
      'walkthrough.scheduler_availability.welcome.button',
      'next',
      'walkthrough.scheduler_availability.unavailable.title',
    ],
  },
  {
    ...scheduler,
    state: 'empty week',
    walkthrough: inTour('blankSchedulerWalkthroughState', 'copyShifts'),
    steps: ['got_it'],
    // Writes `default` on each schedule, false as well as true, so that no earlier default stays
    // beside the chosen one.
    prepare({ db }) {
      for (const schedule of db.Schedule.list())
        db.Schedule.update(schedule, { default: schedule.name === 'Summer Terrace' });
    },
  },
  { ...scheduler, state: 'publish', steps: [{ tap: 'shifts_schedule_screen.publish_shift_desc', count: 3 }] },
  { ...scheduler, state: 'cell sheet', steps: ['OFF'] },
  { ...scheduler, state: 'menu', steps: [more] },
  { ...scheduler, state: 'upload', steps: [more, 'shifts_schedule_screen.empty.upload_photos', 'upload'] },
  { route: 'SCHEDULING_SHIFTS_FILTER_SCREEN', as: 'manager', walkthrough },
  {
    route: 'COPY_SHIFTS_SCREEN',
    as: 'manager',
    walkthrough,
    // Months count from 0, so 5 is June. The date is local midnight but is written in UTC: two
    // hours ahead of UTC, it becomes 22:00 on the 14th.
    params: () => ({ toWeek: new Date(2026, 5, 15).toISOString() }),
  },
];
