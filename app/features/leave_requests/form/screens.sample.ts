/*
 * Lists sample screens for the new, edit and resubmit forms, each with the person who opens it.
 * Where a route needs an id, the helpers look up a stored request of the employee by its state
 * when the parameters are asked for.
 */
import type { LeaveRequest } from '#server/rules/leave';
import type { SampleScreen } from '#server/sample/screens';

type Data = Parameters<Extract<SampleScreen, { route: 'EDIT_LEAVE_SCREEN' }>['params']>[0];

const leave = ({ db, idOf, person }: Data, state: LeaveRequest['state']) => ({
  id: idOf(db.LeaveRequest.find({ employeeId: person('employee').id, state })),
});

/**
 * The manager edits the employee's submitted request, hence forCurrentUser is false.
 */
const pending = (data: Data) => ({ ...leave(data, 'SUBMITTED'), forCurrentUser: false });

export const screens: SampleScreen[] = [
  { route: 'NEW_LEAVE_SCREEN', as: 'employee', state: 'part of a day', steps: ['all_day', 'submit'] },
  { route: 'NEW_LEAVE_SCREEN', as: 'manager', params: () => ({ forCurrentUser: false }) },
  { route: 'EDIT_LEAVE_SCREEN', as: 'manager', params: pending },
  { route: 'EDIT_LEAVE_SCREEN', as: 'manager', state: 'hours', params: pending, steps: ['total'] },
  { route: 'RESUBMIT_LEAVE_SCREEN', as: 'employee', params: (data) => leave(data, 'REJECTED') },
];
