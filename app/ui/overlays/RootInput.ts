import type { GestureResponderEvent } from 'react-native';

const listeners = new Set<() => void>();
/** In the window, and by the clock of `performance.now()`. */
export type LastTouch = { x: number; y: number; time: number };

let lastTouch: LastTouch = { x: 0, y: 0, time: -Infinity };

function onInput() {
  for (const listener of listeners) listener();
  return false;
}

function onTouch({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
  lastTouch = { x: pageX, y: pageY, time: performance.now() };
  return onInput();
}

/** Hears of each touch and key first, whoever takes it. The root and each modal's root have its `props`. */
export const RootInput = {
  props: { onStartShouldSetResponderCapture: onTouch, onKeyDownCapture: onInput },
  listeners,
  getLastTouch: () => lastTouch,
};
