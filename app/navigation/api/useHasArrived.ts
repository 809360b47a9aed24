import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

/** Longer than any screen takes to open. */
const longestOpening = 600;

/** Whether the screen stands still: what points at a place on it, or is slow to render, waits for that. */
export function useHasArrived(): boolean {
  const navigation = useNavigation();
  const [hasArrived, setArrived] = useState(false);
  useEffect(() => {
    const arrive = () => setArrived(true);
    // A row that joins an open screen hears of no transition.
    const timer = setTimeout(arrive, longestOpening);
    const unsubscribe = navigation.addListener('transitionEnd' as never, arrive);
    return () => {
      clearTimeout(timer);
      unsubscribe();
    };
  }, [navigation]);
  return hasArrived;
}
