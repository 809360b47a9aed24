import { useEffect, useState } from 'react';

/** Follows a flag once it has kept its value for the delay. False at first. */
export function useDelayedFlag(flag: boolean, delay: number): boolean {
  const [delayed, setDelayed] = useState(false);
  useEffect(() => {
    if (flag === delayed) return undefined;
    const timer = setTimeout(() => setDelayed(flag), delay);
    return () => clearTimeout(timer);
  }, [flag, delayed, delay]);
  return delayed;
}
