import { type Context, defineRules, page, refuse } from '#server/core';
import type { Row, Shift } from '#server/records';
import type { ShiftRequestFilter } from '#server/schema.generated';
import { hasId, hasState, matching, scopeOf } from './filters';
import { activeAmong, holdersOf, managersOf } from './members';
import { notify } from './messages';
import { handOver } from './shiftClock';
import { findShift, hoursOf } from './shifts';

type State = 'ACCEPTED' | 'APPROVED' | 'CANCELED' | 'PENDING' | 'REFUSED' | 'REJECTED';

/** An offer or a swap. Both also show as a ShiftRequest, under the same id. */
export interface ShiftTrade extends Row {
  shiftId: string;
  requesterId: string;
  state: State;
}

interface TradeRequest extends Row {
  receiverId: string;
  /** The manager who decided. */
  approverId: string | null;
  state: State;
}
export interface ShiftOfferRequest extends TradeRequest {
  shiftOfferId: string;
}
export interface ShiftSwapRequest extends TradeRequest {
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

type Db = Context['db'];
const isOffer = (db: Db, trade: ShiftTrade): boolean => db.ShiftOffer.get(trade.id) !== undefined;
const offerRequests = (db: Db, { id }: Row) => db.ShiftOfferRequest.list({ shiftOfferId: id });
const swapRequests = (db: Db, { id }: Row) => db.ShiftSwapRequest.list({ shiftSwapId: id });
const requestsOf = (db: Db, trade: ShiftTrade): TradeRequest[] => [
  ...offerRequests(db, trade),
  ...swapRequests(db, trade),
];

const newestFirst = (one: Row, other: Row) => other.createdAt.localeCompare(one.createdAt);
const tradesOf = (db: Db, where: (trade: ShiftTrade) => boolean): ShiftTrade[] =>
  [...db.ShiftOffer.list(where), ...db.ShiftSwap.list(where)].sort(newestFirst);

const isOpen = ({ state }: { state: string }) => state === 'PENDING' || state === 'ACCEPTED';

/** Somebody sees what they sent or received, and what they manage. */
function visible(context: Context): (trade: ShiftTrade) => boolean {
  const { db, me } = context;
  const { manages } = scopeOf(context);
  return (trade) => {
    const shift = db.Shift.get(trade.shiftId);
    if (!shift) return false;
    return (
      trade.requesterId === me.id ||
      requestsOf(db, trade).some(({ receiverId }) => receiverId === me.id) ||
      manages(shift.scheduleId)
    );
  };
}

function fits({ db, me }: Context) {
  return (filter: ShiftRequestFilter, trade: ShiftTrade): boolean => {
    const requests = requestsOf(db, trade);
    return (
      hasState(filter.shiftRequestStates, trade.state) &&
      hasId(filter.creatorIds, trade.requesterId) &&
      (!filter.receiverIds || requests.some(({ receiverId }) => hasId(filter.receiverIds, receiverId))) &&
      (!filter.approverIds || requests.some(({ approverId }) => hasId(filter.approverIds, approverId))) &&
      (!filter.excludeSelfCreated || trade.requesterId !== me.id) &&
      hasId(filter.scheduleIds, db.Shift.get(trade.shiftId)?.scheduleId)
    );
  };
}

function touchShift({ db }: Context, shiftId: string): Shift {
  const shift = db.Shift.get(shiftId);
  if (!shift) throw refuse('record_not_found', 'The shift is gone');
  db.Shift.touch(shift);
  return shift;
}

/** Those who can approve a trade of a shift. */
const managersFor = ({ db }: Context, { scheduleId }: Shift): string[] =>
  [...holdersOf(db, 'OWNER'), ...managersOf(db, scheduleId)].map(({ id }) => id);

/** Closes whatever else is still open for a shift that changed hands. */
function closeOthers({ db }: Context, shiftId: string, kept?: ShiftTrade): void {
  const close = (request: TradeRequest, table: 'ShiftOfferRequest' | 'ShiftSwapRequest') => {
    if (isOpen(request)) db[table].update(request.id, { state: 'CANCELED' });
  };
  for (const table of ['ShiftOffer', 'ShiftSwap'] as const) {
    for (const trade of db[table].list({ shiftId })) {
      if (trade.id !== kept?.id && isOpen(trade)) db[table].update(trade, { state: 'CANCELED' });
      for (const request of offerRequests(db, trade)) close(request, 'ShiftOfferRequest');
      for (const request of swapRequests(db, trade)) close(request, 'ShiftSwapRequest');
    }
  }
  for (const claim of db.ShiftClaimRequest.list({ shiftId, state: 'PENDING' })) {
    db.ShiftClaimRequest.update(claim, { state: 'REJECTED' });
  }
}

const isTradable = (context: Context, shift: Shift): boolean =>
  ['CONFIRMED', 'READY', 'LATE'].includes(shift.state) && shift.endTime >= context.now();

function find<T extends Row>(context: Context, record: T | undefined, trade: ShiftTrade | undefined): T {
  if (!record || !trade || !visible(context)(trade)) throw refuse('record_not_found');
  return record;
}

/** The receiver says yes: the managers decide next. */
function accept(context: Context, request: ShiftOfferRequest | ShiftSwapRequest): void {
  const { db, me } = context;
  const path =
    'shiftOfferId' in request ? `shift_offers/${request.shiftOfferId}` : `shift_swaps/${request.shiftSwapId}`;
  const trade =
    'shiftOfferId' in request
      ? db.ShiftOffer.update(request.shiftOfferId, { state: 'ACCEPTED' })
      : db.ShiftSwap.update(request.shiftSwapId, { state: 'ACCEPTED' });
  const shift = touchShift(context, trade.shiftId);
  notify(context, [trade.requesterId, ...managersFor(context, shift)], {
    title: `${me.name} accepted a shift ${'shiftOfferId' in request ? 'offer' : 'swap'}`,
    text: hoursOf(shift),
    path,
    by: me.id,
  });
}

/** A manager says yes: the shift gets its new assignee. */
function approve(context: Context, trade: ShiftTrade, receiverId: string, target?: Shift): void {
  const shift = touchShift(context, trade.shiftId);
  context.must.general('Shift_Manage', shift.scheduleId);
  if (![shift, ...(target ? [target] : [])].every((each) => isTradable(context, each))) {
    throw refuse('invalid_action', 'This shift can’t change hands any more');
  }
  closeOthers(context, shift.id, trade);
  if (target) closeOthers(context, target.id);
  handOver(context, shift, receiverId);
  if (target) handOver(context, target, trade.requesterId);
  notify(context, [trade.requesterId, receiverId], {
    title: target ? 'Your shift swap was approved' : 'Your shift offer was approved',
    text: hoursOf(shift),
    path: `shifts/${shift.id}`,
    by: context.me.id,
  });
}

const withShift = (context: Context, trade: ShiftTrade) => ({
  ...trade,
  shift: touchShift(context, trade.shiftId),
});

function findClaim(context: Context, id: string): { claim: ShiftClaimRequest; shift: Shift } {
  const claim = context.db.ShiftClaimRequest.get(id);
  const shift = claim && context.db.Shift.get(claim.shiftId);
  if (!claim || !shift) throw refuse('record_not_found');
  if (claim.state !== 'PENDING') throw refuse('invalid_action', 'This request was decided already');
  return { claim, shift };
}

export const shiftRequestRules = defineRules({
  types: {
    Shift: {
      shiftRequests: ({ id }, { db }) => tradesOf(db, ({ shiftId }) => shiftId === id),
      approvedTargetedShiftSwapRequests: ({ id }, { db }) =>
        db.ShiftSwapRequest.list({ targetShiftId: id, state: 'APPROVED' }),
      shiftClaimRequests(shift, context) {
        const claims = context.db.ShiftClaimRequest.list({ shiftId: shift.id });
        // Who else would like the shift concerns only its managers.
        if (context.may.general('Shift_Manage', shift.scheduleId)) return claims;
        return claims.filter(({ requesterId }) => requesterId === context.me.id);
      },
    },
    ShiftRequest: {
      type: (trade, { db }) => (isOffer(db, trade) ? 'SHIFT_OFFER' : 'SHIFT_SWAP'),
      shiftOfferRequests: (trade, { db }) => offerRequests(db, trade),
      shiftSwapRequests: (trade, { db }) => swapRequests(db, trade),
    },
    ShiftOffer: { shiftOfferRequests: (offer, { db }) => offerRequests(db, offer) },
    ShiftSwap: { shiftSwapRequests: (swap, { db }) => swapRequests(db, swap) },
  },
  queries: {
    shiftRequests({ filter, ...paging }, context) {
      const isSeen = visible(context);
      const matches = matching(filter, fits(context));
      return page(
        tradesOf(context.db, (trade) => matches(trade) && isSeen(trade)),
        paging,
      );
    },
    shiftOffer({ id }, context) {
      const offer = context.db.ShiftOffer.get(id);
      return offer && visible(context)(offer) ? offer : null;
    },
    shiftSwap({ id }, context) {
      const swap = context.db.ShiftSwap.get(id);
      return swap && visible(context)(swap) ? swap : null;
    },
  },
  mutations: {
    offerShift({ shiftId, receiverIds }, context) {
      const { db, me, must } = context;
      const shift = findShift(context, shiftId);
      must.shift(shift, 'trade');
      const receivers = activeAmong(db, [...new Set(receiverIds)]).filter(({ id }) => id !== me.id);
      if (receivers.length === 0)
        throw refuse('invalid', 'Choose somebody to offer the shift to', 'receiverIds');
      const offer = db.ShiftOffer.add({ shiftId, requesterId: me.id, state: 'PENDING' });
      for (const { id: receiverId } of receivers) {
        db.ShiftOfferRequest.add({ shiftOfferId: offer.id, receiverId, approverId: null, state: 'PENDING' });
      }
      const title = `${me.name} offers you a shift`;
      const path = `shift_offers/${offer.id}`;
      notify(
        context,
        receivers.map(({ id }) => id),
        { title, text: hoursOf(shift), path, by: me.id },
      );
      return touchShift(context, shiftId);
    },
    swapShift({ shiftId, targetShiftIds }, context) {
      const { db, me, must } = context;
      const shift = findShift(context, shiftId);
      must.shift(shift, 'trade');
      const targets = [...new Set(targetShiftIds)].map((id) => findShift(context, id));
      if (targets.length === 0) throw refuse('invalid', 'Choose a shift to swap with', 'targetShiftIds');
      if (targets.some((target) => target.assigneeId === me.id || !isTradable(context, target))) {
        throw refuse('invalid_action', 'One of these shifts can’t be swapped any more');
      }
      const swap = db.ShiftSwap.add({ shiftId, requesterId: me.id, state: 'PENDING' });
      for (const { id: targetShiftId, assigneeId } of targets) {
        const receiverId = assigneeId ?? '';
        if (!receiverId) throw refuse('invalid_action', 'An open shift can’t be swapped');
        const request = { shiftSwapId: swap.id, targetShiftId, receiverId, approverId: null };
        db.ShiftSwapRequest.add({ ...request, state: 'PENDING' });
      }
      notify(
        context,
        targets.flatMap(({ assigneeId }) => assigneeId ?? []),
        {
          title: `${me.name} would like to swap shifts`,
          text: hoursOf(shift),
          path: `shift_swaps/${swap.id}`,
          by: me.id,
        },
      );
      return touchShift(context, shiftId);
    },
    acceptShiftOfferRequest({ shiftOfferRequestId }, context) {
      const { db, must } = context;
      const request = db.ShiftOfferRequest.get(shiftOfferRequestId);
      const found = find(context, request, db.ShiftOffer.get(request?.shiftOfferId));
      must.shiftOfferRequest(found, 'accept');
      db.ShiftOfferRequest.update(found, { state: 'ACCEPTED' });
      accept(context, found);
      return found;
    },
    acceptShiftSwapRequest({ shiftSwapRequestId }, context) {
      const { db, must } = context;
      const request = db.ShiftSwapRequest.get(shiftSwapRequestId);
      const found = find(context, request, db.ShiftSwap.get(request?.shiftSwapId));
      must.shiftSwapRequest(found, 'accept');
      db.ShiftSwapRequest.update(found, { state: 'ACCEPTED' });
      accept(context, found);
      return found;
    },
    approveShiftOfferRequest({ shiftOfferRequestId }, context) {
      const { db, me, must } = context;
      const request = db.ShiftOfferRequest.get(shiftOfferRequestId);
      const offer = db.ShiftOffer.get(request?.shiftOfferId);
      const found = find(context, request, offer);
      must.shiftOfferRequest(found, 'approve');
      db.ShiftOfferRequest.update(found, { state: 'APPROVED', approverId: me.id });
      const approved = db.ShiftOffer.update(found.shiftOfferId, { state: 'APPROVED' });
      approve(context, approved, found.receiverId);
      return found;
    },
    approveShiftSwapRequest({ shiftSwapRequestId }, context) {
      const { db, me, must } = context;
      const request = db.ShiftSwapRequest.get(shiftSwapRequestId);
      const swap = db.ShiftSwap.get(request?.shiftSwapId);
      const found = find(context, request, swap);
      must.shiftSwapRequest(found, 'approve');
      const target = db.Shift.get(found.targetShiftId);
      if (!target) throw refuse('record_not_found', 'The other shift is gone');
      db.ShiftSwapRequest.update(found, { state: 'APPROVED', approverId: me.id });
      const approved = db.ShiftSwap.update(found.shiftSwapId, { state: 'APPROVED' });
      approve(context, approved, found.receiverId, target);
      return found;
    },
    cancelShiftOffer({ shiftOfferId }, context) {
      const { db, must } = context;
      const offer = db.ShiftOffer.get(shiftOfferId);
      must.shiftOffer(find(context, offer, offer), 'cancel');
      for (const request of db.ShiftOfferRequest.list({ shiftOfferId })) {
        if (isOpen(request)) db.ShiftOfferRequest.update(request, { state: 'CANCELED' });
      }
      return withShift(context, db.ShiftOffer.update(shiftOfferId, { state: 'CANCELED' }));
    },
    cancelShiftSwap({ shiftSwapId }, context) {
      const { db, must } = context;
      const swap = db.ShiftSwap.get(shiftSwapId);
      must.shiftSwap(find(context, swap, swap), 'cancel');
      for (const request of db.ShiftSwapRequest.list({ shiftSwapId })) {
        if (isOpen(request)) db.ShiftSwapRequest.update(request, { state: 'CANCELED' });
      }
      return withShift(context, db.ShiftSwap.update(shiftSwapId, { state: 'CANCELED' }));
    },
    destroyShiftOffer({ shiftOfferId }, context) {
      const { db, must } = context;
      const offer = db.ShiftOffer.get(shiftOfferId);
      const found = find(context, offer, offer);
      must.shiftOffer(found, 'destroy');
      for (const request of db.ShiftOfferRequest.list({ shiftOfferId })) db.ShiftOfferRequest.remove(request);
      db.ShiftOffer.remove(found);
      return withShift(context, found);
    },
    destroyShiftSwap({ shiftSwapId }, context) {
      const { db, must } = context;
      const swap = db.ShiftSwap.get(shiftSwapId);
      const found = find(context, swap, swap);
      must.shiftSwap(found, 'destroy');
      for (const request of db.ShiftSwapRequest.list({ shiftSwapId })) db.ShiftSwapRequest.remove(request);
      db.ShiftSwap.remove(found);
      return withShift(context, found);
    },
    claimShift({ shiftId }, context) {
      const { db, me, must } = context;
      const shift = findShift(context, shiftId);
      must.shift(shift, 'claim');
      const { manages, belongsTo } = scopeOf(context);
      if (!belongsTo(shift.scheduleId) && !manages(shift.scheduleId)) throw refuse('not_authorized');
      if (!shift.requireClaimApproval) {
        closeOthers(context, shiftId);
        return handOver(context, shift, me.id);
      }
      if (db.ShiftClaimRequest.find({ shiftId, requesterId: me.id, state: 'PENDING' })) {
        throw refuse('invalid_action', 'You have asked for this shift already');
      }
      db.ShiftClaimRequest.add({ shiftId, requesterId: me.id, state: 'PENDING' });
      notify(context, managersFor(context, shift), {
        title: `${me.name} would like to take an open shift`,
        text: hoursOf(shift),
        path: `shifts/${shiftId}`,
        by: me.id,
      });
      return touchShift(context, shiftId);
    },
    approveShiftClaimRequest({ shiftClaimRequestId }, context) {
      const { db, must, me } = context;
      const { claim, shift } = findClaim(context, shiftClaimRequestId);
      must.general('Shift_Manage', shift.scheduleId);
      if (shift.state !== 'OPENING') throw refuse('invalid_action', 'This shift is no longer open');
      db.ShiftClaimRequest.update(claim, { state: 'APPROVED' });
      closeOthers(context, shift.id);
      handOver(context, shift, claim.requesterId);
      const path = `shifts/${shift.id}`;
      notify(context, [claim.requesterId], {
        title: 'The shift is yours',
        text: hoursOf(shift),
        path,
        by: me.id,
      });
      return claim;
    },
    rejectShiftClaimRequest({ shiftClaimRequestId }, context) {
      const { claim, shift } = findClaim(context, shiftClaimRequestId);
      context.must.general('Shift_Manage', shift.scheduleId);
      touchShift(context, shift.id);
      return context.db.ShiftClaimRequest.update(claim, { state: 'REJECTED' });
    },
    cancelShiftClaimRequest({ shiftClaimRequestId }, context) {
      const { claim, shift } = findClaim(context, shiftClaimRequestId);
      if (claim.requesterId !== context.me.id) throw refuse('not_authorized');
      touchShift(context, shift.id);
      return context.db.ShiftClaimRequest.update(claim, { state: 'CANCELED' });
    },
  },
});
