/*
 * Lists sample screens for creating, editing and reassigning shifts, each with a role and, where
 * needed, a state name, parameters and steps. The edit and reassign entries get their shift id
 * from finders that `shift` builds around a condition.
 */
import { User } from '#/graphql/Fragments';
import type { Shift } from '#server/records';
import type { SampleScreen } from '#server/sample/screens';

type Data = Parameters<Extract<SampleScreen, { route: 'EDIT_SHIFT_SCREEN' }>['params']>[0];

/**
 * Takes the condition first and the sample data later, so the search runs when `params` is called.
 * `find` settles on the first match, and `!!` turns an absent `recurrenceId` into false.
 */
const shift =
  (isIt: (shift: Shift) => unknown) =>
  ({ db, idOf }: Data) => ({ id: idOf(db.Shift.find((one) => !!isIt(one))) });

const inSeries = shift(({ recurrenceId, state }) => recurrenceId && state === 'CONFIRMED');
const rejected = shift(({ state }) => state === 'REJECTED');

export const screens: SampleScreen[] = [
  { route: 'NEW_SHIFT_SCREEN', as: 'manager' },
  {
    route: 'NEW_SHIFT_SCREEN',
    as: 'manager',
    state: 'too many copies',
    steps: ['new_shift_screen.num_of_copies', { type: '12' }, 'add'],
  },
  {
    route: 'NEW_SHIFT_SCREEN',
    as: 'manager',
    state: 'two people',
    params: ({ person, read }) => ({ employee: read(User, person('employee')) }),
    steps: ['new_shift_screen.add_more_assignee'],
  },
  { route: 'EDIT_SHIFT_SCREEN', as: 'owner', params: inSeries },
  { route: 'EDIT_SHIFT_SCREEN', as: 'owner', state: 'scope', params: inSeries, steps: ['save'] },
  { route: 'EDIT_SHIFT_SCREEN', as: 'employee', state: 'no right', params: inSeries },
  { route: 'REASSIGN_SHIFT_SCREEN', as: 'owner', params: rejected },
];
