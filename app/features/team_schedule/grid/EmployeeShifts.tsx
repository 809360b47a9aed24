/*
 * Renders one row of the week grid: a cell for the person, or for the open shifts, followed by a
 * cell for each day. The row data arrives ready made, while colours, rights and press actions come
 * from the grid's context. Rows are memoized and recycled by the list, so what a row shows must
 * follow from its props and that context.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useGrid } from '#/features/team_schedule/grid/GridContext';
import { Nork__ShiftsScheduleScreen_ShiftCell } from '#/features/team_schedule/grid/Nork__ShiftsScheduleScreen_ShiftCell';
import { remembered } from '#/features/team_schedule/grid/remembered';
import { ScheduleGridMetrics } from '#/features/team_schedule/grid/ScheduleGridMetrics';
import type { EmployeeRowData } from '#/features/team_schedule/grid/WeekRows';
import { t } from '#/i18n/I18n';
import { PlainButton } from '#/ui/controls/PlainButton';
import { Nork__UI_AvatarCircle } from '#/ui/images/Nork__UI_AvatarCircle';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { PlainText } from '#/ui/text/PlainText';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

const { footnote, caption2 } = Nork__UI_Text.Internal.Styles;

/**
 * These three read `styles`, which is set at the end of the module, so they may only be called
 * while rendering. The colours come from the current theme and therefore cannot be fixed in the
 * style sheet.
 */
const nameStyle = remembered((color: string) => [styles.name, { color }]);
const hoursStyle = remembered((color: string) => [styles.hours, { color }]);
const rowStyle = remembered((borderColor: string) => [styles.row, { borderColor }]);

/** The first cell of a row: the person, or "Open". */
function EmployeeCell({ data: { employee, days, initials, hours } }: { data: EmployeeRowData }) {
  // A press on this cell passes the first day of the row to `openRow`, which takes both the
  // employee and the date from it; a row therefore needs at least one day. An avatar with a photo
  // is keyed by the person and is built anew for somebody else, while one without a photo can be
  // reused.
  const { palette, showsHours, openRow } = useGrid();
  // The week grid sets `showsHours` from the 'Schedule_Manage' right, so others see the name
  // without the hours.
  const shownHours = showsHours ? hours : undefined;
  return (
    <PlainButton
      onPress={() => openRow(days[0]!)}
      pressColor={palette.revertButtonBackground}
      style={employee && hours !== undefined ? styles.personAtTop : styles.person}
    >
      {employee ? (
        <>
          <View role="img" aria-label={employee.name}>
            <Nork__UI_AvatarCircle
              // A recycled row must not show the photo of the person before.
              key={employee.avatarUrl ? employee.id : undefined}
              size={28}
              name={employee.name}
              imageUrl={employee.avatarUrl}
            />
          </View>
          <PlainText style={nameStyle(palette.label)}>
            {initials}
            {employee.dataState !== 'COMPLETE' && <PlainText style={styles.warning}>⚠️</PlainText>}
          </PlainText>
          {shownHours && <PlainText style={hoursStyle(palette.secondaryLabel)}>{shownHours}</PlainText>}
        </>
      ) : (
        <PlainText style={nameStyle(palette.secondaryLabel)}>
          {t('shifts_schedule_screen.open_shift')}
        </PlainText>
      )}
    </PlainButton>
  );
}

/**
 * `deletingIds` is given only to a row that holds one of these shifts. Passing it to every row
 * would defeat the memo and render the whole grid whenever a deletion starts or ends.
 */
type Props = { data: EmployeeRowData; deletingIds?: readonly string[] };

/** A row of the grid. The list draws the lines between the days, once for all rows. */
export const EmployeeShifts = memo(function EmployeeShifts({ data, deletingIds }: Props) {
  // Read from the context, so a change of theme reaches the row even when its props stay the same.
  const { palette } = useGrid();
  return (
    <View style={rowStyle(palette.separator)}>
      <EmployeeCell data={data} />
      {data.days.map((day) => (
        <Nork__ShiftsScheduleScreen_ShiftCell key={day.column} day={day} deletingIds={deletingIds} />
      ))}
    </View>
  );
});

/**
 * Shared by both styles of the cell. `personAtTop` has to spread it first, so that its own
 * `justifyContent` wins over the centring.
 */
const person = {
  ...NorkStyles.center,
  width: ScheduleGridMetrics.employeeWidth,
} as const;

const styles = StyleSheet.create({
  row: { ...NorkStyles.flexRow, borderBottomWidth: StyleSheet.hairlineWidth },
  person,
  personAtTop: { ...person, justifyContent: 'flex-start', paddingTop: Spacing.s2 },
  name: { ...footnote, textAlign: 'center' },
  warning: { ...caption2 },
  hours: { ...caption2, marginTop: Spacing.s1 },
});
