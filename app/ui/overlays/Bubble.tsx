/*
 * Places a box beside a rectangle of the window and sets a small turned square on its edge as the
 * arrow. The first render is transparent and only serves to measure: `onLayout` stores the size,
 * and the render after it works out place and arrow from `anchor` and `size`. Places are in window
 * coordinates, so the parent has to begin at the window's corner.
 */
import { type ReactNode, useState } from 'react';
import {
  type LayoutRectangle,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { reach } from '#/ui/controls/reach';
import { Spacing } from '#/ui/theme/Spacing';

const arrowSize = 8;

export type BubbleSide = 'top' | 'bottom' | 'right';

type Props = {
  /** Of what it speaks, in the window. Until it is known the bubble can't be seen. */
  anchor?: LayoutRectangle;
  /** Where it stands, if there is room. */
  side: BubbleSide;
  /** Its colour is the arrow's, too. */
  style: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Says something about a thing on the screen, to which its arrow points. */
export function Bubble({ anchor, side, style, children }: Props) {
  const window = useWindowDimensions();
  const { top: topInset, bottom: bottomInset } = useSafeAreaInsets();
  const foot = window.height - bottomInset;
  const [size, setSize] = useState<{ width: number; height: number }>();

  const { backgroundColor } = StyleSheet.flatten(style) ?? {};

  let place: ViewStyle = styles.unplaced;
  let arrow: ViewStyle = {};
  if (anchor && size) {
    // Keeps a margin at both ends of the room. The outer `max` wins, so a box too long for the
    // room starts at the margin and runs over the far end.
    const within = (value: number, length: number, room: number) =>
      Math.max(Spacing.s2, Math.min(value, room - length - Spacing.s2));
    const middle = { x: anchor.x + anchor.width / 2, y: anchor.y + anchor.height / 2 };
    const above = anchor.y - size.height - arrowSize;
    const below = anchor.y + anchor.height + arrowSize;
    const beside = anchor.x + anchor.width + arrowSize;
    // Without room on the right it goes on as if `bottom` had been asked for.
    if (side === 'right' && beside + size.width <= window.width) {
      const top = within(middle.y - size.height / 2, size.height, foot);
      place = { left: beside, top };
      arrow = { top: middle.y - top - arrowSize / 2, left: -arrowSize / 2 };
    } else {
      const left = within(middle.x - size.width / 2, size.width, window.width);
      const fitsAbove = above >= topInset;
      // `bottom` gives way only if there is no room below and there is some above. With an anchor
      // at y 100, 20 high, and a box of 50, `above` is 42 and `below` 128; under a top inset of 47
      // even `top` ends up at 128.
      const isAbove = side === 'top' ? fitsAbove : fitsAbove && below + size.height > foot;
      place = { left, top: isAbove ? above : within(below, size.height, foot) };
      arrow = { left: middle.x - left - arrowSize / 2, [isAbove ? 'bottom' : 'top']: -arrowSize / 2 };
    }
  }
  return (
    <View
      {...reach.onOpening}
      accessibilityLiveRegion="polite"
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      style={[styles.bubble, style, place]}
    >
      <View style={[styles.arrow, { backgroundColor }, arrow]} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: { position: 'absolute', borderRadius: 8 },
  unplaced: { opacity: 0 },
  arrow: { position: 'absolute', width: arrowSize, height: arrowSize, transform: [{ rotate: '45deg' }] },
});
