import type { ReactNode } from 'react';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { HomeHooks } from '#/features/home/HomeHooks';
import { useDelayedFlag } from '#/features/home/time_card/useDelayedFlag';
import type { ClockProps } from '#/features/time_clock/clock_card/ClockActions';
import { TimerTexts } from '#/features/time_clock/clock_card/TimerTexts';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { useTransition } from '#/ui/theme/useTransition';

const { title3, body } = Nork__UI_Text.Internal.Styles;

/** A timer's colour is made for one look of the card, so it waits until the card has changed to it. */
function FadeIn({ delay, children }: { delay: number; children: ReactNode }) {
  const opacity = useTransition(useDelayedFlag(true, delay));
  const style = useAnimatedStyle(() => ({ opacity: opacity.value }));
  return <Animated.View style={style}>{children}</Animated.View>;
}

export function OnShiftTimer(props: ClockProps) {
  return (
    <FadeIn delay={1000}>
      <TimerTexts.OnShiftTime {...props} color="lightText" style={title3} />
    </FadeIn>
  );
}

/** While it shows, a notification is scheduled for the last minute of the break. */
export function OnBreakTimer(props: ClockProps) {
  HomeHooks.useBreakEndsReminderNotification(props.timeCard, props.shift);
  return (
    <FadeIn delay={500}>
      <TimerTexts.OnBreakTime {...props} style={body} />
    </FadeIn>
  );
}
