import type { Database } from '#server/core';
import type { Row } from '#server/records';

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

export const isOpen = ({ state }: { state: State }) => state === 'PENDING' || state === 'ACCEPTED';

/** Cancels the open requests of an offer or a swap, and the offer or swap itself. */
export function cancelTrade(db: Database, { id, shiftId }: ShiftTrade): void {
  for (const request of db.ShiftOfferRequest.list({ shiftOfferId: id }).filter(isOpen))
    db.ShiftOfferRequest.update(request, { state: 'CANCELED' });
  for (const request of db.ShiftSwapRequest.list({ shiftSwapId: id }).filter(isOpen))
    db.ShiftSwapRequest.update(request, { state: 'CANCELED' });
  for (const table of [db.ShiftOffer, db.ShiftSwap]) {
    const trade = table.get(id);
    if (trade && isOpen(trade)) table.update(trade, { state: 'CANCELED' });
  }
  db.Shift.touch(db.Shift.get(shiftId));
}

/** Closes whatever is still open for a shift that changed hands. */
export function closeTrades(db: Database, shiftId: string): void {
  for (const trade of [...db.ShiftOffer.list({ shiftId }), ...db.ShiftSwap.list({ shiftId })])
    cancelTrade(db, trade);
  for (const request of db.ShiftSwapRequest.list({ targetShiftId: shiftId }).filter(isOpen)) {
    db.ShiftSwapRequest.update(request, { state: 'CANCELED' });
    const swap = db.ShiftSwap.get(request.shiftSwapId);
    const hopes = db.ShiftSwapRequest.list({ shiftSwapId: request.shiftSwapId }).filter(isOpen);
    if (swap && hopes.length === 0) cancelTrade(db, swap);
  }
  for (const claim of db.ShiftClaimRequest.list({ shiftId, state: 'PENDING' }))
    db.ShiftClaimRequest.update(claim, { state: 'REJECTED' });
}

/** Settles what others still hope for from somebody who leaves, and what they asked for themselves. */
export function closeTradesWith(db: Database, userId: string): void {
  for (const request of db.ShiftOfferRequest.list({ receiverId: userId }).filter(isOpen)) {
    db.ShiftOfferRequest.update(request, { state: 'CANCELED' });
    const offer = db.ShiftOffer.get(request.shiftOfferId);
    const hopes = db.ShiftOfferRequest.list({ shiftOfferId: request.shiftOfferId }).filter(isOpen);
    if (!offer || !isOpen(offer)) continue;
    if (hopes.length === 0) cancelTrade(db, offer);
    else if (hopes.every(({ state }) => state === 'PENDING'))
      db.ShiftOffer.update(offer, { state: 'PENDING' });
  }
  for (const claim of db.ShiftClaimRequest.list({ requesterId: userId, state: 'PENDING' }))
    db.ShiftClaimRequest.update(claim, { state: 'CANCELED' });
}

export function removeTrade(db: Database, { id }: ShiftTrade): void {
  for (const request of db.ShiftOfferRequest.list({ shiftOfferId: id })) db.ShiftOfferRequest.remove(request);
  for (const request of db.ShiftSwapRequest.list({ shiftSwapId: id })) db.ShiftSwapRequest.remove(request);
  db.ShiftOffer.remove(id);
  db.ShiftSwap.remove(id);
}

/** Whatever was asked about a shift goes with it. */
export function removeTrades(db: Database, shiftId: string): void {
  closeTrades(db, shiftId);
  for (const trade of [...db.ShiftOffer.list({ shiftId }), ...db.ShiftSwap.list({ shiftId })])
    removeTrade(db, trade);
  for (const request of db.ShiftSwapRequest.list({ targetShiftId: shiftId }))
    db.ShiftSwapRequest.remove(request);
  for (const claim of db.ShiftClaimRequest.list({ shiftId })) db.ShiftClaimRequest.remove(claim);
}
