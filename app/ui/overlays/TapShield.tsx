import { useEffect, useLayoutEffect, useState } from 'react';
import { View } from 'react-native';
import { RootInput } from '#/ui/overlays/RootInput';

/** Longer than the pause within a double tap, and about as long as a screen takes to come or to leave. */
const duration = 400;
/** The second of two taps lies within a fingertip of the first. Whoever is quick on purpose presses elsewhere. */
const fingertip = 32;

type Raised = { until: number; x: number; y: number };

const shields = new Set<() => void>();
let latest: Raised = { until: 0, x: 0, y: 0 };

/**
 * Call it when something opens or closes: what comes to lie under the finger is touchable at once, and would get the
 * second of two taps.
 */
function raise(): void {
  latest = { until: performance.now() + duration, ...RootInput.getLastTouch() };
  for (const show of shields) show();
}

/** Calls it for what opens and closes in its place. */
function useRaise(isOpen: boolean): void {
  useLayoutEffect(() => {
    if (!isOpen) return undefined;
    raise();
    return raise;
  }, [isOpen]);
}

/** Nothing once it has passed. */
const readRaised = () => (latest.until > performance.now() ? latest : undefined);

/** Takes what touches the same place again, for a moment after `raise`. The root has one, and so has each modal. */
function Shield() {
  const [raised, setRaised] = useState(readRaised);
  useLayoutEffect(() => {
    const show = () => setRaised(latest);
    shields.add(show);
    return () => void shields.delete(show);
  }, []);
  useEffect(() => {
    if (!raised) return undefined;
    // From now on: a slow phone has only just drawn what has opened or closed, and the second tap still waits.
    const timer = setTimeout(() => setRaised(undefined), duration);
    return () => clearTimeout(timer);
  }, [raised]);
  if (!raised) return null;
  const size = 2 * fingertip;
  const place = { left: raised.x - fingertip, top: raised.y - fingertip, width: size, height: size };
  return <View collapsable={false} style={{ position: 'absolute', ...place }} />;
}

export const TapShield = Object.assign(Shield, { raise, useRaise });
