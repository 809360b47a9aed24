import { useMemo } from 'react';
import { ClockHooks } from '#/core/time/ClockHooks';
import { Nork__ShiftsDateDetailsScreen_StatictisInfo } from '#/features/schedule_views/Nork__ShiftsDateDetailsScreen_StatictisInfo';
import { EmptySchedule } from '#/features/shifts/EmptySchedule';
import { useOpenShifts } from '#/features/shifts/open_shifts/useOpenShifts';
import { ShiftFacts } from '#/features/shifts/ShiftFacts';
import { EmployeeShiftsContent } from '#/features/shifts/sections/EmployeeShiftsContent';
import { ScheduleDays } from '#/features/shifts/sections/ScheduleDays';
import { t } from '#/i18n/I18n';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { GridLayout } from '#/ui/theme/GridLayout';

function Nork__OpenShiftsScreen_Empty() {
  return (
    <EmptySchedule
      headline={t('open_shifts_screen.empty.headline')}
      body={t('open_shifts_screen.empty.body')}
    />
  );
}

/** The open shifts of one week. The figures count the pages loaded so far. */
export function Nork__OpenShiftsScreen() {
  const { date } = useRouteParams<'OPEN_SHIFTS_SCREEN'>();
  const today = ClockHooks.useToday();
  const week = useMemo(() => ScheduleDays.weekWindow(date ? new Date(date) : today), [date, today]);
  const query = useOpenShifts(ScheduleDays.boundsAround(week));
  const shifts = useMemo(() => ScheduleDays.shiftsIn(query.items, week), [query.items, week]);

  return (
    <GridLayout.Grid>
      {shifts.length > 0 && (
        <Nork__ShiftsDateDetailsScreen_StatictisInfo
          shiftsCount={shifts.length}
          employeesCount={new Set(shifts.flatMap(({ assignee }) => assignee?.id ?? [])).size}
          totalHours={shifts.reduce((sum, shift) => sum + ShiftFacts.plannedMinutes(shift), 0) / 60}
        />
      )}
      <EmployeeShiftsContent
        query={query}
        shifts={shifts}
        showsWeeks={false}
        emptyScreen={<Nork__OpenShiftsScreen_Empty />}
      />
    </GridLayout.Grid>
  );
}
