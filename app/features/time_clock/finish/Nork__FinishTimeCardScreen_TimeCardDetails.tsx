/*
 * Shows the summary without a shift, under a header that marks the work as unscheduled.
 */
import { type FinishProps, Summary } from '#/features/time_clock/finish/Summary';
import { UnscheduledIndicator } from '#/features/time_clock/UnscheduledIndicator';

export function Nork__FinishTimeCardScreen_TimeCardDetails(props: FinishProps) {
  return <Summary {...props} header={<UnscheduledIndicator />} />;
}
