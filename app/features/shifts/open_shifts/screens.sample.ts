/*
 * Samples the open shifts screen for an employee and, in its empty state, for an owner.
 */
import type { SampleScreen } from '#server/sample/screens';

export const screens: SampleScreen[] = [
  { route: 'OPEN_SHIFTS_SCREEN', as: 'employee' },
  {
    route: 'OPEN_SHIFTS_SCREEN',
    as: 'owner',
    state: 'empty',
    params: () => ({ date: '2026-01-07T12:00:00.000Z' }),
  },
];
