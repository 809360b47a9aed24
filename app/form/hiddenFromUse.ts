import type { ViewProps } from 'react-native';

/** For what is drawn with no height: neither a screen reader nor the keys of a keyboard are to find it. */
export function hiddenFromUse(isHidden: boolean): ViewProps {
  const browser = { inert: isHidden };
  return {
    ...browser,
    'aria-hidden': isHidden,
    importantForAccessibility: isHidden ? 'no-hide-descendants' : 'auto',
  };
}
