import { useEffect, useLayoutEffect, useSyncExternalStore } from 'react';
import { type LastTouch, RootInput } from '#/ui/overlays/RootInput';
import { TapCatcher } from '#/ui/overlays/TapCatcher';

/** As Android has it: the second of two taps begins this soon after the first. A later tap is meant for what it hits. */
const doubleTap = 300;
/** For a slow phone, which has only just drawn what has opened or closed: the second tap still waits. */
const shortest = 100;
/** The second of two taps lies within a fingertip of the first. Whoever is quick on purpose presses elsewhere. */
const fingertip = 32;

/** The touch after which something has opened or closed, for a moment. */
let raisedAt: LastTouch | undefined;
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

/** Takes the second of two taps after `raise`, and lets a drag pass. The root has one, and so has each modal. */
function Shield() {
  const touch = useSyncExternalStore(follow, () => raisedAt);
  useEffect(() => {
    if (!touch) return undefined;
    const end = () => {
      if (raisedAt === touch) set(undefined);
    };
    const timer = setTimeout(end, Math.max(touch.time + doubleTap - performance.now(), shortest));
    return () => clearTimeout(timer);
  }, [touch]);
  return touch && <TapCatcher x={touch.x} y={touch.y} reach={fingertip} until={touch.time + doubleTap} />;
}

export const TapShield = Object.assign(Shield, { raise, useRaise, hasTakenTouch: () => hasTaken });
