import {
  memo,
  type ReactElement,
  type ReactNode,
  type Ref,
  startTransition,
  useEffect,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
} from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type RefreshControlProps,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { HeldAnswersLink } from '#/graphql/links/HeldAnswersLink';
import { PageScrollView } from '#/ui/lists/PageScrollView';

/** After so many milliseconds without a scroll event the list is at rest. */
const restDelay = 150;
/** While the items lag no further behind the scrolling, those in sight are there, and the next needn't hurry. */
const harmlessLag = 1;

type Props<Item> = {
  items: readonly Item[];
  heightOf: (item: Item) => number;
  /** The views of an item that has scrolled away show another one next, so they keep no state of their item. */
  renderItem: (item: Item) => ReactNode;
  /** Lies behind the items. */
  background?: ReactNode;
  header?: ReactNode;
  headerHeight: number;
  footer?: ReactNode;
  /** Stands in place of the items and the footer. */
  empty?: ReactNode;
  /** How far the items reach up and down from the middle, in windows. More than a half gives pictures time to load. */
  reach?: number;
  /** Answers wait until the list is at rest. Not for a list whose scrolling needs them, as that of pages does. */
  holdsAnswers?: boolean;
  /** For the scroll view. */
  scrollProps?: ScrollViewProps;
  refreshControl: ReactElement<RefreshControlProps> | undefined;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

type SlotProps<Item> = Pick<Props<Item>, 'renderItem'> & { item: Item; top: number; height: number };

const Slot = memo(function Slot<Item>({ item, top, height, renderItem }: SlotProps<Item>) {
  return <View style={[styles.slot, { height, transform: [{ translateY: top }] }]}>{renderItem(item)}</View>;
}) as <Item>(props: SlotProps<Item>) => ReactNode;

/** The most items that it takes anywhere in the list to fill a height. */
function mostToFill(tops: readonly number[], height: number): number {
  let most = 0;
  for (let index = 0; index < tops.length; index++) {
    while (index + most + 1 < tops.length && tops[index + most]! - tops[index]! < height) most++;
  }
  return most;
}

function indexAt(tops: readonly number[], offset: number): number {
  const next = tops.findIndex((top) => top > offset);
  return next < 0 ? tops.length - 1 : next - 1;
}

type ItemsHandle = {
  /** Gets the offset of the middle of what is in sight. */
  follow: (offset: number) => void;
  rest: () => void;
};

type ItemsProps<Item> = Pick<
  Props<Item>,
  'items' | 'heightOf' | 'renderItem' | 'background' | 'headerHeight' | 'footer' | 'reach'
> & {
  ref: Ref<ItemsHandle>;
};

/** All that changes with scrolling, so that the scroll view around it doesn't render again. */
function Items<Item>({
  items,
  heightOf,
  renderItem,
  background,
  headerHeight,
  footer,
  reach = 0.5,
  ref,
}: ItemsProps<Item>) {
  const windowHeight = useWindowDimensions().height;
  /** Of each item, and then of the end. */
  const tops = useMemo(() => {
    const sums = [0];
    for (const item of items) sums.push(sums.at(-1)! + heightOf(item));
    return sums;
  }, [items, heightOf]);

  // The item in the middle, and those in reach on each side. Another size gives the items other views, so it never shrinks.
  const needed = useMemo(() => 2 * mostToFill(tops, windowHeight * reach) + 1, [tops, windowHeight, reach]);
  const [largest, setLargest] = useState(needed);
  if (needed > largest) setLargest(needed);
  const poolSize = Math.max(needed, largest);

  const [middle, setMiddle] = useState(0);
  const count = Math.min(poolSize, items.length);
  const firstAround = (index: number) => Math.max(0, Math.min(index - (poolSize >> 1), items.length - count));
  const first = firstAround(middle);

  // What is in sight comes first, and then one more item with each frame.
  const [built, setBuilt] = useState(() => indexAt(tops, 0.75 * windowHeight - headerHeight) + 1);
  const shown = first > 0 ? count : Math.min(built, count);
  useEffect(() => {
    if (built >= count) return undefined;
    const frame = requestAnimationFrame(() => startTransition(() => setBuilt(shown + 1)));
    return () => cancelAnimationFrame(frame);
  }, [built, shown, count]);

  // The Tab key and screen readers go by the order of the views. Reordering is slow, so it waits for the list to rest.
  const [firstAtRest, setFirstAtRest] = useState(0);
  const wanted = useRef(middle);
  useImperativeHandle(ref, () => ({
    follow(offset) {
      const next = indexAt(tops, offset - headerHeight);
      if (next === wanted.current) return;
      wanted.current = next;
      const move = () => setMiddle(next);
      if (Math.abs(next - middle) > harmlessLag) move();
      else startTransition(move);
    },
    rest: () => setFirstAtRest(firstAround(wanted.current)),
  }));

  // Once there it stays, with whatever it has open.
  const [hasFooter, setHasFooter] = useState(false);
  if (!hasFooter && shown === count) setHasFooter(true);

  const placeOf = (index: number) => (((index - firstAtRest) % poolSize) + poolSize) % poolSize;
  const indices = Array.from({ length: shown }, (_, step) => first + step).sort(
    (a, b) => placeOf(a) - placeOf(b),
  );

  return (
    <>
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
      {hasFooter && footer}
    </>
  );
}

/**
 * A virtualised list of items whose heights are known. It holds a screenful of them and a few more, and reuses their
 * views while it scrolls: mounting a row of the grid takes longer than a frame on a slow phone, updating one doesn't.
 */
export function RecyclingList<Item>({
  header,
  empty,
  holdsAnswers = true,
  scrollProps,
  refreshControl,
  contentContainerStyle,
  ...content
}: Props<Item>) {
  const items = useRef<ItemsHandle>(null);
  const motion = useRef<{ timer?: ReturnType<typeof setTimeout>; release?: () => void }>({});
  useEffect(() => {
    const { current } = motion;
    return () => {
      clearTimeout(current.timer);
      current.release?.();
    };
  }, []);

  function onScroll(event: NativeSyntheticEvent<NativeScrollEvent>) {
    scrollProps?.onScroll?.(event);
    const { nativeEvent } = event;
    items.current?.follow(nativeEvent.contentOffset.y + nativeEvent.layoutMeasurement.height / 2);
    const { current } = motion;
    const releaseEarlier = current.release;
    current.release = holdsAnswers ? HeldAnswersLink.hold() : undefined;
    releaseEarlier?.();
    clearTimeout(current.timer);
    current.timer = setTimeout(() => {
      items.current?.rest();
      current.release?.();
    }, restDelay);
  }

  return (
    <PageScrollView
      refreshControl={refreshControl}
      contentContainerStyle={contentContainerStyle}
      showsVerticalScrollIndicator={false}
      {...scrollProps}
      scrollEventThrottle={16}
      onScroll={onScroll}
    >
      {header}
      {empty || <Items {...content} ref={items} />}
    </PageScrollView>
  );
}

const styles = StyleSheet.create({
  slot: { position: 'absolute', top: 0, left: 0, right: 0 },
});
