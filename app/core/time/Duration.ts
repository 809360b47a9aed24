import { formatDuration } from 'date-fns';
import { t } from '#/i18n/I18n';

/** Which units a text may have. The first one takes in the larger ones, what is smaller than the last is dropped. */
type DurationLayout = 'h' | 'dh' | 'hm' | 'ms' | 'dhm' | 'hms' | 'dhms';

type Parts = { days?: number; hours?: number; minutes?: number; seconds?: number };

function toParts(
  layout: DurationLayout,
  days: number,
  hours: number,
  minutes: number,
  seconds: number,
): Parts {
  const total = Math.trunc(days * 86_400 + hours * 3600 + minutes * 60 + seconds);
  const allHours = Math.trunc(total / 3600);
  const allMinutes = Math.trunc(total / 60);
  const d = Math.trunc(total / 86_400);
  const h = allHours % 24;
  const m = allMinutes % 60;
  const s = total % 60;
  switch (layout) {
    case 'h':
      return { hours: allHours };
    case 'dh':
      return { days: d, hours: h };
    case 'hm':
      return { hours: allHours, minutes: m };
    case 'ms':
      return { minutes: allMinutes, seconds: s };
    case 'dhm':
      return { days: d, hours: h, minutes: m };
    case 'hms':
      return { hours: allHours, minutes: m, seconds: s };
    default:
      return { days: d, hours: h, minutes: m, seconds: s };
  }
}

/** "8h 30m", and with the right arguments also a clock's "01:02:05". */
function durationToShortString(
  days = 0,
  hours = 0,
  minutes = 0,
  seconds = 0,
  layout: DurationLayout = 'hm',
  keepsZeros = false,
  separator = ' ',
  dayUnit = t('datetime.day_unit'),
  hourUnit = t('datetime.hour_unit'),
  minuteUnit = t('datetime.minute_unit'),
  secondUnit = t('datetime.second_unit'),
  hasTwoDigits = false,
): string {
  const parts = toParts(layout, days, hours, minutes, seconds);
  const units: [number | undefined, string][] = [
    [parts.days, dayUnit],
    [parts.hours, hourUnit],
    [parts.minutes, minuteUnit],
    [parts.seconds, secondUnit],
  ];
  return units
    .filter(([count]) => count !== undefined && (keepsZeros || count > 0))
    .map(([count, unit]) => (hasTwoDigits ? `0${count}`.slice(-2) : `${count}`) + unit)
    .join(separator);
}

/** "8 hours 30 minutes", in the language that date-fns was set to. */
function durationToFullString(
  days = 0,
  hours = 0,
  minutes = 0,
  seconds = 0,
  layout: DurationLayout = 'dhms',
  keepsZeros = false,
  separator = ' ',
): string {
  return formatDuration(toParts(layout, days, hours, minutes, seconds), {
    zero: keepsZeros,
    delimiter: separator,
  });
}

/** "8h 0m". */
const minutesToShortString = (minutes: number) => durationToShortString(0, 0, minutes, 0, 'hm', true);

/** "1h 2m 5s", and nothing for no time at all. */
const secondsToShortString = (seconds: number) => durationToShortString(0, 0, 0, seconds, 'hms');

export const Duration = {
  durationToShortString,
  durationToFullString,
  minutesToShortString,
  secondsToShortString,
};
