/*
 * Describes how each picker is opened with sample data: the route, the role of the person who
 * looks at it, and the inputs where it gets some.
 */
import { Schedule, User } from '#/graphql/Fragments';
import type { SampleScreen } from '#server/sample/screens';

export const screens: SampleScreen[] = [
  {
    route: 'EMPLOYEE_SELECT_SCREEN',
    as: 'owner',
    // With a value and `allowNone` together, the screen has both a present choice and a way to
    // clear it.
    params: ({ person, read }) => ({ value: read(User, person('employee')), allowNone: true }),
  },
  { route: 'EMPLOYEES_SELECT_SCREEN', as: 'manager', params: () => ({ type_: 'all' }) },
  { route: 'EMPLOYEE_WITH_SETTING_SELECT_SCREEN', as: 'manager', params: () => ({ type_: 'manager' }) },
  { route: 'LR_APPROVER_SELECT_SCREEN', as: 'employee' },
  { route: 'SCHEDULE_SELECT_SCREEN', as: 'owner' },
  { route: 'SCHEDULES_SELECT_SCREEN', as: 'manager' },
  {
    route: 'JOB_SITE_SELECT_SCREEN',
    as: 'owner',
    // The schedule is found by its name, so the sample data must hold one called exactly this.
    params: ({ db, read }) => ({ schedule: read(Schedule, db.Schedule.find({ name: 'Harbour Street' })) }),
  },
  { route: 'GROUP_SELECT_SCREEN', as: 'owner', walkthrough: { viewedCreateGroupColorButton: true } },
  { route: 'GROUPS_SELECT_SCREEN', as: 'owner', walkthrough: { viewedCreateGroupColorButton: true } },
  { route: 'LEAVE_CATEGORY_SELECT_SCREEN', as: 'employee' },
];
