/*
 * Lists the sample states in which the employee shifts screen is opened, each with the person who
 * looks and the person looked at.
 */
import { Schedule, User } from '#/graphql/Fragments';
import type { PersonName } from '#server/sample/people';
import type { SampleScreen } from '#server/sample/screens';

type Row = Extract<SampleScreen, { route: 'EMPLOYEE_SHIFTS_SCREEN' }>;

/** With a `date` it is opened as from the scheduler. */
const row = (as: PersonName, whose: PersonName, date?: string): Row => ({
  route: 'EMPLOYEE_SHIFTS_SCREEN',
  as,
  // Records are looked up when the params are built, from the database passed in. The schedule
  // comes along only with a date, so dateless rows open unfiltered.
  params: ({ db, person, read }) => ({
    employee: read(User, person(whose)),
    date,
    schedule: date ? read(Schedule, db.Schedule.find({ name: 'Harbour Street' })) : undefined,
  }),
});

export const screens: SampleScreen[] = [
  row('manager', 'employee', '2026-06-10T12:00:00.000Z'),
  row('employee', 'inTwoWorkspaces'),
  { ...row('owner', 'withoutEmail', '2026-01-07T12:00:00.000Z'), state: 'empty' },
  { ...row('owner', 'employee'), state: 'filter open', steps: ['filter'] },
];
