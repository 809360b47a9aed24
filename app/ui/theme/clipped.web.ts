import type { ViewStyle } from 'react-native';

/** The browser still scrolls what is only "hidden", to bring something into view, and nothing scrolls it back. */
export const clipped = { overflow: 'clip' } as unknown as ViewStyle;
