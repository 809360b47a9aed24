/*
 * Draws a small pill with one caption in it, coloured by names that are looked up in the current
 * palette. The fill is a layer of its own behind the text, and Styles is exported along with the
 * component.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { Theme, type ThemeColor } from '#/ui/theme/Theme';

type Props = {
  text: string;
  color?: ThemeColor;
  backgroundColor?: ThemeColor;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

const Styles = {
  ...StyleSheet.create({
    container: {
      height: 16,
      borderRadius: 100,
      paddingHorizontal: 5,
      alignItems: 'center',
      justifyContent: 'center',
    },
  }),
  // Covers the container from edge to edge, so a background given in containerStyle lies beneath
  // this one.
  innerContainer: (backgroundColor: string): ViewStyle => ({
    ...StyleSheet.absoluteFill,
    backgroundColor,
    borderRadius: 100,
  }),
  label: (color: string): TextStyle => ({ color }),
};

function Badge({
  text,
  color = 'label',
  backgroundColor = 'systemBackground',
  containerStyle,
  textStyle,
}: Props) {
  const palette = Theme.useColors();
  // The caller's styles come last in each array and win, textStyle even over `color`.
  return (
    <View style={[Styles.container, containerStyle]}>
      <View style={Styles.innerContainer(Theme.getColor(backgroundColor, palette))} />
      <Nork__UI_Text.Caption2 style={[Styles.label(Theme.getColor(color, palette)), textStyle]}>
        {text}
      </Nork__UI_Text.Caption2>
    </View>
  );
}

export const Nork__UI_Badge = Object.assign(Badge, { Styles });
