import { ShiftStatesSection } from '#/features/shifts/ShiftStatesSection';

/** The states by which the scheduler is filtered. Its `renderOption` also words them above the grid. */
export const StatusesSection = ShiftStatesSection.make([
  'DRAFT',
  'OPENING',
  'ASSIGNED',
  'REJECTED',
  'CONFIRMED',
  'ON_SHIFT',
  'ON_BREAK',
  'LATE',
  'ABSENT',
  'FINISHED',
]);
