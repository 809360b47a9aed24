/*
 * Declares the sign-up feature's routes: which params each one takes, which stack it belongs to,
 * which component it shows and how its header looks. One params type feeds both the app-wide route
 * typing and the table, so the two can't drift apart. Account creation and joining sit in the auth
 * stack, while the screens for a workspace that already exists sit in the main stack.
 */
import type { Person, WorkspaceInfo } from '#/core/store/SessionSlice';
import { Nork__SignUp_Business_OwnerInfoScreen } from '#/features/sign_up/founder/Nork__SignUp_Business_OwnerInfoScreen';
import { Nork__SignUp_Business_WorkspaceIndustryScreen } from '#/features/sign_up/founder/Nork__SignUp_Business_WorkspaceIndustryScreen';
import { Nork__SignUp_Business_WorkspaceInfoScreen } from '#/features/sign_up/founder/Nork__SignUp_Business_WorkspaceInfoScreen';
import { Nork__ShareJoinCodeScreen } from '#/features/sign_up/join_code/Nork__ShareJoinCodeScreen';
import { Nork__SignUp_EmployeeCongratsScreen } from '#/features/sign_up/joining/Nork__SignUp_EmployeeCongratsScreen';
import { Nork__SignUp_EmployeeJoinCodeScreen } from '#/features/sign_up/joining/Nork__SignUp_EmployeeJoinCodeScreen';
import { Nork__SignUp_EmployeeNewAccountScreen } from '#/features/sign_up/joining/Nork__SignUp_EmployeeNewAccountScreen';
import { Nork__SignUp_EmployeeSelectMissingInfoUserScreen } from '#/features/sign_up/joining/Nork__SignUp_EmployeeSelectMissingInfoUserScreen';
import { Nork__SignUp_Business_PurposeAndPayrollScreen } from '#/features/sign_up/questions/Nork__SignUp_Business_PurposeAndPayrollScreen';
import { Nork__SignUp_Business_StartTimeAndReferrerScreen } from '#/features/sign_up/questions/Nork__SignUp_Business_StartTimeAndReferrerScreen';
import { Nork__SignUp_Business_UpdateWorkpaceScreen } from '#/features/sign_up/questions/Nork__SignUp_Business_UpdateWorkpaceScreen';
import { Nork__SignUp_WelcomeScreen } from '#/features/sign_up/welcome/Nork__SignUp_WelcomeScreen';
import type { CompactUser } from '#/graphql/fragments/users.generated';
import type { NoParams } from '#/navigation/api/RouteParams';
import type { RouteTable } from '#/navigation/api/RouteTable';

/**
 * What the join steps hand on about the workspace that the code belongs to.
 */
type JoinContext = { workspaceId: string; workspaceName: string; joinCode: string };

/**
 * The source of truth for the names and params here. A route added to this type needs an entry in
 * the table below as well.
 */
type Params = {
  SIGN_UP_WELCOME_SCREEN: NoParams;
  SIGN_UP_BUSINESS_OWNER_INFO_SCREEN: NoParams;
  SIGN_UP_BUSINESS_WORKSPACE_INFO_SCREEN: { ownerInfo: Person };
  /**
   * Each founder step passes on what the earlier ones collected, so the last one holds everything
   * needed to create the account.
   */
  SIGN_UP_BUSINESS_WORKSPACE_INDUSTRY_SCREEN: { ownerInfo: Person; workspaceInfo: WorkspaceInfo };
  SIGN_UP_EMPLOYEE_JOIN_CODE_SCREEN: NoParams;
  SIGN_UP_EMPLOYEE_SELECT_MISSING_INFO_USER_SCREEN: JoinContext & { users: readonly CompactUser[] };
  /**
   * Without a selected user, the person joins as somebody new and doesn't take over a member
   * entered beforehand.
   */
  SIGN_UP_EMPLOYEE_NEW_ACCOUNT_SCREEN: JoinContext & { selectedUser?: CompactUser };
  SIGN_UP_EMPLOYEE_CONGRATS_SCREEN: { name: string; email: string; workspaceName: string; approved: boolean };
  SHARE_JOIN_CODE_SCREEN: NoParams;
  NEW_BUSINESS_PURPOSE_AND_PAYROLL_SCREEN: NoParams;
  /**
   * Both are optional because the first step may be left unanswered. Several purposes travel as
   * one string joined by commas, such as "PAYROLL,SCHEDULING".
   */
  NEW_BUSINESS_START_TIME_AND_REFERRER_SCREEN: { purpose?: string; payroll?: string };
  NEW_BUSSINESS_UPDATE_WORKSPACE_SCREEN: NoParams;
};

/**
 * Merges these routes into the shared interface, so that their names and params are known wherever
 * it is used. This works as an addition to that module only because this file has imports, which
 * make it a module itself.
 */
declare module '#/navigation/api/RouteParams' {
  interface RouteParams extends Params {}
}

export const signUpRoutes: RouteTable<Params> = {
  SIGN_UP_WELCOME_SCREEN: {
    stacks: ['auth'],
    // Wrapped in a function, so the component is looked up when asked for and not while this table
    // is being built. Screens import navigation code themselves, and such a circle of imports
    // could otherwise leave the value unset at load time.
    screen: () => Nork__SignUp_WelcomeScreen,
  },
  SIGN_UP_BUSINESS_OWNER_INFO_SCREEN: {
    stacks: ['auth'],
    screen: () => Nork__SignUp_Business_OwnerInfoScreen,
  },
  SIGN_UP_BUSINESS_WORKSPACE_INFO_SCREEN: {
    stacks: ['auth'],
    screen: () => Nork__SignUp_Business_WorkspaceInfoScreen,
  },
  SIGN_UP_BUSINESS_WORKSPACE_INDUSTRY_SCREEN: {
    stacks: ['auth'],
    screen: () => Nork__SignUp_Business_WorkspaceIndustryScreen,
  },
  SIGN_UP_EMPLOYEE_JOIN_CODE_SCREEN: {
    stacks: ['auth'],
    screen: () => Nork__SignUp_EmployeeJoinCodeScreen,
  },
  SIGN_UP_EMPLOYEE_SELECT_MISSING_INFO_USER_SCREEN: {
    stacks: ['auth'],
    screen: () => Nork__SignUp_EmployeeSelectMissingInfoUserScreen,
  },
  SIGN_UP_EMPLOYEE_NEW_ACCOUNT_SCREEN: {
    stacks: ['auth'],
    screen: () => Nork__SignUp_EmployeeNewAccountScreen,
  },
  SIGN_UP_EMPLOYEE_CONGRATS_SCREEN: {
    stacks: ['auth'],
    screen: () => Nork__SignUp_EmployeeCongratsScreen,
    header: 'hidden',
  },
  SHARE_JOIN_CODE_SCREEN: {
    stacks: ['main'],
    // From here on the screens belong to the main stack; those for the owner's questions read the
    // current workspace, which nobody has before signing in.
    screen: () => Nork__ShareJoinCodeScreen,
  },
  NEW_BUSINESS_PURPOSE_AND_PAYROLL_SCREEN: {
    stacks: ['main'],
    screen: () => Nork__SignUp_Business_PurposeAndPayrollScreen,
    header: 'without line',
  },
  NEW_BUSINESS_START_TIME_AND_REFERRER_SCREEN: {
    stacks: ['main'],
    screen: () => Nork__SignUp_Business_StartTimeAndReferrerScreen,
    header: 'without line',
  },
  NEW_BUSSINESS_UPDATE_WORKSPACE_SCREEN: {
    stacks: ['main'],
    // With the header hidden, this screen adds the top inset itself. Showing the header again
    // would leave a double gap.
    screen: () => Nork__SignUp_Business_UpdateWorkpaceScreen,
    header: 'hidden',
  },
};
