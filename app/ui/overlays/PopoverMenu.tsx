import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  type LayoutRectangle,
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { useLatest } from '#/core/useLatest';
import { t } from '#/i18n/I18n';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Bubble } from '#/ui/overlays/Bubble';
import { ModalLayer } from '#/ui/overlays/ModalLayer';
import { menuOnLongPress } from '#/ui/overlays/menuOnLongPress';
import { CloseMenu, CopyItem, MenuItem, MenuRow } from '#/ui/overlays/PopoverMenuItems';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

type Props = {
  /** The rectangle in the window that the menu points at. The menu is open while there is one. */
  anchor: LayoutRectangle | undefined;
  onClose: () => void;
  /** `Item`, `CopyItem` and `Row`, or components that render them. Mounted only while the menu is open. */
  children: ReactNode;
};

/** The anchor of a menu that is open, but doesn't know yet where. */
const unmeasured: LayoutRectangle = { x: 0, y: 0, width: 0, height: 0 };

function Content({ anchor = unmeasured, onClose, children }: Props) {
  const { secondarySystemGroupedBackground: backgroundColor } = Theme.useColors();
  const maxWidth = useWindowDimensions().width - 2 * Spacing.s2;
  const close = useLatest(() => onClose());

  const scale = useSharedValue(0.8);
  useEffect(() => {
    scale.value = withSpring(1, { duration: 250, dampingRatio: 0.7 });
  }, [scale]);
  const growing = useAnimatedStyle(() => ({ transform: [{ scale: scale.value }] }));
  const transformOrigin = [anchor.x + anchor.width / 2, anchor.y + anchor.height / 2, 0];

  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('close')}
        onPress={close}
        style={StyleSheet.absoluteFill}
      />
      <Animated.View pointerEvents="box-none" style={[StyleSheet.absoluteFill, { transformOrigin }, growing]}>
        <Bubble
          anchor={anchor === unmeasured ? undefined : anchor}
          side="top"
          style={[styles.bubble, { backgroundColor, maxWidth }]}
        >
          <View role="group" accessibilityLabel={t('accessibility.more_options')} style={styles.items}>
            <CloseMenu value={close}>{children}</CloseMenu>
          </View>
        </Bubble>
      </Animated.View>
    </>
  );
}

function Menu(props: Props) {
  if (!props.anchor) return null;
  return (
    <ModalLayer isShown onBack={props.onClose}>
      <Content {...props} />
    </ModalLayer>
  );
}

type PopoverMenuHandle = { open: () => void; close: () => void };

type TriggerProps = {
  /** What is pressed. */
  children: ReactNode;
  /** The items. */
  menu: ReactNode;
  opensOn?: 'press' | 'longPress';
  /** The short press, where a long one opens the menu. */
  onPress?: () => void;
  onOpenChange?: (isOpen: boolean) => void;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  ref?: Ref<PopoverMenuHandle>;
};

function Trigger({ menu, opensOn = 'press', onPress, onOpenChange, style, ref, ...touchable }: TriggerProps) {
  const view = useRef<View>(null);
  const [anchor, setAnchor] = useState<LayoutRectangle>();
  const open = () => {
    setAnchor((now) => now ?? unmeasured);
    view.current?.measureInWindow((x, y, width, height) =>
      setAnchor((now) => now && { x, y, width, height }),
    );
    onOpenChange?.(true);
  };
  const close = () => {
    setAnchor(undefined);
    onOpenChange?.(false);
  };
  useImperativeHandle(ref, () => ({ open, close }));

  return (
    <View ref={view} collapsable={false} style={style}>
      <Nork__UI_TouchableContainer
        {...touchable}
        {...(opensOn === 'press'
          ? { onPress: open }
          : { onPress: () => onPress?.(), ...menuOnLongPress(open) })}
        accessibilityState={{ expanded: anchor !== undefined }}
      />
      <Menu anchor={anchor} onClose={close}>
        {menu}
      </Menu>
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: { boxShadow: '0 2px 16px rgba(0, 0, 0, 0.3)' },
  items: { borderRadius: 8, overflow: 'hidden' },
});

/**
 * A small menu that points at what was pressed. Around one thing it is a `Trigger`; a screen with very many keeps one
 * menu, and opens it at a rectangle.
 *
 *     <PopoverMenu.Trigger menu={<PopoverMenu.CopyItem text={email} />}><Body>{email}</Body></PopoverMenu.Trigger>
 *     <PopoverMenu anchor={pressed?.rectangle} onClose={() => setPressed(undefined)}>…</PopoverMenu>
 */
export const PopoverMenu = Object.assign(Menu, {
  Trigger,
  Item: MenuItem,
  CopyItem,
  Row: MenuRow,
  unmeasured,
});
