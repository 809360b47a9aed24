/*
 * Draws a rounded, bordered box around its children and makes its content touchable when `onPress`
 * is given. The outer view carries the border and, unless `flat`, background and shadow, while the
 * inner one clips the content to the same radius.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Theme } from '#/ui/theme/Theme';

const radius = 13;

type Props = {
  children: ReactNode;
  /** Only the border, without background and shadow. */
  flat?: boolean;
  onPress?: () => void;
};

/** The rounded box around a shift or a request. */
export function TradeCard({ children, flat = false, onPress }: Props) {
  const { opaqueSeparator, secondarySystemGroupedBackground, gray } = Theme.useColors();
  // With `flat` the style entry below is false, which React Native ignores.
  const raised = [{ backgroundColor: secondarySystemGroupedBackground }, NorkStyles.boxBorder(gray)];
  return (
    <View style={[styles.card, { borderColor: opaqueSeparator }, !flat && raised]}>
      <View style={styles.clipped}>
        {onPress ? (
          <Nork__UI_TouchableContainer onPress={onPress}>{children}</Nork__UI_TouchableContainer>
        ) : (
          children
        )}
      </View>
    </View>
  );
}

/**
 * The clipping has a view of its own because on iOS `overflow: 'hidden'` would cut off the shadow
 * of the view that has it.
 */
const styles = StyleSheet.create({
  card: {
    borderRadius: radius,
    borderWidth: StyleSheet.hairlineWidth,
    marginHorizontal: GridMetrics.marginSize,
  },
  clipped: { borderRadius: radius, overflow: 'hidden' },
});
