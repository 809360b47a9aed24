import type { SampleScreen } from '#server/sample/screens';

export const screens: SampleScreen[] = [
  { route: 'USER_MENU_SCREEN', as: 'employee' },
  { route: 'USER_MENU_SCREEN', as: 'owner', state: 'signing out', steps: ['logout'] },
  { route: 'LANGUAGE_SCREEN', as: 'employee' },
  { route: 'DARKMODE_SCREEN', as: 'employee' },
  { route: 'ABOUT_SCREEN', as: 'employee' },
];
