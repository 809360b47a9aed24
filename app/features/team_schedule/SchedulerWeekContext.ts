import { createContext } from 'react';
import { type Week, WeekMonth } from '#/core/time/WeekMonth';

type SchedulerWeekState = {
  lastRefetchDataAt: Date | undefined;
  setLastRefetchDataAt: (time: Date) => void;
  /** The week on which the pager rests. */
  focusedWeek: Week;
  setFocusedWeek: (week: Week) => void;
  /** Empty weeks that show their grid all the same, because the manager chose to fill them by hand. */
  manuallyAddShiftWeeks: readonly Week[];
  setWeekAsManuallyAddShift: (week: Week) => void;
};

const defaultContext: SchedulerWeekState = {
  lastRefetchDataAt: undefined,
  setLastRefetchDataAt: () => undefined,
  focusedWeek: WeekMonth.Week.make(new Date()),
  setFocusedWeek: () => undefined,
  manuallyAddShiftWeeks: [],
  setWeekAsManuallyAddShift: () => undefined,
};

const context = createContext(defaultContext);

/** What the screens of the schedule tab share. Outside the tab the setters do nothing. */
export const SchedulerWeekContext = { defaultContext, context, Provider: context.Provider };
