import type { CompactUser } from '#/graphql/fragments/users.generated';
import type { WorkspaceSize } from '#/graphql/schema.generated';
import type { NoParams } from '#/navigation/api/RouteParams';
import type { RouteTable } from '#/navigation/api/RouteTable';

type OwnerInfo = { name: string; email: string; phone: { countryCode: string; rawNumber: string } };
type WorkspaceInfo = { name: string; size: WorkspaceSize };
type JoinContext = { workspaceId: string; workspaceName: string; joinCode: string };

type Params = {
  SIGN_UP_WELCOME_SCREEN: NoParams;
  SIGN_UP_BUSINESS_OWNER_INFO_SCREEN: NoParams;
  SIGN_UP_BUSINESS_WORKSPACE_INFO_SCREEN: { ownerInfo: OwnerInfo };
  SIGN_UP_BUSINESS_WORKSPACE_INDUSTRY_SCREEN: { ownerInfo: OwnerInfo; workspaceInfo: WorkspaceInfo };
  SIGN_UP_EMPLOYEE_JOIN_CODE_SCREEN: NoParams;
  SIGN_UP_EMPLOYEE_SELECT_MISSING_INFO_USER_SCREEN: JoinContext & { users: readonly CompactUser[] };
  SIGN_UP_EMPLOYEE_NEW_ACCOUNT_SCREEN: JoinContext & { selectedUser?: CompactUser };
  SIGN_UP_EMPLOYEE_CONGRATS_SCREEN: { name: string; email: string; workspaceName: string; approved: boolean };
  SHARE_JOIN_CODE_SCREEN: NoParams;
  NEW_BUSINESS_PURPOSE_AND_PAYROLL_SCREEN: NoParams;
  NEW_BUSINESS_START_TIME_AND_REFERRER_SCREEN: { purpose?: string; payroll?: string };
  NEW_BUSSINESS_UPDATE_WORKSPACE_SCREEN: NoParams;
};

declare module '#/navigation/api/RouteParams' {
  interface RouteParams extends Params {}
}

export const signUpRoutes: RouteTable<Params> = {
  SIGN_UP_WELCOME_SCREEN: {
    stacks: ['auth'],
  },
  SIGN_UP_BUSINESS_OWNER_INFO_SCREEN: {
    stacks: ['auth'],
  },
  SIGN_UP_BUSINESS_WORKSPACE_INFO_SCREEN: {
    stacks: ['auth'],
  },
  SIGN_UP_BUSINESS_WORKSPACE_INDUSTRY_SCREEN: {
    stacks: ['auth'],
  },
  SIGN_UP_EMPLOYEE_JOIN_CODE_SCREEN: {
    stacks: ['auth'],
  },
  SIGN_UP_EMPLOYEE_SELECT_MISSING_INFO_USER_SCREEN: {
    stacks: ['auth'],
  },
  SIGN_UP_EMPLOYEE_NEW_ACCOUNT_SCREEN: {
    stacks: ['auth'],
  },
  SIGN_UP_EMPLOYEE_CONGRATS_SCREEN: {
    stacks: ['auth'],
    header: 'hidden',
  },
  SHARE_JOIN_CODE_SCREEN: {
    stacks: ['main'],
  },
  NEW_BUSINESS_PURPOSE_AND_PAYROLL_SCREEN: {
    stacks: ['main'],
  },
  NEW_BUSINESS_START_TIME_AND_REFERRER_SCREEN: {
    stacks: ['main'],
  },
  NEW_BUSSINESS_UPDATE_WORKSPACE_SCREEN: {
    stacks: ['main'],
    header: 'hidden',
  },
};
