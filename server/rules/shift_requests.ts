/*
 * Answers the queries and mutations about offering, swapping and claiming shifts, and ends open
 * requests once their shift is begun or over. An offer or a swap runs in two steps: a receiver
 * accepts, then a manager approves, and decide checks and stores both answers. A claim skips the
 * receiver and goes to a manager, or takes effect at once where the shift needs no approval.
 * Lookups refuse what the person may not see before any state is examined. Checks on the current
 * owner have to come before handOver, because they compare the assignee with the people in the
 * trade.
 */
import { type Context, defineRules, page, refuse } from '#server/core';
import type { Row, Shift } from '#server/records';
import type { ShiftRequestFilter } from '#server/schema.generated';
import { hasId, hasState, matching, scopeOf } from './filters';
import { activeAmong, plannersOf } from './members';
import { notify } from './messages';
import { followClock, handOver, isStarted, isWaiting } from './shiftClock';
import { hoursOf } from './shiftNews';
import { findOwnShift, findShift } from './shifts';
import {
  cancelTrade,
  closeTrades,
  disappoint,
  isOffer,
  isOpen,
  removeTrade,
  requestsOf,
  type ShiftClaimRequest,
  type ShiftTrade,
  type TradeRequest,
} from './shiftTrades';

type Db = Context['db'];
const offerRequests = (db: Db, { id }: Row) => db.ShiftOfferRequest.list({ shiftOfferId: id });
const swapRequests = (db: Db, { id }: Row) => db.ShiftSwapRequest.list({ shiftSwapId: id });

/**
 * Compares other with one, not one with other, so the latest createdAt comes first.
 */
const newestFirst = (one: Row, other: Row) => other.createdAt.localeCompare(one.createdAt);
/**
 * Offers and swaps come from two tables, so they are sorted after joining. Otherwise all offers
 * would stand before the swaps.
 */
const tradesOf = (db: Db, where: (trade: ShiftTrade) => boolean): ShiftTrade[] =>
  [...db.ShiftOffer.list(where), ...db.ShiftSwap.list(where)].sort(newestFirst);

/** Somebody's lists hold what they sent or received, and what they manage. */
function listed(context: Context): (trade: ShiftTrade) => boolean {
  const { db, me } = context;
  const { manages } = scopeOf(context);
  return (trade) => {
    const shift = db.Shift.get(trade.shiftId);
    // A trade whose shift is gone is in nobody's list, not even its requester's.
    if (!shift) return false;
    return (
      trade.requesterId === me.id ||
      requestsOf(db, trade).some(({ receiverId }) => receiverId === me.id) ||
      manages(shift.scheduleId)
    );
  };
}

/** Whoever has or manages one of its shifts by now can also look up how that came about. */
function visible(context: Context): (trade: ShiftTrade) => boolean {
  const { db, me, may } = context;
  const isListed = listed(context);
  const isMine = (shiftId: string) => {
    const shift = db.Shift.get(shiftId);
    return shift && (shift.assigneeId === me.id || may.general('Shift_Manage', shift.scheduleId));
  };
  // Goes further than listed by also looking at the shifts that a swap asked for. If shift A was
  // swapped for B, whoever is assigned to B today can open that swap without having taken part in
  // it.
  return (trade) =>
    isListed(trade) ||
    [trade.shiftId, ...swapRequests(db, trade).map(({ targetShiftId }) => targetShiftId)].some(isMine);
}

const fits =
  ({ db, me }: Context) =>
  (filter: ShiftRequestFilter, trade: ShiftTrade): boolean => {
    // The criteria must all hold, but receiver and approver are looked up separately: one request
    // may match receiverIds and another approverIds. The checks for a missing filter are needed
    // because some is false for an empty list, so a trade without requests would drop out even
    // when nobody filtered by these people.
    const requests = requestsOf(db, trade);
    return (
      hasState(filter.shiftRequestStates, trade.state) &&
      hasId(filter.creatorIds, trade.requesterId) &&
      (!filter.receiverIds || requests.some(({ receiverId }) => hasId(filter.receiverIds, receiverId))) &&
      (!filter.approverIds || requests.some(({ approverId }) => hasId(filter.approverIds, approverId))) &&
      !(filter.excludeSelfCreated && trade.requesterId === me.id) &&
      hasId(filter.scheduleIds, db.Shift.get(trade.shiftId)?.scheduleId)
    );
  };

/**
 * Also serves as the check that the shift exists, and hands the row on to callers that need its
 * hours or schedule.
 */
function touchShift({ db }: Context, shiftId: string): Shift {
  const shift = db.Shift.get(shiftId);
  if (!shift) throw refuse('record_not_found', 'The shift is gone');
  db.Shift.touch(shift);
  return shift;
}

/** Whether a shift still is somebody's to give away. */
const isTradable = (context: Context, shift: Shift | undefined, ownerId: string): shift is Shift =>
  Boolean(shift && isWaiting(shift) && shift.assigneeId === ownerId && shift.endTime >= context.now());

function mustBeTradable(
  context: Context,
  trade: ShiftTrade,
  { receiverId }: TradeRequest,
  target?: Shift,
): void {
  // Each side must still own what it gives: the requester the offered shift and, in a swap, the
  // receiver the target. If emil offers a shift to erna and a manager gives it to olga meanwhile,
  // the assignee is no longer emil and the answer is refused.
  const isFree =
    isTradable(context, context.db.Shift.get(trade.shiftId), trade.requesterId) &&
    (!target || isTradable(context, target, receiverId));
  if (!isFree) throw refuse('invalid_action', 'This shift can’t change hands any more');
}

/** Tells whoever comes too late what has happened meanwhile. */
function mustBeOpen(trade: ShiftTrade, request?: TradeRequest): void {
  // The trade is looked at before the request, so its state chooses the message when both are
  // closed. A trade that is CANCELED gives "was withdrawn", an APPROVED one "was decided already".
  const closed = [trade, request].find((one) => one && !isOpen(one));
  if (!closed) return;
  const what = closed.state === 'CANCELED' ? 'was withdrawn' : 'was decided already';
  throw refuse('invalid_action', `This request ${what}`);
}

/** What a receiver or a manager answers: one request, its offer or swap, and the shift that a swap gives in return. */
interface Answered {
  request: TradeRequest;
  trade: ShiftTrade;
  /**
   * Set for swaps and left out for offers. decide, accept and approve tell the two kinds apart by
   * it.
   */
  target?: Shift;
}

function findOffer(context: Context, requestId: string): Answered {
  const request = context.db.ShiftOfferRequest.get(requestId);
  const trade = context.db.ShiftOffer.get(request?.shiftOfferId);
  // A request that is missing and one that the person may not see get the same answer.
  if (!request || !trade || !visible(context)(trade)) throw refuse('record_not_found');
  return { request, trade };
}

function findSwap(context: Context, requestId: string): Answered {
  const request = context.db.ShiftSwapRequest.get(requestId);
  const trade = context.db.ShiftSwap.get(request?.shiftSwapId);
  const target = context.db.Shift.get(request?.targetShiftId);
  // A missing target has to be refused here: without it, decide would take the swap for an offer
  // and write to the wrong tables.
  if (!request || !trade || !target || !visible(context)(trade)) throw refuse('record_not_found');
  return { request, trade, target };
}

/** Gives an answer to a request that may have it, as long as the shifts still are as they were. */
function decide(
  context: Context,
  { request, trade, target }: Answered,
  answer: 'accept' | 'approve',
  approverId?: string,
): void {
  const { db, must } = context;
  // Comes before the permission check, so that somebody who is late learns that the request is
  // closed.
  mustBeOpen(trade, request);
  must[target ? 'shiftSwapRequest' : 'shiftOfferRequest'](request, answer);
  // The last check before the writes. A refusal up to here leaves the request and its trade as
  // they were.
  mustBeTradable(context, trade, request, target);
  const state = answer === 'accept' ? 'ACCEPTED' : 'APPROVED';
  // Just the answered request changes; others of the same trade keep their state. The trade takes
  // on the same state below, so that lists can filter by it.
  db[target ? 'ShiftSwapRequest' : 'ShiftOfferRequest'].update(request.id, { state, approverId });
  db[target ? 'ShiftSwap' : 'ShiftOffer'].update(trade.id, { state });
}

/** The receiver says yes: the managers decide next. */
function accept(context: Context, answered: Answered): TradeRequest {
  const { me } = context;
  const { request, trade, target } = answered;
  // Throws when the answer isn't possible, so nobody is told of an acceptance that wasn't stored.
  decide(context, answered, 'accept');
  const shift = touchShift(context, trade.shiftId);
  notify(context, [trade.requesterId, ...plannersOf(context.db, shift.scheduleId)], {
    title: `${me.name} accepted a shift ${target ? 'swap' : 'offer'}`,
    text: hoursOf(shift),
    path: `${target ? 'shift_swaps' : 'shift_offers'}/${trade.id}`,
    by: me.id,
  });
  return request;
}

/** A manager says yes: the shift gets its new assignee. */
function approve(context: Context, answered: Answered): TradeRequest {
  const { me, must } = context;
  const { request, trade, target } = answered;
  const shift = touchShift(context, trade.shiftId);
  // The shifts of a swap may belong to different schedules, and the manager needs the right for
  // both.
  for (const { scheduleId } of target ? [shift, target] : [shift]) must.general('Shift_Manage', scheduleId);
  // Has to precede handOver: once the assignee has changed, isTradable would no longer find the
  // old owner. The trade is also APPROVED by then, so cancelTrade would leave its state alone.
  decide(context, answered, 'approve', me.id);
  handOver(context, shift, request.receiverId);
  // The second half of a swap: the requester gets the shift that the receiver gave in return.
  if (target) handOver(context, target, trade.requesterId);
  const tell = (userId: string, about: Shift) =>
    notify(context, [userId], {
      title: target ? 'Your shift swap was approved' : 'Your shift offer was approved',
      text: hoursOf(about),
      path: `shifts/${about.id}`,
      by: me.id,
    });
  // After a swap, each is led to the shift that they work now.
  tell(trade.requesterId, target ?? shift);
  tell(request.receiverId, shift);
  return request;
}

/** Takes an offer or a swap back, or away, and gives it with its shift. */
function end(
  context: Context,
  kind: 'shiftOffer' | 'shiftSwap',
  trade: ShiftTrade | undefined,
  action: 'cancel' | 'destroy',
) {
  if (!trade || !visible(context)(trade)) throw refuse('record_not_found');
  // Taking back needs an open trade, while destroying has no such condition and also removes
  // decided ones.
  if (action === 'cancel') mustBeOpen(trade);
  context.must[kind](trade, action);
  // Canceling keeps the rows and tells receivers who had accepted. Destroying deletes the rows and
  // sends nothing.
  if (action === 'cancel') cancelTrade(context, trade);
  else removeTrade(context.db, trade);
  // Built from the row in hand, since after destroying there is nothing left to look up by its id.
  return { ...trade, shift: touchShift(context, trade.shiftId) };
}

function findClaim(context: Context, id: string): { claim: ShiftClaimRequest; shift: Shift } {
  const claim = context.db.ShiftClaimRequest.get(id);
  const shift = claim && context.db.Shift.get(claim.shiftId);
  if (!claim || !shift) throw refuse('record_not_found');
  if (claim.state !== 'PENDING') throw refuse('invalid_action', 'This request was decided already');
  return { claim, shift };
}

export const shiftRequestRules = defineRules({
  /** What was asked about a shift ends once it is begun or over: nobody could answer it any more. */
  tick(context) {
    const { db, now } = context;
    // Collects shifts from three sides: those offered or swapped away, those wanted in a swap, and
    // those claimed. A shift may occur more than once, which does no harm, as a second closeTrades
    // finds nothing open.
    const asked = [
      ...[...db.ShiftOffer.list(isOpen), ...db.ShiftSwap.list(isOpen)].map(({ shiftId }) => shiftId),
      ...db.ShiftSwapRequest.list(isOpen).map(({ targetShiftId }) => targetShiftId),
      ...db.ShiftClaimRequest.list({ state: 'PENDING' }).map(({ shiftId }) => shiftId),
    ];
    // Ids without a shift drop out. The end itself is not yet past: with an end at 16:00,
    // isTradable still allows an answer at that exact moment, and the tick closes the requests
    // just after it.
    for (const shift of asked.flatMap((id) => db.Shift.get(id) ?? []))
      if (shift.endTime < now() || isStarted(context, shift)) closeTrades(context, shift.id);
  },
  types: {
    Shift: {
      // Holds trades that give this shift away. Approved swaps that asked for it are in the next
      // field.
      shiftRequests: ({ id }, context) =>
        tradesOf(context.db, (trade) => trade.shiftId === id && visible(context)(trade)),
      approvedTargetedShiftSwapRequests: ({ id }, context) =>
        context.db.ShiftSwapRequest.list({ targetShiftId: id, state: 'APPROVED' }).filter(
          ({ shiftSwapId }) => {
            const swap = context.db.ShiftSwap.get(shiftSwapId);
            return swap && visible(context)(swap);
          },
        ),
      shiftClaimRequests: ({ id }, { db }) => db.ShiftClaimRequest.list({ shiftId: id }),
    },
    ShiftRequest: {
      // Read from the table that holds the id, as the row carries no type.
      type: (trade, { db }) => (isOffer(db, trade) ? 'SHIFT_OFFER' : 'SHIFT_SWAP'),
      shiftOfferRequests: (trade, { db }) => offerRequests(db, trade),
      shiftSwapRequests: (trade, { db }) => swapRequests(db, trade),
    },
    ShiftOffer: { shiftOfferRequests: (offer, { db }) => offerRequests(db, offer) },
    ShiftSwap: { shiftSwapRequests: (swap, { db }) => swapRequests(db, swap) },
  },
  queries: {
    shiftRequests({ filter, ...paging }, context) {
      // Uses the narrower listed, so a trade that somebody can merely look up doesn't fill their
      // list. The single lookups below use visible.
      const isSeen = listed(context);
      const matches = matching(filter, fits(context));
      return page(
        tradesOf(context.db, (trade) => matches(trade) && isSeen(trade)),
        paging,
      );
    },
    shiftOffer({ id }, context) {
      const offer = context.db.ShiftOffer.get(id);
      // null stands both for an unknown id and for an offer that is out of the person's sight.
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
      const shift = findOwnShift(context, shiftId);
      must.shift(shift, 'trade');
      // Naming somebody twice still makes one request, and offering to oneself makes none.
      const receivers = activeAmong(db, [...new Set(receiverIds)]).filter(({ id }) => id !== me.id);
      // Refused before anything is stored, so no offer is left without receivers.
      if (receivers.length === 0)
        throw refuse('invalid', 'Choose somebody to offer the shift to', 'receiverIds');
      // The offer is added first because its requests carry its id.
      const offer = db.ShiftOffer.add({ shiftId, requesterId: me.id, state: 'PENDING' });
      for (const { id: receiverId } of receivers) {
        db.ShiftOfferRequest.add({ shiftOfferId: offer.id, receiverId, approverId: null, state: 'PENDING' });
      }
      const title = `${me.name} offers you a shift`;
      const path = `shift_offers/${offer.id}`;
      notify(
        context,
        receivers.map(({ id }) => id),
        { title, text: hoursOf(shift), path, email: 'emailShiftOfferRequest', by: me.id },
      );
      return touchShift(context, shiftId);
    },
    swapShift({ shiftId, targetShiftIds }, context) {
      const { db, me, must } = context;
      const shift = findOwnShift(context, shiftId);
      must.shift(shift, 'trade');
      // One target that can't be swapped refuses the whole swap. As the rows are added further
      // down, nothing half made remains.
      const targets = [...new Set(targetShiftIds)].map((id) => {
        const target = findShift(context, id);
        // An open shift has no assignee to ask. The text put in its place never equals the missing
        // assigneeId, so isTradable refuses the shift.
        const receiverId = target.assigneeId ?? '';
        if (receiverId === me.id || !isTradable(context, target, receiverId)) {
          throw refuse('invalid_action', 'One of these shifts can’t be swapped any more');
        }
        return { targetShiftId: id, receiverId };
      });
      if (targets.length === 0) throw refuse('invalid', 'Choose a shift to swap with', 'targetShiftIds');
      const swap = db.ShiftSwap.add({ shiftId, requesterId: me.id, state: 'PENDING' });
      for (const target of targets)
        db.ShiftSwapRequest.add({ shiftSwapId: swap.id, ...target, approverId: null, state: 'PENDING' });
      notify(
        context,
        targets.map(({ receiverId }) => receiverId),
        {
          title: `${me.name} would like to swap shifts`,
          text: hoursOf(shift),
          path: `shift_swaps/${swap.id}`,
          email: 'emailShiftSwapRequest',
          by: me.id,
        },
      );
      return touchShift(context, shiftId);
    },
    acceptShiftOfferRequest: ({ shiftOfferRequestId: id }, context) =>
      accept(context, findOffer(context, id)),
    acceptShiftSwapRequest: ({ shiftSwapRequestId: id }, context) => accept(context, findSwap(context, id)),
    approveShiftOfferRequest: ({ shiftOfferRequestId: id }, context) =>
      approve(context, findOffer(context, id)),
    approveShiftSwapRequest: ({ shiftSwapRequestId: id }, context) => approve(context, findSwap(context, id)),
    cancelShiftOffer: ({ shiftOfferId }, context) =>
      end(context, 'shiftOffer', context.db.ShiftOffer.get(shiftOfferId), 'cancel'),
    cancelShiftSwap: ({ shiftSwapId }, context) =>
      end(context, 'shiftSwap', context.db.ShiftSwap.get(shiftSwapId), 'cancel'),
    destroyShiftOffer: ({ shiftOfferId }, context) =>
      end(context, 'shiftOffer', context.db.ShiftOffer.get(shiftOfferId), 'destroy'),
    destroyShiftSwap: ({ shiftSwapId }, context) =>
      end(context, 'shiftSwap', context.db.ShiftSwap.get(shiftSwapId), 'destroy'),
    claimShift({ shiftId }, context) {
      const { db, me, must } = context;
      const { manages, belongsTo } = scopeOf(context);
      // Before anything else: under private scheduling a shift that somebody took is out of sight.
      const wanted = db.Shift.get(shiftId);
      // Looked up without findShift, so the check works where that would find nothing. A draft is
      // left out and goes on to the usual lookup.
      const isTaken = wanted?.assigneeId && wanted.assigneeId !== me.id && wanted.state !== 'DRAFT';
      // Just those who belong to the schedule or manage it learn that the shift is taken.
      if (isTaken && (belongsTo(wanted.scheduleId) || manages(wanted.scheduleId))) {
        throw refuse('invalid_action', 'Somebody else has taken this shift already');
      }
      const shift = findShift(context, shiftId);
      must.shift(shift, 'claim');
      if (!belongsTo(shift.scheduleId) && !manages(shift.scheduleId)) throw refuse('not_authorized');
      if (!shift.requireClaimApproval) {
        // Has to come before closeTrades, which compares claims with the stored assignee. If emil
        // and erna had both asked earlier and emil takes the shift now, his claim becomes APPROVED
        // and hers REJECTED.
        db.Shift.update(shift, { assigneeId: me.id, state: 'CONFIRMED' });
        closeTrades(context, shiftId);
        // The answer says that the shift is theirs, also where it begins right now.
        const answer = { ...shift };
        followClock(context, shift);
        return answer;
      }
      // Blocks a second claim just while the first is PENDING. After a rejection or a withdrawal
      // the person may ask again.
      if (db.ShiftClaimRequest.find({ shiftId, requesterId: me.id, state: 'PENDING' })) {
        throw refuse('invalid_action', 'You have asked for this shift already');
      }
      db.ShiftClaimRequest.add({ shiftId, requesterId: me.id, state: 'PENDING' });
      notify(context, plannersOf(db, shift.scheduleId), {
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
      // Settled before the shift changes hands, because closeTrades decides on claims that are
      // still PENDING and would otherwise meet this one too.
      db.ShiftClaimRequest.update(claim, { state: 'APPROVED' });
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
      disappoint(context, shift.id, 'asked for', [claim.requesterId]);
      return context.db.ShiftClaimRequest.update(claim, { state: 'REJECTED' });
    },
    cancelShiftClaimRequest({ shiftClaimRequestId }, context) {
      const { claim, shift } = findClaim(context, shiftClaimRequestId);
      // Not even a manager withdraws a claim for somebody else; they reject it instead.
      if (claim.requesterId !== context.me.id) throw refuse('not_authorized');
      touchShift(context, shift.id);
      return context.db.ShiftClaimRequest.update(claim, { state: 'CANCELED' });
    },
  },
});
