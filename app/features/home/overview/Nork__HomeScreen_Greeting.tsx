/*
 * Greets the user by first name in a line that slides in, followed by a waving hand that pops up
 * and disappears again. The text follows the clock through greetingAt. One effect starts two
 * shared values: `progress` moves the line from hidden to its place, and `hand` scales the emoji,
 * timed to begin when the line has arrived.
 */
import { set } from 'date-fns';
import { memo, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { SharedUtils } from '#/core/SharedUtils';
import { ClockHooks } from '#/core/time/ClockHooks';
import { t } from '#/i18n/I18n';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { Title2 } = Nork__UI_Text;

const delay = 500;
const duration = 342;

/**
 * The bounds lie on the day of `now`, in the device's time zone. 00:30 and 11:59 are morning,
 * 12:00 is afternoon. The second comparison is strict, so 17:00 to the millisecond is still
 * afternoon and evening begins just after it.
 */
function greetingAt(now: Date): string {
  const at = (hours: number) => set(now, { hours, minutes: 0, seconds: 0, milliseconds: 0 });
  if (now < at(12)) return t('good_morning');
  return t(now > at(17) ? 'good_evening' : 'good_afternoon');
}

export const Nork__HomeScreen_Greeting = memo(function Greeting() {
  const greeting = ClockHooks.useByClock(greetingAt);
  const [firstName = ''] = CurrentUserHooks.useCurrentUser().name.split(' ');
  const progress = useSharedValue(0);
  const hand = useSharedValue(0);

  // Shared values keep their identity between renders, so this runs once per mount and a change of
  // greeting does not replay the animation.
  useEffect(() => {
    progress.value = withDelay(delay, withTiming(1, { duration, easing: Easing.bezier(0.33, 1, 0.68, 1) }));
    // Starts after 500 + 342 = 842 ms, springs to 1.2, holds for 1.5 s and shrinks back to 0.
    hand.value = withDelay(delay + duration, withSequence(withSpring(1.2), withDelay(1500, withTiming(0))));
  }, [progress, hand]);

  // At progress 0 the line is invisible, 42 below and 180 to the left of its place. At 0.5 it is
  // 21 and 90 away at half size, and at 1 no offset is left.
  const lineStyle = useAnimatedStyle(() => ({
    opacity: progress.value,
    transform: [
      { translateY: 42 * (1 - progress.value) },
      { translateX: -180 * (1 - progress.value) },
      { scale: progress.value },
    ],
  }));
  const handStyle = useAnimatedStyle(() => ({ transform: [{ scale: hand.value }] }));

  return (
    <GridLayout.Row style={[styles.row, NorkStyles.separator(Theme.useColors())]}>
      <Animated.View style={[NorkStyles.flexRow, lineStyle]}>
        <Title2 numberOfLines={1} style={styles.text}>
          {`${greeting}, `}
          <Title2 style={styles.name}>{`${SharedUtils.StringEx.truncate(firstName, 15)}!`}</Title2>
        </Title2>
        <Animated.View aria-hidden style={handStyle}>
          <Title2>{' 👋'}</Title2>
        </Animated.View>
      </Animated.View>
    </GridLayout.Row>
  );
});

const styles = StyleSheet.create({
  row: { paddingTop: Spacing.s2, paddingBottom: Spacing.s3, overflow: 'hidden' },
  text: { flexShrink: 1 },
  name: { fontWeight: 'normal' },
});
