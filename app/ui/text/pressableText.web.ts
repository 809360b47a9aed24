import type { KeyboardEvent } from 'react';
import type { TextProps } from 'react-native';

/** A text is no button to the browser: it has to be told to take the focus and the keys. */
export function pressableText(onPress: TextProps['onPress']): TextProps {
  const keys = {
    tabIndex: 0,
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key !== 'Enter' && event.key !== ' ') return;
      event.preventDefault();
      onPress?.(event as never);
    },
  };
  return { accessibilityRole: 'button', ...keys };
}
