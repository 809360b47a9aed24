import { useEffect, useReducer } from 'react';
import { useAwaitedFrom } from '#/features/shifts/useAwaitedFrom';
import type { FullShift } from '#/graphql/fragments/shifts.generated';
import { stateByClock } from '#/rules/stateByClock';

/** A confirmed shift opens when its time has come, also if the server can't be reached to say so. */
export function useCurrentState(shift: FullShift): FullShift['state'] {
  const awaited = useAwaitedFrom(shift);
  const getState = () =>
    shift.state === 'CONFIRMED' ? stateByClock(shift, Date.now(), awaited) : shift.state;
  const [, render] = useReducer((count: number) => count + 1, 0);
  const state = getState();
  useEffect(() => {
    if (shift.state !== 'CONFIRMED') return undefined;
    const timer = setInterval(() => getState() !== state && render(), 1000);
    return () => clearInterval(timer);
  });
  return state;
}
