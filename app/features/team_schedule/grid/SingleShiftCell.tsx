/*
 * Draws a shift's chip as one button, with its times or a spinner above a strip for its state. A
 * press opens the shift; the menu gesture is there only for those who can manage shifts. The strip
 * shows a character if the state has one, and otherwise a dot, a warning, both or nothing. Style
 * arrays are remembered by state or colour at module level, so all chips share them.
 */
import { memo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useGrid } from '#/features/team_schedule/grid/GridContext';
import { remembered } from '#/features/team_schedule/grid/remembered';
import { ScheduleGridMetrics } from '#/features/team_schedule/grid/ScheduleGridMetrics';
import type { Chip } from '#/features/team_schedule/grid/ShiftChips';
import { type Measurable, PlainButton } from '#/ui/controls/PlainButton';
import { themedDrawings } from '#/ui/icons/drawings';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { PlainText } from '#/ui/text/PlainText';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import type { ThemePalette } from '#/ui/theme/Theme';

const { cellWidth, cellHeight } = ScheduleGridMetrics;
/**
 * Taken off on both sides: a chip is 56 - 2 * 2 = 52 high, which is exactly the 40 of the times
 * plus the 12 of the strip. Change these numbers together.
 */
const inset = 2;

type IndicatorProps = { state: string; isWarned: boolean; palette: ThemePalette };

/** Characters, not icons: a hundred small drawings take longer to paint than all the rest of the grid. */
const glyphs: Record<string, string> = {
  ASSIGNED: '?',
  OPENING: '?',
  READY: '✓',
  CONFIRMED: '✓',
  DRAFT: '···',
  FINISHED: '✓✓',
  REJECTED: '✕',
  ABSENT: '!',
};
/**
 * Names of palette entries, not colours, so that the dots follow the theme.
 */
const dots: Record<string, 'green' | 'orange' | 'pink'> = {
  ON_SHIFT: 'green',
  ON_BREAK: 'orange',
  LATE: 'pink',
};
/**
 * Of the states with a glyph, these get the lighter strip and the rest the darker one.
 */
const undecided = ['ASSIGNED', 'OPENING', 'DRAFT'];

// Styles that stay the same object are resolved only once.
const glyphStyle = remembered((state: string) => [
  styles.strip,
  styles.glyph,
  undecided.includes(state) ? styles.light : styles.dark,
  state === 'FINISHED' && styles.overlapping,
]);
/**
 * These functions read styles, which is declared further down, so they can't be called while the
 * module is still loading.
 */
const dotStyle = remembered((backgroundColor: string) => [styles.dot, { backgroundColor }]);
const chipStyle = remembered((backgroundColor: string) => [styles.chip, { backgroundColor }]);
const timesStyle = remembered((color: string) => [styles.times, { color }]);

/** The strip at the foot of a chip. */
export const StatusIndicator = memo(function StatusIndicator({ state, isWarned, palette }: IndicatorProps) {
  const glyph = glyphs[state];
  // A state with a glyph ends here, so isWarned has an effect only on the states without one.
  if (glyph) {
    return (
      <PlainText aria-hidden style={glyphStyle(state)}>
        {glyph}
      </PlainText>
    );
  }
  const dot = dots[state];
  const showsWarning = isWarned && state !== 'LATE';
  // Keeps its room: a browser centres what leaves a button partly empty.
  if (!dot && !showsWarning) return <View style={styles.strip} />;
  return (
    <View style={[styles.strip, styles.marks, styles.dark]}>
      {dot && <View style={dotStyle(palette[dot])} />}
      {showsWarning && (
        <themedDrawings.WarnedShiftExclamationMarkTriangleIcon fill={palette.orange} width={8} height={8} />
      )}
    </View>
  );
});

type Props = { chip: Chip; isDeleting: boolean };

/** A shift in the grid. */
export function SingleShiftCell({ chip, isDeleting }: Props) {
  const { palette, canManageShifts, openShift, openMenu } = useGrid();
  const view = useRef<Measurable>(null);
  const { shift, backgroundColor, color } = chip;
  const open = (point = { x: 0, y: 0 }) => {
    // Measuring answers later through a callback. The menu therefore opens at the pressed point
    // first, as a rectangle without size, and the second call moves it to the chip's own
    // rectangle.
    openMenu(shift, { ...point, width: 0, height: 0 });
    view.current?.measureInWindow((x, y, width, height) => openMenu(shift, { x, y, width, height }));
  };
  return (
    <PlainButton
      ref={view}
      label={chip.label}
      disabled={isDeleting}
      onPress={() => openShift(shift)}
      onMenu={canManageShifts ? open : undefined}
      style={chipStyle(backgroundColor)}
    >
      {isDeleting ? (
        <Nork__UI_LoadingSpinner color={color} containerStyle={styles.spinner} />
      ) : (
        <PlainText style={timesStyle(color)}>{chip.text}</PlainText>
      )}
      <StatusIndicator state={shift.state} isWarned={shift.timeCard?.hasWarning ?? false} palette={palette} />
    </PlainButton>
  );
}

/**
 * Must stand before the style sheet, which spreads it as soon as the module loads.
 */
const { caption2 } = Nork__UI_Text.Internal.Styles;
const radius = 5;

/**
 * Two lines of 15 and the padding of 5 make 35, which fits the fixed 40 of the times. The spinner
 * has the same height, so the strip stays in place when one replaces the other.
 */
const styles = StyleSheet.create({
  chip: {
    flexShrink: 0,
    margin: inset,
    width: cellWidth - 2 * inset,
    height: cellHeight - 2 * inset,
    borderRadius: radius,
  },
  times: {
    ...caption2,
    height: 40,
    lineHeight: 15,
    paddingTop: 5,
    textAlign: 'center',
  },
  spinner: { ...NorkStyles.center, height: 40 },
  strip: { height: 12, borderBottomLeftRadius: radius, borderBottomRightRadius: radius },
  glyph: {
    ...caption2,
    fontSize: 9,
    lineHeight: 12,
    fontWeight: 'bold',
    color: 'white',
    textAlign: 'center',
  },
  overlapping: { letterSpacing: -3 },
  marks: { ...NorkStyles.center, flexDirection: 'row', gap: 2 },
  light: { backgroundColor: 'rgba(0, 0, 0, 0.2)' },
  dark: { backgroundColor: 'rgba(0, 0, 0, 0.42)' },
  dot: { width: 8, height: 8, borderRadius: 4, borderWidth: 1.5, borderColor: 'white' },
});
