/*
 * Draws a themed line as thin as the platform can show, indented by the grid margin unless told
 * otherwise. The caller's style comes last, so it can override the colour, the height and the
 * margin.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Theme, type ThemePalette } from '#/ui/theme/Theme';

const defaultLeftMargin = GridMetrics.marginSize;

const Styles = {
  defaultStyle: (marginLeft: number, palette: ThemePalette): ViewStyle => ({
    backgroundColor: palette.separator,
    height: StyleSheet.hairlineWidth,
    marginLeft,
  }),
};

type Props = { marginLeft?: number; style?: StyleProp<ViewStyle> };

function SeparatorLine({ marginLeft = defaultLeftMargin, style }: Props) {
  return <View style={[Styles.defaultStyle(marginLeft, Theme.useColors()), style]} />;
}

export const Nork__UI_SeparatorLine = Object.assign(SeparatorLine, { defaultLeftMargin, Styles });
