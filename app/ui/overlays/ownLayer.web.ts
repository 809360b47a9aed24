import type { ViewStyle } from 'react-native';

/** Painted together with the backdrop, what lies behind rounded corners is darkened twice. */
export const ownLayer = { willChange: 'transform' } as ViewStyle;
