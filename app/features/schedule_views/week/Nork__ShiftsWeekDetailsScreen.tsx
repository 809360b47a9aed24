/*
 * Lists the current week's shifts in the states that the route names, under statistics about them.
 * The query asks for whole days and all its pages are loaded; the shifts are then sorted by day
 * and those that start outside the week dropped. Statistics and list are both fed from the
 * remaining rows, so they agree.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { CalendarDay } from '#/core/time/CalendarDay';
import { WeekMonth } from '#/core/time/WeekMonth';
import { wholeDays } from '#/core/time/wholeDays';
import { ShiftStatistics } from '#/features/schedule_views/ShiftStatistics';
import { Nork__ShiftsWeekDetailsScreen_Empty } from '#/features/schedule_views/week/Nork__ShiftsWeekDetailsScreen_Empty';
import { Nork__ShiftsWeekDetailsScreen_ShiftRowItem } from '#/features/schedule_views/week/Nork__ShiftsWeekDetailsScreen_ShiftRowItem';
import { ShiftsNorkQuery } from '#/features/shifts/ShiftListOperations';
import type { Shift } from '#/graphql/fragments/shifts.generated';
import { useAllPages } from '#/graphql/useAllPages';
import { usePageTime } from '#/hooks/usePageTime';
import { type PlainTextKey, t } from '#/i18n/I18n';
import { useHeader } from '#/navigation/api/useHeader';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { List } from '#/ui/lists/List';
import { Spacing } from '#/ui/theme/Spacing';

/** Every page is loaded, and a large team's week would take dozens of the usual size. */
const pageSize = 100;

/**
 * Looked up by the states joined with commas, so only a single state finds a title here. None, or
 * several such as 'OPENING,ASSIGNED', get the title for all scheduled shifts.
 */
const titles: Partial<Record<string, PlainTextKey>> = {
  OPENING: 'home_screen.snapshot.unfilled_open_shifts',
  ASSIGNED: 'home_screen.snapshot.awaiting_to_confirm',
  UNFINISHED: 'home_screen.snapshot.unfinished_shifts',
};

/** By the day on which each shift starts, on its own clock. */
function toRows(shifts: readonly Shift[]) {
  // `map` makes a new array first, so `sort` leaves the query's items alone. The sort is stable:
  // shifts of one day keep the order of the query. Days 10, 10 and 11 give `beginsDay` true,
  // false, true. Dropping whole days afterwards doesn't upset these marks.
  return shifts
    .map((shift) => ({ id: shift.id, shift, day: CalendarDay.inZone(shift.startTime, shift.timezone) }))
    .sort((a, b) => Number(a.day > b.day) - Number(a.day < b.day))
    .map((row, index, rows) => ({ ...row, beginsDay: rows[index - 1]?.day !== row.day }));
}

/** The shifts that a figure of the home's "This Week" counts. */
export function Nork__ShiftsWeekDetailsScreen() {
  const { states } = useRouteParams<'SHIFTS_WEEK_DETAILS_SCREEN'>();
  useHeader({ title: t(titles[states?.join() ?? ''] ?? 'home_screen.snapshot.total_scheduled_shifts') });

  // Today as the workspace has it, which near midnight can be another day than the device's.
  const week = WeekMonth.Week.make(CurrentWorkspaceHooks.useWorkspaceToday(usePageTime()));
  const first = CalendarDay.of(week);
  const last = CalendarDay.of(WeekMonth.Week.endOfWeek(week));
  const query = ShiftsNorkQuery.use({
    filter: { shiftStates: states?.slice(), ...wholeDays(first, last) },
    first: pageSize,
  });
  // Without this the statistics would stop at the first page: 100 of 110 shifts.
  useAllPages(query);
  // A night that reaches in from the week before belongs to that.
  const rows = useMemo(
    () => toRows(query.items).filter(({ day }) => day >= first && day <= last),
    [query.items, first, last],
  );

  return (
    <>
      {rows.length > 0 && <ShiftStatistics shifts={rows.map(({ shift }) => shift)} query={query} />}
      <List
        query={query}
        items={rows}
        renderItem={({ shift, beginsDay }) => (
          <View style={styles.row}>
            <Nork__ShiftsWeekDetailsScreen_ShiftRowItem shift={shift} firstItemOfDay={beginsDay} />
          </View>
        )}
        separator={false}
        contentContainerStyle={styles.list}
        empty={<Nork__ShiftsWeekDetailsScreen_Empty states={states} />}
      />
    </>
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: Spacing.s5 },
  row: { paddingTop: Spacing.s2 },
});
