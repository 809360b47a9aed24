/*
 * Shows the availability of one person, either the employee in the route parameters or the current
 * user, as a month calendar above a list of days. Two pieces of state drive it: the selected day,
 * which the list scrolls to, and the month, which decides what is fetched and mounts a new list
 * when it changes. Pressing a day changes the first, turning the calendar the second, and the
 * header button resets both to today. The header title folds the calendar in and out.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { CalendarDay } from '#/core/time/CalendarDay';
import { MonthList } from '#/features/availability/list/MonthList';
import {
  type AvailabilityDay,
  useAvailabilityMonth,
} from '#/features/availability/list/useAvailabilityMonth';
import { t } from '#/i18n/I18n';
import { useHasArrived } from '#/navigation/api/useHasArrived';
import { useHeader } from '#/navigation/api/useHeader';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { InAppReview } from '#/session/InAppReview';
import { PolicyHooks } from '#/session/PolicyHooks';
import type { CalendarMark } from '#/ui/calendar/CalendarMarks';
import { CalendarMonths } from '#/ui/calendar/CalendarMonths';
import { Nork__UI_Calendar } from '#/ui/calendar/Nork__UI_Calendar';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { reach } from '#/ui/controls/reach';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { InfoNote } from '#/ui/lists/InfoNote';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { ColorTools } from '#/ui/theme/ColorTools';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme, type ThemePalette } from '#/ui/theme/Theme';
import { useTransition } from '#/ui/theme/useTransition';

function Title({ text, isOpen, onPress }: { text: string; isOpen: boolean; onPress: () => void }) {
  const progress = useTransition(isOpen);
  // A progress of 0.5 gives 90deg, and at 1 the chevron is upside down.
  const turn = useAnimatedStyle(() => ({ transform: [{ rotate: `${progress.value * 180}deg` }] }));
  return (
    <Nork__UI_TouchableContainer
      accessibilityState={{ expanded: isOpen }}
      onPress={onPress}
      style={styles.title}
    >
      <Nork__UI_Text.Headline numberOfLines={1} style={styles.titleText}>
        {text}
      </Nork__UI_Text.Headline>
      <Animated.View style={turn}>
        <Nork__UI_Icon.ChevronDown width={12} height={12} fill="label" stroke="none" />
      </Animated.View>
    </Nork__UI_TouchableContainer>
  );
}

function marksOf(days: readonly AvailabilityDay[], selectedDay: CalendarDay, { gray, green }: ThemePalette) {
  const marks: Record<CalendarDay, CalendarMark> = {};
  for (const { key, entries } of days) {
    const dots = entries.map(({ id, type }) => {
      // The colour is given twice below, so that a dot looks the same on the selected day.
      const color = type === 'UNAVAILABILITY' ? gray : green;
      return { key: id, color, selectedDotColor: color };
    });
    marks[key] = { dots };
  }
  // The selected day is spread last and keeps its dots. If it has no mark yet, as before its month
  // has loaded, spreading undefined adds nothing and the day is marked as selected without dots.
  return { ...marks, [selectedDay]: { ...marks[selectedDay], selected: true } };
}

/** One person's entries, month by month: a calendar that folds away, over the list of its days. */
export function Nork__MyAvailabilityScreen() {
  const { employee } = useRouteParams<'MY_AVAILABILITY_SCREEN'>();
  const me = CurrentUserHooks.useCurrentUser();
  const { weekStartsOn } = CurrentWorkspaceHooks.useCurrentWorkspace().settings;
  const can = PolicyHooks.useNorkAvailabilityPolicy();
  const palette = Theme.useColors();
  // Only the calendar and the list wait for this. The queries below run from the first render, as
  // hooks may not be skipped.
  const hasArrived = useHasArrived();
  InAppReview.useAskForInAppReviewOnUnmounted();

  const today = CalendarDay.of(CurrentWorkspaceHooks.useWorkspaceToday());
  // Kept as an object because MonthList reacts to its identity: pressing the same day twice makes
  // two objects and scrolls twice.
  const [selected, setSelected] = useState({ day: today });
  const [month, setMonth] = useState(CalendarMonths.of(selected.day));
  const [calendarKey, setCalendarKey] = useState(0);
  const [isCalendarOpen, setCalendarOpen] = useState(true);

  const { id } = employee ?? me;
  // Without a fetch policy argument this query keeps its default, unlike the two for the
  // neighbours.
  const shown = useAvailabilityMonth(id, month);
  // The neighbours lend their dots to the first and the last week, and are ready when the calendar turns.
  const before = useAvailabilityMonth(id, CalendarMonths.after(month, -1), 'cache-first');
  const after = useAvailabilityMonth(id, CalendarMonths.after(month, 1), 'cache-first');

  // A month of 31 days that starts on a Saturday, in weeks from Monday, fills 5 + 31 = 36 places
  // and so needs a sixth week: the height is 353. A month of four or five weeks gets 308.
  const height = CalendarMonths.weeks(month, weekStartsOn).length === 6 ? 353 : 308;
  // Both values are animated, also when a turn to another month changes the height between 308 and
  // 353. At height 0 the hidden overflow clips the calendar, which stays mounted.
  const fold = useAnimatedStyle(() => ({
    height: withTiming(isCalendarOpen ? height : 0),
    opacity: withTiming(isCalendarOpen ? 1 : 0),
  }));

  function showToday() {
    setSelected({ day: today });
    setMonth(CalendarMonths.of(today));
    // The calendar isn't told which month to show, so a new key, which mounts it afresh, takes it
    // back from a month it was turned to.
    setCalendarKey((key) => key + 1);
  }

  // Only the part before the first space is used: 'Ana Silva' gives 'Ana'.
  const title = employee
    ? t('my_availability_screen.employee_title', { employeeName: employee.name.split(' ')[0] ?? '' })
    : t('my_availability_screen.title');
  useHeader({
    title: (
      <Title text={title} isOpen={isCalendarOpen} onPress={() => setCalendarOpen((isOpen) => !isOpen)} />
    ),
    right: (
      <Nork__UI_Button.RoundButton size={20} accessibilityLabel={t('today')} onPress={showToday}>
        <Nork__UI_Icon.ClockOutlineIcon width={20} height={20} fill="indigo" stroke="none" />
      </Nork__UI_Button.RoundButton>
    ),
  });

  return (
    <>
      {!can('create') && (
        <InfoNote
          text={t('my_availability_screen.availability_disabled_note')}
          color="label"
          backgroundColor={ColorTools.withAlpha(palette.indigo, 0.1)}
        />
      )}
      {hasArrived ? (
        <>
          <Animated.View style={[styles.calendar, fold]}>
            <View {...reach.only(isCalendarOpen)}>
              <Nork__UI_Calendar.Calendar
                key={calendarKey}
                markingType="multiDot"
                markedDates={marksOf([...before.days, ...shown.days, ...after.days], selected.day, palette)}
                onDayPress={(day) => setSelected({ day })}
                onMonthChange={(day) => setMonth(CalendarMonths.of(day))}
              />
            </View>
          </Animated.View>
          <MonthList key={month} {...shown} selected={selected} employee={employee} />
        </>
      ) : (
        <Nork__UI_LoadingSpinner fullScreen />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: Spacing.s2, height: 44, maxWidth: '100%' },
  titleText: { flexShrink: 1 },
  calendar: { overflow: 'hidden' },
});
