/*
 * Lists samples of a person's own schedule: the employee's tab in several states, which steps lead
 * to, and the manager's separate screen.
 */
import type { SampleScreen } from '#server/sample/screens';

const tab = { route: 'SHIFTS_SCHEDULE_SCREEN', as: 'employee' } as const;

export const screens: SampleScreen[] = [
  tab,
  { ...tab, state: 'open shifts', steps: ['open_shifts_screen.title'] },
  { ...tab, state: 'menu open', steps: ['accessibility.more_options'] },
  { ...tab, state: 'filter open', steps: ['filter'] },
  { ...tab, state: 'nothing matches', steps: ['filter', 'on_break', 'rejected', 'apply'] },
  { route: 'MY_SHIFTS_SCREEN', as: 'manager' },
];
