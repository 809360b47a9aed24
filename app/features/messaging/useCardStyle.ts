import { StyleSheet, type ViewStyle } from 'react-native';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Theme } from '#/ui/theme/Theme';

/** The outline of a notification, and of a board in the inbox. */
export function useCardStyle(): ViewStyle {
  const { gray, separator, secondarySystemGroupedBackground } = Theme.useColors();
  return {
    ...NorkStyles.boxBorder(gray),
    marginHorizontal: GridMetrics.marginSize,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: separator,
    backgroundColor: secondarySystemGroupedBackground,
  };
}
