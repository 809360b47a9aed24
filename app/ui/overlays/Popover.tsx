import { type ReactNode, useRef, useState } from 'react';
import {
  type LayoutRectangle,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Bubble, type BubbleSide } from '#/ui/overlays/Bubble';
import { ModalLayer } from '#/ui/overlays/ModalLayer';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

type Props = {
  /** What is pressed. */
  children: ReactNode;
  /** On a dark ground in both schemes. What holds a link takes the function that closes the bubble. */
  content: ReactNode | ((close: () => void) => ReactNode);
  /** Of the bubble. */
  style?: StyleProp<ViewStyle>;
  /** Of what is pressed. */
  triggerStyle?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  side?: BubbleSide;
};

/** Says more about a small thing, in a bubble beside it, until the next press anywhere. */
export function Popover({ children, content, style, triggerStyle, accessibilityLabel, side = 'top' }: Props) {
  const trigger = useRef<View>(null);
  const [isOpen, setOpen] = useState(false);
  const [anchor, setAnchor] = useState<LayoutRectangle>();
  const close = () => setOpen(false);
  const { secondarySystemGroupedBackground, black } = Theme.useColors();
  const isDark = Theme.useNorkColorScheme() === 'dark';
  const backgroundColor = isDark ? secondarySystemGroupedBackground : black;

  return (
    <View style={triggerStyle}>
      <View ref={trigger} collapsable={false} style={styles.trigger}>
        <Nork__UI_TouchableContainer
          borderless
          accessibilityLabel={accessibilityLabel}
          accessibilityState={{ expanded: isOpen }}
          hitSlop={slop}
          onPress={() => {
            trigger.current?.measureInWindow((x, y, width, height) => setAnchor({ x, y, width, height }));
            setOpen(true);
          }}
        >
          {children}
        </Nork__UI_TouchableContainer>
      </View>
      <ModalLayer isShown={isOpen} onBack={close} animation="fade">
        <Pressable accessible={false} tabIndex={-1} onPress={close} style={StyleSheet.absoluteFill} />
        <Bubble anchor={anchor} side={side} style={[styles.bubble, { backgroundColor }, style]}>
          {typeof content === 'function' ? content(close) : content}
        </Bubble>
      </ModalLayer>
    </View>
  );
}

const slop = { top: Spacing.s2, bottom: Spacing.s2, left: Spacing.s2, right: Spacing.s2 };

const styles = StyleSheet.create({
  trigger: { alignSelf: 'flex-start' },
  // A press on it is one beside it as well: neither belongs to the row around the trigger.
  bubble: { pointerEvents: 'none' },
});
