import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import {
  type PropsWithChildren,
  type ReactNode,
  useEffect,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

type Frame = { x: number; y: number; width: number; height: number };
type Element = {
  view: View;
  getContent: () => ReactNode;
  setTravelling: (isTravelling: boolean) => void;
};
type PlacedElement = { element: Element; place: Frame };
type Journey = {
  id: string;
  content: ReactNode;
  /** How large the content is by itself. */
  size: Frame;
  from: Frame;
  to: Frame;
  arrive: () => void;
};

const duration = 300;

/** Everything else that two screens share fades with the page. */
const moves = (id: string) => id.endsWith('.photo') || id.startsWith('searchBar');

/** The elements that show, by their id, in the order in which their screens opened. */
const elements = new Map<string, Element[]>();

let journeys: readonly Journey[] = [];
const listeners = new Set<() => void>();

function setJourneys(next: readonly Journey[]) {
  journeys = next;
  for (const listener of listeners) listener();
}

const measure = ({ view }: Element) =>
  new Promise<Frame>((resolve) =>
    view.measureInWindow((x, y, width, height) => resolve({ x, y, width, height })),
  );

/** The same thing on the screen that shows. Other tabs may have it too, but there it has no place. */
async function findFirst(others: readonly Element[]): Promise<PlacedElement | undefined> {
  for (const element of [...others].reverse()) {
    const place = await measure(element);
    if (place.width > 0 && place.height > 0) return { element, place };
  }
  return undefined;
}

/** Moves a copy between two screens. What the first screen shows is copied: the second one may hold a live field. */
async function travel(id: string, first: PlacedElement, second: Element, isOpening: boolean) {
  const far = await measure(second);
  const ends = [first.element, second];
  const journey: Journey = {
    id,
    content: first.element.getContent(),
    size: first.place,
    from: isOpening ? first.place : far,
    to: isOpening ? far : first.place,
    arrive() {
      for (const end of ends) end.setTravelling(false);
      setJourneys(journeys.filter((other) => other !== journey));
    },
  };
  for (const end of ends) end.setTravelling(true);
  setJourneys([...journeys.filter((other) => other.id !== id), journey]);
}

type SharedElementProps = PropsWithChildren<{
  id: string;
  style?: StyleProp<ViewStyle>;
  /** For a list's row, which may appear at any time: nothing travels to it then. */
  isOrigin?: boolean;
}>;

/**
 * Something that two screens show, as a person's photo in a list and on their page: with one id on both it moves from
 * one place to the other while the second screen opens, and back.
 */
function SharedElement({ id, style, isOrigin = false, children }: SharedElementProps) {
  const navigation = useNavigation<StackNavigationProp<Record<string, undefined>>>();
  const view = useRef<View>(null);
  const content = useRef<ReactNode>(children);
  content.current = children;
  const [isTravelling, setTravelling] = useState(false);

  useEffect(() => {
    if (!moves(id)) return;
    const own: Element = { view: view.current!, getContent: () => content.current, setTravelling };
    const others = elements.get(id) ?? [];
    elements.set(id, [...others, own]);
    const forget = () =>
      void elements.set(
        id,
        (elements.get(id) ?? []).filter((element) => element !== own),
      );
    if (isOrigin) return forget;

    let first: PlacedElement | undefined;
    findFirst(others).then((found) => {
      first = found;
      if (first) travel(id, first, own, true);
    });
    const leave = navigation.addListener('transitionStart', ({ data }) => {
      // A list's row that was reused meanwhile shows somebody else.
      const isThere = first && elements.get(id)?.includes(first.element);
      if (first && isThere && data.closing) travel(id, first, own, false);
    });
    return () => {
      leave();
      forget();
    };
  }, [id, isOrigin, navigation]);

  return (
    <View ref={view} collapsable={false} style={[style, isTravelling && styles.away]}>
      {children}
    </View>
  );
}

function Traveller({ content, size, from, to, arrive }: Journey) {
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.value = withTiming(1, { duration });
    const timer = setTimeout(arrive, duration);
    return () => clearTimeout(timer);
  }, [progress, arrive]);

  const style = useAnimatedStyle(() => {
    const between = (start: number, end: number) => start + (end - start) * progress.value;
    const scale = Math.max(
      between(from.width, to.width) / size.width,
      between(from.height, to.height) / size.height,
    );
    return {
      transform: [{ translateX: between(from.x, to.x) }, { translateY: between(from.y, to.y) }, { scale }],
    };
  });
  return (
    <Animated.View style={[styles.traveller, { width: size.width, height: size.height }, style]}>
      {content}
    </Animated.View>
  );
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Over all screens: where elements are while they move. */
function Layer() {
  const shown = useSyncExternalStore(subscribe, () => journeys);
  return (
    <View aria-hidden pointerEvents="none" style={StyleSheet.absoluteFill}>
      {shown.map((journey) => (
        <Traveller key={journey.id} {...journey} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  away: { opacity: 0 },
  traveller: { position: 'absolute', left: 0, top: 0, transformOrigin: 'top left' },
});

export const SharedElements = { SharedElement, Layer };
