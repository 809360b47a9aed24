/*
 * Builds one phrase from the inside out and shows it as a title, or nothing when no part of the
 * filter is set. Each translation receives the phrase so far as its `shifts`, so the order of the
 * steps decides the order of the words.
 */
import { StyleSheet } from 'react-native';
import { SharedUtils } from '#/core/SharedUtils';
import { AppStore } from '#/core/store/AppStore';
import { DateFormat } from '#/core/time/DateFormat';
import { StatusesSection } from '#/features/team_schedule/filter/StatusesSection';
import { SchedulingHooks } from '#/features/team_schedule/SchedulingHooks';
import { inSentence, t } from '#/i18n/I18n';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { Spacing } from '#/ui/theme/Spacing';

/** The scheduler's filter in words: "Confirmed and late barista shifts from … to …". */
export function FilterDescription() {
  const { group, shiftStates, timeRange } = AppStore.useSelector(SchedulingHooks.shiftFilterSelector) ?? {};
  if (!group && !shiftStates && !timeRange) return null;

  let shifts = t('shifts_schedule_screen.filter.default');
  // "shifts" becomes "barista shifts" here, and "late barista shifts" in the next step.
  if (group)
    shifts = t('shifts_schedule_screen.filter.with_position', { position: inSentence(group.name), shifts });
  if (shiftStates)
    shifts = t('shifts_schedule_screen.filter.with_states', {
      states: StatusesSection.describe(shiftStates),
      shifts,
    });
  if (timeRange) {
    const [fromTime = '', toTime = ''] = timeRange.map((time) =>
      DateFormat.unbroken(DateFormat.formatShortDate(new Date(time))),
    );
    // Appended rather than wrapped, with no space added, so the translation has to bring its own
    // separator.
    shifts += t('shifts_schedule_screen.filter.with_time_range', { fromTime, toTime });
  }
  // Capitalized only now, since until here each phrase may still end up in the middle of another.
  return (
    <GridLayout.Row style={styles.row}>
      <Nork__UI_Text.Title3 color="secondaryLabel" style={styles.text}>
        {SharedUtils.StringEx.capitalize(shifts)}
      </Nork__UI_Text.Title3>
    </GridLayout.Row>
  );
}

const styles = StyleSheet.create({
  row: { marginTop: Spacing.s2, marginBottom: Spacing.s4 },
  text: { flexShrink: 1 },
});
