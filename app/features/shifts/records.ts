/*
 * Tells the cache how shifts are listed, sorted and matched against a filter. Matching by time is
 * left to `shiftTouches`, and `affects` names the other records that a change concerns: a shift
 * without an earlier version concerns none.
 */
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { RecordKind } from '#/graphql/cache/RecordKind';
import type { Shift } from '#/graphql/fragments/shifts.generated';
import type { ShiftFilter } from '#/graphql/schema.generated';
import { shiftTouches } from '#/rules/shiftTouches';

export const shiftRecords = RecordKind.make<Shift, ShiftFilter>({
  type: 'Shift',
  pages: ['shift'],
  list: 'shifts',
  hasNotifications: true,
  inputs: ['shiftId', 'shiftClaimRequestId'],
  filter: {
    shiftStates: RecordKind.among('state'),
    userIds: RecordKind.id('assignee'),
    scheduleIds: RecordKind.id('schedule'),
    groupIds: RecordKind.id('group'),
    ...RecordKind.touching<Shift>(['startTime', 'endTime', 'timezone', 'state'], (shift, from, to) => {
      // The workspace and the current time are read at the check itself and not when the module
      // loads, so a switch of workspace counts.
      const timezone = AppStoreSetup.getAppState().session.workspace?.timezone ?? '';
      return shiftTouches(shift, from, to, { now: new Date(), timezone });
    }),
  },
  sortedBy: { field: 'startTime' },
  // Offers and swaps end when their shift changes hands.
  affects: (after, before) =>
    before && (before.assignee?.id !== after?.assignee?.id || after?.state === 'REJECTED')
      ? ['shiftRequests']
      : [],
});
