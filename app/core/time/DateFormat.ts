import { tzOffset } from '@date-fns/tz';
import { TimeFormats } from '#/core/time/TimeFormats';
import { currentLanguage, t } from '#/i18n/I18n';

const dayKeys = ['sun', 'mon', 'tue', 'wed', 'thu', 'fri', 'sat'] as const;

function weekDay(style: 'short' | 'full', day: number): string {
  const key = dayKeys[day];
  return key ? t(`datetime.day_names.${style}.${key}`) : t('invalid');
}

const weekDayToString = (day: number) => weekDay('short', day);

/** Whether the clocks of both zones show the same now. A name that is no zone's is the same as none. */
function sameTimeZone(zoneA: string, zoneB: string): boolean {
  const now = new Date();
  return tzOffset(zoneA || 'UTC', now) === tzOffset(zoneB || 'UTC', now);
}

function toRelativeTimeString(date: Date): string {
  const seconds = Math.round((Date.now() - +date) / 1000);
  const minutes = Math.trunc(seconds / 60);
  const hours = Math.trunc(minutes / 60);
  const days = Math.trunc(hours / 24);
  const months = Math.trunc(days / 30);
  const years = Math.trunc(months / 12);
  if (seconds < 1) return t('relative_time.now');
  if (minutes < 1) return t('relative_time.sec_ago', { count: seconds });
  if (hours < 1) return t('relative_time.min_ago', { count: minutes });
  if (days < 1) return t('relative_time.hour_ago', { count: hours });
  if (months < 1) return t('relative_time.day_ago', { count: days });
  if (years < 1) return t('relative_time.month_ago', { count: months });
  return t('relative_time.year_ago', { count: years });
}

const monthThenDay = /(MMM|LLL) (do|dd?)/;

/** An English pattern with the month before the day, turned round for the other languages: "8. Juni", "8 juin". */
function inLocalOrder(pattern: string): string {
  const language = currentLanguage();
  if (language === 'en') return pattern;
  return pattern.replace(monthThenDay, language === 'de' ? 'd. MMM' : 'd MMM');
}

/** Days from one to another, with a shared month named once: "Mar 3rd - 9th", "3 - 9 mars". */
function formatDayRange(from: Date, to: Date, pattern: 'MMM do' | 'MMM dd'): string {
  const whole = inLocalOrder(pattern);
  const day = whole.replace('MMM', '').trim();
  const isOneMonth = from.getMonth() === to.getMonth();
  const [first, last] = !isOneMonth ? [whole, whole] : whole === pattern ? [whole, day] : [day, whole];
  return `${TimeFormats.format(from, first)} - ${TimeFormats.format(to, last)}`;
}

/** For a date within a text that may wrap, but not there. */
const unbroken = (date: string) => date.replaceAll(' ', '\u00a0');

export const DateFormat = {
  ...TimeFormats,
  unbroken,
  weekDayToString,
  weekDayName: (day: number) => weekDay('full', day),
  getDayName: (date: Date) => weekDayToString(date.getDay()),
  inLocalOrder,
  formatDayRange,
  sameTimeZone,
  toRelativeTimeString,
};
