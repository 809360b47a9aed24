import type { TextProps } from 'react-native';

/** What a text that can be pressed needs beside its handler. */
export function pressableText(_onPress: TextProps['onPress']): TextProps {
  return { accessibilityRole: 'button' };
}
