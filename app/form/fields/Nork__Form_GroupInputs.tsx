/*
 * Lays out a header with rows under it, which either fold or always stand open. The caller owns
 * `isOpen`; one progress value is derived from it and drives the chevron, the group's height and
 * each row, so that they move together. Folding works with heights reckoned from `rowItemHeight`,
 * not measured ones, so rows have to fit it. Without `collapsable` the rows are laid out plainly
 * and the header can't be pressed.
 */
import { Children, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { reach } from '#/ui/controls/reach';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { GridLayout } from '#/ui/theme/GridLayout';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';
import { useTransition } from '#/ui/theme/useTransition';

const defaultRowItemHeight = 64;
/**
 * A collapsable header without `onPress` can still be pressed, to no effect.
 */
const nothing = () => {};

/** The cell at the left of a group's row. */
function renderIcon(icon: ReactNode) {
  // The cell keeps the default height of 64, whatever `rowItemHeight` its group has.
  return (
    <View style={styles.iconCell}>
      <View style={styles.icon}>{icon}</View>
    </View>
  );
}

type Props = {
  /**
   * A press only calls `onPress`; nothing unfolds until the caller changes this. Where
   * `collapsable` is false it merely turns the chevron.
   */
  isOpen: boolean;
  onPress?: () => void;
  /** Of the header. */
  children?: ReactNode;
  /** The rows under it. */
  items?: readonly ReactNode[];
  collapsable?: boolean;
  /**
   * The exact height of an open row in a folding group, but only an upper limit where
   * `collapsable` is false.
   */
  rowItemHeight?: number;
  showAccessory?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A header that unfolds rows under itself, such as a total and its parts. */
function GroupInputs({
  isOpen,
  onPress = nothing,
  children,
  items = [],
  collapsable = true,
  rowItemHeight = defaultRowItemHeight,
  showAccessory = true,
  containerStyle,
}: Props) {
  const progress = useTransition(isOpen);
  const header = (
    <>
      <View style={NorkStyles.flex}>{children}</View>
      {showAccessory && <Chevron progress={progress} />}
    </>
  );
  // `containerStyle` comes last, so it wins over the header's own alignment.
  const headerStyle = [styles.header, containerStyle];
  return (
    <View>
      {collapsable ? (
        <Nork__UI_TouchableContainer
          touchableType="highlight"
          onPress={onPress}
          accessibilityState={{ expanded: isOpen }}
        >
          <GridLayout.Row style={headerStyle}>{header}</GridLayout.Row>
        </Nork__UI_TouchableContainer>
      ) : (
        <GridLayout.Row style={headerStyle}>{header}</GridLayout.Row>
      )}
      {collapsable ? (
        <Folding progress={progress} isOpen={isOpen} items={items} rowItemHeight={rowItemHeight} />
      ) : (
        <Rows>
          {Children.map(items, (item) => (
            <View style={{ maxHeight: rowItemHeight }}>{item}</View>
          ))}
        </Rows>
      )}
    </View>
  );
}

function Chevron({ progress }: { progress: SharedValue<number> }) {
  // Points down at 0, stands at 90 degrees halfway and points up at 1.
  const turned = useAnimatedStyle(() => ({ transform: [{ rotate: `${progress.value * 180}deg` }] }));
  return (
    <Animated.View style={[styles.chevron, turned]}>
      <Nork__UI_Icon.ChevronDown width={16} height={8} fill="none" stroke="separator" />
    </Animated.View>
  );
}

function Rows({ children }: { children: ReactNode }) {
  const { systemBackground } = Theme.useColors();
  return (
    <Nork__UI_TableView.Section
      containerStyle={{ backgroundColor: systemBackground }}
      showHeaderSeparator={false}
      showFooterSeparator={false}
      showItemSeparator={false}
    >
      {children}
    </Nork__UI_TableView.Section>
  );
}

type FoldingProps = Required<Pick<Props, 'isOpen' | 'items' | 'rowItemHeight'>> & {
  progress: SharedValue<number>;
};

function Folding({ progress, isOpen, items, rowItemHeight }: FoldingProps) {
  // Three rows of 64 make 192, plus the three hairlines. An entry that is null or false counts too
  // and leaves an empty row, so a caller should leave it out of `items`. A nested array counts
  // once here, though `Children.map` makes a row of each of its entries, and the surplus would be
  // clipped.
  const height = rowItemHeight * items.length + 3 * StyleSheet.hairlineWidth;
  const group = useAnimatedStyle(() => ({ height: progress.value * height }));
  // Halfway, a row of 64 is 32 high, half transparent and moved up by 32; at 1 it lies in its
  // place with nothing shifted.
  const row = useAnimatedStyle(() => ({
    opacity: progress.value,
    height: progress.value * rowItemHeight,
    transform: [{ translateY: (progress.value - 1) * rowItemHeight }],
  }));
  // Folded rows stay mounted at no height, so what they hold in state outlasts the folding.
  // `reach.only` follows `isOpen` at once, without waiting for the transition.
  return (
    <Animated.View {...reach.only(isOpen)} style={[styles.clipping, group]}>
      <Rows>
        {Children.map(items, (item) => (
          <Animated.View style={[styles.clipping, row]}>{item}</Animated.View>
        ))}
      </Rows>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center' },
  chevron: { marginLeft: Spacing.s2 },
  clipping: { overflow: 'hidden' },
  iconCell: {
    height: defaultRowItemHeight,
    width: GridMetrics.columnSize,
    justifyContent: 'center',
    alignItems: 'center',
  },
  icon: { width: 28, height: 28, alignItems: 'center', justifyContent: 'center' },
});

/**
 * The default height goes out with the component, so that callers can size their rows by the same
 * number.
 */
export const Nork__Form_GroupInputs = Object.assign(GroupInputs, { defaultRowItemHeight, renderIcon });
