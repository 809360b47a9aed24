/*
 * Declares the routes for people, positions and access roles: which params each takes, which
 * stacks it lives in and how its header looks. The Params type feeds both the app-wide route types
 * and the table, so the two can't drift apart. A new screen needs a key in the type and an entry
 * of the same name in the table.
 */
import { Nork__EmployeeScreen } from '#/features/people/employee/Nork__EmployeeScreen';
import { Nork__UserProfileScreen } from '#/features/people/employee/Nork__UserProfileScreen';
import { Nork__ContactsSelectScreen } from '#/features/people/Nork__ContactsSelectScreen';
import { Nork__NewMemberScreen } from '#/features/people/new_member/Nork__NewMemberScreen';
import { Nork__GroupDetailsScreen } from '#/features/people/positions/details/Nork__GroupDetailsScreen';
import { Nork__EditGroupScreen } from '#/features/people/positions/form/Nork__EditGroupScreen';
import { Nork__NewGroupScreen } from '#/features/people/positions/form/Nork__NewGroupScreen';
import { Nork__GroupsScreen } from '#/features/people/positions/list/Nork__GroupsScreen';
import { Nork__AccessManagementScreen } from '#/features/people/roles/Nork__AccessManagementScreen';
import { Nork__EditAccessRoleScreen } from '#/features/people/roles/Nork__EditAccessRoleScreen';
import { Nork__PeopleSearchScreen } from '#/features/people/search/Nork__PeopleSearchScreen';
import { Nork__PeopleScreen } from '#/features/people/team/Nork__PeopleScreen';
import type { FullRole } from '#/graphql/fragments/abilities.generated';
import type { FullGroup } from '#/graphql/fragments/groups.generated';
import type { Schedule } from '#/graphql/fragments/schedules.generated';
import type { User } from '#/graphql/fragments/users.generated';
import type { NoParams } from '#/navigation/api/RouteParams';
import type { RouteTable } from '#/navigation/api/RouteTable';
import { ScreenOptions } from '#/navigation/api/ScreenOptions';

/**
 * A record in the params is what the opener had at that time. A screen that must show later
 * changes has to look for newer data itself, as the role form does.
 */
type Params = {
  PEOPLE_SCREEN: { state?: 'ACTIVE' | 'MISSING_INFO' | 'DEACTIVATED' };
  PEOPLE_SEARCH_SCREEN: NoParams;
  /**
   * The id is enough to open the page. The record is an extra for openers that already have it,
   * and transitionId decides on the fade further down.
   */
  EMPLOYEE_SCREEN: { employeeId: string; employee?: User; transitionId?: string };
  PROFILE_SCREEN: { employee: User };
  NEW_MEMBER_SCREEN: { selectedSchedule?: Schedule; updatedUser?: Pick<User, 'id' | 'name'> };
  CONTACTS_SELECT_SCREEN: { fromGetStartedSteps?: boolean };
  COMPANY_MANAGEMENT_ACCESS_MANAGEMENT_SCREEN: NoParams;
  /**
   * The full role, with its holders, since the edit screen starts from this record and not from an
   * id.
   */
  COMPANY_MANAGEMENT_EDIT_ACCESS_ROLE_SCREEN: { role: FullRole };
  COMPANY_MANAGEMENT_GROUPS_SCREEN: NoParams;
  COMPANY_MANAGEMENT_GROUP_DETAILS_SCREEN: { group: FullGroup };
  COMPANY_MANAGEMENT_NEW_GROUP_SCREEN: NoParams;
  COMPANY_MANAGEMENT_EDIT_GROUP_SCREEN: { group: FullGroup };
};

/**
 * TypeScript merges interfaces of the same name, so these routes join those that others declare.
 * That is why this is an interface: a type alias can't be added to. Through it, useRouteParams
 * knows the params by the route's name.
 */
declare module '#/navigation/api/RouteParams' {
  interface RouteParams extends Params {}
}

export const peopleRoutes: RouteTable<Params> = {
  PEOPLE_SCREEN: {
    stacks: ['everyTab'],
    // The component is wrapped in a function, so the import is read when the function is called
    // and not while this module loads. That matters when a screen's own imports lead back to the
    // routes.
    screen: () => Nork__PeopleScreen,
    title: 'workspace_screen.people',
  },
  PEOPLE_SEARCH_SCREEN: {
    stacks: ['everyTab'],
    screen: () => Nork__PeopleSearchScreen,
    header: 'hidden',
    options: ScreenOptions.fadeIn,
  },
  EMPLOYEE_SCREEN: {
    stacks: ['main', 'app'],
    // The fade needs both the main stack and a transitionId. Opened in main with one, the page
    // fades in; in the app stack, or without an id, the options stay empty and the usual
    // transition applies.
    screen: () => Nork__EmployeeScreen,
    keyParam: 'employeeId',
    header: 'hidden',
    // The photo travels from the list to the page, which appears around it.
    options: ({ transitionId }, stack) => (stack === 'main' && transitionId ? ScreenOptions.fadeIn : {}),
  },
  PROFILE_SCREEN: {
    stacks: ['userMenu'],
    // Here the key param names the whole record, which this route requires, whereas the employee
    // page above uses a plain id.
    screen: () => Nork__UserProfileScreen,
    keyParam: 'employee',
    header: 'hidden',
  },
  NEW_MEMBER_SCREEN: {
    stacks: ['app'],
    screen: () => Nork__NewMemberScreen,
    title: 'new_user_screen.title',
    ground: 'systemGroupedBackground',
  },
  CONTACTS_SELECT_SCREEN: {
    stacks: ['app'],
    screen: () => Nork__ContactsSelectScreen,
  },
  COMPANY_MANAGEMENT_ACCESS_MANAGEMENT_SCREEN: {
    stacks: ['everyTab'],
    screen: () => Nork__AccessManagementScreen,
    header: 'without line',
  },
  COMPANY_MANAGEMENT_EDIT_ACCESS_ROLE_SCREEN: {
    stacks: ['main'],
    // Registered in the main stack alone, while the list of roles that leads here is in every tab.
    screen: () => Nork__EditAccessRoleScreen,
    keyParam: 'role',
    header: 'without line',
  },
  COMPANY_MANAGEMENT_GROUPS_SCREEN: {
    stacks: ['everyTab'],
    screen: () => Nork__GroupsScreen,
    header: 'without line',
  },
  COMPANY_MANAGEMENT_GROUP_DETAILS_SCREEN: {
    stacks: ['main'],
    // Details are in the main stack, but the two forms for a position, new and edit, are in the
    // app stack.
    screen: () => Nork__GroupDetailsScreen,
    keyParam: 'group',
  },
  COMPANY_MANAGEMENT_NEW_GROUP_SCREEN: {
    stacks: ['app'],
    screen: () => Nork__NewGroupScreen,
    title: 'company_management_new_group_screen.title',
  },
  COMPANY_MANAGEMENT_EDIT_GROUP_SCREEN: {
    stacks: ['app'],
    screen: () => Nork__EditGroupScreen,
    keyParam: 'group',
    title: 'company_management_edit_group_screen.title',
  },
};
