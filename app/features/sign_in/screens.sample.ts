/*
 * Lists the sign-in screens in the states in which they can be shown as samples. An entry names a
 * route and, where the state needs it, a label, parameters, or steps to take first.
 */
import { Workspace } from '#/graphql/Fragments';
import type { SampleScreen } from '#server/sample/screens';

export const screens: SampleScreen[] = [
  { route: 'WELCOME_SCREEN' },
  { route: 'SIGN_IN_SCREEN' },
  { route: 'SIGN_IN_SCREEN', state: 'phone', params: () => ({ method: 'phone_number' }) },
  {
    route: 'SIGN_IN_SCREEN',
    state: 'code sent',
    steps: [{ type: 'emma@juniperandsalt.example', into: 'email' }, 'next'],
    leadsTo: 'SIGN_IN_VERIFICATION_SCREEN',
  },
  {
    route: 'SELECT_WORKSPACE_SCREEN',
    // Computed from the company passed in, so the choices match whatever workspaces its database
    // holds.
    params: ({ company, read }) => ({
      workspaces: company.db.Workspace.list().map((workspace) => read(Workspace, workspace)),
    }),
  },
  { route: 'SELECT_WORKSPACE_SCREEN', state: 'none', params: () => ({ workspaces: [] }) },
  { route: 'NOT_INVITED_SCREEN', params: () => ({ authMethod: 'EMAIL', authValue: 'nobody@mail.example' }) },
  { route: 'ALREADY_JOINED_SCREEN', params: ({ person }) => ({ email: person('employee').email ?? '' }) },
];
