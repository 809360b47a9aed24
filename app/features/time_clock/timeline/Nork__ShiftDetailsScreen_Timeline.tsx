/*
 * Shows the timeline of a shift's time card, and nothing while the shift has no card. The exported
 * component also carries the rows, the retry button and the punch details as properties.
 */
import { PunchesPairDetails } from '#/features/time_clock/timeline/PunchesPairDetails';
import { SyncRetryButton } from '#/features/time_clock/timeline/SyncRetryButton';
import { Timeline } from '#/features/time_clock/timeline/Timeline';
import { TimelineRows } from '#/features/time_clock/timeline/TimelineRows';
import type { FullShift } from '#/graphql/fragments/shifts.generated';

function ShiftTimeline({ shift }: { shift: FullShift }) {
  return shift.timeCard && <Timeline timeCard={shift.timeCard} shift={shift} />;
}

export const Nork__ShiftDetailsScreen_Timeline = Object.assign(ShiftTimeline, {
  ...TimelineRows,
  SyncRetryButton,
  PunchesPairDetails,
});
