import { useState } from 'react';
import { type LayoutChangeEvent, type ScrollViewProps, StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import { clearOfBar } from '#/ui/keyboard/useFootMargin';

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
  const [covered, setCovered] = useState(0);
  const room = clearOfBar(covered);
  const isRoomy = room <= paddingOf(StyleSheet.flatten(contentContainerStyle) ?? {});
  return {
    onLayout: barHeight
      ? (event: LayoutChangeEvent) => {
          onLayout?.(event);
          event.currentTarget.measureInWindow((_left, top, _width, ownHeight) => {
            const below = top + ownHeight - (y + height - barHeight);
            // While a sheet slides in, it lies below its place.
            setCovered(Math.min(Math.max(below, 0), barHeight));
          });
        }
      : onLayout,
    contentContainerStyle: isRoomy ? contentContainerStyle : [contentContainerStyle, { paddingBottom: room }],
  };
}
