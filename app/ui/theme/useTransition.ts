import { useEffect } from 'react';
import { type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated';

/** Between 0 and 1: moves to where the flag is. */
export function useTransition(isOn: boolean): SharedValue<number> {
  const progress = useSharedValue(isOn ? 1 : 0);
  useEffect(() => {
    progress.value = withTiming(isOn ? 1 : 0);
  }, [isOn, progress]);
  return progress;
}
