/*
 * Runs the queries behind the cards at the top of the home, answering from the cache first. Each
 * hook skips a query whose card is not due, judged by the shift id, the age of the account or the
 * workspace's step.
 */
import { addDays } from 'date-fns';
import { ClockHooks } from '#/core/time/ClockHooks';
import { daysShown } from '#/features/home/get_started/Nork__HomeScreen_EmployeeGetStartedSteps';
import {
  EmployeeGetStartedStepsNorkQuery,
  todayEventsVariables,
  WorkspaceGetStartedStepsNorkQuery,
} from '#/features/home/HomeOperations';
import { ShiftNorkQuery } from '#/features/shifts/ShiftOperations';
import { CalendarEventsNorkQuery } from '#/features/team_schedule/SchedulingOperations';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';

const fetchPolicy = 'cache-first';

function useCardsShift(shiftId: string | undefined) {
  // Without an id the query is skipped, so the fallback only satisfies the type and is not sent.
  const { loading, item } = ShiftNorkQuery.use({ id: shiftId ?? '' }, { fetchPolicy, skip: !shiftId });
  // A refetch with an item already at hand does not count as an initial load.
  return { initialLoading: loading && !item };
}

function useEmployeeCards() {
  const today = ClockHooks.useToday();
  // The comparison is strict: once `daysShown` days have fully passed by `today`, the account is
  // no longer new and its steps are not queried.
  const isNew = addDays(CurrentUserHooks.useCurrentUser().createdAt, daysShown) > today;
  return [
    EmployeeGetStartedStepsNorkQuery.use(undefined, { fetchPolicy, skip: !isNew }),
    CalendarEventsNorkQuery.use(todayEventsVariables(today), { fetchPolicy }),
  ];
}

function useProductGuide() {
  const skip = CurrentWorkspaceHooks.useWorkspaceStepName() !== 'VIEW_PRODUCT_GUIDE';
  return WorkspaceGetStartedStepsNorkQuery.use(undefined, { fetchPolicy, skip });
}

/** What the cards at the top load for themselves. A first load waits for it, or they would push the list down. */
export const TopQueries = { useCardsShift, useEmployeeCards, useProductGuide };
