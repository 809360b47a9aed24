import { Text, type TextProps } from 'react-native';

/**
 * A text that doesn't ask for the theme, for rows that show hundreds of them. Its style names the colour, and takes the
 * type from `Nork__UI_Text.Internal.Styles`.
 */
export function PlainText(props: TextProps) {
  return <Text allowFontScaling={false} {...props} />;
}
