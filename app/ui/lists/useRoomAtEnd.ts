import { useState } from 'react';
import { type LayoutChangeEvent, type ScrollViewProps, StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';

const paddingOf = ({ paddingBottom, paddingVertical, padding }: ViewStyle) =>
  Number(paddingBottom ?? paddingVertical ?? padding) || 0;

/**
 * Keeps the end of what scrolls clear of the system's buttons at the foot of the phone. Only what reaches down to them
 * gets the room: nothing over a row of tabs, a bar with buttons or the keyboard. The content's own padding counts.
 */
export function useRoomAtEnd({
  onLayout,
  contentContainerStyle,
}: Pick<ScrollViewProps, 'onLayout' | 'contentContainerStyle'>) {
  const { bottom: barHeight } = useSafeAreaInsets();
  const { y, height } = useSafeAreaFrame();
  const [foot, setFoot] = useState(0);
  // While a sheet slides in, it lies below its place.
  const covered = Math.min(Math.max(foot - (y + height - barHeight), 0), barHeight);
  const isRoomy = covered <= paddingOf(StyleSheet.flatten(contentContainerStyle) ?? {});
  return {
    onLayout: barHeight
      ? (event: LayoutChangeEvent) => {
          onLayout?.(event);
          event.currentTarget.measureInWindow((_left, top, _width, ownHeight) => setFoot(top + ownHeight));
        }
      : onLayout,
    contentContainerStyle: isRoomy
      ? contentContainerStyle
      : [contentContainerStyle, { paddingBottom: covered }],
  };
}
