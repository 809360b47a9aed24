import { format } from 'date-fns';

const withPattern = (pattern: string) => (date: Date) => format(date, pattern);

/** Before noon the hours count from 0, and the day period shrinks to its first letter: "0:05a", "1:30p". */
const withLetter = (date: Date) =>
  format(date, date.getHours() >= 12 ? 'h:mm' : 'K:mm') + format(date, 'aaaaa').charAt(0);

/** Write what the date's own clock shows: a zoned date that of its zone, a plain one that of the device. */
export const TimeFormats = {
  formatDate: withPattern('dd LLLL, y'),
  formatFullDate: withPattern('cccc, dd LLLL y'),
  formatShortDate: withPattern('ccc, dd LLL y'),
  formatHourMin24h: withPattern('HH:mm'),
  formatHourMin12h: withPattern('hh:mm aa'),
  formatShortTime24h: withPattern('HH:mm'),
  formatShortTime12h: withLetter,
  formatCompactTime24h: withPattern('H:mm'),
  formatCompactTime12h: withLetter,
  formatAP: withPattern('aa'),
  format: (date: Date, pattern: string) => format(date, pattern),
};
