import { useLayoutEffect } from 'react';
import { View } from 'react-native';
import { swallowClick } from '#/ui/controls/swallowClick.web';
import type { TapCatcherProps } from '#/ui/overlays/TapCatcher';

/**
 * What lies over the place takes no touch, or a list would not scroll under it. It tells the end-to-end tests, which
 * press faster than anybody, to wait.
 */
export function TapCatcher({ x, y, reach, until }: TapCatcherProps) {
  useLayoutEffect(() => {
    const stop = new AbortController();
    const takeClick = ({ pageX, pageY, timeStamp }: PointerEvent) => {
      // When it was made, which on a busy machine is long before it arrives.
      if (timeStamp < until && Math.abs(pageX - x) < reach && Math.abs(pageY - y) < reach) swallowClick();
    };
    window.addEventListener('pointerdown', takeClick, { capture: true, signal: stop.signal });
    return () => stop.abort();
  }, [x, y, reach, until]);
  const size = { width: 2 * reach, height: 2 * reach };
  return (
    <View
      id="tap-catcher"
      aria-hidden
      style={{ position: 'absolute', pointerEvents: 'none', left: x - reach, top: y - reach, ...size }}
    />
  );
}
