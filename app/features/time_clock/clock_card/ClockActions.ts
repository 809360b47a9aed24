import { useOtherCardFirst } from '#/features/time_clock/clock_card/useOtherCardFirst';
import type { FullShift } from '#/graphql/fragments/shifts.generated';
import type { FullTimeCard } from '#/graphql/fragments/time_cards.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { PunchTimes } from '#/rules/PunchTimes';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';

export type ClockProps = { timeCard: FullTimeCard; shift?: FullShift };

/** With less than five minutes of the shift's break left, a clock-out is no longer called a break. */
const isBreakNearlyUsed = ({ timeCard, shift }: ClockProps) =>
  (shift?.breakDuration ?? 0) - PunchTimes.completedBreakMinutes(timeCard.punches) < 5;

const clockInLabel = (props: ClockProps) =>
  t(props.timeCard.state === 'CLOCKED_OUT' && !isBreakNearlyUsed(props) ? 'end_break' : 'clockin');

function useClockOutLabel(props: ClockProps): string {
  const { autoDeductUnpaidBreaks } = CurrentWorkspaceHooks.useCurrentWorkspace().settings;
  return t(autoDeductUnpaidBreaks || isBreakNearlyUsed(props) ? 'clockout' : 'start_break');
}

/** Clocks in or out. */
function usePunch({ timeCard, shift }: ClockProps): () => void {
  const otherCardFirst = useOtherCardFirst();
  return () => {
    if (timeCard.state !== 'CLOCKED_IN' && otherCardFirst({ timeCard, shift })) return;
    navigate('CHECK_IN_SCREEN', { timeCard, shift, finish: false });
  };
}

/** Whoever is still clocked in clocks out first. */
function stop({ timeCard, shift }: ClockProps): void {
  if (timeCard.state === 'CLOCKED_IN') navigate('CHECK_IN_SCREEN', { timeCard, shift, finish: true });
  else navigate('FINISH_TIME_CARD_SCREEN', { id: timeCard.id });
}

/** What the buttons of a clock card say, and where they lead. */
export const ClockActions = { isBreakNearlyUsed, clockInLabel, useClockOutLabel, usePunch, stop };
