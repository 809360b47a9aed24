import { ClockHooks } from '#/core/time/ClockHooks';
import { useAwaitedFrom } from '#/features/shifts/useAwaitedFrom';
import { openTimeCardsVariables, TimeCardsNorkQuery } from '#/features/time_clock/TimeCardsOperations';
import type { FullShift } from '#/graphql/fragments/shifts.generated';
import { stateByClock } from '#/rules/stateByClock';

/**
 * A confirmed shift opens when its time has come, also if the server can't be reached to say so. Nobody is late for what
 * they may be working on another clock.
 */
export function useCurrentState(shift: FullShift): FullShift['state'] {
  const awaited = useAwaitedFrom(shift);
  const cameAt = ClockHooks.useToday();
  const state = ClockHooks.useByClock((now) => {
    const byClock = stateByClock(shift, now, awaited);
    // Whoever was late by then, but not for the server, has worked a part of it on another clock.
    const becomesLate = byClock === 'LATE' && stateByClock(shift, cameAt, awaited) !== 'LATE';
    return shift.state === 'CONFIRMED' || (shift.state === 'READY' && becomesLate) ? byClock : shift.state;
  });
  const { items: openCards } = TimeCardsNorkQuery.use(openTimeCardsVariables(shift.assignee?.id ?? ''), {
    fetchPolicy: 'cache-only',
    skip: state !== 'LATE',
  });
  return state === 'LATE' && openCards.some((card) => card.state === 'CLOCKED_IN') ? 'READY' : state;
}
