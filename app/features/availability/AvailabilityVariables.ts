/*
 * Builds the list query's variables for one person, widening two dates to whole months: 15 January
 * and 3 February 2031 ask for 1 January to 28 February.
 */
import { endOfMonth, startOfMonth } from 'date-fns';
import { wholeDays } from '#/core/time/wholeDays';
import type { MyAvailabilitiesQueryVariables } from '#/features/availability/AvailabilityOperations.generated';

/** One person's occurrences in whole months. */
function ofMonths(userId: string, from: Date, to: Date, first: number): MyAvailabilitiesQueryVariables {
  const bounds = wholeDays(startOfMonth(from), endOfMonth(to));
  return { filter: { ...bounds, employeeIds: [userId], original: false }, first };
}

export const AvailabilityVariables = { ofMonths };
