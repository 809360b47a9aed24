/*
 * Describes shift requests to the cache: which types share their ids, which queries and inputs
 * concern them, and how each filter of the list relates to a row's fields.
 */
import { CurrentSession } from '#/graphql/CurrentSession';
import { RecordKind } from '#/graphql/cache/RecordKind';
import type { FullShiftRequest } from '#/graphql/fragments/shifts.generated';
import type { ShiftRequestFilter } from '#/graphql/schema.generated';

/** The rows of the lists. Their pages hold an offer or a swap with the same id. */
export const shiftRequestRecords = RecordKind.make<FullShiftRequest, ShiftRequestFilter>({
  type: 'ShiftRequest',
  twins: ['ShiftOffer', 'ShiftSwap'],
  pages: ['shiftOffer', 'shiftSwap'],
  list: 'shiftRequests',
  hasNotifications: true,
  inputs: ['shiftOfferId', 'shiftOfferRequestId', 'shiftSwapId', 'shiftSwapRequestId'],
  filter: {
    shiftRequestStates: RecordKind.among('state'),
    creatorIds: RecordKind.id('requester'),
    receiverIds: RecordKind.untold('shift'),
    approverIds: RecordKind.untold('state'),
    scheduleIds: RecordKind.untold('shift'),
    excludeSelfCreated: {
      reads: ['requester'],
      // The owner is looked up on each check, so a change of session counts at once. With nobody
      // signed in, no requester matches and every row passes.
      passes: (isWanted, { requester }) => !isWanted || requester.id !== CurrentSession.getOwner()?.userId,
    },
  },
});
