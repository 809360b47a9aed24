/*
 * Lays out the rows of a day, with the date in a narrow column on the left. Leave and availability
 * go through `DayRow`, which takes the date as a prop. A shift's card draws its own date, and on
 * the later rows of a day it is indented by the width of that column instead. Both ways lead to
 * the same left edge, so the cards of a day line up.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZonedTime } from '#/core/time/ZonedTime';
import { Nork__UI_ShiftInfoRow } from '#/features/shifts/Nork__UI_ShiftInfoRow';
import { AvailabilityRowItem as AvailabilityCard } from '#/features/team_schedule/cell_sheet/AvailabilityRowItem';
import { LeaveRowItem as LeaveCard } from '#/features/team_schedule/cell_sheet/LeaveRowItem';
import type { Availability, LeaveRequest, Shift } from '#/graphql/Fragments';
import { navigate } from '#/navigation/api/navigate';
import { GridLayout } from '#/ui/theme/GridLayout';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Theme } from '#/ui/theme/Theme';

/** Only the first row of a day has a `date`, its midnight on the device's clock; the others line up under it. */
type Dated = { date?: Date };

const { utcToZonedTime, zonedTimeToUtc } = ZonedTime;

/**
 * The column is there even without a date; if it were left out, the later cards of a day would
 * move to the left. The date is converted with the time zone of the record, which may differ from
 * that of the device.
 */
function DayRow({ date, timezone, children }: Dated & { timezone: string; children: ReactNode }) {
  return (
    <GridLayout.Row>
      <GridLayout.Col size={1} style={NorkStyles.center}>
        {date && (
          <Nork__UI_ShiftInfoRow.DateInfo date={utcToZonedTime(zonedTimeToUtc(date, timezone), timezone)} />
        )}
      </GridLayout.Col>
      <View style={NorkStyles.flex}>{children}</View>
    </GridLayout.Row>
  );
}

export function LeaveRowItem({ leave, date }: Dated & { leave: LeaveRequest }) {
  return (
    <DayRow date={date} timezone={leave.timezone}>
      <LeaveCard leave={leave} containerStyle={styles.withoutInset} />
    </DayRow>
  );
}

export function AvailabilityRowItem({ availability, date }: Dated & { availability: Availability }) {
  return (
    <DayRow date={date} timezone={availability.timezone}>
      <AvailabilityCard availability={availability} containerStyle={styles.withoutInset} />
    </DayRow>
  );
}

/** The body of a shift's swipeable row. It has a ground of its own, which hides the actions. */
export function ShiftDayRow({ shift, firstItemOfDay }: { shift: Shift; firstItemOfDay: boolean }) {
  return (
    <View style={{ backgroundColor: Theme.useColor('systemBackground') }}>
      <Nork__UI_ShiftInfoRow
        shift={shift}
        showState
        showDateInfo={firstItemOfDay}
        containerStyle={!firstItemOfDay && styles.indented}
        onPress={() => navigate('SHIFT_DETAILS_SCREEN', { id: shift.id })}
      />
    </View>
  );
}

const { paddingSize, columnSize, gutterSize } = GridMetrics;

/**
 * `withoutInset` takes away the card's own side padding, since the column beside it already sets
 * the left edge. `indented` adds up the grid's padding, one column and one gutter, which has to
 * follow the layout of `DayRow`.
 */
const styles = StyleSheet.create({
  withoutInset: { paddingHorizontal: 0 },
  indented: { paddingLeft: paddingSize + columnSize + gutterSize },
});
