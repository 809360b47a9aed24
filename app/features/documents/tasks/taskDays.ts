import { CalendarDay } from '#/core/time/CalendarDay';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';

/** A whole calendar day, which the server counts on the workspace's clock. */
export const dayFilter = (day: CalendarDay) => ({
  fromTime: CalendarDay.toWire(day).toISOString(),
  toTime: CalendarDay.toWireEnd(day).toISOString(),
});

/** Task lists belong to the workspace's days, wherever the phone is. */
export const useTodayFilter = () => dayFilter(CalendarDay.of(CurrentWorkspaceHooks.useToday()));
