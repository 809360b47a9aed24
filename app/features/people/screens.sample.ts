/*
 * Lists sample screens to open, each with a role to sign in as and, where the route needs them,
 * params built from the sample data.
 */
import { FullRole, User } from '#/graphql/Fragments';
import type { SampleScreen } from '#server/sample/screens';

export const screens: SampleScreen[] = [
  { route: 'EMPLOYEE_SCREEN', as: 'owner', params: ({ person }) => ({ employeeId: person('employee').id }) },
  {
    route: 'EMPLOYEE_SCREEN',
    as: 'manager',
    state: 'without e-mail',
    // The same route as the entry before; the state text tells the two apart.
    params: ({ person }) => ({ employeeId: person('withoutEmail').id }),
  },
  { route: 'PROFILE_SCREEN', as: 'employee', params: ({ me, read }) => ({ employee: read(User, me) }) },
  { route: 'NEW_MEMBER_SCREEN', as: 'manager' },
  { route: 'COMPANY_MANAGEMENT_ACCESS_MANAGEMENT_SCREEN', as: 'owner' },
  {
    route: 'COMPANY_MANAGEMENT_EDIT_ACCESS_ROLE_SCREEN',
    as: 'owner',
    // This role is chosen because only its rows show schedules and open the schedule picker.
    params: ({ db, read }) => ({ role: read(FullRole, db.Role.find({ code: 'SCHEDULE_MANAGER' })) }),
  },
  { route: 'CONTACTS_SELECT_SCREEN', as: 'owner' },
];
