/*
 * Lists sample screens for the leave lists, the filter and the details, with the person who opens
 * each and the steps to take there. Helpers empty the database or find a request in a given state
 * when a sample needs it.
 */
import type { LeaveRequest } from '#server/rules/leave';
import type { SampleScreen } from '#server/sample/screens';

/**
 * Removes everybody's requests, so it serves the team's list and one's own alike.
 */
const withoutLeave: SampleScreen['prepare'] = ({ db }) => {
  for (const leave of db.LeaveRequest.list()) db.LeaveRequest.remove(leave);
};

/** The employee's request in this state. */
const requestIn =
  (state: LeaveRequest['state']): Extract<SampleScreen, { route: 'LEAVE_DETAILS_SCREEN' }>['params'] =>
  ({ db, person, idOf }) => ({
    id: idOf(db.LeaveRequest.find({ employeeId: person('employee').id, state })),
  });

/**
 * Entries with the same route and person are told apart by state, so another one for the same pair
 * needs a state of its own.
 */
export const screens: SampleScreen[] = [
  { route: 'LEAVES_SCREEN', as: 'owner' },
  {
    route: 'LEAVES_SCREEN',
    as: 'owner',
    state: 'filtered',
    steps: ['all', 'filter', 'approved', 'processed', 'apply'],
  },
  { route: 'LEAVES_SCREEN', as: 'manager', state: 'empty', prepare: withoutLeave },
  { route: 'LEAVES_FILTER_SCREEN', as: 'owner', params: () => ({ filterType: 'pending' }) },
  { route: 'MY_LEAVES_SCREEN', as: 'employee', params: () => ({ tabIndex: 1 }) },
  { route: 'MY_LEAVES_SCREEN', as: 'employee', state: 'empty', prepare: withoutLeave },
  { route: 'MY_LEAVES_SCREEN', as: 'employee', state: 'all filter', steps: ['all', 'filter'] },
  { route: 'LEAVE_DETAILS_SCREEN', as: 'manager', params: requestIn('SUBMITTED'), steps: ['total'] },
  { route: 'LEAVE_DETAILS_SCREEN', as: 'employee', state: 'rejected', params: requestIn('REJECTED') },
  {
    route: 'LEAVE_DETAILS_SCREEN',
    as: 'employee',
    state: 'menu open',
    params: requestIn('DRAFT'),
    steps: ['accessibility.more_options'],
  },
];
