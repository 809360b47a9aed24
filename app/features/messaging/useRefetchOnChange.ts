import { useEffect, useRef } from 'react';

/** For data without events of their own: reads them again when a count that goes with them changes. */
export function useRefetchOnChange(count: number | undefined, refetch: () => unknown): void {
  const last = useRef(count);
  useEffect(() => {
    if (last.current !== undefined && last.current !== count) refetch();
    last.current = count;
  }, [count, refetch]);
}
