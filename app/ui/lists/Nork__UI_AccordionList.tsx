/*
 * Draws a header that folds and unfolds the rows below it when pressed. The state `open` is the
 * source of truth: an effect turns it into a timed move of the shared value `unfolded` between 0
 * and 1, which the rows and the chevron read in their animated styles. Folded rows therefore stay
 * mounted and keep their state, and the frames of the animation need no render.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { t } from '#/i18n/I18n';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { reach } from '#/ui/controls/reach';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme, type ThemePalette } from '#/ui/theme/Theme';

const Styles = {
  ...StyleSheet.create({
    listContainer: { marginTop: 24 },
    chevronContainer: { flexDirection: 'row', justifyContent: 'flex-end', marginLeft: Spacing.s2 },
    itemsContainer: { overflow: 'hidden' },
    defaultSeparatorStyle: { marginLeft: GridMetrics.paddingSize },
  }),
  // A function, since its colours depend on the current palette. The separator's styles are spread
  // last and win over the ones before them.
  headerRow: (palette: ThemePalette): ViewStyle => ({
    height: 44,
    alignItems: 'center',
    backgroundColor: palette.systemBackground,
    ...NorkStyles.separator(palette),
  }),
};

/**
 * Comes before the caller's `style` in `NoItem`, which can so override the padding.
 */
const defaultStyle: ViewStyle = { padding: GridMetrics.paddingSize };

type NoItemProps = { style?: StyleProp<ViewStyle> };

function NoItem({ style }: NoItemProps) {
  return (
    <View style={[defaultStyle, style]}>
      <Nork__UI_Text.Body color="secondaryLabel">{t('accordion.no_item')}</Nork__UI_Text.Body>
    </View>
  );
}

type FoldingProps = { unfolded: SharedValue<number>; height: number; children: ReactNode };

/** A row that shrinks to nothing while it fades and slides up by its own height. */
function Folding({ unfolded, height, children }: FoldingProps) {
  // With a height of 48 and `unfolded` at 0.25, the row is 12 high, moved up by 36 and a quarter
  // opaque. The container around the rows hides what slides out above it, or rows would pass over
  // the header.
  const style = useAnimatedStyle(() => ({
    opacity: unfolded.value,
    height: unfolded.value * height,
    transform: [{ translateY: -height * (1 - unfolded.value) }],
  }));
  return <Animated.View style={style}>{children}</Animated.View>;
}

type Props<Item> = {
  header: ReactNode;
  /**
   * When empty, a single `NoItem` stands in for the rows and folds at `itemHeight` just as they
   * do.
   */
  items: readonly Item[];
  renderItem: (item: Item) => ReactNode;
  /** Of one unfolded row. */
  itemHeight: number;
  /** 0 draws no separators. */
  separatorHeight?: number;
  /**
   * Replaces the default style, so the left margin is lost unless given again. A height in it has
   * no effect, as `separatorHeight` is applied after it.
   */
  separatorStyle?: StyleProp<ViewStyle>;
  /**
   * Without it the index is the key, and a row's inner state stays with the position when items
   * are reordered or removed.
   */
  keyExtractor?: (item: Item) => string;
  containerStyle?: StyleProp<ViewStyle>;
  headerContainerStyle?: StyleProp<ViewStyle>;
  /** After the rows, not folded with them. */
  extraItems?: ReactNode;
  /** How the list starts; later changes don't fold it. */
  isOpen?: boolean;
};

function AccordionList<Item>({
  header,
  items,
  renderItem,
  itemHeight,
  separatorHeight = StyleSheet.hairlineWidth,
  separatorStyle = Styles.defaultSeparatorStyle,
  keyExtractor,
  containerStyle,
  headerContainerStyle,
  extraItems,
  isOpen = true,
}: Props<Item>) {
  const palette = Theme.useColors();
  const [open, setOpen] = useState(isOpen);
  // Starts folded whatever `isOpen` says, so a list that starts open unfolds as it mounts.
  const unfolded = useSharedValue(0);

  // A press in the middle of the movement turns it round from the value reached so far, without a
  // jump.
  useEffect(() => {
    unfolded.value = withTiming(open ? 1 : 0);
  }, [open, unfolded]);

  // Upside down at 180 degrees when folded, upright at 0 when unfolded.
  const chevron = useAnimatedStyle(() => ({ transform: [{ rotate: `${180 * (1 - unfolded.value)}deg` }] }));

  return (
    <View style={[Styles.listContainer, containerStyle]}>
      <Nork__UI_TouchableContainer
        onPress={() => setOpen((now) => !now)}
        accessibilityState={{ expanded: open }}
      >
        <GridLayout.Row style={[Styles.headerRow(palette), headerContainerStyle]}>
          <View style={NorkStyles.flex}>{header}</View>
          <View style={Styles.chevronContainer}>
            <Animated.View style={chevron}>
              <Nork__UI_Icon.ChevronDown width={14} height={12} fill="none" stroke="gray" />
            </Animated.View>
          </View>
        </GridLayout.Row>
      </Nork__UI_TouchableContainer>
      <View style={Styles.itemsContainer}>
        <View {...reach.only(open)}>
          {items.length === 0 ? (
            <Folding unfolded={unfolded} height={itemHeight}>
              <NoItem />
            </Folding>
          ) : (
            items.map((item, index) => (
              <Folding key={keyExtractor?.(item) ?? String(index)} unfolded={unfolded} height={itemHeight}>
                {renderItem(item)}
                {separatorHeight > 0 && (
                  <Nork__UI_SeparatorLine style={[separatorStyle, { height: separatorHeight }]} />
                )}
              </Folding>
            ))
          )}
        </View>
        {extraItems}
      </View>
    </View>
  );
}

/**
 * Hangs the empty row and the styles on the component itself, so that callers reach them through
 * this one export.
 */
export const Nork__UI_AccordionList = Object.assign(AccordionList, {
  NoItem: Object.assign(NoItem, { defaultStyle }),
  Styles,
});
