import { Nork__ContactsSelectScreen } from '#/features/people/Nork__ContactsSelectScreen';
import type { FullRole } from '#/graphql/fragments/abilities.generated';
import type { FullGroup } from '#/graphql/fragments/groups.generated';
import type { Schedule } from '#/graphql/fragments/schedules.generated';
import type { User } from '#/graphql/fragments/users.generated';
import type { NoParams } from '#/navigation/api/RouteParams';
import type { RouteTable } from '#/navigation/api/RouteTable';
import { ScreenOptions } from '#/navigation/api/ScreenOptions';

type Params = {
  PEOPLE_SCREEN: { state?: 'ACTIVE' | 'MISSING_INFO' | 'DEACTIVATED' };
  PEOPLE_SEARCH_SCREEN: NoParams;
  EMPLOYEE_SCREEN: { employeeId: string; employee?: User; transitionId?: string };
  PROFILE_SCREEN: { employee: User };
  NEW_MEMBER_SCREEN: { selectedSchedule?: Schedule; updatedUser?: Pick<User, 'id' | 'name'> };
  CONTACTS_SELECT_SCREEN: { fromGetStartedSteps?: boolean };
  COMPANY_MANAGEMENT_EDIT_ACCESS_ROLE_SCREEN: { role: FullRole };
  COMPANY_MANAGEMENT_GROUP_DETAILS_SCREEN: { group: FullGroup };
  COMPANY_MANAGEMENT_NEW_GROUP_SCREEN: NoParams;
  COMPANY_MANAGEMENT_EDIT_GROUP_SCREEN: { group: FullGroup };
};

declare module '#/navigation/api/RouteParams' {
  interface RouteParams extends Params {}
}

export const peopleRoutes: RouteTable<Params> = {
  PEOPLE_SCREEN: {
    stacks: ['everyTab'],
    title: 'workspace_screen.people',
  },
  PEOPLE_SEARCH_SCREEN: {
    stacks: ['everyTab'],
    header: 'hidden',
    options: ScreenOptions.fadeIn,
  },
  EMPLOYEE_SCREEN: {
    stacks: ['main', 'app'],
    keyParam: 'employeeId',
    header: 'hidden',
    // The photo travels from the list to the page, which appears around it.
    options: ({ transitionId }, stack) => (stack === 'main' && transitionId ? ScreenOptions.fadeIn : {}),
  },
  PROFILE_SCREEN: {
    stacks: ['userMenu'],
    keyParam: 'employee',
    header: 'hidden',
  },
  NEW_MEMBER_SCREEN: {
    stacks: ['app'],
    title: 'new_user_screen.title',
  },
  CONTACTS_SELECT_SCREEN: {
    stacks: ['app'],
    screen: () => Nork__ContactsSelectScreen,
  },
  COMPANY_MANAGEMENT_EDIT_ACCESS_ROLE_SCREEN: {
    stacks: ['main'],
    keyParam: 'role',
    header: 'without line',
  },
  COMPANY_MANAGEMENT_GROUP_DETAILS_SCREEN: {
    stacks: ['main'],
    keyParam: 'group',
  },
  COMPANY_MANAGEMENT_NEW_GROUP_SCREEN: {
    stacks: ['app'],
    title: 'company_management_new_group_screen.title',
  },
  COMPANY_MANAGEMENT_EDIT_GROUP_SCREEN: {
    stacks: ['app'],
    keyParam: 'group',
    title: 'company_management_edit_group_screen.title',
  },
};
