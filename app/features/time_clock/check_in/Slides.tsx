/*
 * Draws the slides that end a check-in: to clock in, to clock out and to finish. Each puts a swipe
 * button into the shared Bar, which paints the background and keeps the foot clear. Completing the
 * swipe calls onVerify, and nothing here holds state, so the parent alone decides what follows and
 * when to disable.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '#/i18n/I18n';
import { useFootHeight } from '#/ui/keyboard/useFootHeight';
import { SwipeButtons } from '#/ui/lists/SwipeButtons';
import { ColorTools } from '#/ui/theme/ColorTools';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { SwipeButton, RevertedSwipeButton } = SwipeButtons;
const { indigo, purple, pink, black } = Theme.Palette.light;
/**
 * Made once from the light palette, so it stays the same in dark mode. The bar, the thumb and the
 * start of the gradient share it and have to match.
 */
const clockOutColor = ColorTools.withAlpha(pink, 0.8);

type Props = { onVerify: () => void; disabled: boolean };

function Bar({ color, disabled, children }: { color: string; disabled: boolean; children: ReactNode }) {
  // Only the grey of a disabled bar follows the current theme.
  const { gray4 } = Theme.useColors();
  // Added to the foot height, so that some space remains even where that is 0.
  const paddingBottom = useFootHeight() + Spacing.s4;
  return (
    <View style={[styles.bar, { paddingBottom, backgroundColor: disabled ? gray4 : color }]}>{children}</View>
  );
}

function SlideToClockIn({ onVerify, disabled }: Props) {
  return (
    <Bar color={indigo} disabled={disabled}>
      <SwipeButton text={t('timeclock.slide_to_clock_in')} onToggle={onVerify} disabled={disabled} />
    </Bar>
  );
}

function SlideToClockOut({ onVerify, disabled }: Props) {
  return (
    <Bar color={clockOutColor} disabled={disabled}>
      <RevertedSwipeButton
        text={t('timeclock.slide_to_clock_out')}
        onToggle={onVerify}
        disabled={disabled}
        thumbColor={clockOutColor}
        linearColors={[clockOutColor, purple]}
        arrowColor={pink}
      />
    </Bar>
  );
}

function SlideToFinish({ onVerify, disabled }: Props) {
  return (
    <Bar color={black} disabled={disabled}>
      <SwipeButton
        text={t('timeclock.slide_to_finish')}
        onToggle={onVerify}
        disabled={disabled}
        linearColors={[black, indigo]}
        arrowColor={black}
      />
    </Bar>
  );
}

const styles = StyleSheet.create({ bar: { alignItems: 'center', paddingTop: Spacing.s4 } });

export const Slides = { SlideToClockIn, SlideToClockOut, SlideToFinish };
