import { useIsFocused } from '@react-navigation/native';
import { useEffect, useReducer, useState } from 'react';
import { ClockHooks } from '#/core/time/ClockHooks';
import { ShiftLists } from '#/features/shifts/ShiftLists';
import { ClaimShiftNorkMutation, DestroyShiftNorkMutation } from '#/features/shifts/ShiftOperations';
import type { TimeCardPunch } from '#/graphql/fragments/time_cards.generated';
import { PunchTimes } from '#/rules/PunchTimes';

type Punched = { punches: readonly Pick<TimeCardPunch, 'punchType' | 'atTime'>[] };

/** Only the server knows which others of a series went with it. */
function useDestroyShift() {
  const reload = ShiftLists.useReload();
  return DestroyShiftNorkMutation.use({
    update(_, { destroyShift }, { input }) {
      if ((input.recurrenceEditType ?? 'THIS') !== 'THIS') void reload(destroyShift?.result?.schedule.id);
    },
  });
}

const useClaimShift = () =>
  ClaimShiftNorkMutation.use({ refetchQueries: ['MyShiftsQuery', 'OpenShiftsQuery'] });

/**
 * Renders every second and reads the clock anew, so a late tick or a stay in the background loses no time. It rests while
 * another tab or page is in front, and is right again in the render that shows the screen.
 */
function useNow(): number {
  const isInFront = useIsFocused();
  const [, tick] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    if (!isInFront) return undefined;
    const timer = setInterval(tick, 1000);
    return () => clearInterval(timer);
  }, [isInFront]);
  ClockHooks.useAppStateChange(tick);
  return Date.now();
}

const secondsBetween = (from: Date | number, to: Date | number) =>
  Math.max(Math.trunc((+to - +from) / 1000), 0);

function useSecondsSinceLast(type: TimeCardPunch['punchType'], { punches }: Punched): number {
  const [firstShown] = useState(Date.now);
  return secondsBetween(
    punches.findLast(({ punchType }) => punchType === type)?.atTime ?? firstShown,
    useNow(),
  );
}

/** Seconds since the last clock-in. */
const useRunningOnShiftTime = (timeCard: Punched) => useSecondsSinceLast('CLOCK_IN', timeCard);

/** Seconds left of the shift's break, negative when it is overrun. Without a planned break, seconds taken so far. */
function useRunningOnBreakTime(timeCard: Punched, shift?: { breakDuration: number } | null): number {
  const running = useSecondsSinceLast('CLOCK_OUT', timeCard);
  if (!shift || shift.breakDuration <= 0) return running;
  const taken = PunchTimes.totalsOf(timeCard.punches).breakSeconds;
  return Math.max(shift.breakDuration * 60 - taken, 0) - running;
}

/** Seconds until the shift ends, and 0 from then on. */
const useCountDownOnShiftTime = (shift: { endTime: Date }) => secondsBetween(useNow(), shift.endTime);

/** The three timers render their component every second: call them in one that is only the timer's text. */
export const ShiftHooks = {
  useDestroyShift,
  useClaimShift,
  useRunningOnShiftTime,
  useRunningOnBreakTime,
  useCountDownOnShiftTime,
};
