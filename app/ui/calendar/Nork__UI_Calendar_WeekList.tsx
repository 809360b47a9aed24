/*
 * Draws a week as a row of seven pressable days, each with its name, its number and a dot for
 * every indicator of that day. The row works out the workspace's today, falls back to today's week
 * when it is given none, and hands each cell its own share of the indicators. Dates are compared
 * as calendar days, so the time within a `Date` doesn't matter. A pressed cell gives its `Date`
 * back to the caller.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CalendarDay } from '#/core/time/CalendarDay';
import { DateFormat } from '#/core/time/DateFormat';
import { type Week, WeekMonth } from '#/core/time/WeekMonth';
import { t } from '#/i18n/I18n';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { Nork__UI_Calendar_Indicator } from '#/ui/calendar/Nork__UI_Calendar_Indicator';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme, type ThemeColor } from '#/ui/theme/Theme';

type WeekIndicator = { date: Date; color: ThemeColor };

type CellProps = {
  showIndicator: boolean;
  dateContainerStyle?: StyleProp<ViewStyle>;
  /** Of the box of the number. */
  dateStyle?: StyleProp<ViewStyle>;
};

type DateViewProps = CellProps & {
  date: Date;
  /** From 0, whatever day the week starts on. */
  dayInWeek: number;
  /**
   * Already includes the row's `showToday`, so the cell needn't know what today is.
   */
  isToday: boolean;
  /** Those of this day. */
  indicators: readonly WeekIndicator[];
  onPress?: (date: Date) => void;
};

const dateStyles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 1 },
  dateViewContainer: { flex: 1, paddingVertical: Spacing.s1 },
  dayHeaderContainer: { height: 16 },
  dayHeader: { ...NorkStyles.textCenter, ...NorkStyles.textUppercase },
  dateContainer: { height: 22, marginTop: Spacing.s2 },
  indicatorsContainer: { height: 8, flexDirection: 'row', justifyContent: 'center' },
});

/**
 * Today comes first, so it is indigo at the edge of the row too. The muted colour goes by place:
 * in a week from Monday, places 0 and 6 are Monday and Sunday, and Saturday at 5 keeps the
 * default.
 */
function nameColor(isToday: boolean, dayInWeek: number): ThemeColor | undefined {
  if (isToday) return 'indigo';
  return dayInWeek === 0 || dayInWeek === 6 ? 'secondaryLabel' : undefined;
}

const nothing = () => {};

/**
 * The name, number and dots stand in boxes of fixed height, so a day without dots lines up with
 * its neighbours. The short name gets the full weekday as its label; today has none, and its
 * visible text speaks for it.
 */
function DateView({
  date,
  dayInWeek,
  isToday,
  indicators,
  showIndicator,
  dateContainerStyle,
  dateStyle,
  onPress = nothing,
}: DateViewProps) {
  // Indicators carry theme colour names, while the dot takes a value, so each name is looked up in
  // this palette.
  const palette = Theme.useColors();
  return (
    <Nork__UI_Button.BaseButton onPress={() => onPress(date)} style={dateStyles.container}>
      <View style={[dateStyles.dateViewContainer, dateContainerStyle]}>
        <View style={dateStyles.dayHeaderContainer}>
          <Nork__UI_Text.Caption1
            color={nameColor(isToday, dayInWeek)}
            numberOfLines={1}
            accessibilityLabel={isToday ? undefined : DateFormat.weekDayName(date.getDay())}
            style={dateStyles.dayHeader}
          >
            {isToday ? t('today_short') : DateFormat.getDayName(date)}
          </Nork__UI_Text.Caption1>
        </View>
        <View style={[dateStyles.dateContainer, dateStyle]}>
          <Nork__UI_Text.Body style={NorkStyles.textCenter}>{date.getDate()}</Nork__UI_Text.Body>
        </View>
        <View style={dateStyles.indicatorsContainer}>
          {showIndicator &&
            indicators.map(({ color }, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
              <Nork__UI_Calendar_Indicator key={index} color={Theme.getColor(color, palette)} />
            ))}
        </View>
      </View>
    </Nork__UI_Button.BaseButton>
  );
}

const weekStyles = StyleSheet.create({ container: { overflow: 'hidden' } });

const none: readonly WeekIndicator[] = [];

type WeekViewProps = Partial<CellProps> & {
  /**
   * Dots keep the order of this list within a day. `memo` compares the list by identity, so a
   * change made inside the same array doesn't redraw the row by itself; pass a new array.
   */
  indicators?: readonly WeekIndicator[];
  /** Without it, the one that today is in. */
  week?: Week;
  style?: StyleProp<ViewStyle>;
  /**
   * When false, today looks like any other day, but the row still opens on its week if `week` is
   * missing.
   */
  showToday?: boolean;
  onDatePress?: (date: Date) => void;
};

/** The seven days of a week side by side. */
const WeekView = memo(function WeekView({
  indicators = none,
  week,
  style,
  showToday = true,
  showIndicator = true,
  onDatePress,
  ...cell
}: WeekViewProps) {
  const today = CurrentWorkspaceHooks.useWorkspaceToday();
  const todaysDay = CalendarDay.of(today);
  return (
    <GridLayout.Row style={[weekStyles.container, style]}>
      {WeekMonth.Week.days(week ?? WeekMonth.Week.make(today)).map((date, index) => {
        // Doubles as the key and as what is compared: an indicator at 23:00 on 12 March and the
        // cell of that date both give `2024-03-12`.
        const day = CalendarDay.of(date);
        return (
          <DateView
            key={day}
            {...cell}
            date={date}
            dayInWeek={index}
            isToday={showToday && day === todaysDay}
            indicators={indicators.filter((indicator) => CalendarDay.of(indicator.date) === day)}
            showIndicator={showIndicator}
            onPress={onDatePress}
          />
        );
      })}
    </GridLayout.Row>
  );
});

export const Nork__UI_Calendar_WeekList = {
  WeekView: Object.assign(WeekView, { Styles: weekStyles }),
  DateView: Object.assign(DateView, { Styles: dateStyles }),
};
