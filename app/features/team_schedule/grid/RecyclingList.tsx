import { memo, type ReactElement, type ReactNode, useEffect, useMemo, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type RefreshControlProps,
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { HeldAnswersLink } from '#/graphql/links/HeldAnswersLink';

/** After so many milliseconds without a scroll event the list is at rest. */
const restDelay = 150;

type Props<Item> = {
  items: readonly Item[];
  heightOf: (item: Item) => number;
  minItemHeight: number;
  /** The views of an item that has scrolled away show another one next, so they keep no state of their item. */
  renderItem: (item: Item) => ReactNode;
  /** Lies behind the items. */
  background?: ReactNode;
  header?: ReactNode;
  headerHeight: number;
  footer?: ReactNode;
  refreshControl: ReactElement<RefreshControlProps>;
  /** With an opaque background the browser scrolls without painting again. */
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

type SlotProps<Item> = Pick<Props<Item>, 'renderItem'> & { item: Item; top: number; height: number };

const Slot = memo(function Slot<Item>({ item, top, height, renderItem }: SlotProps<Item>) {
  return <View style={[styles.slot, { top, height }]}>{renderItem(item)}</View>;
}) as <Item>(props: SlotProps<Item>) => ReactNode;

function indexAt(tops: readonly number[], offset: number): number {
  const next = tops.findIndex((top) => top > offset);
  return next < 0 ? tops.length - 1 : next - 1;
}

/**
 * A virtualised list of items whose heights are known. It holds a screenful of them and a few more, and reuses their
 * views while it scrolls: mounting a row of the grid takes longer than a frame on a slow phone, updating one doesn't.
 */
export function RecyclingList<Item>({
  items,
  heightOf,
  minItemHeight,
  renderItem,
  background,
  header,
  headerHeight,
  footer,
  ...scrollView
}: Props<Item>) {
  const windowHeight = useWindowDimensions().height;
  const poolSize = Math.ceil(windowHeight / minItemHeight) + 2;
  /** Of each item, and then of the end. */
  const tops = useMemo(() => {
    const sums = [0];
    for (const item of items) sums.push(sums.at(-1)! + heightOf(item));
    return sums;
  }, [items, heightOf]);

  const [middle, setMiddle] = useState(0);
  const count = Math.min(poolSize, items.length);
  const first = Math.max(0, Math.min(middle - (poolSize >> 1), items.length - count));

  // What is in sight comes first, and then one more item with each frame.
  const [built, setBuilt] = useState(() => indexAt(tops, 0.75 * windowHeight - headerHeight) + 1);
  const shown = first > 0 ? count : Math.min(built, count);
  useEffect(() => {
    if (built >= count) return undefined;
    const frame = requestAnimationFrame(() => setBuilt(shown + 1));
    return () => cancelAnimationFrame(frame);
  }, [built, shown, count]);

  // The Tab key and screen readers go by the order of the views. Reordering is slow, so it waits for the list to rest.
  const [firstAtRest, setFirstAtRest] = useState(0);
  const motion = useRef<{ first: number; timer?: ReturnType<typeof setTimeout>; release?: () => void }>({
    first,
  });
  motion.current.first = first;
  useEffect(() => {
    const { current } = motion;
    return () => {
      clearTimeout(current.timer);
      current.release?.();
    };
  }, []);

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const next = indexAt(
      tops,
      nativeEvent.contentOffset.y + nativeEvent.layoutMeasurement.height / 2 - headerHeight,
    );
    if (next !== middle) setMiddle(next);
    const { current } = motion;
    const releaseEarlier = current.release;
    current.release = HeldAnswersLink.hold();
    releaseEarlier?.();
    clearTimeout(current.timer);
    current.timer = setTimeout(() => {
      setFirstAtRest(current.first);
      current.release?.();
    }, restDelay);
  }

  const placeOf = (index: number) => (((index - firstAtRest) % poolSize) + poolSize) % poolSize;
  const indices = Array.from({ length: shown }, (_, step) => first + step).sort(
    (a, b) => placeOf(a) - placeOf(b),
  );

  return (
    <ScrollView
      {...scrollView}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={onScroll}
    >
      {header}
      <View style={{ height: tops.at(-1) }}>
        {background}
        {indices.map((index) => (
          <Slot
            key={index % poolSize}
            item={items[index]!}
            top={tops[index]!}
            height={tops[index + 1]! - tops[index]!}
            renderItem={renderItem}
          />
        ))}
      </View>
      {footer}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ slot: { position: 'absolute', left: 0, right: 0 } });
