/*
 * Words the period of a leave in one line. Whether it starts and ends on the same calendar day,
 * and whether it takes whole days, picks one of four forms. The exported function only creates the
 * element, and the hooks run inside `TimeInfo`.
 */
import type { ReactElement } from 'react';
import { CalendarDay } from '#/core/time/CalendarDay';
import { DateFormat } from '#/core/time/DateFormat';
import { TimeFormatHooks } from '#/core/time/TimeFormatHooks';
import { useRowLooks } from '#/features/approvals/useRowLooks';
import { t } from '#/i18n/I18n';
import { PlainText } from '#/ui/text/PlainText';
import { NorkStyles } from '#/ui/theme/NorkStyles';

/**
 * An undefined `pattern` also gives the default, which the callers rely on.
 */
const boldDate = (date: Date, pattern = 'iii, dd MMM') => (
  <PlainText style={NorkStyles.textBold}>
    {DateFormat.unbroken(DateFormat.format(date, DateFormat.inLocalOrder(pattern)))}
  </PlainText>
);

type Props = { from: Date; to: Date; allDay: boolean; partDayPattern?: string };

function TimeInfo({ from, to, allDay, partDayPattern }: Props) {
  const { time } = useRowLooks();
  const formatTime = TimeFormatHooks.useFormatShortTime();
  // Compares calendar days, not elapsed time: 22:00 to 06:00 takes eight hours but spans two days.
  if (CalendarDay.of(from) === CalendarDay.of(to)) {
    return (
      <PlainText style={time}>
        {boldDate(from, allDay ? undefined : partDayPattern)} •{' '}
        {allDay ? t('all_day') : `${formatTime(from)} — ${formatTime(to)}`}
      </PlainText>
    );
  }
  // The hours are left out, as whole days run from 00:00 to 23:59.
  if (allDay) {
    return (
      <PlainText style={time}>
        {boldDate(from)} — {boldDate(to)}
      </PlainText>
    );
  }
  // The no-break spaces tie a time to its date, so a wrapped line doesn't part them. The second
  // date goes without its weekday.
  return (
    <PlainText style={time}>
      {boldDate(from)}
      {`\u00a0${formatTime(from)} — `}
      {boldDate(to, 'dd MMM')}
      {`\u00a0${formatTime(to)}`}
    </PlainText>
  );
}

/**
 * The line that says when somebody is away. Both dates are on the record's own clock. `partDayPattern` formats the date
 * of some hours within one day.
 */
export function buildLeaveTimeInfo(
  from: Date,
  to: Date,
  allDay: boolean,
  partDayPattern?: string,
): ReactElement {
  // As this is a plain function that calls no hook, it can be used in the middle of JSX or under a
  // condition.
  return <TimeInfo from={from} to={to} allDay={allDay} partDayPattern={partDayPattern} />;
}
