/*
 * Lists the scheduler's sample screens by role and state. Entries with a `prepare` change the
 * sample database first, to reach a state that the plain data doesn't show.
 */
import type { SampleScreen } from '#server/sample/screens';

/**
 * Tours without a step don't show, so none covers the screens.
 */
export const walkthrough = {
  viewedPublishShiftsButton: true,
  schedulerWalkthrough: {
    blankSchedulerWalkthroughState: {},
    schedulerWalkthroughState: {},
    schedulerAvailabilityWalkthroughState: {},
  },
};
const scheduler = { route: 'SHIFTS_SCHEDULE_SCREEN', walkthrough } as const;

export const screens: SampleScreen[] = [
  { ...scheduler, as: 'owner' },
  { ...scheduler, as: 'shiftPlanner' },
  { ...scheduler, as: 'kioskManager' },
  {
    ...scheduler,
    as: 'manager',
    state: 'somebody has left',
    // Deactivates each of this person's memberships, not just one.
    prepare({ db, person }) {
      const { id: userId } = person('shiftPlanner');
      for (const membership of db.Membership.list({ userId }))
        db.Membership.update(membership, { state: 'DEACTIVATED' });
    },
  },
  {
    ...scheduler,
    as: 'manager',
    state: 'no schedules',
    // Roles without managed schedules are left alone.
    prepare({ db, me }) {
      for (const role of db.RolesUser.list({ userId: me.id }))
        if (role.managingSchedules) db.RolesUser.update(role, { managingSchedules: [] });
    },
  },
  {
    ...scheduler,
    as: 'owner',
    state: 'photos only',
    // Makes one schedule the sole default and moves every photo to it, all on the same day, so
    // that they meet in one week.
    prepare({ db, idOf }) {
      const scheduleId = idOf(db.Schedule.find({ name: 'Summer Terrace' }));
      for (const schedule of db.Schedule.list())
        db.Schedule.update(schedule, { default: schedule.id === scheduleId });
      for (const photo of db.SchedulePhoto.list())
        db.SchedulePhoto.update(photo, { scheduleId, from: '2026-06-09T12:00:00.000Z' });
    },
  },
  { route: 'TEAM_SHIFTS_SCREEN', as: 'employee' },
];
