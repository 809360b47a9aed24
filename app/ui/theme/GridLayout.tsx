/*
 * Rows and columns are sized here from the metrics that were computed once from the window. A row
 * insets its content by the page margin, and a column turns its span into a width in points. The
 * plain and the animated components share the same style functions, so they line up with each
 * other. A caller's style comes last and overrides the computed one.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import Animated, { type AnimatedProps } from 'react-native-reanimated';
import { GridMetrics } from '#/ui/theme/GridMetrics';

const { columnSize, gutterSize, numberOfCols, paddingSize } = GridMetrics;

type GridProps = { children?: ReactNode; style?: StyleProp<ViewStyle> };

function Grid({ children, style }: GridProps) {
  return <View style={[styles.grid, style]}>{children}</View>;
}

type RowOwnProps = { fluid?: boolean; height?: number };

/**
 * A fluid row runs from edge to edge. The height is left out when not given, so that the content
 * decides it.
 */
function rowStyle({ fluid = false, height }: RowOwnProps): ViewStyle {
  return {
    paddingHorizontal: fluid ? 0 : paddingSize,
    flexDirection: 'row',
    justifyContent: 'flex-start',
    ...(height === undefined ? undefined : { height }),
  };
}

function Row({ fluid, height, style, ...props }: ViewProps & RowOwnProps) {
  return <View {...props} style={StyleSheet.flatten([rowStyle({ fluid, height }), style])} />;
}

function AnimatedRow({ fluid, height, style, ...props }: AnimatedProps<ViewProps> & RowOwnProps) {
  return <Animated.View {...props} style={[rowStyle({ fluid, height }), style]} />;
}

type ColOwnProps = { size?: number };

/**
 * A span includes the gutters between its columns: with columns of 52 and gutters of 9, size 2 is
 * 2 * 52 + 9 = 113 wide, followed by a margin of 9.
 */
function colStyle({ size = 1 }: ColOwnProps): ViewStyle {
  const span = spannedColumns(size);
  return { width: span * columnSize + (span - 1) * gutterSize, marginRight: gutterSize };
}

/**
 * Keeps the span between 1 and the number of columns, with a warning instead of an error: 0
 * becomes 1, 8 becomes 6. Fractions in between pass unchanged.
 */
function spannedColumns(size: number): number {
  if (size < 1) {
    console.warn('Column size must be greater than 0, changed to 1');
    return 1;
  }
  if (size > numberOfCols) {
    console.warn(`Column size must be less than or equal ${numberOfCols}, changed to ${numberOfCols}`);
    return numberOfCols;
  }
  return size;
}

function Col({ size, style, children }: GridProps & ColOwnProps) {
  return <View style={[colStyle({ size }), style]}>{children}</View>;
}

type AnimatedColProps = Pick<AnimatedProps<ViewProps>, 'style' | 'children'> & ColOwnProps;

function AnimatedCol({ size, style, children }: AnimatedColProps) {
  return <Animated.View style={[colStyle({ size }), style]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({ grid: { flex: 1, padding: 0, margin: 0 } });

export const GridLayout = { Grid, Row, Col, AnimatedRow, AnimatedCol };
