import { isValidElement, type ReactNode, useEffect } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useFollowsContent } from '#/core/useFollowsContent';
import { ignoreClickAfterDrag } from '#/ui/controls/ignoreClickAfterDrag';
import { pageAfterDrag } from '#/ui/controls/pageAfterDrag';
import { reach } from '#/ui/controls/reach';
import { stepByKeys } from '#/ui/controls/stepByKeys';
import { usePageDrag } from '#/ui/controls/usePageDrag';
import { clipped } from '#/ui/theme/clipped';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { slideMotion } from '#/ui/theme/slideMotion';
import { Theme } from '#/ui/theme/Theme';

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
  loop: boolean;
  isInFront: boolean;
};

/** In a loop it waits on whichever side of the page in front is nearer. */
function Page({ children, page, count, position, width, loop, isInFront }: PageProps) {
  const distance = (now: number) => {
    'worklet';
    const ahead = loop ? wrap(page - now, count) : page - now;
    return loop && ahead > count / 2 ? ahead - count : ahead;
  };
  const place = useAnimatedStyle(() => ({ transform: [{ translateX: distance(position.value) * width }] }));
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
  /** The page in front. When the caller changes it, the carousel slides there. */
  index: number;
  /** A page came to rest in front after a swipe. */
  onIndexChange: (index: number) => void;
  /** What the pages are about, for screen readers. */
  label: string;
  /** After the last page comes the first. */
  loop?: boolean;
  /** Of a page; the window's unless given. */
  width?: number;
  /** The pages hold buttons. Then the caller gives a phone's screen reader a way to turn them: `stepByKeys`. */
  hasControls?: boolean;
  /** A finger begins to move the pages. `onIndexChange` follows when they rest. */
  onDragStart?: () => void;
};

function Pages({
  pages,
  index,
  onIndexChange,
  label,
  loop = false,
  width: ownWidth,
  hasControls,
  onDragStart,
}: Props) {
  const window = useWindowDimensions();
  const width = ownWidth ?? window.width;
  const count = pages.length;
  // Counted in pages, in a loop without end: of five pages, the one at 5 is the first again.
  const position = useSharedValue(index);
  const dragStart = useSharedValue(0);
  const showsOthers = useFollowsContent();

  useEffect(() => {
    const now = Math.round(position.value);
    const steps = index - wrap(now, count);
    if (steps) position.value = withTiming(now + steps, slideMotion);
  }, [index, count, position]);

  const within = (place: number) => {
    'worklet';
    return loop ? place : Math.max(0, Math.min(place, count - 1));
  };
  const goTo = (place: number) => {
    'worklet';
    const next = within(place);
    position.value = withTiming(next, slideMotion, (isAtRest) => {
      if (isAtRest) scheduleOnRN(onIndexChange, wrap(next, count));
    });
  };
  const startDrag = () => {
    ignoreClickAfterDrag();
    onDragStart?.();
  };
  const pan = usePageDrag({
    onStart: () => {
      'worklet';
      dragStart.value = Math.round(position.value);
      scheduleOnRN(startDrag);
    },
    onMove: (translationX) => {
      'worklet';
      position.value = within(dragStart.value - translationX / width);
    },
    onEnd: (drag) => {
      'worklet';
      goTo(pageAfterDrag(dragStart.value, drag, width));
    },
  });

  return (
    <GestureDetector gesture={pan} touchAction="pan-y">
      <View
        {...stepByKeys({
          label,
          hasControls,
          step: (direction) => goTo(Math.round(position.value) + direction),
        })}
        style={[styles.window, { width }]}
      >
        {pages.map((content, page) => (
          <Page
            // Content with a key of its own takes its page along to another place, with what was scrolled and opened there.
            key={(isValidElement(content) && content.key) || page}
            page={page}
            count={count}
            position={position}
            width={width}
            loop={loop}
            isInFront={page === index}
          >
            {(page === index || showsOthers) && content}
          </Page>
        ))}
      </View>
    </GestureDetector>
  );
}

type DotsProps = {
  count: number;
  index: number;
  /** Of the dots of the other pages; the current one is 8 wide. */
  size?: number;
  style?: StyleProp<ViewStyle>;
};

function Dots({ count, index, size = 8, style }: DotsProps) {
  const { indigo, separator } = Theme.useColors();
  const other = { backgroundColor: separator, width: size, height: size };
  return (
    <View style={[styles.dots, style]}>
      {Array.from({ length: count }, (_, page) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
        <View key={page} style={[styles.dot, page === index ? { backgroundColor: indigo } : other]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, ...clipped },
  dots: { ...NorkStyles.center, flexDirection: 'row', gap: Spacing.s2, height: 40 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});

/** A few pages to swipe through, which fill the free height, and the dots that show which one is in front. */
export const Carousel = Object.assign(Pages, { Dots });
