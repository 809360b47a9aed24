/*
 * Writes out both dates and times of a period that ends on another calendar day, and shows nothing
 * for one within a day.
 */
import { isSameDay } from 'date-fns';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { DateFormat } from '#/core/time/DateFormat';
import { TimeFormatHooks } from '#/core/time/TimeFormatHooks';
import { t } from '#/i18n/I18n';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';

type Props = { from: Date; to: Date; style?: StyleProp<TextStyle> };

/** Under the times of a night: "Mon, 10 Jun 2024, 10:00 PM - Tue, 11 Jun 2024, 06:00 AM". */
export function NextDayNote({ from, to, style }: Props) {
  // A hook, so it has to stay above the early return.
  const formatTime = TimeFormatHooks.useFormatHourMin();
  const formatDate = (date: Date) => DateFormat.unbroken(DateFormat.formatShortDate(date));
  // An end at exactly midnight already counts as the next day here, unlike in
  // totalDurationShortText: 16:00 to 00:00 gets a note.
  if (isSameDay(from, to)) return null;
  // The caller's style comes last and so wins over the note's own padding.
  return (
    <Nork__UI_Text.Caption1 color="secondaryLabel" style={[styles.note, style]}>
      {t('new_timesheet_screen.multi_days_note', {
        fromDate: formatDate(from),
        fromTime: formatTime(from),
        toDate: formatDate(to),
        toTime: formatTime(to),
      })}
    </Nork__UI_Text.Caption1>
  );
}

const styles = StyleSheet.create({
  note: { paddingHorizontal: GridMetrics.marginSize, paddingBottom: Spacing.s3 },
});
