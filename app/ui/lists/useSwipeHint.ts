import { type RefObject, useEffect } from 'react';
import type { SwipeableRowHandle } from '#/ui/lists/Nork__UI_SwipeableRow';

const delay = 1000;

/** Opens a row by itself after a second, to show that it can be swiped. */
export function useSwipeHint(row: RefObject<SwipeableRowHandle | null>, isDue: boolean): void {
  useEffect(() => {
    if (!isDue) return undefined;
    const timer = setTimeout(() => row.current?.openRight(), delay);
    return () => clearTimeout(timer);
  }, [row, isDue]);
}
