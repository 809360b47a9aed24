import { useCallback, useEffect, useRef } from 'react';
import type { Reading } from '#/core/ReadingHooks';
import { ClockHooks } from '#/core/time/ClockHooks';
import { deviceChanges } from '#/platform/deviceChanges';

/** Reads again when the person comes back, perhaps from the settings, or has changed something without leaving. */
export function useFreshReading(what: 'wifi' | 'location', { kind }: Reading<object>, refetch: () => void) {
  useEffect(() => console.log(kind === 'Available' ? `Got ${what}` : kind), [kind, what]);
  useEffect(() => deviceChanges.subscribe(what, refetch), [what, refetch]);

  // Android's question for the permission also takes the application to the background: it would ask without end.
  const wasAsking = useRef(false);
  ClockHooks.useAppStateChange(
    useCallback(() => {
      if (!wasAsking.current) refetch();
    }, [refetch]),
    useCallback(() => {
      wasAsking.current = kind === 'NotReady';
    }, [kind]),
  );
}
