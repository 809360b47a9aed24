/*
 * Draws seven thin vertical lines at offsets computed once from the grid's measures.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScheduleGridMetrics } from '#/features/team_schedule/grid/ScheduleGridMetrics';
import { Theme } from '#/ui/theme/Theme';

const { employeeWidth, cellWidth } = ScheduleGridMetrics;
/**
 * Each line ends where its day begins. With a name column of 60 and cells of 40, the days begin at
 * 60, 100 and so on to 300, and each line starts one hairline earlier.
 */
const lefts = Array.from(
  { length: 7 },
  (_, day) => employeeWidth + day * cellWidth - StyleSheet.hairlineWidth,
);

/** The line before each day, over the whole height of the parent. */
export const DayLines = memo(function DayLines() {
  const { separator } = Theme.useColors();
  return lefts.map((left) => <View key={left} style={[styles.line, { left, backgroundColor: separator }]} />);
});

const styles = StyleSheet.create({
  line: { position: 'absolute', top: 0, bottom: 0, width: StyleSheet.hairlineWidth },
});
