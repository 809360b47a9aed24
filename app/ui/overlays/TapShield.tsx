import { useEffect, useLayoutEffect, useSyncExternalStore } from 'react';
import { RootInput } from '#/ui/overlays/RootInput';
import { TapCatcher } from '#/ui/overlays/TapCatcher';

/** Longer than the pause within a double tap, and about as long as a screen takes to come or to leave. */
const duration = 400;
/** The second of two taps lies within a fingertip of the first. Whoever is quick on purpose presses elsewhere. */
const fingertip = 32;

/** The touch after which something has opened or closed, for a moment. */
let raisedAt: { x: number; y: number } | undefined;
const followers = new Set<() => void>();

function follow(onChange: () => void) {
  followers.add(onChange);
  return () => void followers.delete(onChange);
}

function set(place: typeof raisedAt): void {
  raisedAt = place;
  for (const tell of followers) tell();
}

/**
 * Call it when something opens or closes: what comes to lie under the finger is touchable at once, and would get the
 * second of two taps.
 */
function raise(): void {
  set({ ...RootInput.getLastTouch() });
}

/** Whether the last touch fell on it. */
let hasTaken = false;
RootInput.listeners.add(() => {
  const { x, y } = RootInput.getLastTouch();
  hasTaken =
    raisedAt !== undefined && Math.abs(x - raisedAt.x) < fingertip && Math.abs(y - raisedAt.y) < fingertip;
});

/** Raises it whenever something opens or closes. */
function useRaise(isOpen: boolean): void {
  useLayoutEffect(() => {
    if (!isOpen) return undefined;
    raise();
    return raise;
  }, [isOpen]);
}

/** Takes a tap on the same place, for a moment after `raise`, and lets a drag pass. The root has one, and so has each modal. */
function Shield() {
  const place = useSyncExternalStore(follow, () => raisedAt);
  useEffect(() => {
    if (!place) return undefined;
    // From now on: a slow phone has only just drawn what has opened or closed, and the second tap still waits.
    const timer = setTimeout(() => {
      if (raisedAt === place) set(undefined);
    }, duration);
    return () => clearTimeout(timer);
  }, [place]);
  return place && <TapCatcher {...place} reach={fingertip} />;
}

export const TapShield = Object.assign(Shield, { raise, useRaise, hasTakenTouch: () => hasTaken });
