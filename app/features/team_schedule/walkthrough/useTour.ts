import { useEffect, useState } from 'react';
import { useLatest } from '#/core/useLatest';
import { useHasWaited } from '#/features/team_schedule/walkthrough/useHasWaited';

const pause = 500;

/**
 * The pace of a tour over the sample grid: a welcome card, then the tooltip of the stored step, with a pause before
 * each. `store` gets the following step once the pause after a tooltip is over.
 */
export function useTour(step: string | undefined, store: (next: string | undefined) => void) {
  const [wasWelcomed, setWelcomed] = useState(false);
  const isWelcomeDue = useHasWaited(!wasWelcomed, pause);
  const hasBegun = useHasWaited(wasWelcomed, pause);
  const [pending, setPending] = useState<{ next: string | undefined }>();

  const storeNow = useLatest(store);
  useEffect(() => {
    if (!pending) return undefined;
    const timer = setTimeout(() => {
      storeNow(pending.next);
      setPending(undefined);
    }, pause);
    return () => clearTimeout(timer);
  }, [pending]);

  return {
    welcome: { isVisible: isWelcomeDue, onButtonPressed: () => setWelcomed(true) },
    /** The step whose tooltip shows. */
    shownStep: hasBegun && !pending ? step : undefined,
    goTo: (next: string | undefined) => setPending({ next }),
  };
}
