/*
 * Shared fragments, either fixed objects or functions for those whose colour depends on the
 * current scheme; a caller passes the palette in, as no hook is used here.
 */
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import type { ThemePalette } from '#/ui/theme/Theme';

/**
 * Returns its argument as it is; the parameter type checks the literal and keeps values such as
 * 'row' from widening to string.
 */
const text = (style: TextStyle) => style;
const view = (style: ViewStyle) => style;

/** Style fragments that screens combine into their own style sheets. */
export const NorkStyles = {
  flex: view({ flex: 1 }),
  flexRow: view({ flex: 1, flexDirection: 'row' }),
  flexColumn: view({ flex: 1, flexDirection: 'column' }),
  row: view({ flexDirection: 'row' }),
  spread: view({ justifyContent: 'space-between' }),
  center: view({ alignItems: 'center', justifyContent: 'center' }),
  textCenter: text({ textAlign: 'center' }),
  textUppercase: text({ textTransform: 'uppercase' }),
  textLowercase: text({ textTransform: 'lowercase' }),
  textBold: text({ fontWeight: 'bold' }),
  textItalic: text({ fontStyle: 'italic' }),
  bgBlue: (palette: ThemePalette) => view({ backgroundColor: palette.blue }),
  bgPink: (palette: ThemePalette) => view({ backgroundColor: palette.pink }),
  separator: (palette: ThemePalette) =>
    view({ borderBottomColor: palette.separator, borderBottomWidth: StyleSheet.hairlineWidth }),
  // Android draws the shadow from `elevation`, iOS from the offset, opacity and radius.
  boxBorder: (shadowColor: string) =>
    view({
      elevation: 2,
      shadowColor,
      shadowOffset: { width: 0, height: 1 },
      shadowOpacity: 0.3,
      shadowRadius: 2.22,
    }),
};
