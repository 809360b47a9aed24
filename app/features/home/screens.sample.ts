/*
 * Lists the home feature's screens as samples, each pairing a route with the role that views it.
 * The filter screen adds params because its route requires a filterType, and one entry reaches its
 * state through steps.
 */
import type { SampleScreen } from '#server/sample/screens';

export const screens: SampleScreen[] = [
  { route: 'HOME_SCREEN', as: 'employee' },
  { route: 'HOME_SCREEN', as: 'employee', state: 'actions', steps: ['create'] },
  { route: 'HOME_SCREEN', as: 'owner' },
  { route: 'HOME_SCREEN', as: 'manager' },
  { route: 'HOME_SCREEN', as: 'payroll' },
  { route: 'WORKSPACE_SCREEN', as: 'owner' },
  { route: 'WORKSPACE_SCREEN', as: 'employee' },
  { route: 'COMPANY_DASHBOARD_SCREEN', as: 'owner' },
  { route: 'COMPANY_DASHBOARD_SCREEN', as: 'employee' },
  { route: 'DASHBOARD_FILTER_SCREEN', as: 'owner', params: () => ({ filterType: 'overview' }) },
  { route: 'DASHBOARD_FILTER_SCREEN', as: 'employee', params: () => ({ filterType: 'myDashboard' }) },
];
