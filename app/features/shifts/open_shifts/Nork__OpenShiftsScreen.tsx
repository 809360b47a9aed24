/*
 * Shows the open shifts of one week, with their figures above the list. The week comes from the
 * route's date or, without one, from today in the workspace. The query's items are cut down to
 * that week once, and both the figures and the list take the result, so they agree with each
 * other.
 */
import { useMemo } from 'react';
import { ShiftStatistics } from '#/features/schedule_views/ShiftStatistics';
import { EmptySchedule } from '#/features/shifts/EmptySchedule';
import { useOpenShifts } from '#/features/shifts/open_shifts/useOpenShifts';
import { EmployeeShiftsContent } from '#/features/shifts/sections/EmployeeShiftsContent';
import { ScheduleDays } from '#/features/shifts/sections/ScheduleDays';
import { useAllPages } from '#/graphql/useAllPages';
import { usePageTime } from '#/hooks/usePageTime';
import { t } from '#/i18n/I18n';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { GridLayout } from '#/ui/theme/GridLayout';

function Nork__OpenShiftsScreen_Empty() {
  return (
    <EmptySchedule
      headline={t('open_shifts_screen.empty.headline')}
      body={t('open_shifts_screen.empty.body')}
    />
  );
}

/** The open shifts of one week. */
export function Nork__OpenShiftsScreen() {
  const { date, schedule } = useRouteParams<'OPEN_SHIFTS_SCREEN'>();
  const today = CurrentWorkspaceHooks.useWorkspaceToday(usePageTime());
  // The memo keeps the same window between renders, so the shifts below are not filtered again
  // without a change.
  const week = useMemo(() => ScheduleDays.weekWindow(date ? new Date(date) : today), [date, today]);
  const query = useOpenShifts(ScheduleDays.boundsAround(week), schedule);
  // The figures are worked out from the loaded shifts, so a total over the first page alone could
  // be too low.
  useAllPages(query);
  const shifts = useMemo(() => ScheduleDays.shiftsIn(query.items, week), [query.items, week]);

  return (
    <GridLayout.Grid>
      {shifts.length > 0 && <ShiftStatistics shifts={shifts} query={query} />}
      <EmployeeShiftsContent
        query={query}
        shifts={shifts}
        showsWeeks={false}
        emptyScreen={<Nork__OpenShiftsScreen_Empty />}
      />
    </GridLayout.Grid>
  );
}
