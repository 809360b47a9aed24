import { endOfMonth, startOfMonth } from 'date-fns';
import type { MyAvailabilitiesQueryVariables } from '#/features/availability/AvailabilityOperations.generated';
import { ScheduleDays } from '#/features/shifts/sections/ScheduleDays';

/** One person's occurrences in whole months. The bounds are calendar days, which count on each entry's own clock. */
function ofMonths(userId: string, from: Date, to: Date, first: number): MyAvailabilitiesQueryVariables {
  const bounds = ScheduleDays.boundsOf(startOfMonth(from), endOfMonth(to));
  return { filter: { ...bounds, employeeIds: [userId], original: false }, first };
}

export const AvailabilityVariables = { ofMonths };
