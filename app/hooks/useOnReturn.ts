import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useLatest } from '#/core/useLatest';

/** Runs whenever somebody comes back to this screen from another one. */
export function useOnReturn(onReturn: () => unknown): void {
  const act = useLatest(onReturn);
  const wasLeft = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (wasLeft.current) act();
      return () => {
        wasLeft.current = true;
      };
    }, []),
  );
}
