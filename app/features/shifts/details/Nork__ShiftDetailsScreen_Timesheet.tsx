/*
 * Shows the timesheet that belongs to a shift. If the shift carries a time card, that is rendered
 * directly; otherwise the timesheet is looked up by the shift's id.
 */
import { Nork__TimeCardDetailScreen_Timesheet } from '#/features/shifts/Nork__TimeCardDetailScreen_Timesheet';
import { ShiftTimesheetNorkQuery } from '#/features/shifts/ShiftOperations';
import type { FullShift } from '#/graphql/fragments/shifts.generated';

type Props = { shift: FullShift };

/**
 * Kept as its own component so that the query runs only when there is no time card. Until a
 * timesheet is found, nothing is rendered.
 */
function TimesheetFromShift({ shift }: Props) {
  const { item: timesheet } = ShiftTimesheetNorkQuery.use({ id: shift.id, referenceObjectType: 'SHIFT' });
  return timesheet ? <Nork__TimeCardDetailScreen_Timesheet.TimesheetRow timesheet={timesheet} /> : null;
}

function ShiftTimesheet({ shift }: Props) {
  return shift.timeCard ? (
    <Nork__TimeCardDetailScreen_Timesheet timeCard={shift.timeCard} />
  ) : (
    <TimesheetFromShift shift={shift} />
  );
}

export const Nork__ShiftDetailsScreen_Timesheet = Object.assign(ShiftTimesheet, { TimesheetFromShift });
