import { useEffect } from 'react';
import { type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated';

/** Between 0 and 1: moves to where the flag is. */
export function useTransition(isOpen: boolean): SharedValue<number> {
  const progress = useSharedValue(isOpen ? 1 : 0);
  useEffect(() => {
    progress.value = withTiming(isOpen ? 1 : 0);
  }, [isOpen, progress]);
  return progress;
}
