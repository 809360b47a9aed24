import { useLayoutEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { t } from '#/i18n/I18n';
import { ColorTools } from '#/ui/theme/ColorTools';
import { Theme } from '#/ui/theme/Theme';

type Props = { style?: StyleProp<ViewStyle>; loading: boolean; height?: number };

/** Keeps its height while nothing loads, so that nothing below it moves. */
function NorkProgressBar({ style, loading, height = StyleSheet.hairlineWidth }: Props) {
  return <View style={style}>{loading ? <Running height={height} /> : <View style={{ height }} />}</View>;
}

/** The running part, as a share of the track. */
const share = 0.3;

function Running({ height }: { height: number }) {
  const { indigo } = Theme.useColors();
  const position = useSharedValue(0);

  // Other effects go on while another tab covers the screen, which learns only when it shows again that nothing loads.
  useLayoutEffect(() => {
    position.value = 0;
    position.value = withRepeat(withTiming(1, { duration: 1200, easing: Easing.inOut(Easing.ease) }), -1);
    return () => cancelAnimation(position);
  }, [position]);

  // In parts of its own length.
  const runner = useAnimatedStyle(() => ({
    transform: [{ translateX: `${(position.value * (1 / share + 1) - 1) * 100}%` }],
  }));
  return (
    <View
      accessibilityRole="progressbar"
      aria-label={t('accessibility.loading')}
      style={{ height, overflow: 'hidden', backgroundColor: ColorTools.withAlpha(indigo, 0.3) }}
    >
      <Animated.View style={[styles.runner, { backgroundColor: indigo }, runner]} />
    </View>
  );
}

const styles = StyleSheet.create({
  runner: { position: 'absolute', top: 0, bottom: 0, left: 0, width: `${share * 100}%` },
});

export const AnimatedProgressBinding = { NorkProgressBar };
