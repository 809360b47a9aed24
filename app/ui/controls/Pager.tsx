/*
 * Lays the pages in one long row and shows one by shifting the row left. A drag moves the row
 * directly in worklets; its end picks a page, starts the slide there and reports it through
 * `settle`. The parent owns `index`, and an effect slides the row to whatever it says. Both share
 * `heading`, so a slide already under way isn't started a second time.
 */
import { type ReactNode, useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { ignoreClickAfterDrag } from '#/ui/controls/ignoreClickAfterDrag';
import { pageAfterDrag } from '#/ui/controls/pageAfterDrag';
import { reach } from '#/ui/controls/reach';
import { usePageDrag } from '#/ui/controls/usePageDrag';
import { clipped } from '#/ui/theme/clipped';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { slideMotion } from '#/ui/theme/slideMotion';

type Props = {
  /** Of each page. */
  keys: readonly string[];
  index: number;
  /** The page that was swiped to. The pager goes back when `index` doesn't follow. */
  onIndexChange: (index: number) => void;
  renderPage: (index: number) => ReactNode;
  /** Builds a page when it is first shown. */
  isLazy?: boolean;
  enabled?: boolean;
};

/** Pages side by side, changed by swiping. */
export function Pager({ keys, index, onIndexChange, renderPage, isLazy = false, enabled = true }: Props) {
  // Serves until `onLayout` reports the width that the pager really has.
  const [width, setWidth] = useState(GridMetrics.currentScreenWidth);
  const [built, setBuilt] = useState<readonly string[]>([]);
  const [swipes, setSwipes] = useState(0);
  // Where the strip rests or is on its way to.
  const heading = useRef({ index, width });
  // Zero or negative: with a width of 400, page 2 rests at -800.
  const offset = useSharedValue(-index * width);
  const dragStart = useSharedValue(0);
  const count = keys.length;

  // biome-ignore lint/correctness/useExhaustiveDependencies: after a swipe the page may have to go back
  useEffect(() => {
    // After a swipe from page 1 to 2, `before.index` is already 2. If `index` became 2 too,
    // nothing moves; if it stayed 1, the row slides back.
    const before = heading.current;
    heading.current = { index, width };
    // A new width jumps without animation, since the old offset points between pages in the new
    // measure.
    if (before.width !== width) offset.value = -index * width;
    else if (before.index !== index) offset.value = withTiming(-index * width, slideMotion);
  }, [index, width, swipes, offset]);

  const isShown = (page: number) => !isLazy || page === index || built.includes(keys[page]!);
  const shownKeys = keys.filter((_, page) => isShown(page));
  // Setting state while rendering makes React render again at once. It ends there, because each
  // shown key is then in `built`. A page once built stays so when another is selected.
  if (shownKeys.some((key) => !built.includes(key))) setBuilt(shownKeys);

  const startDrag = () => {
    ignoreClickAfterDrag();
    // The pages that the drag may uncover.
    setBuilt([...new Set([...built, ...keys.slice(Math.max(index - 1, 0), index + 2)])]);
  };
  const settle = useCallback(
    (page: number) => {
      // A drag that ends on its own page has nothing to report; the row is already sliding back.
      if (page === heading.current.index) return;
      heading.current = { ...heading.current, index: page };
      onIndexChange(page);
      // Runs the effect even when the parent keeps `index`, as no other dependency would change
      // then.
      setSwipes((number) => number + 1);
    },
    [onIndexChange],
  );

  const pan = usePageDrag({
    onStart: () => {
      'worklet';
      // The row may still be sliding, so the drag goes on from where it is now.
      dragStart.value = offset.value;
      scheduleOnRN(startDrag);
    },
    onMove: (translationX) => {
      'worklet';
      // Three pages of 400 keep the offset between -800 and 0, so no gap opens at either end.
      offset.value = Math.min(Math.max(dragStart.value + translationX, (1 - count) * width), 0);
    },
    onEnd: (drag) => {
      'worklet';
      const page = Math.max(0, Math.min(pageAfterDrag(index, drag, width), count - 1));
      offset.value = withTiming(-page * width, slideMotion);
      scheduleOnRN(settle, page);
    },
  }).enabled(enabled);

  const strip = useAnimatedStyle(() => ({ transform: [{ translateX: offset.value }] }));

  return (
    <GestureDetector gesture={pan} touchAction="pan-y">
      <View style={styles.window} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        <Animated.View style={[styles.strip, { width: width * count }, strip]}>
          {keys.map((key, page) => (
            <View key={key} {...reach.only(page === index)} style={{ width }}>
              {isShown(page) && renderPage(page)}
            </View>
          ))}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  window: { ...NorkStyles.flex, ...clipped },
  strip: { ...NorkStyles.flexRow },
});
