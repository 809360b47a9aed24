/*
 * Lays out one timesheet row in three lines: the title, the duration with its state, and where the
 * timesheet came from. The caller chooses the title, the avatar and, if needed, another text for
 * the state; the rest is read from the timesheet. A press opens its details by id.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZonedTime } from '#/core/time/ZonedTime';
import { ApprovalRowBody } from '#/features/approvals/ApprovalRowBody';
import { useRowLooks } from '#/features/approvals/useRowLooks';
import { DaysDuration } from '#/form/time/DaysDuration';
import type { Timesheet } from '#/graphql/fragments/timesheets.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_Label } from '#/ui/status/Nork__UI_Label';
import { PlainText } from '#/ui/text/PlainText';
import { Spacing } from '#/ui/theme/Spacing';

/**
 * A time card counts as shift work either way, but one without a `shiftId` is marked as
 * unscheduled. A timesheet with no source, or one of another type, is called manual.
 */
function sourceText({ referenceObject: source }: Timesheet): string {
  const shiftWork = t('timesheets_screen.item.from_shift_work');
  switch (source?.__typename) {
    case 'Shift':
      return shiftWork;
    case 'TimeCard':
      return source.shiftId ? shiftWork : `${shiftWork} (${t('unscheduled')})`;
    case 'LeaveRequest':
      return t('timesheets_screen.item.from_leave');
    default:
      return t('timesheets_screen.item.manual');
  }
}

type Props = {
  timesheet: Timesheet;
  title: string;
  avatar?: ReactNode;
  /** In place of the label's own text. */
  stateText?: string;
};

/** What a row of either list shows. It opens the timesheet. */
export function TimesheetRowBody({ timesheet, title, avatar, stateText }: Props) {
  const { id, from, to, timezone, totalDuration, state, referenceObject: source } = timesheet;
  const looks = useRowLooks();
  // Puts both ends into the timesheet's own timezone, so that the days are the ones at that place:
  // 23:00 UTC is already the next day at UTC+2. `totalDuration` is passed on as given, not worked
  // out from the two times.
  const zoned = (time: Date) => ZonedTime.utcToZonedTime(time, timezone);
  return (
    <ApprovalRowBody avatar={avatar} onPress={() => navigate('TIMESHEET_DETAILS_SCREEN', { id })}>
      <PlainText numberOfLines={1} style={looks.title}>
        {title}
      </PlainText>
      <View style={styles.total}>
        <PlainText numberOfLines={1} style={looks.filling}>
          {DaysDuration.totalDurationShortText(zoned(from), zoned(to), totalDuration)}
        </PlainText>
        {source?.__typename === 'TimeCard' && source.hasWarning && (
          <Nork__UI_Icon.ExclamationMarkTriangleIcon width={14} height={14} fill="orange" stroke="none" />
        )}
        <Nork__UI_Label.TimesheetStateLabel state={state} text={stateText} />
      </View>
      <PlainText numberOfLines={1} style={looks.faint}>
        {sourceText(timesheet)}
      </PlainText>
    </ApprovalRowBody>
  );
}

const styles = StyleSheet.create({
  total: { flexDirection: 'row', alignItems: 'center', gap: Spacing.s2 },
});
