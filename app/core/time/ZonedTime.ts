import { TZDate, tzOffset } from '@date-fns/tz';
import { format as formatDate } from 'date-fns';
import { ZonedDate } from '#/core/time/ZonedDate';

const knownZones = new Map<string, boolean>();

function isZone(name: string): boolean {
  const known = knownZones.get(name);
  if (known !== undefined) return known;
  const isKnown = name !== '' && !Number.isNaN(tzOffset(name, new Date()));
  knownZones.set(name, isKnown);
  return isKnown;
}

/** A workspace that isn't loaded yet has the zone "", and a newer server may name one that this phone doesn't know. */
const toZone = (name: string) => (isZone(name) ? name : 'UTC');

/** The same moment as a date whose fields, and all that date-fns makes of it, are those of the zone's clock. */
function utcToZonedTime(date: Date, zone: string): TZDate {
  return new ZonedDate(+date, toZone(zone));
}

/** The plain moment at which the zone's clock shows what `date` shows. */
function zonedTimeToUtc(date: Date, zone: string): Date {
  // An hour that the clock shows twice stays the one it was.
  const isInZone = date instanceof TZDate && date.timeZone === toZone(zone);
  if (isInZone) return new Date(+date);
  return new Date(+ZonedDate.fromClock(Date.UTC(...ZonedDate.readClock(date)), toZone(zone)));
}

/** A date on the device's own clock that shows the same: for a device's picker. */
const toDevice = (date: Date): Date => new Date(...ZonedDate.readClock(date));

const Timezone = {
  format: (date: Date, pattern: string, zone: string) => formatDate(utcToZonedTime(date, zone), pattern),
};

export const ZonedTime = { isZone, utcToZonedTime, zonedTimeToUtc, toDevice, Timezone };
