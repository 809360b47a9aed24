/*
 * Lists sample views of the user menu's screens: a route, who is signed in, and for some a named
 * state with the steps that lead to it.
 */
import type { SampleScreen } from '#server/sample/screens';

export const screens: SampleScreen[] = [
  { route: 'USER_MENU_SCREEN', as: 'employee' },
  { route: 'USER_MENU_SCREEN', as: 'owner', state: 'signing out', steps: ['logout'] },
  { route: 'LANGUAGE_SCREEN', as: 'employee' },
  { route: 'DARKMODE_SCREEN', as: 'employee' },
  { route: 'NOTIFICATION_SETTING_SCREEN', as: 'employee' },
  { route: 'REMINDER_SETTING_SCREEN', as: 'employee' },
  { route: 'PRIVACY_SETTING_SCREEN', as: 'employee' },
  { route: 'DELETE_ACCOUNT_SCREEN', as: 'employee' },
  {
    route: 'DELETE_ACCOUNT_SCREEN',
    as: 'owner',
    state: 'confirming',
    steps: ['delete_account_screen.reasons.unused', 'submit'],
  },
  {
    route: 'EDIT_USER_PROFILE_SCREEN',
    as: 'employee',
    // The editor needs a person, so it gets the one signed in and shows their own profile.
    params: ({ me }) => ({ employeeId: me.id, employeeName: me.name }),
  },
  { route: 'ABOUT_SCREEN', as: 'employee' },
];
