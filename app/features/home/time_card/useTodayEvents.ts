import { endOfDay, startOfDay } from 'date-fns';
import { ClockHooks } from '#/core/time/ClockHooks';
import { CalendarEventsNorkQuery } from '#/features/team_schedule/SchedulingOperations';
import { GraphQLScalars } from '#/graphql/GraphQLScalars';
import type { QueryOptions } from '#/graphql/WatchedQuery';

/** Today's holidays, closed days and notes. */
export function useTodayEvents(options?: QueryOptions) {
  const today = ClockHooks.useToday();
  const { serialize } = GraphQLScalars.ISO8601DateTime;
  const filter = { fromTime: serialize(startOfDay(today)), toTime: serialize(endOfDay(today)) };
  return CalendarEventsNorkQuery.use({ filter }, options);
}
