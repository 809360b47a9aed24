/*
 * Draws a coloured circle around an icon and publishes its measures, so that lists can align their
 * separators with the text beside it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

/**
 * Serves as width and height, and half of it as the radius: 44 gives 22, which turns the square
 * into a circle. The separator margin is a sum that includes it, so a change here moves the
 * separators along.
 */
const imageSize = 44;
const imageMarginRight = Spacing.s3;

type Props = {
  children: ReactNode;
  /** A colour value, not a name. */
  backgroundColor?: string;
};

/** Holds the icon of a menu's row. */
function RoundIcon({ children, backgroundColor }: Props) {
  const { indigo } = Theme.useColors();
  return (
    <View style={[styles.circle, NorkStyles.center, { backgroundColor: backgroundColor ?? indigo }]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: imageSize,
    height: imageSize,
    borderRadius: imageSize / 2,
    marginRight: imageMarginRight,
  },
});

export const Nork__UserMenu_RoundIcon = Object.assign(RoundIcon, {
  imageSize,
  imageMarginRight,
  /** Lets a separator begin under the titles. */
  separatorMarginLeft: GridMetrics.marginSize + imageSize + imageMarginRight,
});
