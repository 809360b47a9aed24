import { format } from 'date-fns';
import { currentLanguage } from '#/i18n/I18n';

const dayBeforeMonth = /(dd?)(?= [LM]{3})/;

/** In German a dot stands after the day of a month: "10. Juni". */
const write = (date: Date, pattern: string) =>
  format(date, currentLanguage() === 'de' ? pattern.replace(dayBeforeMonth, '$1.') : pattern);

const withPattern = (pattern: string) => (date: Date) => write(date, pattern);

/** Before noon the hours count from 0, and the day period shrinks to its first letter: "0:05a", "1:30p". */
const withLetter = (date: Date) =>
  format(date, date.getHours() >= 12 ? 'h:mm' : 'K:mm') + format(date, 'aaaaa').charAt(0);

/** "AM", "PM". The usual German form, "nachm.", is a word of its own, for which no row of times has room: "nm." */
function formatAP(date: Date): string {
  const usual = format(date, 'aa');
  return usual.length > 2 ? format(date, 'aaaaa') : usual;
}

/** Write what the date's own clock shows: a zoned date that of its zone, a plain one that of the device. */
export const TimeFormats = {
  /** The comma is English. */
  formatDate: (date: Date) => write(date, currentLanguage() === 'en' ? 'dd LLLL, y' : 'dd LLLL y'),
  formatFullDate: withPattern('cccc, dd LLLL y'),
  formatShortDate: withPattern('ccc, dd MMM y'),
  formatHourMin24h: withPattern('HH:mm'),
  /** Doesn't break before "AM". */
  formatHourMin12h: (date: Date) => `${format(date, 'hh:mm')}\u00a0${formatAP(date)}`,
  formatShortTime24h: withPattern('HH:mm'),
  formatShortTime12h: withLetter,
  formatCompactTime24h: withPattern('H:mm'),
  formatCompactTime12h: withLetter,
  formatAP,
  format: write,
};
