/*
 * Draws a month as weeks of pressable days and slides between months on a horizontal strip. A page
 * number counts months from the first one shown, and the shared offset rests at minus that page
 * times the width. Arrows, swipes and presses on a neighbouring month's day all go through turnTo,
 * which moves the strip, sets the page and reports the new month. Which days are marked is the
 * caller's to keep: a press is only passed on, and the marks come back as props.
 */
import isEqual from 'fast-deep-equal';
import { memo, type ReactNode, useDeferredValue, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { CalendarDay } from '#/core/time/CalendarDay';
import { useLatest } from '#/core/useLatest';
import { CalendarLocales } from '#/i18n/CalendarLocales';
import {
  type CalendarDayLook,
  type CalendarMark,
  type CalendarMarkingType,
  CalendarMarks,
} from '#/ui/calendar/CalendarMarks';
import { type CalendarMonth, CalendarMonths } from '#/ui/calendar/CalendarMonths';
import { Nork__UI_Calendar_Indicator } from '#/ui/calendar/Nork__UI_Calendar_Indicator';
import { ignoreClickAfterDrag } from '#/ui/controls/ignoreClickAfterDrag';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { pageAfterDrag } from '#/ui/controls/pageAfterDrag';
import { reach } from '#/ui/controls/reach';
import { usePageDrag } from '#/ui/controls/usePageDrag';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { ColorTools } from '#/ui/theme/ColorTools';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { slideMotion } from '#/ui/theme/slideMotion';
import { Theme } from '#/ui/theme/Theme';

const { Callout, Footnote, Headline } = Nork__UI_Text;

/**
 * Sets both the height of a week's row and the height of the window around the months. The two
 * must agree, or the last week is cut off or leaves a gap.
 */
const weekHeight = 45;
const numberSize = 32;

/**
 * The index counts from 0: "2024-03" gives 2, the third name in the list.
 */
const monthName = (month: CalendarMonth) => {
  const { year, index } = CalendarMonths.parse(month);
  return `${CalendarLocales.current().monthNames[index]} ${year}`;
};

type DayProps = {
  day: CalendarDay;
  /** The neighbouring months' days fill the first and the last week. */
  isInMonth: boolean;
  /**
   * Tints the ground of the number, unless a band lies there or the mark's circle brings its own
   * background.
   */
  isToday: boolean;
  isDisabled: boolean;
  mark?: CalendarMark;
  markingType: CalendarMarkingType;
  /**
   * Must stay the same function between renders, since functions are compared by identity and a
   * new one would redraw the day.
   */
  onPress: (day: CalendarDay) => void;
};

/**
 * Props are compared by content, because a caller may build equal marks anew on every render. Only
 * days whose mark or state really differs are drawn again.
 */
const Day = memo(function Day({ day, isInMonth, isToday, isDisabled, mark, markingType, onPress }: DayProps) {
  const palette = Theme.useColors();
  const look: CalendarDayLook = mark ? CalendarMarks.looks[markingType](mark, palette) : {};
  const { circle, text, band, dots = [], bars = [] } = look;
  // "2024-03-05" gives 5, without the leading zero.
  const date = Number(day.slice(8));
  return (
    <Nork__UI_TouchableContainer
      borderless
      disabled={isDisabled}
      accessibilityLabel={`${date} ${monthName(CalendarMonths.of(day))}`}
      accessibilityState={{ disabled: isDisabled, selected: mark?.selected ?? !!band }}
      onPress={() => onPress(day)}
      style={styles.day}
    >
      {band && (
        <View
          style={[
            styles.band,
            { backgroundColor: band.color },
            band.startingDay && styles.bandStart,
            band.endingDay && styles.bandEnd,
          ]}
        />
      )}
      <View
        style={[
          styles.number,
          isToday && !band && { backgroundColor: ColorTools.withAlpha(palette.indigo, 0.2) },
          circle,
        ]}
      >
        <Callout color={isInMonth && !isDisabled ? 'label' : 'secondaryLabel'} style={text}>
          {date}
        </Callout>
      </View>
      <View style={styles.dots}>
        {dots.map((color, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
          <Nork__UI_Calendar_Indicator key={index} color={color} />
        ))}
      </View>
      {bars.length > 0 && (
        <View style={styles.bars}>
          {bars.map(({ color, startingDay, endingDay }, index) => (
            <View
              // biome-ignore lint/suspicious/noArrayIndexKey: a bar is its place
              key={index}
              style={[
                styles.bar,
                { backgroundColor: color },
                startingDay && styles.barStart,
                endingDay && styles.barEnd,
              ]}
            />
          ))}
        </View>
      )}
    </Nork__UI_TouchableContainer>
  );
}, isEqual);

/**
 * The place is the page's fixed distance along the strip. At a width of 360, page 2 has place 720
 * and is in view when the offset is -720.
 */
type PageProps = { place: number; offset: SharedValue<number>; isShown: boolean; children: ReactNode };

/** Moved by itself: a finger doesn't reach what lies outside of the view around it. */
function Page({ place, offset, isShown, children }: PageProps) {
  // Follows the shared offset on the UI thread, so a drag moves the months without a React render.
  const move = useAnimatedStyle(() => ({ transform: [{ translateX: place + offset.value }] }));
  return (
    <Animated.View style={[styles.month, move]}>
      <View {...reach.only(isShown)}>{children}</View>
    </Animated.View>
  );
}

export type MonthCalendarProps = {
  style?: StyleProp<ViewStyle>;
  /** 0 is Sunday. */
  weekStartsOn: number;
  today: CalendarDay;
  initialMonth: CalendarMonth;
  onDayPress?: (day: CalendarDay) => void;
  /** Gets the first day of the month that is shown now. */
  onMonthChange?: (day: CalendarDay) => void;
  markingType: CalendarMarkingType;
  /**
   * Keyed by day, as "2024-03-05". A day without an entry is drawn plain.
   */
  markedDates: Readonly<Record<CalendarDay, CalendarMark>>;
  /**
   * Both limits are themselves still pressable. Days are compared as text, which works because
   * year, month and date have fixed lengths in that order.
   */
  minDay?: CalendarDay;
  maxDay?: CalendarDay;
  /** Pressing a neighbouring month's day stays in the month. */
  disableMonthChange: boolean;
};

/** A month of days, and by swiping or by its arrows any other month. */
export function MonthCalendar({
  style,
  weekStartsOn,
  today,
  initialMonth,
  onDayPress,
  onMonthChange,
  markingType,
  markedDates,
  minDay,
  maxDay,
  disableMonthChange,
}: MonthCalendarProps) {
  // Page numbers count from this month, so it must not change while the calendar lives. A later
  // initialMonth is ignored.
  const [firstMonth] = useState(initialMonth);
  // The months lie on an endless strip, each at its distance from the first one shown.
  const [page, setPage] = useState(0);
  // The screen's width is a first guess, corrected by the window's layout.
  const [width, setWidth] = useState(GridMetrics.currentScreenWidth);
  const offset = useSharedValue(0);
  // Where the strip stood when the drag began. A drag that catches a moving strip goes on from
  // there instead of jumping to a page's resting place.
  const dragStart = useSharedValue(0);
  // The neighbouring months are built in the time that showing and moving this one leaves.
  const last = useDeferredValue<number | undefined>(page, undefined);
  // The first render builds one month only. On turning from page 0 to 1, the deferred value is
  // still 0 and the pages are 1, -1 and 0, so the month being left stays drawn as it slides away;
  // then they become 1, 0 and 2. The set removes doubles, which would clash as keys.
  const built = last === undefined ? [page] : [...new Set([page, last - 1, last, last + 1])];
  // Carries over the year's end: one page after "2024-12" is "2025-01".
  const monthOf = (page: number) => CalendarMonths.after(firstMonth, page);
  const month = monthOf(page);

  function turnTo(next: number) {
    // Comes before the check below, because a drag that ends on the same page must still bring the
    // strip back to rest.
    offset.value = withTiming(-next * width, slideMotion);
    if (next === page) return;
    setPage(next);
    onMonthChange?.(`${monthOf(next)}-01`);
  }

  const swipe = usePageDrag({
    onStart: () => {
      'worklet';
      scheduleOnRN(ignoreClickAfterDrag);
      dragStart.value = offset.value;
    },
    onMove: (translationX) => {
      'worklet';
      offset.value = dragStart.value + translationX;
    },
    onEnd: (drag) => {
      'worklet';
      // The target page is worked out on the UI thread, but turnTo sets React state and calls the
      // caller, so it is scheduled on the JavaScript thread.
      scheduleOnRN(turnTo, pageAfterDrag(page, drag, width));
    },
  });

  // Handed to every drawn day, whose memo relies on a function that doesn't change with each
  // render.
  const pressDay = useLatest((day: CalendarDay) => {
    const pressedMonth = CalendarMonths.of(day);
    // Months compare as text, so "2023-12" comes before "2024-01" and turns one page back. One
    // page is enough, since the filling days belong to the months directly beside this one.
    if (pressedMonth !== month && !disableMonthChange) turnTo(page + (pressedMonth < month ? -1 : 1));
    // Called after the page has turned, so onMonthChange is heard before onDayPress.
    onDayPress?.(day);
  });

  // The label names the month that the arrow leads to, as the chevron alone has no text to read
  // out.
  const arrow = (step: -1 | 1) => {
    const Chevron = step < 0 ? Nork__UI_Icon.LeftChevron : Nork__UI_Icon.RightChevron;
    return (
      <Nork__UI_Button.RoundButton
        size={40}
        accessibilityLabel={monthName(monthOf(page + step))}
        onPress={() => turnTo(page + step)}
      >
        <Chevron width={8} height={14} fill="secondaryLabel" stroke="none" />
      </Nork__UI_Button.RoundButton>
    );
  };

  const { dayNamesShort } = CalendarLocales.current();
  // The pages are positioned absolutely and give the window no height, so it is computed. March
  // 2024 begins on a Friday: with weeks from Monday it touches 5 weeks, or 225, and with weeks
  // from Sunday 6, or 270.
  const height = CalendarMonths.weeks(month, weekStartsOn).length * weekHeight;
  const windowStyle = useAnimatedStyle(() => ({ height: withTiming(height, slideMotion) }));
  return (
    <View style={style}>
      <View style={styles.header}>
        {arrow(-1)}
        <Headline accessibilityRole="header" accessibilityLiveRegion="polite" style={NorkStyles.textBold}>
          {monthName(month)}
        </Headline>
        {arrow(1)}
      </View>
      <View style={styles.dayNames}>
        {dayNamesShort.map((_, index) => {
          // The names begin with Sunday. With weeks from Monday, index 0 takes name 1 and index 6
          // wraps round to name 0.
          const name = dayNamesShort[(index + weekStartsOn) % 7];
          return (
            <Footnote key={name} numberOfLines={1} style={styles.dayName}>
              {name}
            </Footnote>
          );
        })}
      </View>
      <GestureDetector gesture={swipe} touchAction="pan-y">
        <Animated.View
          style={[styles.window, windowStyle]}
          onLayout={({ nativeEvent: { layout } }) => {
            // The height changes while months move.
            if (layout.width === width) return;
            // Every page's place is a multiple of the width, so the offset must follow at once and
            // without motion. On page 2, going from 360 to 300 moves it from -720 to -600;
            // otherwise the shown month would stand off to the side.
            setWidth(layout.width);
            offset.value = -page * layout.width;
          }}
        >
          {built.map((drawn) => (
            <Page key={drawn} place={drawn * width} offset={offset} isShown={drawn === page}>
              {CalendarMonths.weeks(monthOf(drawn), weekStartsOn).map((week) => (
                <View key={week[0]} style={styles.week}>
                  {week.map((day) => (
                    <Day
                      key={day}
                      day={day}
                      isInMonth={CalendarMonths.of(day) === monthOf(drawn)}
                      isToday={day === today}
                      isDisabled={(!!minDay && day < minDay) || (!!maxDay && day > maxDay)}
                      mark={markedDates[day]}
                      markingType={markingType}
                      onPress={pressDay}
                    />
                  ))}
                </View>
              ))}
            </Page>
          ))}
        </Animated.View>
      </GestureDetector>
    </View>
  );
}

/**
 * A band's end is cut at the number's edge: in a day 50 wide it starts at 25 - 16 = 9. A day that
 * both starts and ends a band thus gets a plain circle of 32. Bars begin at 33, so three of them
 * with their gaps end at 44, just within a week's 45.
 */
const styles = StyleSheet.create({
  header: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 4,
  },
  dayNames: { height: 35, flexDirection: 'row', alignItems: 'center' },
  dayName: { flex: 1, textAlign: 'center' },
  window: { overflow: 'hidden' },
  month: { position: 'absolute', top: 0, left: 0, right: 0 },
  week: { height: weekHeight, flexDirection: 'row' },
  day: { flex: 1, alignItems: 'center' },
  number: {
    width: numberSize,
    height: numberSize,
    borderRadius: numberSize / 2,
    ...NorkStyles.center,
  },
  band: { position: 'absolute', top: 0, left: 0, right: 0, height: numberSize },
  bandStart: {
    left: '50%',
    marginLeft: -numberSize / 2,
    borderTopLeftRadius: numberSize / 2,
    borderBottomLeftRadius: numberSize / 2,
  },
  bandEnd: {
    right: '50%',
    marginRight: -numberSize / 2,
    borderTopRightRadius: numberSize / 2,
    borderBottomRightRadius: numberSize / 2,
  },
  dots: { flexDirection: 'row', height: 8, marginTop: 1 },
  bars: { position: 'absolute', top: numberSize + 1, left: 0, right: 0, gap: 1 },
  bar: { height: 3 },
  barStart: { marginLeft: 4, borderTopLeftRadius: 2, borderBottomLeftRadius: 2 },
  barEnd: { marginRight: 4, borderTopRightRadius: 2, borderBottomRightRadius: 2 },
});
