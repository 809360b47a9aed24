// Without a phone nothing can be measured, and the row would never open.
const { createElement, useImperativeHandle } = require('react');
const { View } = require('react-native');
const { useSharedValue } = require('react-native-reanimated');

const SwipeDirection = { LEFT: 'left', RIGHT: 'right' };

function Swipeable({ ref, children, renderRightActions, renderLeftActions, ...on }) {
  const left = useSharedValue(0);
  const right = useSharedValue(0);
  const offset = useSharedValue(0);
  // Opens at once: the progress jumps to 1 and both callbacks run within the same call. Opening
  // the right-hand actions reports `LEFT`, the way the row moves.
  const open = (progress, direction) => () => {
    progress.value = 1;
    on.onSwipeableWillOpen?.(direction);
    on.onSwipeableOpen?.(direction);
  };
  useImperativeHandle(ref, () => ({
    openRight: open(right, SwipeDirection.LEFT),
    openLeft: open(left, SwipeDirection.RIGHT),
    // Resets both sides, since nothing here remembers which one was opened.
    close() {
      left.value = 0;
      right.value = 0;
      on.onSwipeableWillClose?.();
      on.onSwipeableClose?.();
    },
  }));
  // Both sides' actions are in the tree from the start, so a test finds them without opening the
  // row.
  return createElement(
    View,
    null,
    renderLeftActions?.(left, offset),
    renderRightActions?.(right, offset),
    children,
  );
}

module.exports = { __esModule: true, default: Swipeable, SwipeDirection };
