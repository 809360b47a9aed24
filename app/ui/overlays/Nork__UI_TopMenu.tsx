/*
 * Grows a list of actions out of the upper right corner, below the header, over a dimmed screen.
 * `TopMenu` drives one shared value from 0 to 1, and `Content` derives the dimming and the menu's
 * scale, shift and opacity from it. The heights of the entries are fixed and summed before
 * anything is laid out, because the animation needs half the total. The flag belongs to the
 * caller, so each way of closing goes through `toggleVisible`.
 */
import { type ReactNode, useEffect } from 'react';
import { Pressable, StatusBar, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DeviceHooks } from '#/core/DeviceHooks';
import { t } from '#/i18n/I18n';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { reach } from '#/ui/controls/reach';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';
import { ModalLayer } from '#/ui/overlays/ModalLayer';
import { ownLayer } from '#/ui/overlays/ownLayer';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { ColorTools } from '#/ui/theme/ColorTools';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme, type ThemePalette } from '#/ui/theme/Theme';

/**
 * Fixed, because half of it serves both as the offset at rest and as the shift of the animation.
 */
const menuWidth = 280;
const cornerRadius = 13;
const separatorBigHeight = Spacing.s2;

export type TopMenuItem = {
  /** 18 by 18. */
  icon: ReactNode;
  title: string;
  description?: string;
  onPress?: () => void;
  type_?: 'primary' | 'danger';
};

/** "Separator" is a hairline, "SeparatorBig" a band. */
type TopMenuEntry = TopMenuItem | 'Separator' | 'SeparatorBig';

type ItemOrNone = TopMenuItem | undefined | false;

/** The items that there are, with a line between each two. */
function separate(items: readonly ItemOrNone[]): TopMenuEntry[] {
  // Filters first, so that the index counts only items that are left: `[false, a, b]` becomes a, a
  // line, b, with no line at the top.
  return items
    .filter((item) => !!item)
    .flatMap((item, index): TopMenuEntry[] => (index === 0 ? [item] : ['Separator', item]));
}

/**
 * The row is drawn with this height and the menu's is summed from it, so the two can't part.
 */
const itemHeight = ({ description }: TopMenuItem) => (description ? 72 : 64);

/**
 * Has to agree with what `Menu` draws for each kind of entry. A difference would cut off the last
 * item or leave a gap below it.
 */
function entryHeight(entry: TopMenuEntry): number {
  if (typeof entry === 'object') return itemHeight(entry);
  return entry === 'SeparatorBig' ? separatorBigHeight : StyleSheet.hairlineWidth;
}

const itemStyles = {
  container: (height: number): ViewStyle => ({
    height,
    flexDirection: 'row',
    paddingHorizontal: GridMetrics.paddingSize,
  }),
  icon: (palette: ThemePalette): ViewStyle => ({
    width: 36,
    height: 36,
    borderRadius: 6,
    alignSelf: 'center',
    ...NorkStyles.center,
    backgroundColor: ColorTools.withAlpha(palette.indigo, 0.1),
  }),
  contentContainer: { flex: 1, justifyContent: 'center', marginLeft: GridMetrics.gutterSize },
  description: { marginTop: 1 },
} as const;

function MenuItem({ type_ = 'primary', ...item }: TopMenuItem) {
  const { icon, title, description, onPress } = item;
  const isDanger = type_ === 'danger';
  // The height doesn't grow with the text. So the title gets two lines if it stands alone, and one
  // if up to two lines of description follow.
  return (
    <Nork__UI_TouchableContainer
      touchableType="highlight"
      onPress={() => onPress?.()}
      style={itemStyles.container(itemHeight(item))}
    >
      <View style={itemStyles.icon(Theme.useColors())}>{icon}</View>
      <View style={itemStyles.contentContainer}>
        <Nork__UI_Text.Body color={isDanger ? 'red' : undefined} numberOfLines={description ? 1 : 2}>
          {title}
        </Nork__UI_Text.Body>
        {description ? (
          <Nork__UI_Text.Footnote
            color={isDanger ? 'red' : 'secondaryLabel'}
            numberOfLines={2}
            style={[itemStyles.description, isDanger && styles.faded]}
          >
            {description}
          </Nork__UI_Text.Footnote>
        ) : null}
      </View>
    </Nork__UI_TouchableContainer>
  );
}

type AnimatedViewStyle = ReturnType<typeof useAnimatedStyle<ViewStyle>>;

const menuStyles = {
  // As large as its parent and clipped, with its upper right corner where the menu grows. The
  // clipping hides what of the growing menu reaches over the header or past the right side.
  container: (top: number): ViewStyle => ({
    position: 'absolute',
    top,
    right: Spacing.s3,
    width: '100%',
    height: '100%',
    borderRadius: cornerRadius,
    overflow: 'hidden',
  }),
  contentContainer: (height: number, palette: ThemePalette): ViewStyle => ({
    position: 'absolute',
    // Its middle lies on the corner out of which it grows: on a whole pixel, or its text would blur.
    top: -Math.round(height / 2),
    right: -menuWidth / 2,
    width: menuWidth,
    height,
    borderRadius: cornerRadius,
    overflow: 'hidden',
    backgroundColor: palette.secondarySystemGroupedBackground,
    ...ownLayer,
  }),
};

/**
 * `height` has to be the sum of the heights in `data`; `Content` works it out.
 */
type MenuProps = {
  style: AnimatedViewStyle;
  toggleVisible: () => void;
  data: readonly TopMenuEntry[];
  height: number;
  toggleVisibleOnItemPressed: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

function Menu({ style, toggleVisible, data, height, toggleVisibleOnItemPressed, containerStyle }: MenuProps) {
  const palette = Theme.useColors();
  const top = DeviceHooks.useNavigationHeaderHeight() + useSafeAreaInsets().top;
  // Closes before the action runs, so that whatever the action opens comes after the menu was told
  // to go.
  const press = ({ onPress }: TopMenuItem) => {
    if (toggleVisibleOnItemPressed) toggleVisible();
    onPress?.();
  };
  // Covers the dimmed ground below the header, so it has to close the menu on a press as well. It
  // is hidden from screen readers, which find the ground's own close button instead.
  return (
    <Pressable
      accessible={false}
      focusable={false}
      onPress={toggleVisible}
      style={[menuStyles.container(top), containerStyle]}
    >
      <Animated.View
        {...reach.onOpening}
        role="group"
        accessibilityLabel={t('accessibility.more_options')}
        style={[menuStyles.contentContainer(height, palette), style]}
      >
        {data.map((entry, index) => {
          // Separators are equal strings, so only the position tells them apart.
          const key = String(index);
          // The new `onPress` has to follow the spread, or the item's own would win and the menu
          // wouldn't close.
          if (typeof entry === 'object')
            return <MenuItem key={key} {...entry} onPress={() => press(entry)} />;
          if (entry === 'SeparatorBig')
            return (
              <View
                key={key}
                style={{ height: separatorBigHeight, backgroundColor: palette.navigationBackground }}
              />
            );
          return <Nork__UI_SeparatorLine key={key} marginLeft={0} />;
        })}
      </Animated.View>
    </Pressable>
  );
}

const overlayStyles = {
  overlay: (palette: ThemePalette): ViewStyle => ({
    ...StyleSheet.absoluteFill,
    width: '100%',
    height: '100%',
    backgroundColor: palette.black,
  }),
};

type OverlayProps = { style: AnimatedViewStyle; toggleVisible: () => void };

/**
 * The pressable fills the screen at full strength and only the view in it fades, so a press counts
 * from the first moment.
 */
function Overlay({ style, toggleVisible }: OverlayProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('close')}
      onPress={toggleVisible}
      style={StyleSheet.absoluteFill}
    >
      <Animated.View style={[overlayStyles.overlay(Theme.useColors()), style]} />
    </Pressable>
  );
}

type Props = {
  /**
   * Closing hides the layer at once, without an animation.
   */
  visible: boolean;
  /** Flips the caller's flag. */
  toggleVisible: () => void;
  data: readonly TopMenuEntry[];
  /**
   * True unless given. With false the items close the menu themselves, through their `onPress`.
   */
  toggleVisibleOnItemPressed?: boolean;
  /** Beside the menu, and still there when it has closed: a sheet that an item opens. */
  extraComponent?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Light signs in the status bar while the menu is shown, since the ground behind them is dimmed.
   */
  lightStatusBar?: boolean;
};

type ContentProps = Omit<Props, 'extraComponent' | 'visible'> & { opened: SharedValue<number> };

function Content({
  opened,
  toggleVisible,
  data,
  toggleVisibleOnItemPressed = true,
  containerStyle,
  lightStatusBar = true,
}: ContentProps) {
  // Two items, the second with a description, make 64 + 72 = 136 and a hairline.
  const height = data.reduce((sum, entry) => sum + entryHeight(entry), 0);
  const overlayStyle = useAnimatedStyle(() => ({ opacity: interpolate(opened.value, [0, 1], [0, 0.42]) }));
  // The shift is scaled too, as it stands after the scale. Halfway it is half of -70, so the menu,
  // then 140 wide, reaches 35 past the corner and is clipped there. At 1 it has moved by -140 and
  // half the height, and its upper right corner lies on that of the container. Both halves of the
  // height are rounded alike, so they cancel out: 137 gives -69 and 69.
  const menuStyle = useAnimatedStyle(() => ({
    opacity: opened.value,
    transform: [
      { scale: opened.value },
      { translateX: interpolate(opened.value, [0, 1], [0, -menuWidth / 2]) },
      { translateY: interpolate(opened.value, [0, 1], [0, Math.round(height / 2)]) },
    ],
  }));
  return (
    <>
      {lightStatusBar && <StatusBar barStyle="light-content" />}
      <Overlay style={overlayStyle} toggleVisible={toggleVisible} />
      <Menu
        style={menuStyle}
        toggleVisible={toggleVisible}
        data={data}
        height={height}
        toggleVisibleOnItemPressed={toggleVisibleOnItemPressed}
        containerStyle={containerStyle}
      />
    </>
  );
}

/** The actions behind the three dots in a header. */
function TopMenu({ visible, extraComponent, ...props }: Props) {
  // Lives outside the layer, whose content starts anew with each opening. The way back to 0 isn't
  // seen, but it lets the next opening grow from the corner again.
  const opened = useSharedValue(0);
  useEffect(() => {
    opened.value = withTiming(visible ? 1 : 0, { easing: Easing.inOut(Easing.quad) });
  }, [visible, opened]);
  return (
    <>
      <ModalLayer isShown={visible} onBack={props.toggleVisible}>
        <Content {...props} opened={opened} />
      </ModalLayer>
      {extraComponent}
    </>
  );
}

const styles = StyleSheet.create({ faded: { opacity: 0.7 } });

/**
 * `separate` builds `data` for callers whose items depend on conditions. The parts and their
 * styles are there for menus put together elsewhere.
 */
export const Nork__UI_TopMenu = Object.assign(TopMenu, {
  menuWidth,
  separate,
  MenuItem: Object.assign(MenuItem, { Styles: itemStyles }),
  Menu: Object.assign(Menu, { Styles: menuStyles }),
  Overlay: Object.assign(Overlay, { Styles: overlayStyles }),
});
