import type { ReactElement } from 'react';
import { CalendarDay } from '#/core/time/CalendarDay';
import { DateFormat } from '#/core/time/DateFormat';
import { TimeFormatHooks } from '#/core/time/TimeFormatHooks';
import { t } from '#/i18n/I18n';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { NorkStyles } from '#/ui/theme/NorkStyles';

const { Body } = Nork__UI_Text;

const boldDate = (date: Date, pattern = 'iii, dd MMM') => (
  <Body style={NorkStyles.textBold}>{DateFormat.format(date, DateFormat.inLocalOrder(pattern))}</Body>
);

type Props = { from: Date; to: Date; allDay: boolean; partDayPattern?: string };

function TimeInfo({ from, to, allDay, partDayPattern }: Props) {
  const formatTime = TimeFormatHooks.useFormatShortTime();
  if (CalendarDay.of(from) === CalendarDay.of(to)) {
    return (
      <Body>
        {boldDate(from, allDay ? undefined : partDayPattern)} •{' '}
        {allDay ? t('all_day') : `${formatTime(from)} — ${formatTime(to)}`}
      </Body>
    );
  }
  if (allDay) {
    return (
      <Body>
        {boldDate(from)} — {boldDate(to)}
      </Body>
    );
  }
  return (
    <Body>
      {boldDate(from)} {formatTime(from)} — {boldDate(to, 'dd MMM')} {formatTime(to)}
    </Body>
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
  return <TimeInfo from={from} to={to} allDay={allDay} partDayPattern={partDayPattern} />;
}
