/*
 * Shows the facts of one leave request as a table of labels and values. The component moves the
 * times to the request's zone, `useDates` picks the date rows that suit the period, and the rest
 * is read from the record. The total can be unfolded into the minutes of the single days.
 */
import { memo, useState } from 'react';
import { CalendarDay } from '#/core/time/CalendarDay';
import { DateFormat } from '#/core/time/DateFormat';
import { Duration } from '#/core/time/Duration';
import { TimeFormatHooks } from '#/core/time/TimeFormatHooks';
import { ZonedTime } from '#/core/time/ZonedTime';
import { DetailsRows } from '#/features/approvals/DetailsRows';
import { categoryText } from '#/features/leave_requests/categoryText';
import { Nork__Form_GroupInputs } from '#/form/fields/Nork__Form_GroupInputs';
import { DaysDuration } from '#/form/time/DaysDuration';
import type { FullLeaveRequest } from '#/graphql/Fragments';
import { type PlainTextKey, t } from '#/i18n/I18n';
import { Nork__UI_InfoRow } from '#/ui/lists/Nork__UI_InfoRow';

/** The labels and values that say when. Both dates are on the record's own clock. */
function useDates(from: Date, to: Date, allDay: boolean): [PlainTextKey, string][] {
  // Called ahead of the returns below, so the hook runs at every render whichever rows are chosen.
  const formatTime = TimeFormatHooks.useFormatHourMin();
  const { formatDate, formatShortDate } = DateFormat;
  // Needs dates already in the request's zone. 4 March 15:00 to 5 March 14:00 UTC is two dates,
  // but in Tokyo it runs from 00:00 to 23:00 on 5 March, one day.
  const isOneDay = CalendarDay.of(from) === CalendarDay.of(to);
  // `from` needs no date, since the row above it has it. `to` repeats the date only when the leave
  // ends on another day. The labels serve as React keys, so they must differ within each returned
  // list.
  if (!allDay) {
    return [
      ['date', formatDate(from)],
      ['from', formatTime(from)],
      ['to', isOneDay ? formatTime(to) : `${formatDate(to)} • ${formatTime(to)}`],
    ];
  }
  if (isOneDay) {
    return [
      ['date', formatShortDate(from)],
      ['all_day', t('yes')],
    ];
  }
  // Two dates take the place of the single `date` row.
  return [
    ['from', formatShortDate(from)],
    ['to', formatShortDate(to)],
    ['all_day', t('yes')],
  ];
}

export const LeaveInfo = memo(function LeaveInfo({ leave }: { leave: FullLeaveRequest }) {
  // Says whether the rows of the single days are unfolded. Their keys are the dates in
  // milliseconds, so a date may occur just once in `leave.days`.
  const [showsDays, setShowsDays] = useState(false);
  // Applied to the single days as well, so that their dates agree with the rows above them.
  const zoned = (time: Date) => ZonedTime.utcToZonedTime(time, leave.timezone);
  const from = zoned(leave.from);
  const to = zoned(leave.to);
  // `allDay` comes from the record and isn't worked out from the hours.
  const dates = useDates(from, to, leave.allDay);

  return (
    <DetailsRows.Table>
      <Nork__UI_InfoRow label={t('employee')} value={leave.employee.name} />
      {dates.map(([label, value]) => (
        <Nork__UI_InfoRow key={label} label={t(label)} value={value} height={48} />
      ))}
      <Nork__Form_GroupInputs
        isOpen={showsDays}
        onPress={() => setShowsDays(!showsDays)}
        items={leave.days.map(({ date, minutes }) => (
          <Nork__UI_InfoRow
            key={+date}
            label={DateFormat.formatShortDate(zoned(date))}
            value={Duration.minutesToShortString(minutes)}
          />
        ))}
      >
        <Nork__UI_InfoRow
          fluid
          label={t('total')}
          value={DaysDuration.totalDurationFullText(from, to, leave.totalDuration)}
        />
      </Nork__Form_GroupInputs>
      <Nork__UI_InfoRow label={t('leaves_screen.leave_category')} value={categoryText(leave)} />
      <Nork__UI_InfoRow label={t('leaves_screen.notify_manager')} value={leave.approver.name} />
      <Nork__UI_InfoRow label={t('reason')} value={leave.reason || t('not_set')} />
      <DetailsRows.Status record={leave} />
    </DetailsRows.Table>
  );
});
