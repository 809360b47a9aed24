import type { CSSProperties } from 'react';
import { StyleSheet } from 'react-native';

/** In the browser the module is also the function that turns styles into classes and an inline style. */
const resolve = StyleSheet as unknown as (styles: unknown[]) => [string, CSSProperties | null];

/** The props that give a bare element React Native styles. */
export function toDomStyle(...styles: unknown[]) {
  const [className, style] = resolve(styles);
  return { className, style: style ?? undefined };
}
