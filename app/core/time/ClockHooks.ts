import { useCallback, useEffect, useLayoutEffect, useReducer, useRef, useState } from 'react';
import { MinuteTick } from '#/core/time/MinuteTick';
import { useLatest } from '#/core/useLatest';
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

/** No screen uses the two timers yet: they miss the time in the background, so running clocks read the time anew. */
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

/**
 * What `read` makes of the time, for all that a screen shows of it. The component renders again in the minute in which
 * that changes, and at no other: let it be a text, a number, or a record that keeps its identity.
 *
 *     const greeting = ClockHooks.useByClock(greetingAt);
 */
function useByClock<Value>(read: (now: Date) => Value): Value {
  const [, render] = useReducer((count: number) => count + 1, 0);
  const value = read(new Date());
  const check = useLatest(() => {
    if (!Object.is(read(new Date()), value)) render();
  });
  // Unlike other effects it ends while the screen stands still under others, and runs anew when that shows again.
  useLayoutEffect(() => {
    check();
    return MinuteTick.subscribe(check);
  }, []);
  return value;
}

/**
 * When somebody came: the time at first show, read again whenever the application comes back to the front. It is for
 * what comes up by itself, such as a question, and stands still at midnight.
 */
function useToday(): Date {
  const [today, setToday] = useState(() => new Date());
  useAppStateChange(useCallback(() => setToday(new Date()), []));
  return today;
}

export const ClockHooks = { useTimer, useCountDownTimer, useAppStateChange, useByClock, useToday };
