/*
 * Lays out a form row: label, value and chevron on one line, a description under them, then an
 * error and whatever extra the caller adds. The row is pressable as a whole unless touchable is
 * false. With a label button, two measurements, the label's width and the body's height, place
 * that button over the row as a sibling of the pressable, not as its child. Without one, nothing
 * is measured.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextInput } from '#/form/fields/TextInput';
import {
  Nork__UI_TouchableContainer,
  type TouchableContainerProps,
} from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';

const rowHeight = 64;
const labelButtonSize = 20;
const nothing = () => {};
const renderText = (label: string) => <Nork__UI_Text.Body>{label}</Nork__UI_Text.Body>;

type Props = Pick<TouchableContainerProps, 'accessibilityRole' | 'accessibilityState'> & {
  label?: string;
  renderLabel?: (label: string) => ReactNode;
  /** An icon button of 20 px after the label. It lies over the row: screen readers miss a button within a button. */
  labelButton?: ReactNode;
  renderValue?: () => ReactNode;
  onPress?: () => void;
  /**
   * False draws the row in a plain View, which gets neither onPress nor the accessibility props.
   */
  touchable?: boolean;
  touchableType?: TouchableContainerProps['touchableType'];
  /** The chevron. */
  showAccessory?: boolean;
  /** The least height. */
  height?: number;
  description?: string;
  error?: string;
  /** Drawn last, within the row. */
  extra?: ReactNode;
};

/** A form's row with its label at the left and its value at the right: the base of whatever opens something. */
function FormRowItem({
  label = '',
  renderLabel = renderText,
  labelButton,
  renderValue,
  onPress = nothing,
  touchable = true,
  touchableType = 'highlight',
  showAccessory = true,
  height = rowHeight,
  description,
  error,
  extra,
  ...accessibility
}: Props) {
  // Starts at 0 and is right only after the first layout, so the button is first placed near the
  // label's start and then moves to its end.
  const [labelWidth, setLabelWidth] = useState(0);
  // The least height is the first guess. A label that wraps or a description can make the body
  // taller, and the layout event then corrects it.
  const [bodyHeight, setBodyHeight] = useState(height);
  // Error and extra stand outside the measured body, so they do not shift the button's vertical
  // centre.
  const row = (
    <>
      <View
        style={[styles.body, { minHeight: height }]}
        onLayout={labelButton ? ({ nativeEvent }) => setBodyHeight(nativeEvent.layout.height) : undefined}
      >
        <GridLayout.Row style={styles.row}>
          <View
            style={[styles.label, !!labelButton && styles.beforeButton]}
            onLayout={labelButton ? ({ nativeEvent }) => setLabelWidth(nativeEvent.layout.width) : undefined}
          >
            {renderLabel(label)}
          </View>
          <View style={styles.value}>
            <View style={styles.valueContent}>{renderValue?.()}</View>
          </View>
          {showAccessory && (
            <View style={styles.accessory}>
              <Nork__UI_Icon.RightChevron width={8} height={14} fill="separator" stroke="none" />
            </View>
          )}
        </GridLayout.Row>
        {description !== undefined && (
          <GridLayout.Row>
            <Nork__UI_Text.Footnote color="secondaryLabel" style={styles.description}>
              {description}
            </Nork__UI_Text.Footnote>
          </GridLayout.Row>
        )}
      </View>
      {error !== undefined && (
        <GridLayout.Row style={styles.error}>{TextInput.renderError(error)}</GridLayout.Row>
      )}
      {extra}
    </>
  );
  const item = touchable ? (
    <Nork__UI_TouchableContainer {...accessibility} touchableType={touchableType} onPress={onPress}>
      {row}
    </Nork__UI_TouchableContainer>
  ) : (
    <View>{row}</View>
  );
  if (!labelButton) return item;
  // The measured width leaves out the label's margin, so the button starts Spacing.s2 after the
  // label: a label 100 wide gives marginSize + 100 + s2. The right margin of beforeButton, s2 +
  // 20, keeps that gap and the icon's width free.
  const left = GridMetrics.marginSize + labelWidth + Spacing.s2;
  // The button comes after the item in order to lie on top of it. box-none lets presses beside the
  // icon fall through to the row.
  return (
    <View>
      {item}
      <View style={[styles.labelButton, { left, height: bodyHeight }]} pointerEvents="box-none">
        {labelButton}
      </View>
    </View>
  );
}

/**
 * beforeButton follows label in the style array, so its 60% replaces the 70%: the narrower limit
 * makes up for the room the icon takes.
 */
const styles = StyleSheet.create({
  body: { justifyContent: 'center', paddingVertical: Spacing.s3 },
  row: { alignItems: 'center' },
  label: { maxWidth: '70%' },
  beforeButton: { maxWidth: '60%', marginRight: Spacing.s2 + labelButtonSize },
  labelButton: { position: 'absolute', top: 0, justifyContent: 'center' },
  value: { flex: 1, alignItems: 'flex-end', marginLeft: Spacing.s4 },
  // In a browser a very long word would lie over the label, and not break.
  valueContent: { maxWidth: '100%' },
  accessory: { marginLeft: Spacing.s3 },
  description: { flex: 1, marginRight: 120 },
  // Up into the room below the body.
  error: { marginTop: -Spacing.s2, marginBottom: Spacing.s2 },
});

export const Nork__Form_RowItem = Object.assign(FormRowItem, { rowHeight });
