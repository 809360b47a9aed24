import { endOfMonth } from 'date-fns';
import type { TeamTimesheetFilter } from '#/core/store/ListFilterSlice';
import { wholeDays } from '#/core/time/wholeDays';
import { MyTimesheetsQuery, TimesheetsQuery } from '#/features/timesheets/TimesheetsListQuery.generated';
import { NorkQuery } from '#/graphql/NorkQuery';
import type { TimesheetFilter } from '#/graphql/schema.generated';

export const TimesheetsNorkQuery = NorkQuery.MakeConnection({ Query: TimesheetsQuery });
export const MyTimesheetsNorkQuery = NorkQuery.MakeConnection({ Query: MyTimesheetsQuery });

type Variables = { filter: TimesheetFilter };

/** Leave that is approved far ahead makes timesheets too. They wait for their month. `today` is the company's. */
const untilMonthEnd = (today: Date) => wholeDays(undefined, endOfMonth(today));

const all = (today: Date): Variables => ({ filter: untilMonthEnd(today) });

const pending = (today: Date): Variables => ({
  filter: { ...untilMonthEnd(today), timesheetStates: ['SUBMITTED'] },
});

function filtered({
  employee,
  schedules,
  referenceObjectTypes: sources,
  ...rest
}: TeamTimesheetFilter): Variables {
  return {
    filter: {
      ...rest,
      employeeIds: employee && [employee.id],
      scheduleIds: schedules?.map(({ id }) => id),
      // Both are "From Shift Work".
      referenceObjectTypes: sources?.includes('TIME_CARD') ? [...sources, 'SHIFT'] : sources,
    },
  };
}

const own = (userId: string, filter?: TimesheetFilter): Variables => ({
  filter: { ...filter, employeeIds: [userId] },
});

/** The variables of the lists of timesheets. The Pending tab and the count in the menu share `pending`. */
export const TimesheetVariables = { pending, all, filtered, own };
