import { constructFromSymbol, TZDate, tzOffset } from '@date-fns/tz';

const minute = 60_000;
const day = 24 * 60 * minute;

const offsetAt = (zone: string, time: number) => tzOffset(zone, new Date(time)) * minute;

/**
 * The moment at which the zone's clock shows a time, which is given as if it were one of UTC. Of an hour that comes
 * twice it is the first, but a day ends with the second; in one that is left out the clock has moved on already.
 */
function toMoment(shown: number, zone: string): number {
  const [before, after] = [offsetAt(zone, shown - day), offsetAt(zone, shown + day)];
  const isRight = (offset: number) => offsetAt(zone, shown - offset) === offset;
  const endsDay = (shown + 1) % day === 0;
  const isAfter = before !== after && isRight(after) && (endsDay || !isRight(before));
  return shown - (isAfter ? after : before);
}

/**
 * The package's own dates set their fields by way of the device's clock, and are an hour off on days on which that
 * clock changes, too.
 */
export class ZonedDate extends TZDate {
  static fromClock(shown: number, zone: string): ZonedDate {
    return new ZonedDate(toMoment(shown, zone), zone);
  }

  /** What a date's own clock shows, from the year to the millisecond. */
  static readClock(date: Date) {
    return [
      date.getFullYear(),
      date.getMonth(),
      date.getDate(),
      date.getHours(),
      date.getMinutes(),
      date.getSeconds(),
      date.getMilliseconds(),
    ] as const;
  }

  override [constructFromSymbol](date: Date | number | string): ZonedDate {
    return new ZonedDate(+new Date(date), this.timeZone);
  }
}

const units = ['FullYear', 'Month', 'Date', 'Hours', 'Minutes', 'Seconds', 'Milliseconds'] as const;

for (const unit of units) {
  const isWithinHour = ['Minutes', 'Seconds', 'Milliseconds'].includes(unit);
  Object.defineProperty(ZonedDate.prototype, `set${unit}`, {
    value(this: ZonedDate, ...fields: [number]) {
      const zone = this.timeZone ?? 'UTC';
      const offset = offsetAt(zone, +this);
      const clock = new Date(+this + offset);
      clock[`setUTC${unit}`](...fields);
      // In an hour that comes twice the minutes move, not the hour.
      const moved = +clock - offset;
      return this.setTime(isWithinHour && offsetAt(zone, moved) === offset ? moved : toMoment(+clock, zone));
    },
  });
}
