import { type ReactNode, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { pageAfterDrag } from '#/ui/controls/pageAfterDrag';
import { reach } from '#/ui/controls/reach';
import { stepByKeys } from '#/ui/controls/stepByKeys';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { slideMotion } from '#/ui/theme/slideMotion';

/** The remainder as on a clock: never below zero. */
function wrap(value: number, count: number): number {
  'worklet';
  return ((value % count) + count) % count;
}

type PageProps = {
  children: ReactNode;
  page: number;
  count: number;
  position: SharedValue<number>;
  width: number;
  isInFront: boolean;
};

/** Waits on whichever side of the page in front is nearer. */
function Page({ children, page, count, position, width, isInFront }: PageProps) {
  const place = useAnimatedStyle(() => {
    const distance = wrap(page - position.value, count);
    return { transform: [{ translateX: (distance > count / 2 ? distance - count : distance) * width }] };
  });
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { width }, place]}>
      <View {...reach.only(isInFront)} style={NorkStyles.flex}>
        {children}
      </View>
    </Animated.View>
  );
}

type Props = {
  pages: readonly ReactNode[];
  /** The page that came to rest in front. */
  onIndexChange: (index: number) => void;
  /** What the pages are about, for screen readers. */
  label: string;
};

/** Pages as wide as the window. After the last one comes the first. */
export function EndlessPager({ pages, onIndexChange, label }: Props) {
  const { width } = useWindowDimensions();
  const [front, setFront] = useState(0);
  const count = pages.length;
  // Counted in pages, without end: of five pages, the one at 5 is the first again.
  const position = useSharedValue(0);
  const dragStart = useSharedValue(0);

  const settle = (next: number) => {
    setFront(wrap(next, count));
    onIndexChange(wrap(next, count));
  };
  const goTo = (next: number) => {
    'worklet';
    position.value = withTiming(next, slideMotion, (isAtRest) => {
      if (isAtRest) scheduleOnRN(settle, next);
    });
  };
  const pan = Gesture.Pan()
    .activeOffsetX([-15, 15])
    .failOffsetY([-12, 12])
    .onStart(() => {
      dragStart.value = Math.round(position.value);
    })
    .onUpdate(({ translationX }) => {
      position.value = dragStart.value - translationX / width;
    })
    .onEnd(({ velocityX }) => {
      goTo(pageAfterDrag(dragStart.value, position.value, velocityX, width));
    });

  return (
    <GestureDetector gesture={pan} touchAction="pan-y">
      <View
        {...stepByKeys({ label, step: (direction) => goTo(Math.round(position.value) + direction) })}
        style={[styles.window, { width }]}
      >
        {pages.map((content, page) => (
          <Page
            // biome-ignore lint/suspicious/noArrayIndexKey: a page is its place
            key={`item_${page}`}
            page={page}
            count={count}
            position={position}
            width={width}
            isInFront={page === front}
          >
            {content}
          </Page>
        ))}
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({ window: { flex: 1, overflow: 'hidden' } });
