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

const day = 86_400_000;
const midnightOffsets = new Map<string, Map<number, number>>();

/**
 * What the zone's clock shows at a moment, as the milliseconds of that time in UTC. Fast enough for thousands of
 * records: it remembers the zone's offset for each day, and asks for the exact one only where the clock changes.
 */
function clockTime(time: Date | number, zone: string): number {
  const known = midnightOffsets.get(zone) ?? new Map<number, number>();
  midnightOffsets.set(zone, known);
  const offsetAt = (moment: number) => tzOffset(toZone(zone), new Date(moment));
  const offsetOfDay = (number: number) => {
    const offset = known.get(number) ?? offsetAt(number * day);
    known.set(number, offset);
    return offset;
  };
  const number = Math.floor(+time / day);
  const offset = offsetOfDay(number);
  return +time + 60_000 * (offset === offsetOfDay(number + 1) ? offset : offsetAt(+time));
}

/** A date on the device's own clock that shows the same: for a device's picker. */
const toDevice = (date: Date): Date => new Date(...ZonedDate.readClock(date));

const Timezone = {
  format: (date: Date, pattern: string, zone: string) => formatDate(utcToZonedTime(date, zone), pattern),
};

export const ZonedTime = { isZone, utcToZonedTime, zonedTimeToUtc, clockTime, toDevice, Timezone };
