/*
 * Calls `retry` only on a change from offline to online, so neither the first render nor a new
 * `retry` while online triggers it.
 */
import { useEffect, useRef } from 'react';
import { useIsOnline } from '#/ui/status/useIsOnline';

/** Retries when the connection comes back. */
export function useOnReconnect(retry: () => unknown): void {
  const isOnline = useIsOnline();
  const wasOnline = useRef(isOnline);
  useEffect(() => {
    if (isOnline && !wasOnline.current) retry();
    // Noted after the comparison, which needs the previous value.
    wasOnline.current = isOnline;
  }, [isOnline, retry]);
}
