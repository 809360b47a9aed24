/*
 * Lists the sign-up screens to be shown with sample data, with the params, the user and the steps
 * that each one needs. Params are functions, so they are worked out only when called, and can draw
 * on the sample company.
 */
import { CompactUser } from '#/graphql/Fragments';
import type { SampleScreen } from '#server/sample/screens';

/**
 * Shared by several entries, so the founder's steps and the employee's congratulations show the
 * same person.
 */
const ownerInfo = {
  name: 'Nora Lind',
  email: 'nora@cornerbakery.example',
  phone: { countryCode: 'US', rawNumber: '2075550188' },
};
const workspaceInfo = { name: 'Corner Bakery', size: 'LESS_THAN_TEN' } as const;
const joinContext = { workspaceId: 'none', workspaceName: 'Juniper & Salt', joinCode: '000000' };

export const screens: SampleScreen[] = [
  { route: 'SIGN_UP_WELCOME_SCREEN' },
  { route: 'SIGN_UP_BUSINESS_OWNER_INFO_SCREEN' },
  { route: 'SIGN_UP_BUSINESS_WORKSPACE_INFO_SCREEN', params: () => ({ ownerInfo }) },
  { route: 'SIGN_UP_BUSINESS_WORKSPACE_INDUSTRY_SCREEN', params: () => ({ ownerInfo, workspaceInfo }) },
  {
    route: 'SIGN_UP_BUSINESS_WORKSPACE_INDUSTRY_SCREEN',
    state: 'address taken',
    // Swaps in the email of the sample owner, who has an account already. Signing up with it is
    // what brings about the "address taken" state.
    params: ({ person }) => ({
      ownerInfo: { ...ownerInfo, email: person('owner').email ?? '' },
      workspaceInfo,
    }),
    steps: ['sign_up_business_industry_screen.sign_up'],
  },
  { route: 'SIGN_UP_EMPLOYEE_JOIN_CODE_SCREEN' },
  {
    route: 'SIGN_UP_EMPLOYEE_SELECT_MISSING_INFO_USER_SCREEN',
    // Offers only members without an email, those who can still be taken over, each read in the
    // shape the route expects.
    params: ({ company, read }) => ({
      ...joinContext,
      users: company.db.User.list(({ email }) => !email).map((user) => read(CompactUser, user)),
    }),
  },
  { route: 'SIGN_UP_EMPLOYEE_NEW_ACCOUNT_SCREEN', params: () => joinContext },
  {
    route: 'SIGN_UP_EMPLOYEE_CONGRATS_SCREEN',
    params: () => ({
      name: ownerInfo.name,
      email: ownerInfo.email,
      workspaceName: 'Juniper & Salt',
      approved: false,
    }),
  },
  { route: 'SHARE_JOIN_CODE_SCREEN', as: 'owner' },
  { route: 'NEW_BUSINESS_PURPOSE_AND_PAYROLL_SCREEN', as: 'owner' },
  { route: 'NEW_BUSINESS_START_TIME_AND_REFERRER_SCREEN', as: 'owner' },
  { route: 'NEW_BUSSINESS_UPDATE_WORKSPACE_SCREEN', as: 'owner' },
];
