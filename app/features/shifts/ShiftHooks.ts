import { useEffect, useReducer, useState } from 'react';
import type { AppStoreState } from '#/core/store/AppReducer';
import { ClockHooks } from '#/core/time/ClockHooks';
import { ShiftRequestLists } from '#/features/shift_requests/ShiftRequestLists';
import { ShiftLists } from '#/features/shifts/ShiftLists';
import { ClaimShiftNorkMutation, DestroyShiftNorkMutation } from '#/features/shifts/ShiftOperations';
import type { TimeCardPunch } from '#/graphql/fragments/time_cards.generated';

type Punched = { punches: readonly Pick<TimeCardPunch, 'punchType' | 'atTime'>[] };

const selectedEmployeeIdSelector = (state: AppStoreState) => state.scheduling.selectedEmployeeId;

/** The shift leaves every cached list at once. Only the server knows which others of a series went with it. */
function useDestroyShift() {
  const reload = ShiftLists.useReload();
  const reloadRequests = ShiftRequestLists.useReload();
  return DestroyShiftNorkMutation.use({
    update(cache, data, { input }) {
      const shift = data.destroyShift?.result;
      if (shift) ShiftLists.remove(cache, shift.id);
      reloadRequests();
      if ((input.recurrenceEditType ?? 'THIS') !== 'THIS') void reload();
    },
  });
}

const useClaimShift = () =>
  ClaimShiftNorkMutation.use({
    update: (cache, data) => ShiftLists.put(cache, data.claimShift?.result),
    refetchQueries: ['MyShiftsQuery', 'OpenShiftsQuery'],
  });

/** Renders every second and reads the clock anew, so a late tick or a stay in the background loses no time. */
function useNow(): number {
  const [, tick] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    const timer = setInterval(tick, 1000);
    return () => clearInterval(timer);
  }, []);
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
  // After the first punch, each pair is the start and the end of an earlier break.
  const taken = timeCard.punches.reduce((sum, start, index, punches) => {
    const end = index % 2 === 1 && punches[index + 1];
    return end ? sum + secondsBetween(start.atTime, end.atTime) : sum;
  }, 0);
  return Math.max(shift.breakDuration * 60 - taken, 0) - running;
}

/** Seconds until the shift ends, and 0 from then on. */
const useCountDownOnShiftTime = (shift: { endTime: Date }) => secondsBetween(useNow(), shift.endTime);

/** The three timers render their component every second: call them in one that is only the timer's text. */
export const ShiftHooks = {
  selectedEmployeeIdSelector,
  useDestroyShift,
  useClaimShift,
  useRunningOnShiftTime,
  useRunningOnBreakTime,
  useCountDownOnShiftTime,
};
