import type { GestureResponderEvent } from 'react-native';

const listeners = new Set<() => void>();
let lastTouch = { x: 0, y: 0 };

function onInput() {
  for (const listener of listeners) listener();
  return false;
}

function onTouch({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
  lastTouch = { x: pageX, y: pageY };
  return onInput();
}

/** Hears of each touch and key first, whoever takes it. The root and each modal's root have its `props`. */
export const RootInput = {
  props: { onStartShouldSetResponderCapture: onTouch, onKeyDownCapture: onInput },
  listeners,
  getLastTouch: () => lastTouch,
};
