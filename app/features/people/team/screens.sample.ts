/*
 * Lists sample screens by route and role, with the steps to carry out on each.
 */
import type { SampleScreen } from '#server/sample/screens';

export const screens: SampleScreen[] = [
  { route: 'PEOPLE_SCREEN', as: 'owner', steps: ['cancel'] },
  { route: 'PEOPLE_SCREEN', as: 'employee', state: 'filter', steps: ['filter'] },
  { route: 'PEOPLE_SEARCH_SCREEN', as: 'employee', steps: [{ type: 'an', into: 'search' }] },
];
