/*
 * Shows a bubble next to a pressed trigger, in a layer over the screen. A press measures the
 * trigger's place in the window and opens the layer; the bubble then measures itself once it is
 * laid out. Only when both measures are known can it be placed, so until then it is drawn
 * transparent. A press on the ground behind it, or the layer's own way back, closes it.
 */
import { type ReactNode, useRef, useState } from 'react';
import {
  type LayoutRectangle,
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ModalLayer } from './ModalLayer';
import { Nork__UI_TouchableContainer } from './Nork__UI_TouchableContainer';
import { reach } from './reach';
import { Spacing } from './Spacing';
import { Theme } from './Theme';

/**
 * Both the side of the turned square that makes the arrow and the distance between bubble and
 * trigger, so the tip grows and moves along with the gap.
 */
const arrowSize = 8;

type Props = {
  /** What is pressed. */
  children: ReactNode;
  /** On a dark ground in both schemes. */
  content: ReactNode;
  /** Of the bubble. */
  style?: StyleProp<ViewStyle>;
  /** Of what is pressed. */
  triggerStyle?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
};

/** Says more about a small thing, in a bubble above it, until the next press anywhere. */
export function Popover({ children, content, style, triggerStyle, accessibilityLabel }: Props) {
  const trigger = useRef<View>(null);
  const [isOpen, setOpen] = useState(false);
  // Missing until the first press is measured. Closing keeps it, and the next press replaces it,
  // as the trigger may have scrolled elsewhere.
  const [anchor, setAnchor] = useState<LayoutRectangle>();
  const close = () => setOpen(false);

  return (
    <View style={triggerStyle}>
      <View ref={trigger} collapsable={false} style={styles.trigger}>
        <Nork__UI_TouchableContainer
          borderless
          accessibilityLabel={accessibilityLabel}
          accessibilityState={{ expanded: isOpen }}
          hitSlop={slop}
          onPress={() => {
            // The measure arrives through a callback, so the layer may open before it is there.
            // Bubble accepts a missing anchor for that reason.
            trigger.current?.measureInWindow((x, y, width, height) => setAnchor({ x, y, width, height }));
            setOpen(true);
          }}
        >
          {children}
        </Nork__UI_TouchableContainer>
      </View>
      <ModalLayer isShown={isOpen} onBack={close} animation="fade">
        <Pressable accessible={false} tabIndex={-1} onPress={close} style={StyleSheet.absoluteFill} />
        <Bubble anchor={anchor} style={style}>
          {content}
        </Bubble>
      </ModalLayer>
    </View>
  );
}

type BubbleProps = { anchor?: LayoutRectangle; style?: StyleProp<ViewStyle>; children: ReactNode };

/** Above what it speaks of, or below it where there is no room. */
function Bubble({ anchor, style, children }: BubbleProps) {
  const { secondarySystemGroupedBackground, black } = Theme.useColors();
  const ground = Theme.useNorkColorScheme() === 'dark' ? secondarySystemGroupedBackground : black;
  // A background from the caller's style wins. It is read out of the style because the arrow is a
  // view of its own and must have the same colour.
  const { backgroundColor = ground } = StyleSheet.flatten(style) ?? {};
  const { width: screenWidth } = useWindowDimensions();
  const { top: topInset } = useSafeAreaInsets();
  // Known only after the first layout. Placing the bubble changes its position but not the width
  // and height used here, so the placing settles.
  const [size, setSize] = useState<{ width: number; height: number }>();

  let place: ViewStyle = styles.unplaced;
  let arrow: ViewStyle = {};
  if (anchor && size) {
    const middle = anchor.x + anchor.width / 2;
    // Centred on the trigger, but kept Spacing.s2 away from the screen's sides. With a trigger
    // centre of 310, a bubble of 200 and a screen of 360, centring gives 210, so the right limit
    // of 160 less the margin wins. The outer max lets the left margin win when a bubble is too
    // wide for both.
    const left = Math.max(
      Spacing.s2,
      Math.min(middle - size.width / 2, screenWidth - size.width - Spacing.s2),
    );
    // For a trigger at 100 and a bubble 60 high this is 32. Under a top inset of 47 that doesn't
    // fit, so the bubble goes below the trigger instead.
    const above = anchor.y - size.height - arrowSize;
    const isAbove = above >= topInset;
    place = { left, top: isAbove ? above : anchor.y + anchor.height + arrowSize };
    // Counted from the bubble's own left edge, so the arrow still points at the trigger's middle
    // when the bubble was pushed sideways.
    arrow = { left: middle - left - arrowSize / 2, [isAbove ? 'bottom' : 'top']: -arrowSize / 2 };
  }
  return (
    <View
      {...reach.onOpening}
      accessibilityLiveRegion="polite"
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      style={[styles.bubble, { backgroundColor }, style, place]}
    >
      <View style={[styles.arrow, { backgroundColor }, arrow]} />
      {children}
    </View>
  );
}

const slop = { top: Spacing.s2, bottom: Spacing.s2, left: Spacing.s2, right: Spacing.s2 };

/**
 * The trigger shrinks to its content; stretched, it would be measured as wide as its row and the
 * arrow would miss it.
 */
const styles = StyleSheet.create({
  trigger: { alignSelf: 'flex-start' },
  // A press on it is one beside it as well: neither belongs to the row around the trigger.
  bubble: { position: 'absolute', borderRadius: 8, pointerEvents: 'none' },
  unplaced: { opacity: 0 },
  arrow: { position: 'absolute', width: arrowSize, height: arrowSize, transform: [{ rotate: '45deg' }] },
});
