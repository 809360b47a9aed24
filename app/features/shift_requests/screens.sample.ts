/*
 * Lists the sample screens of this feature: the route, the person who is signed in and, where
 * needed, parameters taken from the sample data. The helpers at the top are functions of that
 * data, so nothing is looked up until a screen's parameters are asked for. Entries with the same
 * route are told apart by `state`.
 */
import { FullShift, Shift, User } from '#/graphql/Fragments';
import type { SampleScreen } from '#server/sample/screens';

/**
 * Takes the argument type from one route's `params`, so it follows the definition of
 * `SampleScreen`.
 */
type Data = Parameters<Extract<SampleScreen, { route: 'CANNOT_WORK_SCREEN' }>['params']>[0];

/**
 * The last confirmed shift of the person signed in, or undefined if there is none.
 */
const ownShift = ({ db, me }: Data) => db.Shift.list({ assigneeId: me.id, state: 'CONFIRMED' }).at(-1);
const trading = (data: Data) => ({ shift: data.read(FullShift, ownShift(data)) });
const cannotWork = (data: Data) => ({ shiftId: data.idOf(ownShift(data)) });

/**
 * Called in two steps: the table and state are fixed in the list below, and the data comes later.
 * It finds only trades that the signed-in person has asked for.
 */
const own =
  (table: 'ShiftOffer' | 'ShiftSwap', state: 'PENDING' | 'REJECTED') =>
  ({ db, me, idOf }: Data) => ({
    id: idOf(db[table].find({ state, requesterId: me.id })),
  });
/**
 * Leaves out the requester, since a manager looks at the trades of others.
 */
const accepted =
  (table: 'ShiftOffer' | 'ShiftSwap') =>
  ({ db, idOf }: Data) => ({ id: idOf(db[table].find({ state: 'ACCEPTED' })) });

export const screens: SampleScreen[] = [
  { route: 'CANNOT_WORK_SCREEN', as: 'employee', params: cannotWork },
  {
    route: 'CANNOT_WORK_SCREEN',
    as: 'employee',
    state: 'notifying',
    params: cannotWork,
    steps: ['cannot_work_modal.notify_manager', 'next'],
  },
  { route: 'OFFER_SHIFT_SCREEN', as: 'employee', params: trading },
  {
    route: 'OFFER_SHIFT_CONFIRMATION_SCREEN',
    as: 'employee',
    params: (data) => ({
      ...trading(data),
      receivers: [data.read(User, data.person('contractor')), data.read(User, data.person('withoutEmail'))],
    }),
  },
  { route: 'SWAP_SHIFT_SCREEN', as: 'employee', params: trading },
  {
    route: 'SWAP_SHIFT_CONFIRMATION_SCREEN',
    as: 'employee',
    // Offers the target shifts of all pending swap requests in the sample data, whichever swap
    // they belong to.
    params: (data) => ({
      ...trading(data),
      targetShifts: data.db.ShiftSwapRequest.list({ state: 'PENDING' }).map(({ targetShiftId }) =>
        data.read(Shift, data.db.Shift.get(targetShiftId)),
      ),
    }),
  },
  { route: 'SHIFT_OFFER_DETAILS_SCREEN', as: 'manager', params: accepted('ShiftOffer') },
  {
    route: 'SHIFT_OFFER_DETAILS_SCREEN',
    as: 'employee',
    state: 'menu open',
    params: own('ShiftOffer', 'PENDING'),
    steps: ['accessibility.more_options'],
  },
  { route: 'SHIFT_OFFER_DETAILS_SCREEN', as: 'employee', state: 'deleted', params: () => ({ id: 'gone' }) },
  { route: 'SHIFT_SWAP_DETAILS_SCREEN', as: 'manager', params: accepted('ShiftSwap') },
  {
    route: 'SHIFT_SWAP_DETAILS_SCREEN',
    as: 'employee',
    state: 'rejected',
    params: own('ShiftSwap', 'REJECTED'),
  },
  { route: 'SHIFT_REQUESTS_SCREEN', as: 'manager' },
  { route: 'MY_SHIFT_REQUESTS_SCREEN', as: 'employee', state: 'all', steps: ['all'] },
  { route: 'MY_SHIFT_REQUESTS_SCREEN', as: 'payroll', state: 'empty' },
];
