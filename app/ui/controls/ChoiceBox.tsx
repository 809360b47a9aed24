/*
 * Draws a pressable card for one answer, which reports its `value` when pressed and leaves it to
 * the caller to change `selected`.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { ColorTools } from '#/ui/theme/ColorTools';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

export type Choice<Value> = {
  value: Value;
  text: string;
  selected: boolean;
  onPress: (value: Value) => void;
};

type Props<Value> = Choice<Value> & {
  /** Of the grid's six. */
  columns: number;
  /**
   * Tells screen readers whether one answer or several can be chosen. It doesn't change what a
   * press does.
   */
  role: 'radio' | 'checkbox';
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/**
 * A box spans its columns and the gutters between them, without the one after the last. Two boxes
 * of 3 columns take 3 columns and 2 gutters each; with one gutter as the gap, they fill 6 columns
 * and 5 gutters exactly.
 */
const { columnSize, gutterSize } = GridMetrics;

/** An answer as a card. Several stand in a row that wraps, with the grid's gutter as its gap. */
export function ChoiceBox<Value>(props: Props<Value>) {
  const { value, text, selected, onPress, columns, role, style, children } = props;
  const { indigo, separator } = Theme.useColors();
  return (
    <Nork__UI_TouchableContainer
      accessibilityRole={role}
      accessibilityLabel={text}
      accessibilityState={{ checked: selected }}
      onPress={() => onPress(value)}
      style={[
        styles.box,
        {
          width: columns * (columnSize + gutterSize) - gutterSize,
          borderColor: selected ? indigo : separator,
        },
        selected && { backgroundColor: ColorTools.withAlpha(indigo, 0.1) },
        style,
      ]}
    >
      {children}
    </Nork__UI_TouchableContainer>
  );
}

const styles = StyleSheet.create({
  box: { minHeight: 80, borderWidth: 1, borderRadius: 8, padding: Spacing.s1, ...NorkStyles.center },
});
