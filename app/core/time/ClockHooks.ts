import { useCallback, useEffect, useRef, useState } from 'react';
import { appState } from '#/platform/appState';

/** A number that changes by `step` every second, and the switch that stops it. Another `start` sets it anew. */
function useTicks(start: number, step: number) {
  const [isRunning, setRunning] = useState(true);
  const [value, setValue] = useState(start);
  const [lastStart, setLastStart] = useState(start);
  if (!Object.is(start, lastStart)) {
    setLastStart(start);
    setValue(start);
  }
  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => setValue((before) => before + step), 1000);
    return () => clearInterval(timer);
  }, [isRunning, step]);
  return [value, setRunning] as const;
}

const useTimer = (start: number) => useTicks(start, 1);

/** Goes on below zero. */
const useCountDownTimer = (start: number) => useTicks(start, -1);

function useAppStateChange(onForeground?: () => void, onBackground?: () => void) {
  const last = useRef(appState.current());
  useEffect(
    () =>
      appState.subscribe((state) => {
        const wasActive = last.current === 'active';
        const isActive = state === 'active';
        last.current = state;
        if (isActive && !wasActive) onForeground?.();
        if (wasActive && !isActive) onBackground?.();
      }),
    [onForeground, onBackground],
  );
}

/** The time at first show, read again whenever the application comes back to the front. */
function useToday(): Date {
  const [today, setToday] = useState(() => new Date());
  useAppStateChange(useCallback(() => setToday(new Date()), []));
  return today;
}

export const ClockHooks = { useTimer, useCountDownTimer, useAppStateChange, useToday };
