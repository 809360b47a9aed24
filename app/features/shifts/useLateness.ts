import { differenceInSeconds, min } from 'date-fns';
import { ClockHooks } from '#/core/time/ClockHooks';
import { Duration } from '#/core/time/Duration';
import { useAwaitedFrom } from '#/features/shifts/useAwaitedFrom';
import type { FullShift } from '#/graphql/fragments/shifts.generated';

/** How late the assignee is, "1 hour 5 minutes". Empty while they are not. */
export function useLateness(shift: FullShift): string {
  const awaited = useAwaitedFrom(shift);
  return ClockHooks.useByClock((now) => {
    if (shift.state !== 'LATE') return '';
    // A page may stay open over the end of the shift. And the phone's clock may be behind the server's, which has found the
    // person late.
    const seconds = Math.max(differenceInSeconds(min([now, shift.endTime]), awaited), 1);
    return Duration.durationToFullString(0, 0, 0, seconds, seconds < 60 ? 'ms' : 'hm');
  });
}
