/*
 * Keeps offers, swaps and claims in step with the shifts they are about: it cancels them, sets
 * them back to waiting or deletes them, and tells the people concerned. An offer or a swap is one
 * ShiftTrade row with request rows in a table of its own kind, and the states of both have to move
 * together. closeTrades and removeTrades start from a shift and work through cancelTrade and
 * removeTrade. Who is told depends on the assignee stored at that moment, so a new assignee has to
 * be written before closeTrades runs.
 */
import type { Database, WorkspaceContext } from '#server/core';
import type { Row, Shift } from '#server/records';
import { notify } from './messages';
import { hoursOf } from './shiftNews';

type State = 'ACCEPTED' | 'APPROVED' | 'CANCELED' | 'PENDING' | 'REFUSED' | 'REJECTED';

/** An offer or a swap. Both also show as a ShiftRequest, under the same id. */
export interface ShiftTrade extends Row {
  shiftId: string;
  requesterId: string;
  state: State;
}

export interface TradeRequest extends Row {
  receiverId: string;
  /** The manager who decided. */
  approverId: string | null;
  state: State;
}
interface ShiftOfferRequest extends TradeRequest {
  shiftOfferId: string;
}
interface ShiftSwapRequest extends TradeRequest {
  shiftSwapId: string;
  targetShiftId: string;
}

export interface ShiftClaimRequest extends Row {
  shiftId: string;
  requesterId: string;
  state: 'APPROVED' | 'CANCELED' | 'PENDING' | 'REJECTED';
}

declare module '#server/records' {
  interface Tables {
    ShiftOffer: ShiftTrade;
    ShiftOfferRequest: ShiftOfferRequest;
    ShiftSwap: ShiftTrade;
    ShiftSwapRequest: ShiftSwapRequest;
    ShiftClaimRequest: ShiftClaimRequest;
  }
}

/**
 * ACCEPTED still counts as open, because a manager has yet to decide. The other four states count
 * as closed.
 */
export const isOpen = ({ state }: { state: State }) => state === 'PENDING' || state === 'ACCEPTED';

const isAccepted = ({ state }: TradeRequest) => state === 'ACCEPTED';
const receiverOf = ({ receiverId }: TradeRequest) => receiverId;

/**
 * The row doesn't say which kind it is, so the table that holds its id decides.
 */
export const isOffer = (db: Database, { id }: ShiftTrade): boolean => db.ShiftOffer.get(id) !== undefined;

/**
 * An id belongs to an offer or to a swap, so one of the lists is empty and callers needn't know
 * the kind.
 */
export const requestsOf = (db: Database, { id }: ShiftTrade): TradeRequest[] => [
  ...db.ShiftOfferRequest.list({ shiftOfferId: id }),
  ...db.ShiftSwapRequest.list({ shiftSwapId: id }),
];

const tradesOf = (db: Database, shiftId: string): ShiftTrade[] => [
  ...db.ShiftOffer.list({ shiftId }),
  ...db.ShiftSwap.list({ shiftId }),
];

const tablesOf = (db: Database, trade: ShiftTrade) =>
  isOffer(db, trade)
    ? ([db.ShiftOffer, db.ShiftOfferRequest] as const)
    : ([db.ShiftSwap, db.ShiftSwapRequest] as const);

/** Whoever agreed to take a shift, or asked for it, has kept that time free. */
export function disappoint(
  context: WorkspaceContext,
  shiftId: string,
  wish: 'accepted' | 'asked for',
  userIds: readonly string[],
): void {
  const shift = context.db.Shift.get(shiftId);
  // Without the shift there are no hours to name, so nobody is told.
  if (!shift) return;
  // Whoever has the shift now did get it. Callers can therefore pass everybody who hoped for it.
  notify(
    context,
    userIds.filter((id) => id !== shift.assigneeId),
    { title: `You didn’t get the shift that you ${wish}`, text: hoursOf(shift), path: 'shifts' },
  );
}

/** Cancels the open requests of an offer or a swap, and the offer or swap itself. */
export function cancelTrade(context: WorkspaceContext, trade: ShiftTrade): void {
  const { db } = context;
  const open = requestsOf(db, trade).filter(isOpen);
  // Picked out before the updates below, which turn ACCEPTED into CANCELED.
  disappoint(context, trade.shiftId, 'accepted', open.filter(isAccepted).map(receiverOf));
  const [trades, requests] = tablesOf(db, trade);
  for (const { id } of open) requests.update(id, { state: 'CANCELED' });
  // An APPROVED trade keeps its state, while requests of it that were left open are still
  // canceled.
  if (isOpen(trade)) trades.update(trade.id, { state: 'CANCELED' });
  db.Shift.touch(db.Shift.get(trade.shiftId));
}

/** Closes whatever is still open for a shift that changed hands. */
export function closeTrades(context: WorkspaceContext, shiftId: string): void {
  const { db } = context;
  for (const trade of tradesOf(db, shiftId)) cancelTrade(context, trade);
  for (const request of db.ShiftSwapRequest.list({ targetShiftId: shiftId }).filter(isOpen)) {
    const swap = db.ShiftSwap.get(request.shiftSwapId);
    // The receiver would have got the swap's own shift, so that one is named and not shiftId.
    if (swap && isAccepted(request)) disappoint(context, swap.shiftId, 'accepted', [request.receiverId]);
    db.ShiftSwapRequest.update(request, { state: 'CANCELED' });
    // With targets A and B, losing A cancels just that request. The swap ends when B is closed
    // too.
    if (!swap || requestsOf(db, swap).some(isOpen)) continue;
    disappoint(context, shiftId, 'asked for', [swap.requesterId]);
    cancelTrade(context, swap);
  }
  // Claims are settled by the stored assignee. If there is none, or the shift is gone, each
  // pending claim is REJECTED.
  const assigneeId = db.Shift.get(shiftId)?.assigneeId;
  const claims = db.ShiftClaimRequest.list({ shiftId, state: 'PENDING' });
  for (const claim of claims)
    db.ShiftClaimRequest.update(claim, {
      state: claim.requesterId === assigneeId ? 'APPROVED' : 'REJECTED',
    });
  disappoint(
    context,
    shiftId,
    'asked for',
    claims.map(({ requesterId }) => requesterId),
  );
}

/** Whoever has accepted a shift agreed to its hours: with new ones they are asked again. Who asked for it is told. */
export function askAgain(context: WorkspaceContext, shift: Shift): void {
  const { db } = context;
  const text = hoursOf(shift);
  for (const trade of tradesOf(db, shift.id).filter(isOpen)) {
    // Requests that are still PENDING need no reset, and their receivers get no notice here.
    const accepted = requestsOf(db, trade).filter(isAccepted);
    const [trades, requests] = tablesOf(db, trade);
    for (const { id } of accepted) requests.update(id, { state: 'PENDING' });
    trades.update(trade.id, { state: 'PENDING' });
    notify(context, accepted.map(receiverOf), {
      title: 'The shift that you accepted has new times',
      text,
      path: `${isOffer(db, trade) ? 'shift_offers' : 'shift_swaps'}/${trade.id}`,
    });
  }
  const wishes = [
    ...db.ShiftClaimRequest.list({ shiftId: shift.id, state: 'PENDING' }),
    ...db.ShiftSwapRequest.list({ targetShiftId: shift.id })
      .filter(isOpen)
      .flatMap(({ shiftSwapId }) => db.ShiftSwap.get(shiftSwapId) ?? []),
  ];
  notify(
    context,
    wishes.map(({ requesterId }) => requesterId),
    { title: 'The shift that you asked for has new times', text, path: `shifts/${shift.id}` },
  );
}

/** Settles what others still hope for from somebody who leaves, and what they asked for themselves. */
export function closeTradesWith(context: WorkspaceContext, userId: string): void {
  const { db } = context;
  for (const request of db.ShiftOfferRequest.list({ receiverId: userId }).filter(isOpen)) {
    db.ShiftOfferRequest.update(request, { state: 'CANCELED' });
    const offer = db.ShiftOffer.get(request.shiftOfferId);
    // Listed after the cancellation, so the request of the one who leaves no longer counts. If one
    // of two receivers had accepted and leaves, a PENDING request remains and the offer returns to
    // PENDING. If the other one leaves, it stays ACCEPTED.
    const hopes = db.ShiftOfferRequest.list({ shiftOfferId: request.shiftOfferId }).filter(isOpen);
    if (!offer || !isOpen(offer)) continue;
    if (hopes.length === 0) cancelTrade(context, offer);
    else if (hopes.every(({ state }) => state === 'PENDING'))
      db.ShiftOffer.update(offer, { state: 'PENDING' });
  }
  for (const claim of db.ShiftClaimRequest.list({ requesterId: userId, state: 'PENDING' }))
    db.ShiftClaimRequest.update(claim, { state: 'CANCELED' });
}

/**
 * Deletes in any state and tells nobody, which is why removeTrades closes what is open first.
 */
export function removeTrade(db: Database, { id }: ShiftTrade): void {
  for (const request of db.ShiftOfferRequest.list({ shiftOfferId: id })) db.ShiftOfferRequest.remove(request);
  for (const request of db.ShiftSwapRequest.list({ shiftSwapId: id })) db.ShiftSwapRequest.remove(request);
  db.ShiftOffer.remove(id);
  db.ShiftSwap.remove(id);
}

/** Whatever was asked about a shift goes with it. */
export function removeTrades(context: WorkspaceContext, shiftId: string): void {
  const { db } = context;
  // Has to run while the shift is still stored, since disappoint sends nothing for a missing one.
  closeTrades(context, shiftId);
  for (const trade of tradesOf(db, shiftId)) removeTrade(db, trade);
  // Swaps of other shifts stay, but lose the request that aimed at this shift.
  for (const request of db.ShiftSwapRequest.list({ targetShiftId: shiftId }))
    db.ShiftSwapRequest.remove(request);
  for (const claim of db.ShiftClaimRequest.list({ shiftId })) db.ShiftClaimRequest.remove(claim);
}
