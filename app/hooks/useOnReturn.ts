import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';

/** Runs whenever somebody comes back to this screen from another one. */
export function useOnReturn(onReturn: () => unknown): void {
  const latest = useRef(onReturn);
  useEffect(() => {
    latest.current = onReturn;
  });
  const wasLeft = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (wasLeft.current) latest.current();
      return () => {
        wasLeft.current = true;
      };
    }, []),
  );
}
