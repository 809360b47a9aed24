import { type ReactNode, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, {
  interpolate,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { reach } from '#/ui/controls/reach';
import { NorkStyles } from '#/ui/theme/NorkStyles';

/**
 * Gets how far the panel is open, from 0 to 1, how far the row has moved, and whether the panel has ever been in sight.
 * Until then only its width matters, which decides how far the row opens.
 */
export type RenderActions = (
  progress: SharedValue<number>,
  offset: SharedValue<number>,
  wasSeen: boolean,
) => ReactNode;

type ActionsContainerProps = {
  renderAction: RenderActions;
  progress: SharedValue<number>;
  offset: SharedValue<number>;
  style?: StyleProp<ViewStyle>;
  width: number;
  /** When it comes into sight. */
  takesFocus?: boolean;
};

/** The panel beside a row, which slides in as the row is dragged. */
export function ActionsContainer({
  renderAction,
  progress,
  offset,
  style,
  width,
  takesFocus = false,
}: ActionsContainerProps) {
  const [isInSight, setInSight] = useState(false);
  const [wasSeen, setSeen] = useState(false);
  if (isInSight && !wasSeen) setSeen(true);
  useAnimatedReaction(
    () => progress.value > 0,
    (isShown, wasShown) => {
      if (isShown !== (wasShown ?? false)) scheduleOnRN(setInSight, isShown);
    },
  );
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateX: interpolate(progress.value, [0, 1], [width, 0]) }],
  }));
  return (
    <Animated.View style={[slide, style]}>
      <View {...reach.only(isInSight)} style={NorkStyles.flex}>
        <View {...(isInSight && takesFocus ? reach.onOpening : undefined)} style={NorkStyles.flex}>
          {renderAction(progress, offset, wasSeen)}
        </View>
      </View>
    </Animated.View>
  );
}
