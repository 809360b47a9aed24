/*
 * Puts shift offers, swaps and claims on upcoming shifts that were created before. It first
 * collects the employee's own shifts and those of colleagues that the employee could take over,
 * then picks from these lists by position. Three small helpers write the records and share one
 * running age, so each new record is older than the one before. A position beyond the end of a
 * list skips that record and raises no error.
 */
import { addMinutes, defineSample } from '#server/core';
import type { Shift } from '#server/records';
import type { ShiftTrade } from '#server/rules/shiftTrades';
import { person } from './people';
import { isFree } from './shifts';
import { sampleWorkspace } from './workspaces';

type State = ShiftTrade['state'];

/** Offers, swaps and claims in all their states. */
export const requestSample = defineSample({
  create({ db: all, company, now }) {
    // Kept whole and not only as `db`, because `isFree` needs the context.
    const restaurants = company.in(sampleWorkspace(all, 'restaurants').id);
    const { db } = restaurants;
    const manager = person(db, 'manager').id;
    const employee = person(db, 'employee').id;
    const harbour = db.Schedule.find({ name: 'Harbour Street' })?.id ?? '';
    // Confirmed shifts at least a day away, soonest first, so the positions used below mean the
    // same on each run over equal data.
    const coming = db.Shift.list(
      ({ state, startTime, scheduleId }) =>
        state === 'CONFIRMED' && scheduleId === harbour && startTime > addMinutes(now(), 24 * 60),
    ).sort((one, other) => one.startTime.localeCompare(other.startTime));
    const shiftsOf = (id: string) => coming.filter(({ assigneeId }) => assigneeId === id);
    const own = shiftsOf(employee);
    // The employee can take each of them over.
    const others = coming.filter(
      (shift) => shift.assigneeId && isFree(restaurants, { ...shift, assigneeId: employee }),
    );
    // Each colleague once, in the order of their first shift in `others`; the empty array drops a
    // missing assignee.
    const colleagues = [...new Set(others.flatMap(({ assigneeId }) => assigneeId ?? []))];
    // Only a manager's decision names an approver; pending, accepted, refused and canceled trades
    // have none.
    const approverOf = (state: State) => (state === 'APPROVED' || state === 'REJECTED' ? manager : null);
    let age = 0;
    // Called once per record, so both times agree: the first record is 190 minutes old, the second
    // 380.
    const stamp = () => {
      age += 190;
      return { createdAt: addMinutes(now(), -age), updatedAt: addMinutes(now(), -age) };
    };

    // Adds one offer and a request for each receiver. Without a shift it returns before `stamp`,
    // so the age does not advance either.
    const offer = (shift: Shift | undefined, state: State, receivers: string[]) => {
      if (!shift) return;
      const trade = db.ShiftOffer.add({
        shiftId: shift.id,
        requesterId: shift.assigneeId ?? '',
        state,
        ...stamp(),
      });
      for (const [index, receiverId] of receivers.entries()) {
        // One receiver brings the offer on; the others have yet to answer.
        const isFirst = index === 0 || state !== 'ACCEPTED';
        const request = { shiftOfferId: trade.id, receiverId, approverId: approverOf(state) };
        db.ShiftOfferRequest.add({ ...request, state: isFirst ? state : 'PENDING' });
      }
    };
    // Like an offer, but each request names a shift to get in return, and its receiver is whoever
    // holds that shift.
    const swap = (shift: Shift | undefined, state: State, targets: Shift[]) => {
      if (!shift) return;
      const trade = db.ShiftSwap.add({
        shiftId: shift.id,
        requesterId: shift.assigneeId ?? '',
        state,
        ...stamp(),
      });
      for (const target of targets) {
        const request = {
          shiftSwapId: trade.id,
          targetShiftId: target.id,
          receiverId: target.assigneeId ?? '',
        };
        db.ShiftSwapRequest.add({ ...request, approverId: approverOf(state), state });
      }
    };

    // The lists may be shorter than these positions: `slice` then gives fewer receivers, possibly
    // none, and the offer still stands.
    offer(own[0], 'PENDING', colleagues.slice(0, 6));
    offer(own[1], 'REFUSED', colleagues.slice(1, 2));
    offer(others[0], 'PENDING', [employee]);
    // The employee comes first and has accepted; up to two colleagues are still pending.
    offer(others[3], 'ACCEPTED', [employee, ...colleagues.slice(4, 6)]);
    offer(others[5], 'CANCELED', colleagues.slice(6, 7));
    swap(own[2], 'REJECTED', others.slice(6, 7));
    swap(own[1], 'PENDING', others.slice(7, 9));
    // The check keeps undefined out of the targets, which `swap` would otherwise read an id from.
    if (own[3]) swap(others[10], 'ACCEPTED', [own[3]]);
    swap(others[12], 'APPROVED', others.slice(13, 14));

    const open = db.Shift.list({ state: 'OPENING', requireClaimApproval: true });
    // Needs both a shift and a requester, as either position may lie beyond its list.
    const claim = (
      shift: Shift | undefined,
      requesterId: string | undefined,
      state: 'PENDING' | 'REJECTED',
    ) => {
      if (shift && requesterId)
        db.ShiftClaimRequest.add({ shiftId: shift.id, requesterId, state, ...stamp() });
    };
    // Two claims on the same shift, so one still waits beside one that was turned down.
    claim(open[0], colleagues[2], 'PENDING');
    claim(open[0], colleagues[3], 'REJECTED');
    claim(open[1], colleagues[5], 'PENDING');
  },
});
