/*
 * Draws a laptop showing a week of shifts, drags one more shift across it and opens the intro
 * video on a press. Two pictures of the same size lie on top of each other: the still laptop, and
 * a layer with just the dragged shift and its pointer, so that layer alone has to move. The tour's
 * context starts and stops the movement, and the measured layout converts the distance from
 * drawing units to the size on screen.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { Circle, Path, Rect } from 'react-native-svg';
import { introVideo } from '#/features/getting_started/introVideo';
import { Nork__Product_Tour } from '#/features/getting_started/tours/Nork__Product_Tour';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Avatar, Bar, Place } from '#/ui/illustrations/parts';
import { inks, picture } from '#/ui/illustrations/picture';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Theme } from '#/ui/theme/Theme';

const size = [360, 230] as const;
/**
 * The first cell of the grid, in drawing units. Seven days end at 82 + 7 * 34 = 320, which is
 * where the row lines stop, so a change here must be matched in the laptop's paths.
 */
const cell = { left: 82, top: 62, width: 34, height: 34 };
const days = [0, 1, 2, 3, 4, 5, 6];
/**
 * The numbers in `works` are day indexes from 0. The first row leaves days 0 to 4 free because the
 * dragged shift passes over them.
 */
const rows = [
  { who: 'a', color: inks.coral, works: [5, 6] },
  { who: 'b', color: inks.sky, works: [0, 1, 4, 5] },
  { who: 'c', color: inks.mint, works: [0, 1, 5, 6] },
  { who: 'd', color: inks.yellow, works: [1, 2, 3, 4, 6] },
] as const;

/**
 * The offsets centre the block in its cell: (34 - 28) / 2 = 3 across and (34 - 26) / 2 = 4 down.
 * Day 4 in row 1 therefore starts at x = 82 + 136 + 3 = 221 and y = 62 + 34 + 4 = 100.
 */
function Shift({ day, row, color }: { day: number; row: number; color: string }) {
  return (
    <Place x={cell.left + day * cell.width + 3} y={cell.top + row * cell.height + 4}>
      <Rect width={28} height={26} rx={5} fill={color} />
      <Bar x={5} y={7} width={18} height={4} color={inks.paper} />
      <Bar x={5} y={15} width={11} height={4} color={inks.paper} />
    </Place>
  );
}

const Laptop = picture(size, () => (
  <>
    <Rect x={28} y={4} width={304} height={210} rx={14} fill={inks.deep} />
    <Rect x={36} y={12} width={288} height={192} rx={7} fill={inks.paper} />
    <Path d="M36 36V19a7 7 0 0 1 7-7H317a7 7 0 0 1 7 7V36Z" fill={inks.mist} />
    {[inks.coral, inks.yellow, inks.mint].map((color, index) => (
      <Circle key={color} cx={48 + index * 11} cy={24} r={3.5} fill={color} />
    ))}
    <Bar x={120} y={19} width={120} height={10} color={inks.paper} />
    {days.map((day) => (
      <Place key={day} x={cell.left + day * cell.width} y={46}>
        <Path d="M0 0V154" stroke={inks.mist} />
        <Bar x={8} y={3} width={18} height={5} color={inks.lilac} />
      </Place>
    ))}
    {rows.map(({ who, color, works }, row) => (
      <Place key={who} x={0} y={0}>
        <Path d={`M40 ${cell.top + row * cell.height}H320`} stroke={inks.mist} />
        <Avatar x={60} y={cell.top + (row + 0.5) * cell.height} r={12} who={who} />
        {works.map((day) => (
          <Shift key={day} day={day} row={row} color={color} />
        ))}
      </Place>
    ))}
    <Path d="M8 212H352v4a10 10 0 0 1-10 10H18a10 10 0 0 1-10-10Z" fill={inks.lilac} />
  </>
));

/**
 * Uses the same size and coordinates as the laptop, so without any translation the shift lies
 * exactly in the first cell.
 */
const DraggedShift = picture(size, () => (
  <>
    <Shift day={0} row={0} color={inks.indigo} />
    <Path d="M104 80v20l5-5l4 9l4-2l-4-8h7Z" fill={inks.night} stroke={inks.paper} strokeWidth={1.5} />
  </>
));

/** A shift is dragged through the week of the web application. A press opens the video. */
export function WebSchedulerVideo() {
  const { indigo } = Theme.useColors();
  const isInFront = Nork__Product_Tour.useIsInFront();
  // The smaller of the width and height ratios, set on layout: an area of 180 by 230 gives
  // min(0.5, 1) = 0.5. Until the first layout it is 1.
  const [scale, setScale] = useState(1);
  const progress = useSharedValue(0);
  // Each time the slide comes to the front, the drag starts over from 0, takes 2000 ms to reach 1
  // and then runs back and forth without end. The cleanup has to cancel it, as an endless
  // animation would otherwise go on behind other slides.
  useEffect(() => {
    if (!isInFront) return;
    progress.value = 0;
    progress.value = withRepeat(withTiming(1, { duration: 2000 }), -1, true);
    return () => cancelAnimation(progress);
  }, [isInFront, progress]);
  // Four cells, from day 0 to day 4: 4 * 34 = 136 at scale 1 and 68 at scale 0.5.
  const distance = 4 * cell.width * scale;
  // The shift rests during the first and last tenth of the progress: 0.05 gives 0, 0.5 gives half
  // the distance and 0.95 all of it. Without 'clamp' it would overshoot at both ends.
  const drag = useAnimatedStyle(() => ({
    transform: [{ translateX: interpolate(progress.value, [0.1, 0.9], [0, distance], 'clamp') }],
  }));

  return (
    <Nork__UI_TouchableContainer
      accessibilityLabel={introVideo.getTitle()}
      onPress={introVideo.open}
      onLayout={({ nativeEvent: { layout } }) =>
        setScale(Math.min(layout.width / size[0], layout.height / size[1]))
      }
      style={[NorkStyles.center, styles.area]}
    >
      <View style={StyleSheet.absoluteFill}>
        <Laptop width="100%" height="100%" />
      </View>
      <Animated.View style={[StyleSheet.absoluteFill, drag]}>
        <DraggedShift width="100%" height="100%" />
      </Animated.View>
      <View style={[NorkStyles.center, styles.play, { backgroundColor: indigo }]}>
        <View style={styles.turned}>
          <Nork__UI_Icon.TriangleUpFill width={20} height={20} fill="white" stroke="none" />
        </View>
      </View>
    </Nork__UI_TouchableContainer>
  );
}

/**
 * The play sign is the upward triangle turned by 90 degrees, so that it points right.
 */
const styles = StyleSheet.create({
  area: { height: '100%', overflow: 'hidden' },
  play: { width: 64, height: 44, borderRadius: 12, marginTop: 12 },
  turned: { transform: [{ rotate: '90deg' }] },
});
