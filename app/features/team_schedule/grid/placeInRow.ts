import { StyleSheet, type ViewStyle } from 'react-native';
import { ScheduleGridMetrics } from '#/features/team_schedule/grid/ScheduleGridMetrics';

const { employeeWidth, cellWidth, cellHeight } = ScheduleGridMetrics;
const places: ViewStyle[] = [];

/** Where something begins in a row: in a day's column, below so many chips. One style for each place, made once. */
export function placeInRow(column: number, chipsAbove: number): ViewStyle {
  const index = chipsAbove * 7 + column;
  places[index] ??= StyleSheet.create({
    place: { position: 'absolute', left: employeeWidth + column * cellWidth, top: chipsAbove * cellHeight },
  }).place;
  return places[index];
}
