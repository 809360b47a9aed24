/*
 * Draws the line above the grid: month and year over the employee column, and the week's dates
 * over the days. Pressing a date opens its details for the schedule selected in the store. The
 * month is that of the date passed in, so a week that spans two months shows the one it begins in.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { SharedUtils } from '#/core/SharedUtils';
import { AppStore } from '#/core/store/AppStore';
import { DateFormat } from '#/core/time/DateFormat';
import type { Week } from '#/core/time/WeekMonth';
import { ScheduleGridMetrics } from '#/features/team_schedule/grid/ScheduleGridMetrics';
import { SchedulingHooks } from '#/features/team_schedule/SchedulingHooks';
import { navigate } from '#/navigation/api/navigate';
import { Nork__UI_Calendar_WeekList } from '#/ui/calendar/Nork__UI_Calendar_WeekList';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { NorkStyles } from '#/ui/theme/NorkStyles';

const { employeeWidth, headerHeight } = ScheduleGridMetrics;

export function CurrentMonth({ date = new Date() }: { date?: Date }) {
  // Months count from 0, so March is 2 + 1 and reads T3 in Vietnamese. Other languages use the
  // short name, capitalised because some locales write it in lower case.
  const isVietnamese = AppStore.useSelector((state) => state.session.language === 'vi');
  return (
    <View style={styles.month}>
      <Nork__UI_Text.Body numberOfLines={1}>
        {isVietnamese
          ? `T${date.getMonth() + 1}`
          : SharedUtils.StringEx.capitalize(DateFormat.format(date, 'MMM'))}
      </Nork__UI_Text.Body>
      <Nork__UI_Text.Caption1>{date.getFullYear()}</Nork__UI_Text.Caption1>
    </View>
  );
}

/** The month, and the days above their columns. */
export const WeekHeader = memo(function WeekHeader({ week }: { week: Week }) {
  const schedule = AppStore.useSelector(SchedulingHooks.selectedScheduleSelector);
  return (
    <View style={NorkStyles.row}>
      <CurrentMonth date={week} />
      <Nork__UI_Calendar_WeekList.WeekView
        week={week}
        showIndicator={false}
        style={styles.days}
        dateContainerStyle={styles.day}
        dateStyle={styles.number}
        onDatePress={(date) => navigate('SHIFTS_DATE_DETAILS_SCREEN', { date: date.toISOString(), schedule })}
      />
    </View>
  );
});

/**
 * The days take the width beside the employee column without padding, which keeps the dates above
 * the cells.
 */
const styles = StyleSheet.create({
  month: { ...NorkStyles.center, width: employeeWidth, height: headerHeight },
  days: { flex: 1, height: headerHeight, paddingHorizontal: 0 },
  day: { paddingVertical: 0 },
  number: { marginTop: 0 },
});
