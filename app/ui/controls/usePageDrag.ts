import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import type { Drag } from '#/ui/controls/pageAfterDrag';

/** Worklets. */
type Handlers = {
  onStart: () => void;
  onMove: (translationX: number) => void;
  onEnd: (drag: Drag) => void;
};

/** The sideways gesture that turns pages. It takes one finger, since two zoom. */
export function usePageDrag({ onStart, onMove, onEnd }: Handlers) {
  // A translation counts from the first move that is reported, which on a busy page is most of the way.
  const down = useSharedValue({ x: 0, time: 0 });
  const leftmost = useSharedValue(0);
  const rightmost = useSharedValue(0);

  return Gesture.Pan()
    .maxPointers(1)
    .activeOffsetX([-15, 15])
    .failOffsetY([-12, 12])
    .onBegin(({ absoluteX }) => {
      down.value = { x: absoluteX, time: Date.now() };
      leftmost.value = absoluteX;
      rightmost.value = absoluteX;
    })
    .onStart(() => {
      onStart();
    })
    .onUpdate(({ absoluteX, translationX }) => {
      leftmost.value = Math.min(leftmost.value, absoluteX);
      rightmost.value = Math.max(rightmost.value, absoluteX);
      onMove(translationX);
    })
    .onEnd(({ absoluteX, velocityX }) => {
      const distance = absoluteX - down.value.x;
      onEnd({
        distance,
        retreat: distance < 0 ? absoluteX - leftmost.value : rightmost.value - absoluteX,
        seconds: (Date.now() - down.value.time) / 1000,
        velocity: velocityX,
      });
    });
}
