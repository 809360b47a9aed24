/*
 * Keeps the week state of the schedule tab in React state and provides it through
 * SchedulerWeekContext to whatever is rendered inside. It lives as long as this component is
 * mounted.
 */
import { type ReactNode, useCallback, useMemo, useState } from 'react';
import { type Week, WeekMonth } from '#/core/time/WeekMonth';
import { SchedulerWeekContext } from '#/features/team_schedule/SchedulerWeekContext';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';

/** Stands around the schedule tab's stack, and holds what its screens share. */
export function Nork__EnhancedScheduleTab({ children }: { children?: ReactNode }) {
  const [lastRefetchDataAt, setLastRefetchDataAt] = useState<Date>();
  const today = CurrentWorkspaceHooks.useWorkspaceToday();
  // The initializer runs on the first render only, so a later change of `today` doesn't move the
  // focused week.
  const [focusedWeek, setFocusedWeek] = useState(() => WeekMonth.Week.make(today));
  const [manuallyAddShiftWeeks, setManualWeeks] = useState<readonly Week[]>([]);
  // Appending through the updater form works on the latest list, so the callback needs no
  // dependencies and keeps its identity.
  const setWeekAsManuallyAddShift = useCallback(
    (week: Week) => setManualWeeks((weeks) => [...weeks, week]),
    [],
  );
  // Consumers render again whenever this object changes, so it is rebuilt only with the state
  // inside it.
  const value = useMemo(
    () => ({
      lastRefetchDataAt,
      setLastRefetchDataAt,
      focusedWeek,
      setFocusedWeek,
      manuallyAddShiftWeeks,
      setWeekAsManuallyAddShift,
    }),
    [lastRefetchDataAt, focusedWeek, manuallyAddShiftWeeks, setWeekAsManuallyAddShift],
  );
  return <SchedulerWeekContext.Provider value={value}>{children}</SchedulerWeekContext.Provider>;
}
