import type { SampleScreen } from '#server/sample/screens';

export const screens: SampleScreen[] = [
  { route: 'HOME_SCREEN', as: 'employee' },
  { route: 'HOME_SCREEN', as: 'employee', state: 'actions', steps: ['create'] },
  { route: 'WORKSPACE_SCREEN', as: 'owner' },
  { route: 'WORKSPACE_SCREEN', as: 'employee' },
];
