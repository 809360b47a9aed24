import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { readAcceptedShifts } from '#/features/time_clock/NextShiftsOperations';
import type { FullShift } from '#/graphql/fragments/shifts.generated';
import { overtime } from '#/rules/overtime';
import { nearestOpen } from '#/rules/stateByClock';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';

/**
 * Whether this shift is over, and its assignee due at another job site. Who forgot to clock out here can't prove the place
 * any more, but has to clock out before they can clock in there.
 */
export function useIsDueElsewhere(shift?: FullShift): boolean {
  const { cache } = useApolloClient();
  const { id } = CurrentUserHooks.useCurrentUser();
  const [isDue] = useState(() => {
    if (!shift || +shift.endTime > Date.now()) return false;
    const due = nearestOpen(readAcceptedShifts(cache, id).filter(overtime.isUnworked), new Date());
    return due !== undefined && due.jobSite?.id !== shift.jobSite?.id;
  });
  return isDue;
}
