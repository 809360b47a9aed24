import { startTransition, useEffect, useState } from 'react';

/** False at first, then true: as a transition, which gives way to the first screen's content. */
export function useFollowsContent(): boolean {
  const [follows, setFollows] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => startTransition(() => setFollows(true)));
    return () => clearTimeout(timer);
  }, []);
  return follows;
}
