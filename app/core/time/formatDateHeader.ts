import { subDays } from 'date-fns';
import { CalendarDay } from '#/core/time/CalendarDay';
import { DateFormat } from '#/core/time/DateFormat';
import { t } from '#/i18n/I18n';

/** The heading over the shifts or the messages of a day. */
export function formatDateHeader(date: Date): string {
  const day = CalendarDay.of(date);
  const now = new Date();
  if (day === CalendarDay.of(now)) return t('today');
  if (day === CalendarDay.of(subDays(now, 1))) return t('yesterday');
  return DateFormat.format(date, 'E, dd MMM yyyy');
}
