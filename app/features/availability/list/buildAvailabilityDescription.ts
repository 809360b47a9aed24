import { isSameDay, subMilliseconds } from 'date-fns';
import { TimeFormats } from '#/core/time/TimeFormats';
import { ZonedTime } from '#/core/time/ZonedTime';
import type { Availability } from '#/graphql/fragments/availability.generated';
import { t } from '#/i18n/I18n';

/** The hours of an entry on its own clock, with their days if those differ. */
export function buildAvailabilityDescription(
  entry: Availability,
  formatHourMin: (time: Date) => string,
): string {
  if (entry.allDay) return t('all_day');
  const from = ZonedTime.utcToZonedTime(entry.from, entry.timezone);
  const to = ZonedTime.utcToZonedTime(entry.to, entry.timezone);
  const withDay = (time: Date) => `${TimeFormats.format(time, 'iii, dd MMM')}: ${formatHourMin(time)}`;
  // What ends at midnight stands on one day only.
  const write = isSameDay(from, subMilliseconds(to, 1)) ? formatHourMin : withDay;
  return `${write(from)} - ${write(to)}`;
}
