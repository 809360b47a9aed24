/*
 * Renders the table of facts about a timesheet: who, which day, how long, where and in which
 * state. Moments are converted to the timesheet's own timezone before they are formatted, so the
 * reader's device does not shift them. Leave shows its total in a plain row, while other
 * timesheets get a total that unfolds into start, end and unpaid breaks.
 */
import { isSameDay } from 'date-fns';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DateFormat } from '#/core/time/DateFormat';
import { Duration } from '#/core/time/Duration';
import { TimeFormatHooks } from '#/core/time/TimeFormatHooks';
import { ZonedTime } from '#/core/time/ZonedTime';
import { DetailsRows } from '#/features/approvals/DetailsRows';
import { breakLabel } from '#/features/timesheets/breakLabel';
import { InfoPopover } from '#/form/fields/InfoPopover';
import { Nork__Form_GroupInputs } from '#/form/fields/Nork__Form_GroupInputs';
import { DaysDuration } from '#/form/time/DaysDuration';
import type { FullTimesheet } from '#/graphql/Fragments';
import { t } from '#/i18n/I18n';
import { Nork__UI_InfoRow } from '#/ui/lists/Nork__UI_InfoRow';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { Spacing } from '#/ui/theme/Spacing';

type Props = { timesheet: FullTimesheet };

const inWords = (minutes: number) =>
  minutes === 0
    ? Duration.durationToFullString(0, 0, 0, 0, 'h', true)
    : Duration.durationToFullString(0, 0, minutes, 0, 'hm');

/**
 * Tells where a break came from. An unknown kind gives an empty note, which `UnpaidBreak` takes as
 * a sign to leave out the popover. `timeOf` is passed in because it depends on a hook and on the
 * timesheet's timezone.
 */
function noteOf(unpaid: FullTimesheet['unpaidBreaks'][number], timeOf: (date: Date) => string): string {
  switch (unpaid.__typename) {
    case 'TimesheetAutoDeductBreak':
      return t('auto_deducted');
    case 'TimesheetManualBreak':
      return t('manually_added');
    case 'TimesheetPunchBreak':
      // The clock-out comes first because it begins the break, and the clock-in ends it.
      return `${t('clockout')}: ${timeOf(unpaid.data.outPunchTime)}\n${t('clockin')}: ${timeOf(unpaid.data.inPunchTime)}`;
    default:
      return '';
  }
}

/**
 * A break without a duration counts as 0 minutes and still gets its row.
 */
function UnpaidBreak({ label, duration = 0, note }: { label: string; duration?: number; note: string }) {
  const renderLabel = () => (
    <View style={styles.label}>
      <Nork__UI_Text.Body style={styles.labelText}>{label}</Nork__UI_Text.Body>
      {note !== '' && <InfoPopover text={note} width={160} />}
    </View>
  );
  return <Nork__UI_InfoRow label={label} value={inWords(duration)} renderLabel={renderLabel} />;
}

/** Unfolds into the start, the end and the breaks. */
function WorkedTotal({ timesheet: { from, to, timezone, totalDuration, unpaidBreaks } }: Props) {
  const [isOpen, setOpen] = useState(false);
  const formatTime = TimeFormatHooks.useFormatHourMin();
  // Both the start and end rows and the punches in the notes use this, so they agree on the
  // timezone.
  const timeOf = (date: Date) => formatTime(ZonedTime.utcToZonedTime(date, timezone));
  const end = ZonedTime.utcToZonedTime(to, timezone);
  const nextDay = isSameDay(end, from) ? '' : `${DateFormat.formatShortDate(end)} • `;
  const items = [
    <Nork__UI_InfoRow key="from" label={t('start_time')} value={timeOf(from)} />,
    <Nork__UI_InfoRow key="to" label={t('end_time')} value={nextDay + timeOf(to)} />,
    ...unpaidBreaks.map((unpaid, index) => {
      // The label is also the React key. That works because several breaks are numbered, so no two
      // labels are the same.
      const label = breakLabel(index, unpaidBreaks.length);
      return (
        <UnpaidBreak key={label} label={label} duration={unpaid.duration} note={noteOf(unpaid, timeOf)} />
      );
    }),
  ];
  return (
    <Nork__Form_GroupInputs isOpen={isOpen} onPress={() => setOpen(!isOpen)} items={items}>
      <Nork__UI_InfoRow fluid label={t('total')} value={inWords(totalDuration)} />
    </Nork__Form_GroupInputs>
  );
}

export function Nork__TimesheetDetailsScreen_TimesheetInfo({ timesheet }: Props) {
  const { employee, timezone, totalDuration, schedule, group, referenceObject } = timesheet;
  // The date row takes its day from this converted start: 16:00 UTC on 7 March in Asia/Tokyo is
  // 01:00 on 8 March, and 8 March is shown.
  const from = ZonedTime.utcToZonedTime(timesheet.from, timezone);
  const to = ZonedTime.utcToZonedTime(timesheet.to, timezone);
  return (
    <DetailsRows.Table>
      <Nork__UI_InfoRow label={t('employee')} value={employee.name} />
      <Nork__UI_InfoRow label={t('date')} value={DateFormat.formatShortDate(from)} />
      {referenceObject?.__typename === 'LeaveRequest' ? (
        <Nork__UI_InfoRow
          label={t('total')}
          value={DaysDuration.totalDurationFullText(from, to, totalDuration)}
        />
      ) : (
        <WorkedTotal timesheet={timesheet} />
      )}
      <Nork__UI_InfoRow label={t('schedule')} value={schedule?.name ?? t('not_set')} />
      <Nork__UI_InfoRow label={t('position')} value={group?.name ?? t('not_set')} />
      <DetailsRows.Status record={timesheet} />
    </DetailsRows.Table>
  );
}

/**
 * The label and its popover button share 65% of the row, which leaves room for the value. The text
 * shrinks, so a long label wraps instead of pushing the button out.
 */
const styles = StyleSheet.create({
  label: { flexDirection: 'row', alignItems: 'center', gap: Spacing.s2, maxWidth: '65%' },
  labelText: { flexShrink: 1 },
});
