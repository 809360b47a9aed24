import { CalendarEventsNorkQuery } from '#/features/team_schedule/SchedulingOperations';
import type { QueryOptions } from '#/graphql/WatchedQuery';
import { useTodayFilter } from '#/session/useTodayFilter';

/** Today's holidays, closed days and notes. */
export const useTodayEvents = (options?: QueryOptions) =>
  CalendarEventsNorkQuery.use({ filter: useTodayFilter() }, options);
