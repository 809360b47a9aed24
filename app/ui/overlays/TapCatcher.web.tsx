import { useLayoutEffect } from 'react';
import { swallowClick } from '#/ui/controls/swallowClick.web';
import type { TapCatcherProps } from '#/ui/overlays/TapCatcher';

/** Nothing lies over the place: a list would not scroll under it. */
export function TapCatcher({ x, y, reach }: TapCatcherProps) {
  useLayoutEffect(() => {
    const stop = new AbortController();
    const takeClick = ({ pageX, pageY }: PointerEvent) => {
      if (Math.abs(pageX - x) < reach && Math.abs(pageY - y) < reach) swallowClick();
    };
    window.addEventListener('pointerdown', takeClick, { capture: true, signal: stop.signal });
    return () => stop.abort();
  }, [x, y, reach]);
  return null;
}
