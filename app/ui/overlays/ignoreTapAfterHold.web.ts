import type { GestureResponderEvent } from 'react-native';

/** When the finger lifts, a browser may send a click to what has opened under it meanwhile, which would close again. */
export function ignoreTapAfterHold(longPress: GestureResponderEvent) {
  const { type, target } = longPress.nativeEvent as unknown as Event;
  if (type !== 'touchstart') return;
  const stop = new AbortController();
  const options = { capture: true, passive: false, signal: stop.signal };
  // On what was touched: if that is unmounted meanwhile, the event no longer passes the window.
  (target ?? window).addEventListener(
    'touchend',
    (event) => event.cancelable && event.preventDefault(),
    options,
  );
  window.addEventListener('touchstart', () => stop.abort(), options);
}
