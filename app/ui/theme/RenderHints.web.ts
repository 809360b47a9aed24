/*
 * The browser's values are CSS that React Native's style types don't fully cover, hence the casts.
 */
import type { ViewStyle } from 'react-native';

export const RenderHints = {
  block: { display: 'block' } as object,
  contained: { contain: 'strict' } as ViewStyle,
  unpositioned: { position: 'static', zIndex: 'auto' } as object,
  ownLayer: { willChange: 'transform' } as ViewStyle,
  mouseShield: { position: 'absolute', inset: 0, willChange: 'transform' } as ViewStyle,
  skippedUnless: (isInSight: boolean) =>
    ({ contentVisibility: isInSight ? 'visible' : 'hidden' }) as ViewStyle,
  // Measuring an element forces the pending layout to happen at once; the result is dropped.
  layOutNow: () => void document.body.getBoundingClientRect(),
};
