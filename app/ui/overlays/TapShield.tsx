import { useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** Longer than the pause within a double tap, and about as long as a screen takes to come or to leave. */
const duration = 400;

const shields = new Set<() => void>();
let end = 0;

/**
 * Call it when something opens or closes: what comes to lie under the finger is touchable at once, and would get the
 * second of two taps.
 */
function raise(): void {
  end = performance.now() + duration;
  for (const show of shields) show();
}

/** Nothing once it has passed. */
const readEnd = () => (end > performance.now() ? end : undefined);

/** Takes all touches for a moment after `raise`. The root has one, and so has each modal. */
function Shield() {
  const [raisedUntil, setRaisedUntil] = useState(readEnd);
  useLayoutEffect(() => {
    const show = () => setRaisedUntil(end);
    shields.add(show);
    return () => void shields.delete(show);
  }, []);
  useEffect(() => {
    if (!raisedUntil) return undefined;
    const timer = setTimeout(() => setRaisedUntil(undefined), raisedUntil - performance.now());
    return () => clearTimeout(timer);
  }, [raisedUntil]);
  return raisedUntil ? <View collapsable={false} style={StyleSheet.absoluteFill} /> : null;
}

export const TapShield = Object.assign(Shield, { raise });
