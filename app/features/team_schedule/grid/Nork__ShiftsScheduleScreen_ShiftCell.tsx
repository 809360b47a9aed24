/*
 * Draws one day of one row in the week grid: the day's chips stacked from the top, then a single
 * button over the room that they leave. The button's look, spoken label and target all derive from
 * the same RowDay, so a change to one of them usually has to be matched in the others. Leave or
 * unavailability turns the button from adding a shift to opening the day's sheet. Permission,
 * palette and the functions that open things come from the grid context; the cell itself receives
 * just its day and the ids being deleted.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useGrid } from '#/features/team_schedule/grid/GridContext';
import { ScheduleGridMetrics } from '#/features/team_schedule/grid/ScheduleGridMetrics';
import { SingleShiftCell } from '#/features/team_schedule/grid/SingleShiftCell';
import type { RowDay } from '#/features/team_schedule/grid/WeekRows';
import { t } from '#/i18n/I18n';
import { PlainButton } from '#/ui/controls/PlainButton';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Illustrations } from '#/ui/illustrations/Illustrations';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Theme } from '#/ui/theme/Theme';

/**
 * Worked out once, when the metrics load: a screen 406 wide gives (406 - 56) / 7 = 50 for each
 * day.
 */
const { cellWidth } = ScheduleGridMetrics;

/**
 * The box has no size of its own. Its green bottom border and transparent left border, both 8
 * wide, meet along a diagonal, which leaves a green triangle in the corner.
 */
export function PreferredTriangle() {
  return <View style={[styles.triangle, { borderBottomColor: Theme.useColors().green }]} />;
}

export function PreferredPlus() {
  return (
    <View style={[styles.mark, styles.right]}>
      <Nork__UI_Icon.PlusIcon width={14} height={14} fill="none" stroke="green" />
    </View>
  );
}

export function WarningMark() {
  return (
    <View style={[styles.mark, styles.left]}>
      <Nork__UI_Icon.ExclamationMarkTriangleIcon width={8} height={8} fill="secondaryLabel" stroke="none" />
    </View>
  );
}

type AwayProps = { isOff: boolean; isUnavailable: boolean; isPreferred: boolean };

/** The face of a day without shifts on which somebody has leave or can't work. It fills its parent. */
export function AwayFace({ isOff, isUnavailable, isPreferred }: AwayProps) {
  const { gray3 } = Theme.useColors();
  // Leave and unavailability can hold at once, and then both panels are drawn. The triangle is
  // positioned absolutely, so it takes no room from them.
  return (
    <>
      {isOff && (
        <View style={[NorkStyles.flex, NorkStyles.center, { backgroundColor: gray3 }]}>
          <Nork__UI_Text.Footnote color="secondaryLabel">OFF</Nork__UI_Text.Footnote>
        </View>
      )}
      {isUnavailable && (
        <View style={NorkStyles.flex}>
          <View style={StyleSheet.absoluteFill}>
            <Illustrations.UnavailabilityCell width="100%" height="100%" />
          </View>
        </View>
      )}
      {isPreferred && <PreferredTriangle />}
    </>
  );
}

function describe({ label, chips, leaves, isUnavailable, isPreferred }: RowDay, addsShift: boolean): string {
  let text = label;
  if (leaves.length > 0) text += `, ${t('time_off')}`;
  // Voice control finds a button by the word that it shows.
  if (leaves.length > 0 && chips.length === 0) text += ', OFF';
  if (isUnavailable) text += `, ${t('unavailable')}`;
  if (isPreferred) text += `, ${t('preferred_working_time')}`;
  // The caller passes false for an away day, because pressing that one opens the sheet and adds
  // nothing.
  return addsShift ? `${text}, ${t('new_shift_screen.new_shift')}` : text;
}

/** What the chips leave of a cell, or all of it. It leads to the person's absences, or else to a new shift. */
function FreeArea({ day }: { day: RowDay }) {
  const { palette, canManageShifts, openNewShift, openSheet } = useGrid();
  const { chips, isGuest, isUnavailable, isPreferred } = day;
  const isOff = day.leaves.length > 0;
  const isAway = isOff || isUnavailable;

  // Stays undefined on a plain day that a manager may fill: the button is there and works, but
  // shows nothing.
  let face: ReactNode;
  // Comes before the permission check, so that those who can't manage shifts, and the rows of
  // guests, still get a button to the absences.
  if (isAway && chips.length === 0) {
    face = <AwayFace isOff={isOff} isUnavailable={isUnavailable} isPreferred={isPreferred} />;
  } else if (!canManageShifts || isGuest) {
    return null;
  } else if (isAway || isPreferred) {
    // An away day gets here only if it has chips, as the first branch took the others. The two
    // marks sit in opposite corners and can appear together.
    face = (
      <>
        {isAway && <WarningMark />}
        {isPreferred && <PreferredPlus />}
      </>
    );
  }

  return (
    <PlainButton
      label={describe(day, !isAway)}
      onPress={() => (isAway ? openSheet(day) : openNewShift(day))}
      pressColor={palette.revertButtonBackground}
      style={styles.area}
    >
      {face}
    </PlainButton>
  );
}

type Props = { day: RowDay; deletingIds: readonly string[] | undefined };

/** One day of a row. */
export function Nork__ShiftsScheduleScreen_ShiftCell({ day, deletingIds }: Props) {
  // FreeArea comes last because its flex takes the height that the chips, which don't shrink, have
  // left over.
  return (
    <View style={styles.day}>
      {day.chips.map((chip, slot) => (
        <SingleShiftCell
          // biome-ignore lint/suspicious/noArrayIndexKey: a recycled row keeps the views of its chips
          key={slot}
          chip={chip}
          isDeleting={deletingIds?.includes(chip.shift.id) ?? false}
        />
      ))}
      <FreeArea day={day} />
    </View>
  );
}

const styles = StyleSheet.create({
  day: { width: cellWidth },
  // Leaves the line between two days free.
  area: { flex: 1, width: cellWidth - StyleSheet.hairlineWidth },
  mark: { ...NorkStyles.center, position: 'absolute', bottom: 2, width: 16, height: 16 },
  left: { left: 2 },
  right: { right: 2 },
  triangle: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    borderLeftWidth: 8,
    borderBottomWidth: 8,
    borderLeftColor: 'transparent',
  },
});
