import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** Longer than the pause within a double tap, and about as long as a screen takes to leave. */
const duration = 400;

const shields = new Set<() => void>();

/** Call it when something closes: what lay beneath is touchable at once, and would get the second of two taps. */
function raise(): void {
  for (const show of shields) show();
}

/** Takes all touches for a moment after `raise`. The root has one, and so has each modal. */
function Shield() {
  const [raised, setRaised] = useState<object>();
  useEffect(() => {
    const show = () => setRaised({});
    shields.add(show);
    return () => void shields.delete(show);
  }, []);
  useEffect(() => {
    if (!raised) return undefined;
    const timer = setTimeout(() => setRaised(undefined), duration);
    return () => clearTimeout(timer);
  }, [raised]);
  return raised ? <View collapsable={false} style={StyleSheet.absoluteFill} /> : null;
}

export const TapShield = Object.assign(Shield, { raise });
