/*
 * Loads the shift of a time card before showing the summary, which needs its break, job site and
 * checklists.
 */
import { useShift } from '#/features/shifts/useShift';
import { type FinishProps, Summary } from '#/features/time_clock/finish/Summary';
import { QueryView } from '#/ui/status/QueryView';

export function Nork__FinishTimeCardScreen_ShiftDetails({
  shiftId,
  ...props
}: FinishProps & { shiftId: string }) {
  return <QueryView query={useShift(shiftId)}>{(shift) => <Summary {...props} shift={shift} />}</QueryView>;
}
