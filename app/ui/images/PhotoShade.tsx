/*
 * Hands the two colours, the style and the children on to `LinearGradient`, which runs from top to
 * bottom unless told otherwise.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type PhotoShadeProps = {
  colors: readonly [top: string, bottom: string];
  style: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A vertical gradient behind a photo's caption. */
export function PhotoShade(props: PhotoShadeProps) {
  return <LinearGradient {...props} />;
}
