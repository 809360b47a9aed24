/*
 * Shows one employee's shifts for a span of days, with approved leave, availability and schedule
 * photos beside them. The screen component keeps the applied filter in state and hands it both to
 * the content, which turns it into query variables, and to the filter sheet, which replaces it.
 * The span is worked out once and used twice: first as bounds for the server query, then to narrow
 * the loaded shifts and photos. Without permission to manage shifts the header has no buttons, but
 * a filter that came with the route still applies.
 */
import { addWeeks } from 'date-fns';
import { useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SharedUtils } from '#/core/SharedUtils';
import { CalendarDay } from '#/core/time/CalendarDay';
import { EmployeeShiftsNorkQuery } from '#/features/shifts/employee/EmployeeShiftsOperations';
import {
  type EmployeeShiftsFilterRecord,
  Nork__EmployeeShiftsScreen_Filter,
} from '#/features/shifts/employee/Nork__EmployeeShiftsScreen_Filter';
import { Nork__EmployeeShiftsScreen_Empty } from '#/features/shifts/Nork__EmployeeShiftsScreen_Empty';
import { EmployeeShiftsContent } from '#/features/shifts/sections/EmployeeShiftsContent';
import { type DayWindow, ScheduleDays } from '#/features/shifts/sections/ScheduleDays';
import { SchedulingHooks } from '#/features/team_schedule/SchedulingHooks';
import { Nork__Form_Modal } from '#/form/fields/Nork__Form_Modal';
import { Nork__UI_Filters } from '#/form/filters/Nork__UI_Filters';
import type { User } from '#/graphql/Fragments';
import { usePageTime } from '#/hooks/usePageTime';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useHeader } from '#/navigation/api/useHeader';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_AvatarCircle } from '#/ui/images/Nork__UI_AvatarCircle';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { Spacing } from '#/ui/theme/Spacing';

const { EmployeeShiftsFilter, buildFilterDescription } = Nork__EmployeeShiftsScreen_Filter;

/**
 * The default span ends with the week that lies this many weeks after today's, so it covers 13
 * weeks: the current one and 12 more.
 */
const weeksAhead = 12;

/**
 * Doubles as the link to the employee's own screen. The name is cut by `truncate` and also kept to
 * one line, and a warning sign follows it while the employee's data is not marked complete.
 */
function Title({ employee }: { employee: User }) {
  return (
    <Nork__UI_TouchableContainer
      touchableType="opacity"
      style={styles.title}
      onPress={() => navigate('EMPLOYEE_SCREEN', { employee, employeeId: employee.id })}
    >
      <Nork__UI_AvatarCircle size={24} imageUrl={employee.avatarUrl} name={employee.name} />
      <Nork__UI_Text.Headline numberOfLines={1} style={styles.name}>
        {SharedUtils.StringEx.truncate(employee.name, 20)}
      </Nork__UI_Text.Headline>
      {employee.dataState !== 'COMPLETE' && <Nork__UI_Text.Caption2>⚠️</Nork__UI_Text.Caption2>}
    </Nork__UI_TouchableContainer>
  );
}

/** The filter's weeks, or else the week that the page was opened for, or else this week and those ahead. */
function useWindow(timeRange: EmployeeShiftsFilterRecord['timeRange'], date: string | undefined): DayWindow {
  // Read before the branches below, even if a filter or date makes it unnecessary, because hooks
  // must run in the same order on each render.
  const today = CurrentWorkspaceHooks.useWorkspaceToday(usePageTime());
  return useMemo(() => {
    if (timeRange) return { start: timeRange[0], end: timeRange[1] };
    // A date stands for its whole week: 2026-06-10, a Wednesday, gives that single week and not
    // the 13 of the default.
    if (date) return ScheduleDays.weekWindow(new Date(date));
    const { start } = ScheduleDays.weekWindow(today);
    return { start, end: ScheduleDays.weekWindow(addWeeks(today, weeksAhead)).end };
  }, [timeRange, date, today]);
}

type ContentProps = { employee: User; date?: string; filter?: EmployeeShiftsFilterRecord };

/**
 * The `{}` default is a new object on each render, so the memos below hang on fields taken out of
 * the filter, never on `filter` itself.
 */
function Content({ employee, date, filter = {} }: ContentProps) {
  const { schedule, shiftStates, timeRange } = filter;
  const days = useWindow(timeRange, date);
  const bounds = ScheduleDays.boundsAround(days);
  // Without a chosen schedule `scheduleIds` is undefined, which leaves the query without a
  // condition on schedules.
  const scope = { scheduleIds: schedule && [schedule.id], ...bounds };
  const employeeIds = [employee.id];
  // One query loads four lists that share the same bounds. Photos take a single `scheduleId` where
  // the other three take a list, so `scope` can't be spread into their filter.
  const query = EmployeeShiftsNorkQuery.use({
    shiftFilter: { userIds: employeeIds, shiftStates, ...scope },
    availabilityFilter: { employeeIds, original: false, ...scope },
    leaveFilter: { leaveStates: ['APPROVED'], employeeIds, ...scope },
    schedulePhotoFilter: { scheduleId: schedule?.id, ...bounds },
  });

  // `items1` to `items4` follow the order of the filters above: shifts, availability and leave are
  // easy to mix up here, as leave is the second list although its filter comes third.
  const { items1, items2: leaves, items3: availabilities, items4: photos } = query;
  const shifts = useMemo(() => ScheduleDays.shiftsIn(items1, days), [items1, days]);
  const besideShifts = useMemo(() => {
    // The copy is needed because `sort` reorders an array in place and this one belongs to the
    // query result. Subtracting `a` from `b` puts the later start first: 10 June comes before 3
    // June.
    const latestFirst = [...availabilities].sort((a, b) => +b.from - +a.from);
    return {
      onLeaveDates: ScheduleDays.leaveDates(leaves, days),
      availabilityDates: ScheduleDays.availabilityDates(latestFirst, days),
      schedulePhotos: photos.filter((photo) => ScheduleDays.daysIn(photo, days).length > 0),
      firstDay: CalendarDay.of(days.start),
    };
  }, [leaves, availabilities, photos, days]);

  // With a filter on states the leave, availability and photos are left out, since they have no
  // shift state to match. Spreading `false` adds no props, and an empty list of states has length
  // 0, so it hides nothing.
  return (
    <EmployeeShiftsContent
      query={query}
      shifts={shifts}
      hasMoreShifts={query.result.data?.shifts.pageInfo.hasNextPage}
      {...(!shiftStates?.length && besideShifts)}
      filterInfo={buildFilterDescription(filter)}
      emptyScreen={
        <Nork__EmployeeShiftsScreen_Empty employeeName={employee.name} scheduleName={schedule?.name} />
      }
    />
  );
}

/** One person's shifts, leave and availability. Managers can filter them. */
export function Nork__EmployeeShiftsScreen() {
  const { employee, date, schedule } = useRouteParams<'EMPLOYEE_SHIFTS_SCREEN'>();
  // A schedule from the route becomes the first filter. `useState` reads it on the first render
  // only, so a later change of the route's schedule does not replace what the user has chosen.
  const [filter, setFilter] = useState<EmployeeShiftsFilterRecord | undefined>(schedule && { schedule });
  const [isOpen, open, close] = Nork__Form_Modal.useVisible();
  const canManage = PolicyHooks.useNorkGeneralPolicy()(
    'Shift_Manage',
    SchedulingHooks.useSelectedScheduleId(),
  );

  // The filter button is marked as soon as a filter exists, also when it came from the route and
  // nobody has opened the sheet yet.
  useHeader({
    title: <Title employee={employee} />,
    right: canManage && (
      <>
        <Nork__UI_Filters.FilterButton isFiltering={!!filter} onPress={open} />
        <Nork__UI_Button.RoundButton
          size={30}
          accessibilityLabel={t('my_availability_screen.employee_title', { employeeName: employee.name })}
          onPress={() => navigate('MY_AVAILABILITY_SCREEN', { employee })}
        >
          <Nork__UI_Icon.CalendarXIcon width={24} height={24} fill="indigo" stroke="none" />
        </Nork__UI_Button.RoundButton>
      </>
    ),
  });
  return (
    <>
      <Content employee={employee} date={date} filter={filter} />
      <EmployeeShiftsFilter isOpen={isOpen} close={close} filter={filter} updateFilter={setFilter} />
    </>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: Spacing.s2, maxWidth: '100%' },
  name: { flexShrink: 1 },
});
