/*
 * Decides whether a time card gets a clock, and which bar. The feature and mobile attendance come
 * first, then the shift's policy if there is one, and last the card's own policy, which picks the
 * bar. Where one of them refuses, nothing is rendered.
 */
import type { ClockProps } from '#/features/time_clock/clock_card/ClockActions';
import { Nork__ShiftDetailsScreen_ClockIn } from '#/features/time_clock/clock_card/Nork__ShiftDetailsScreen_ClockIn';
import { Nork__ShiftDetailsScreen_ClockOut } from '#/features/time_clock/clock_card/Nork__ShiftDetailsScreen_ClockOut';
import { useCurrentState } from '#/features/time_clock/useCurrentState';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { PolicyHooks } from '#/session/PolicyHooks';

function WithoutShift(props: ClockProps) {
  const can = PolicyHooks.useNorkTimeCardPolicy(props.timeCard);
  // Clocking in is asked first, so it wins if the policy should allow both.
  if (can('clockIn')) return <Nork__ShiftDetailsScreen_ClockIn {...props} />;
  return can('clockOut') ? <Nork__ShiftDetailsScreen_ClockOut {...props} /> : null;
}

/** The shift has to allow the card's next punch, too. */
function WithShift(props: Required<ClockProps>) {
  // The policy judges the shift by its current state, put over the one in the record.
  const can = PolicyHooks.useNorkShiftPolicy({ ...props.shift, state: useCurrentState(props.shift) });
  return can(props.timeCard.state === 'CLOCKED_IN' ? 'clockOut' : 'clockIn') ? (
    <WithoutShift {...props} />
  ) : null;
}

/** The clock at the foot of a page, for the person whose time card it is. */
export function Nork__ShiftDetailsScreen_BottomTimeCard({ timeCard, shift }: ClockProps) {
  const isEnabled = CurrentWorkspaceHooks.useFeatureEnabled('TIME_ATTENDANCE') === 'ENABLED';
  const isMobile = CurrentWorkspaceHooks.useMobileAttendanceEnabled();
  if (!isEnabled || !isMobile) return null;
  // Separate components, because the shift's hooks can't be called conditionally.
  return shift ? <WithShift timeCard={timeCard} shift={shift} /> : <WithoutShift timeCard={timeCard} />;
}
