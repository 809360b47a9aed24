import type { CalendarDay } from '#/core/time/CalendarDay';

const days = ['MO', 'TU', 'WE', 'TH', 'FR', 'SA', 'SU'];
const dayInMs = 86_400_000;

/** Begins again after the last. */
const turn = (value: number, by: number, size: number) => (((value + by) % size) + size) % size;

/**
 * The rule of a series whose start has moved to another day: "every Tuesday" becomes "every Wednesday", and all days that
 * it names move as far. Its end stays.
 */
export function movedRule(rrule: string, from: CalendarDay, to: CalendarDay): string {
  const weekdays = (Date.parse(to) - Date.parse(from)) / dayInMs;
  const monthDays = Number(to.slice(8)) - Number(from.slice(8));
  const move = (part: string) => {
    const [name, value = ''] = part.split('=');
    if (name === 'BYDAY' || name === 'WKST')
      return `${name}=${value.replace(/[A-Z]{2}/g, (day) => days[turn(days.indexOf(day), weekdays, 7)] ?? day)}`;
    if (name === 'BYMONTHDAY')
      return `${name}=${value.replace(/(?<![-\d])\d+/g, (day) => String(turn(Number(day) - 1, monthDays, 31) + 1))}`;
    return part;
  };
  // In every second week it matters where a week begins, once a series has several days.
  const hasWeeks = /INTERVAL=(?!1\b)/.test(rrule) && rrule.includes('BYDAY=') && !rrule.includes('WKST=');
  const whole = hasWeeks && weekdays % 7 !== 0 ? `${rrule};WKST=MO` : rrule;
  return whole.split(';').map(move).join(';');
}
