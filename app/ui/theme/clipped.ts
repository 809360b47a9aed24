import type { ViewStyle } from 'react-native';

/** For the window of something that slides: what lies outside it doesn't show. */
export const clipped: ViewStyle = { overflow: 'hidden' };
