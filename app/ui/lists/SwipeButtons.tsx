/*
 * Draws a switch whose thumb has to be dragged to the other end, in two mirrored variants that
 * differ only in their `Direction`. The drag moves the shared value `position`, from which the
 * widths, colours and offsets of all parts are derived without rendering. When the finger lifts,
 * the thumb springs to one of the ends and `report` brings the React state `completed` in line,
 * calling `onToggle` only on completion. Keyboard use goes through the same `report`.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  interpolate,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { haptics } from '#/platform/haptics';
import { switchByKeys } from '#/ui/controls/switchByKeys';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { ColorTools } from '#/ui/theme/ColorTools';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const BUTTON_WIDTH = 268;
const SWIPEABLE_DIMENSIONS = 48;
/** The thumb lies at 0 at the left end and at this at the right one. */
const H_SWIPE_RANGE = 206;
/**
 * The wave's width while the thumb is at its start. With the full way of 206 added it is 262, the
 * track's width of 268 without its two borders of 3.
 */
const H_WAVE_RANGE = 56;
const BUTTON_PADDING = 4;
const BUTTON_BORDER = 3;

/**
 * 134 - 24 = 110. Let go at this position or beyond, the thumb goes to the right end, otherwise to
 * the left one.
 */
const threshold = BUTTON_WIDTH / 2 - SWIPEABLE_DIMENSIONS / 2;
const colorRange = BUTTON_WIDTH - SWIPEABLE_DIMENSIONS - BUTTON_PADDING;
/**
 * 134 - 48 = 86, how far the label slides along while it fades.
 */
const labelTravel = BUTTON_WIDTH / 2 - SWIPEABLE_DIMENSIONS;

const { indigo, purple, white } = Theme.Palette.light;

type Props = {
  /** The thumb was dragged to the other end. */
  onToggle?: () => void;
  /** Colour values, not names. */
  arrowColor?: string;
  thumbColor?: string;
  linearColors?: readonly [string, string, ...string[]];
  text?: string;
  disabled?: boolean;
};

/**
 * Both are positions of the thumb, so `start` is the greater one for a swipe to the left. Which
 * way a button goes is told from this alone.
 */
type Direction = {
  start: number;
  end: number;
  Arrow: typeof Nork__UI_Icon.RightArrowIcon;
};

const toTheRight: Direction = { start: 0, end: H_SWIPE_RANGE, Arrow: Nork__UI_Icon.RightArrowIcon };
const toTheLeft: Direction = { start: H_SWIPE_RANGE, end: 0, Arrow: Nork__UI_Icon.LeftArrowIcon };

/** For what a stray tap must not start. */
function ConfirmButton({
  direction: { start, end, Arrow },
  onToggle,
  arrowColor = indigo,
  thumbColor = indigo,
  linearColors = [indigo, purple],
  text = '',
  disabled = false,
}: Props & { direction: Direction }) {
  const isToTheRight = end > start;
  const { gray, gray5 } = Theme.useColors();
  const [completed, setCompleted] = useState(false);
  const position = useSharedValue(start);
  // Where the thumb rested when the drag began, as `translationX` counts from there.
  const base = useSharedValue(start);
  // A drag under way wouldn't see a change of the property.
  const isForbidden = useSharedValue(disabled);
  useEffect(() => {
    isForbidden.value = disabled;
  }, [disabled, isForbidden]);

  // Does nothing if the state stays the same, so a drag that springs back to where it began isn't
  // told.
  const report = (isCompleted: boolean) => {
    if (isCompleted === completed) return;
    setCompleted(isCompleted);
    if (!isCompleted) return;
    haptics.impactLight();
    onToggle?.();
  };

  // Built anew with each render, so that its callbacks see the current `completed` and `report`.
  const drag = Gesture.Pan()
    .activeOffsetX([-5, 5])
    .onStart(() => {
      // Takes the end that belongs to the state and not `position`, which may still be on its way
      // there in a spring.
      base.value = completed ? end : start;
    })
    .onUpdate(({ translationX }) => {
      // A position outside the range is dropped, not clamped: from 0, moves by 150 and then 400
      // leave the thumb at 150.
      const next = base.value + translationX;
      if (!isForbidden.value && next >= 0 && next <= H_SWIPE_RANGE) position.value = next;
    })
    .onEnd(() => {
      // If the button was disabled meanwhile, the thumb returns to the end it came from, wherever
      // it is now.
      const isAtRight = (isForbidden.value ? base.value : position.value) >= threshold;
      position.value = withSpring(isAtRight ? H_SWIPE_RANGE : 0);
      // The gesture's callbacks run on the UI thread, while React state and `onToggle` belong to
      // the JS thread. For a swipe to the left, ending on the left is the completion: false ===
      // false.
      if (!isForbidden.value) scheduleOnRN(report, isAtRight === isToTheRight);
    });

  const waveStyle = useAnimatedStyle(() => ({
    width: H_WAVE_RANGE + Math.abs(position.value - start),
    opacity: interpolate(position.value, [0, H_SWIPE_RANGE], isToTheRight ? [0, 1] : [1, 0]),
  }));
  const thumbStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(
      position.value,
      [0, colorRange],
      isToTheRight ? [white, thumbColor] : [thumbColor, white],
    ),
    transform: [{ translateX: position.value }],
  }));
  // Clamped because a spring may overshoot the ends, which would move the label too far.
  const labelStyle = useAnimatedStyle(() => ({
    opacity: interpolate(position.value, [0, H_SWIPE_RANGE], isToTheRight ? [1, 0] : [0, 1], 'clamp'),
    transform: [
      {
        translateX: interpolate(
          position.value,
          [0, H_SWIPE_RANGE],
          isToTheRight ? [0, labelTravel] : [-labelTravel, 0],
          'clamp',
        ),
      },
    ],
  }));

  const arrow = disabled ? gray : arrowColor;
  return (
    <View
      {...switchByKeys({
        label: text,
        isOn: completed,
        isDisabled: disabled,
        // A key has no drag to end, so the thumb is sent to the other end here. `completed` is
        // still the old state in both lines.
        toggle: () => {
          position.value = withSpring(completed ? start : end);
          report(!completed);
        },
      })}
      style={[styles.track, disabled && { backgroundColor: gray5 }]}
    >
      <Animated.View style={[styles.wave, isToTheRight ? styles.fromLeft : styles.fromRight, waveStyle]}>
        <LinearGradient
          colors={linearColors}
          start={{ x: isToTheRight ? 0 : 1, y: 0 }}
          end={{ x: isToTheRight ? 1 : 0, y: 0 }}
          style={NorkStyles.flex}
        />
      </Animated.View>
      <Animated.Text
        allowFontScaling={false}
        style={[
          Nork__UI_Text.Internal.Styles.body,
          styles.label,
          isToTheRight ? styles.rightOfThumb : styles.leftOfThumb,
          { color: disabled ? gray : white },
          labelStyle,
        ]}
      >
        {text}
      </Animated.Text>
      <GestureDetector gesture={drag}>
        <Animated.View style={[styles.thumb, thumbStyle]}>
          <Arrow width={24} height={20} fill={arrow} stroke={arrow} />
        </Animated.View>
      </GestureDetector>
    </View>
  );
}

const translucentWhite = ColorTools.withAlpha(white, 0.1);

/**
 * From back to front lie the wave, the label and the thumb. The label's margin on one side keeps
 * clear the place where the thumb rests at first.
 */
const styles = StyleSheet.create({
  track: {
    width: BUTTON_WIDTH,
    height: 62,
    borderRadius: 62,
    borderWidth: BUTTON_BORDER,
    padding: BUTTON_PADDING,
    flexDirection: 'row',
    ...NorkStyles.center,
    backgroundColor: translucentWhite,
    borderColor: translucentWhite,
  },
  wave: { position: 'absolute', height: 59, borderRadius: 62, overflow: 'hidden' },
  fromLeft: { left: 0 },
  fromRight: { right: 0 },
  // A long text breaks before it touches the thumb.
  label: { zIndex: 2, flex: 1, textAlign: 'center', paddingHorizontal: Spacing.s2 },
  rightOfThumb: { marginLeft: SWIPEABLE_DIMENSIONS },
  leftOfThumb: { marginRight: SWIPEABLE_DIMENSIONS },
  thumb: {
    position: 'absolute',
    left: BUTTON_PADDING,
    width: SWIPEABLE_DIMENSIONS,
    height: SWIPEABLE_DIMENSIONS,
    borderRadius: SWIPEABLE_DIMENSIONS,
    ...NorkStyles.center,
    zIndex: 3,
  },
});

/**
 * Made once for the module: components created during a render would be new types each time and
 * lose their state.
 */
export const SwipeButtons = {
  SwipeButton: (props: Props) => <ConfirmButton {...props} direction={toTheRight} />,
  RevertedSwipeButton: (props: Props) => <ConfirmButton {...props} direction={toTheLeft} />,
};
