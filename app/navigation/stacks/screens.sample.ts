/*
 * Pairs four routes with the role of employee, as entries of the server's SampleScreen type.
 */
import type { SampleScreen } from '#server/sample/screens';

export const screens: SampleScreen[] = [
  { route: 'SHIFTS_HOME_SCREEN', as: 'employee' },
  { route: 'ANNOUNCEMENTS_SCREEN', as: 'employee' },
  { route: 'ANNOUNCEMENT_DETAILS_SCREEN', as: 'employee' },
  { route: 'TIME_CLOCK_SURVEY_SCREEN', as: 'employee' },
];
