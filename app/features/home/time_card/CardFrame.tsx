/*
 * Lays out a time card and takes its look from the state of the card in `clock`. Callers supply
 * the texts and the press on the card; the buttons and timers work from `clock` through
 * ClockActions and ShiftTimers. Clocking in spreads an indigo band from the left edge, and the
 * colours of the times and of the button grounds move along with it. The layers are stacked in
 * order: band, touchable, then content that lets touches through except on its buttons.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { interpolateColor, useAnimatedStyle } from 'react-native-reanimated';
import { OnBreakTimer, OnShiftTimer } from '#/features/home/time_card/ShiftTimers';
import { useDelayedFlag } from '#/features/home/time_card/useDelayedFlag';
import { ClockActions, type ClockProps } from '#/features/time_clock/clock_card/ClockActions';
import { t } from '#/i18n/I18n';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { ColorTools } from '#/ui/theme/ColorTools';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme, type ThemeColor } from '#/ui/theme/Theme';
import { useTransition } from '#/ui/theme/useTransition';

const { AnimatedText, Caption1, Footnote, Headline } = Nork__UI_Text;

/**
 * Taken from the light palette when the module loads, so it doesn't follow the colours that
 * `useLook` reads from the theme. At 0.8 a fifth of the band beneath shines through.
 */
const clockOutColor = ColorTools.withAlpha(Theme.Palette.light.pink, 0.8);

/**
 * The caller picks the colour with the text, since a line has to be readable on the ground its
 * state gives the card.
 */
export type StateLine = { text: string; color: ThemeColor };

type Props = {
  /**
   * Its `shift` may be absent, as on an unscheduled card.
   */
  clock: ClockProps;
  /**
   * When left out, the line still takes up its minimum height, so the times below don't jump.
   */
  stateLine?: StateLine;
  /** At the right end of the state line. */
  pill?: ReactNode;
  /**
   * Also the accessibility label of the touchable that covers the card.
   */
  times: string;
  /**
   * Undefined removes the whole row; an empty string would still draw the icon.
   */
  note?: string;
  onPress: () => void;
};

/** The move to the clocked-in look and back waits a moment, so that it is seen after the check-in has closed. */
function useLook(isClockedIn: boolean) {
  // Read here, outside the animated styles, because hooks can't be called inside those callbacks.
  const { indigo, label, white, black, revertButtonBackground } = Theme.useColors();
  // The delayed flag begins as false, so a card that mounts already clocked in also starts in the
  // plain look and changes after 500 ms. The timers in ShiftTimers have delays of 1000 and 500 ms
  // that go with this one; change them together.
  const progress = useTransition(useDelayedFlag(isClockedIn, 500));
  // The four styles share one progress value and so can't drift apart: at 0.4 the band covers 40%
  // of the width and the colours are 40% of the way to their clocked-in ends.
  return {
    band: useAnimatedStyle(() => ({ backgroundColor: indigo, width: `${progress.value * 100}%` })),
    times: useAnimatedStyle(() => ({ color: interpolateColor(progress.value, [0, 1], [label, white]) })),
    primary: useAnimatedStyle(() => ({
      backgroundColor: interpolateColor(progress.value, [0, 1], [indigo, clockOutColor]),
    })),
    finish: useAnimatedStyle(() => ({
      backgroundColor: interpolateColor(progress.value, [0, 1], [revertButtonBackground, black]),
    })),
  };
}

/** The layout of a time card on the home screen, with its timer and its buttons. */
export function CardFrame({ clock, stateLine, pill, times, note, onPress }: Props) {
  const isClockedIn = clock.timeCard.state === 'CLOCKED_IN';
  // CLOCKED_OUT stands for a break here, not for the end of work: the timer counts the break and
  // the stop button stays. In READY both flags are false, which leaves neither.
  const isOnBreak = clock.timeCard.state === 'CLOCKED_OUT';
  const look = useLook(isClockedIn);
  // A hook, so it is called in every state, though its label is shown in CLOCKED_IN alone.
  const clockOutLabel = ClockActions.useClockOutLabel(clock);
  const punch = ClockActions.usePunch(clock);
  return (
    <View>
      <Animated.View style={[styles.band, look.band]} />
      {/* Under the content, not around it: the card holds buttons of its own. */}
      <Nork__UI_TouchableContainer
        touchableType="highlight"
        accessibilityLabel={times}
        style={StyleSheet.absoluteFill}
        onPress={onPress}
      />
      <View style={styles.content}>
        <View style={styles.passive}>
          <View style={[styles.line, styles.stateLine]}>
            <Caption1 color={stateLine?.color} style={NorkStyles.flex}>
              {stateLine?.text}
            </Caption1>
            {pill}
          </View>
          <View style={styles.line}>
            <AnimatedText.Title3 style={[NorkStyles.flex, NorkStyles.textBold, look.times]}>
              {times}
            </AnimatedText.Title3>
            {isClockedIn && <OnShiftTimer {...clock} />}
            {isOnBreak && <OnBreakTimer {...clock} />}
          </View>
        </View>
        <View style={styles.line}>
          <Animated.View style={[styles.ground, NorkStyles.flex, look.primary]}>
            <Nork__UI_Button.RectButton style={styles.button} onPress={punch}>
              <Headline color="white">
                {isClockedIn ? clockOutLabel : ClockActions.clockInLabel(clock)}
              </Headline>
            </Nork__UI_Button.RectButton>
          </Animated.View>
          {(isClockedIn || isOnBreak) && (
            <Animated.View style={[styles.ground, styles.finish, look.finish]}>
              <Nork__UI_Button.RectButton
                accessibilityLabel={t('finish')}
                style={styles.button}
                onPress={() => ClockActions.stop(clock)}
              >
                <Nork__UI_Icon.StopIcon width={28} height={28} fill="red" stroke="none" />
              </Nork__UI_Button.RectButton>
            </Animated.View>
          )}
        </View>
        {note !== undefined && (
          <View style={[styles.line, styles.passive]}>
            <Nork__UI_Icon.InformationIcon width={18} height={18} fill="yellow" stroke="none" />
            <Footnote color="yellow" style={NorkStyles.flex}>
              {note}
            </Footnote>
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * `passive` keeps the texts from taking touches, and `box-none` does the same for the gaps of
 * `content`; without them a press there wouldn't reach the touchable underneath. `ground` clips
 * the square button to its rounded corners.
 */
const styles = StyleSheet.create({
  band: { position: 'absolute', top: 0, bottom: 0, left: 0 },
  content: {
    pointerEvents: 'box-none',
    gap: Spacing.s3,
    paddingVertical: Spacing.s4,
    paddingHorizontal: GridMetrics.marginSize,
  },
  passive: { pointerEvents: 'none' },
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.s2 },
  stateLine: { minHeight: 20, marginBottom: Spacing.s1 },
  ground: { borderRadius: 8, overflow: 'hidden' },
  finish: { width: 56 },
  button: { height: 56 },
});
