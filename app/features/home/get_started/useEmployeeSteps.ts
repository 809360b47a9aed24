/*
 * Loads the getting-started steps while the account is less than fourteen days old.
 */
import { addDays } from 'date-fns';
import { ClockHooks } from '#/core/time/ClockHooks';
import { EmployeeGetStartedStepsNorkQuery } from '#/features/home/HomeOperations';
import type { QueryOptions } from '#/graphql/WatchedQuery';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';

const daysShown = 14;

/** A new employee's first steps. Older accounts don't even load them. */
export function useEmployeeSteps(options?: QueryOptions) {
  const { createdAt } = CurrentUserHooks.useCurrentUser();
  const isNew = ClockHooks.useByClock((now) => addDays(createdAt, daysShown) > now);
  // `skip` comes after the spread, so a caller's options can't turn the query on for an older
  // account.
  return EmployeeGetStartedStepsNorkQuery.use(undefined, { ...options, skip: !isNew });
}
