import { useScrollToTop } from '@react-navigation/native';
import { addWeeks, differenceInWeeks } from 'date-fns';
import { memo, use, useCallback, useDeferredValue, useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppStore } from '#/core/store/AppStore';
import { DateFormat } from '#/core/time/DateFormat';
import { type Week, WeekMonth } from '#/core/time/WeekMonth';
import { ScheduleGridMetrics } from '#/features/team_schedule/grid/ScheduleGridMetrics';
import { WeekHeader } from '#/features/team_schedule/grid/WeekHeader';
import { SchedulerWeekContext } from '#/features/team_schedule/SchedulerWeekContext';
import { SchedulingHooks } from '#/features/team_schedule/SchedulingHooks';
import { FilterDescription } from '#/features/team_schedule/week/FilterDescription';
import { Nork__ShiftsScheduleScreen_AWeekView } from '#/features/team_schedule/week/Nork__ShiftsScheduleScreen_AWeekView';
import {
  Nork__ShiftsScheduleScreen_SwipeLeftEnd,
  Nork__ShiftsScheduleScreen_SwipeRightEnd,
} from '#/features/team_schedule/week/SwipeEnds';
import { HeldAnswersLink } from '#/graphql/links/HeldAnswersLink';
import { usePageTime } from '#/hooks/usePageTime';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { Carousel } from '#/ui/controls/Carousel';
import { stepByKeys } from '#/ui/controls/stepByKeys';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';

/** Tells the tab which week shows: copying and uploading aim at it. */
function useFocusOn(week: Week) {
  const { setFocusedWeek } = use(SchedulerWeekContext.context);
  useEffect(() => setFocusedWeek(week), [week, setFocusedWeek]);
}

function WeekPager() {
  const [count, home] = SchedulingHooks.useWeeksData();
  const start = +WeekMonth.Week.make(CurrentWorkspaceHooks.useWorkspaceToday(usePageTime()));
  const weeks = useMemo(
    () => Array.from({ length: count }, (_, page) => WeekMonth.Week.make(addWeeks(start, page - home))),
    [start, count, home],
  );
  // A new week begins on its own page. Who has turned to another one keeps it in view while the pages move up.
  const [turned, setTurned] = useState({ start, page: home });
  // Rounded: in another time zone the same week begins some hours earlier or later.
  const passed = Math.max(0, differenceInWeeks(start, turned.start, { roundingMethod: 'round' }));
  const moved = turned.page - passed;
  // The first page holds no shifts, only the way to earlier weeks.
  const isGone = turned.page < home ? moved < 1 : moved < home;
  const index = passed && isGone ? home : moved;
  const week = weeks[index]!;
  const show = (page: number) => setTurned({ start, page: Math.max(0, Math.min(page, count - 1)) });
  useFocusOn(week);

  const tabTarget = useRef({ scrollToTop() {} });
  tabTarget.current.scrollToTop = () => show(home);
  useScrollToTop(tabTarget);

  // The week in view has the line and the thread to itself, until it has loaded or a swipe begins.
  const scheduleId = SchedulingHooks.useSelectedScheduleId();
  const [settledId, setSettledId] = useState<string>();
  const loadNeighbours = useCallback(() => setSettledId(scheduleId), [scheduleId]);
  // Its neighbours render after it, in slices that leave the screen responsive.
  const centre = useDeferredValue(settledId === scheduleId ? index : undefined);

  const release = useRef<() => void>(undefined);
  function startDrag() {
    const releaseEarlier = release.current;
    release.current = HeldAnswersLink.hold();
    releaseEarlier?.();
    loadNeighbours();
  }
  function rest(page: number) {
    show(page);
    release.current?.();
  }

  const pages = weeks.map((pageWeek, page) => {
    const distance = page === index ? 0 : Math.abs(page - (centre ?? Number.POSITIVE_INFINITY));
    // A second swipe may uncover a page before the first one has come to rest.
    if (distance > 1) return distance === 2 && <WeekHeader key={+pageWeek} week={pageWeek} />;
    if (page === 0) return <Nork__ShiftsScheduleScreen_SwipeLeftEnd key={+pageWeek} week={pageWeek} />;
    if (page === count - 1)
      return <Nork__ShiftsScheduleScreen_SwipeRightEnd key={+pageWeek} week={pageWeek} />;
    return (
      <Nork__ShiftsScheduleScreen_AWeekView key={+pageWeek} week={pageWeek} onSettled={loadNeighbours} />
    );
  });

  const label = [week, WeekMonth.Week.endOfWeek(week)].map(DateFormat.formatShortDate).join(' - ');
  return (
    <View style={NorkStyles.flex}>
      {/* Over the month: where a phone's screen reader turns the pages. */}
      <View {...stepByKeys({ label, step: (direction) => show(index + direction) })} style={styles.handle} />
      <Carousel
        hasControls
        label={label}
        width={GridMetrics.currentScreenWidth}
        pages={pages}
        index={index}
        onDragStart={startDrag}
        onIndexChange={rest}
      />
    </View>
  );
}

function FilteredWeek({ start }: { start: string }) {
  const week = useMemo(() => WeekMonth.Week.make(new Date(start)), [start]);
  useFocusOn(week);
  return <Nork__ShiftsScheduleScreen_AWeekView week={week} />;
}

/** The weeks to swipe through, or the one week that the filter names. */
export const TeamShiftsContent = memo(function TeamShiftsContent() {
  const start = AppStore.useSelector((state) => SchedulingHooks.shiftFilterSelector(state)?.timeRange?.[0]);
  return (
    <View style={NorkStyles.flex}>
      <FilterDescription />
      {start ? <FilteredWeek key={start} start={start} /> : <WeekPager />}
    </View>
  );
});

const styles = StyleSheet.create({
  handle: {
    position: 'absolute',
    width: ScheduleGridMetrics.employeeWidth,
    height: ScheduleGridMetrics.headerHeight,
  },
});
