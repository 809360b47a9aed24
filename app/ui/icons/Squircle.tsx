/*
 * Draws a filled shape with smoothed corners from a computed SVG path and centres its children on
 * top.
 */
import { getSvgPath } from 'figma-squircle';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { NorkStyles } from '#/ui/theme/NorkStyles';

/**
 * On a scale from 0, plain circular corners, to 1.
 */
const cornerSmoothing = 0.79;

type Props = { width: number; height: number; fill: string; cornerRadius?: number; children: ReactNode };

/** A square with smoothly rounded corners behind an icon. */
export function Squircle({ width, height, fill, cornerRadius = 13, children }: Props) {
  // The Svg is taken out of the layout and comes first, so it lies beneath the children and
  // doesn't push them aside.
  return (
    <View style={[NorkStyles.center, { width, height }]}>
      <Svg width={width} height={height} style={StyleSheet.absoluteFill}>
        <Path d={getSvgPath({ width, height, cornerRadius, cornerSmoothing })} fill={fill} />
      </Svg>
      <View>{children}</View>
    </View>
  );
}
