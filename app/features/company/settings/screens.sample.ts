/*
 * Lists the company settings for the owner, as opened and after a step to the rounding options.
 */
import type { SampleScreen } from '#server/sample/screens';

export const screens: SampleScreen[] = [
  { route: 'COMPANY_MANAGEMENT_SCREEN', as: 'owner' },
  {
    route: 'COMPANY_MANAGEMENT_SCREEN',
    as: 'owner',
    state: 'rounding options',
    steps: ['company_management_screen.timesheets.round_break.title'],
  },
];
