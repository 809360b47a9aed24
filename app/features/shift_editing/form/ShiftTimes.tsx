/*
 * Shows the time pickers, the choice of how the shift ends and the planned length, with an error
 * under them if the end isn't after the start. A new start goes through `moveStart`, which may set
 * the end in the same update, while a new end is stored by itself. The length and the error are
 * derived from the form's input on each render, so they also follow an end that `EndTypeInput` has
 * moved. The error here just informs; the form hooks hold back the save.
 */
import { addDays } from 'date-fns';
import { StyleSheet, View } from 'react-native';
import { Duration } from '#/core/time/Duration';
import { EndTypeInput } from '#/features/shift_editing/form/EndTypeInput';
import type { ShiftFormHandle, ShiftFormInput } from '#/features/shift_editing/form/ShiftForm';
import { ShiftDefaults } from '#/features/shift_editing/ShiftDefaults';
import { ShiftFacts } from '#/features/shifts/ShiftFacts';
import { TextInput } from '#/form/fields/TextInput';
import { Nork__Form_TimeRangeInput } from '#/form/time/Nork__Form_TimeRangeInput';
import { t } from '#/i18n/I18n';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { ColorTools } from '#/ui/theme/ColorTools';
import { GridLayout } from '#/ui/theme/GridLayout';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

function DurationChip({ minutes }: { minutes: number }) {
  const backgroundColor = ColorTools.withAlpha(Theme.useColor('indigo'), 0.1);
  return (
    <View style={[styles.chip, { backgroundColor }]}>
      <Nork__UI_Icon.ClockOutlineIcon width={16} height={16} fill="indigo" stroke="none" />
      <Nork__UI_Text.SubHead color="indigo">{Duration.minutesToShortString(minutes)}</Nork__UI_Text.SubHead>
    </View>
  );
}

/** Start, end, how the shift ends and how long it is. */
export function ShiftTimes({ form }: { form: ShiftFormHandle }) {
  const { startTime, endTime } = form.input;
  const offsets = ShiftDefaults.useOffsets();

  // One change for both: a submit that has waited for the date wheel follows at once.
  function moveStart(input: ShiftFormInput, start: Date): ShiftFormInput {
    // Two `Date` objects for the same moment are not `===`, hence the comparison as numbers.
    // Without this line, a picker that reports an unchanged start would reset an end that was set
    // by hand.
    if (+start === +input.startTime) return input;
    // A shift until closing keeps its end, as closing time doesn't move with the start. Any other
    // end is worked out anew from the new start, which also replaces one that was picked by hand.
    const end = input.endType === 'CLOSE' ? input.endTime : ShiftDefaults.endFor(start, offsets);
    return { ...input, startTime: start, endTime: end };
  }

  // The latest date handed to the pickers is two days after the current start: 5 May 22:00 for a
  // start on 3 May 22:00. An end equal to the start shows the error too, matching the check on
  // saving.
  return (
    <>
      <Nork__Form_TimeRangeInput
        mode="datetime"
        submitting={form.submitting}
        fromTime={startTime}
        toTime={endTime}
        updateFromTime={(start) => form.updateStartTime(moveStart, start)}
        updateToTime={form.updateEndTime}
        maximumDate={addDays(startTime, 2)}
      />
      <GridLayout.Row style={styles.line}>
        <EndTypeInput form={form} />
        <DurationChip minutes={ShiftFacts.plannedMinutes(form.input)} />
      </GridLayout.Row>
      {endTime <= startTime && (
        <GridLayout.Row style={styles.error}>
          {TextInput.renderError(t('new_shift_screen.end_time_error'))}
        </GridLayout.Row>
      )}
    </>
  );
}

/**
 * The negative top margins draw the line and the error up towards the row above them.
 */
const styles = StyleSheet.create({
  line: { alignItems: 'center', height: 44, marginTop: -Spacing.s2, marginBottom: Spacing.s2 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.s1,
    marginLeft: 'auto',
    paddingHorizontal: Spacing.s2,
    paddingVertical: Spacing.s1,
    borderRadius: 6,
  },
  error: { marginTop: -Spacing.s2, marginBottom: Spacing.s3 },
});
