/*
 * Draws a form row with an area below it that grows open and shrinks shut in place. The open state
 * lives here: the toggle given to the row flips it, a changed showPicker sets it, and loading
 * turning true closes it. Each change drives the animation and is told to onShow or onHide.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useLatest } from '#/core/useLatest';
import { TextInput } from '#/form/fields/TextInput';
import { reach } from '#/ui/controls/reach';
import { GridLayout } from '#/ui/theme/GridLayout';
import { useTransition } from '#/ui/theme/useTransition';

function renderError(text: string) {
  return <GridLayout.Row>{TextInput.renderError(text)}</GridLayout.Row>;
}

type Props = {
  renderRow: (toggle: () => void) => ReactNode;
  renderBody: () => ReactNode;
  /** Opens and closes the area each time it changes. */
  showPicker?: boolean;
  /** Of the open area. */
  inlinePickerHeight?: number;
  /** Closes the area. */
  loading?: boolean;
  error?: string;
  style?: StyleProp<ViewStyle>;
  onShow?: () => void;
  onHide?: () => void;
};

/** A row, and under it an area that opens in place. */
function InlineContainer({
  renderRow,
  renderBody,
  showPicker = false,
  inlinePickerHeight = 216,
  loading = false,
  error,
  style,
  onShow,
  onHide,
}: Props) {
  const [isOpen, setOpen] = useState(showPicker);
  useEffect(() => setOpen(showPicker), [showPicker]);
  useEffect(() => {
    // Comes after the effect above, so if showPicker and loading both turn true in one render,
    // this call is the last and wins.
    if (loading) setOpen(false);
  }, [loading]);

  const tell = useLatest((isShown: boolean) => (isShown ? onShow : onHide)?.());
  // Runs after the first render too, so an area that starts closed calls onHide once. void drops
  // the handler's result, which React would otherwise take for a cleanup.
  useEffect(() => void tell(isOpen), [isOpen]);

  const progress = useTransition(isOpen);
  // Halfway, at 0.5, the default 216 gives a height of 108 and half opacity. The body stays
  // mounted at height 0.
  const areaStyle = useAnimatedStyle(() => ({
    height: progress.value * inlinePickerHeight,
    opacity: progress.value,
  }));
  return (
    <View style={style}>
      {renderRow(() => setOpen((before) => !before))}
      <Animated.View {...reach.only(isOpen)} style={[styles.area, areaStyle]}>
        {renderBody()}
      </Animated.View>
      {error !== undefined && renderError(error)}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { overflow: 'hidden' },
});

export const Nork__Form_InlineContainer = Object.assign(InlineContainer, { renderError });
