import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';

const employeeWidth = 56;
const schedulePhotosHeight = 64;

export const ScheduleGridMetrics = {
  employeeWidth,
  cellWidth: (GridMetrics.currentScreenWidth - employeeWidth) / 7,
  rowHeight: 56,
  /** Of one shift's chip. */
  cellHeight: 56,
  /** What a manager's row keeps free below the chips, for adding another shift. */
  newShiftHeight: 28,
  headerHeight: 40,
  schedulePhotosWidth: 109,
  schedulePhotosHeight,
  schedulePhotosVerticalPadding: Spacing.s3,
  schedulePhotosRowHeight: schedulePhotosHeight + 2 * Spacing.s3,
};
