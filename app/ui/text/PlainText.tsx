import { Text, type TextProps } from 'react-native';

type Props = Pick<TextProps, 'children' | 'style' | 'aria-hidden' | 'numberOfLines'>;

/**
 * A text that doesn't ask for the theme, for rows that show hundreds of them. Its style names the colour, and takes the
 * type from `Nork__UI_Text.Internal.Styles`.
 */
export function PlainText(props: Props) {
  return <Text allowFontScaling={false} {...props} />;
}
