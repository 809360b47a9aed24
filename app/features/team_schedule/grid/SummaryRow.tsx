/*
 * Shows the scheduled time of the whole week and then of each day, in the column widths of the
 * grid. The first total takes the list as it comes, while the others take the shifts sorted by
 * day, so they add up only if each shift starts within the week.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { DateFormat } from '#/core/time/DateFormat';
import { type Week, WeekMonth } from '#/core/time/WeekMonth';
import { DayLines } from '#/features/team_schedule/grid/DayLines';
import { ScheduleGridMetrics } from '#/features/team_schedule/grid/ScheduleGridMetrics';
import { WeekDays } from '#/features/team_schedule/grid/WeekDays';
import { WeekRows } from '#/features/team_schedule/grid/WeekRows';
import type { Shift } from '#/graphql/Fragments';
import { t } from '#/i18n/I18n';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Theme } from '#/ui/theme/Theme';

const { employeeWidth, cellWidth, rowHeight } = ScheduleGridMetrics;

function Total({ name, shifts, width }: { name: string; shifts: readonly Shift[]; width: number }) {
  // Breaks are taken off: 09:00 to 17:00 with a break of 30 gives 480 - 30 = 450 minutes. The text
  // is made twice, with a space for screen readers and a line break for the narrow column.
  const minutes = WeekRows.calculateShiftsScheduledMinutes(shifts);
  return (
    <View
      accessible
      role="group"
      aria-label={`${name}, ${WeekRows.formatMinutes(minutes, ' ')}`}
      style={{ width }}
    >
      <Nork__UI_Text.Caption1 color="secondaryLabel" style={NorkStyles.textCenter}>
        {WeekRows.formatMinutes(minutes, '\n')}
      </Nork__UI_Text.Caption1>
    </View>
  );
}

/** The scheduled hours of the week and of each day. */
export const SummaryRow = memo(function SummaryRow({
  week,
  shifts,
}: {
  week: Week;
  shifts: readonly Shift[];
}) {
  const { dayOf } = WeekDays.of(week);
  const days = WeekMonth.Week.days(week).map((date) => ({ date, shifts: [] as Shift[] }));
  // A shift counts in full for the day on which it starts, even if it runs past midnight. An index
  // outside 0 to 6 finds no day, and the shift is passed over.
  for (const shift of shifts) days[dayOf(shift)]?.shifts.push(shift);
  return (
    <View style={[styles.row, NorkStyles.separator(Theme.useColors())]}>
      <DayLines />
      <Total name={t('total')} shifts={shifts} width={employeeWidth} />
      {days.map((day) => (
        <Total
          key={+day.date}
          name={DateFormat.format(day.date, 'cccc')}
          shifts={day.shifts}
          width={cellWidth}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', height: rowHeight } });
