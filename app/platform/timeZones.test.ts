/*
 * Checks the time zones with an engine that ignores the zone it is asked for.
 */
import { tzOffset } from '@date-fns/tz';
import { timeZones } from '#/platform/timeZones';

test("an engine that doesn't know other zones learns them, and keeps its own", () => {
  const { DateTimeFormat } = Intl;
  Intl.DateTimeFormat = class extends DateTimeFormat {
    constructor(locale?: string, options?: Intl.DateTimeFormatOptions) {
      // Dropping both options makes each formatter answer in the engine's own zone, which is what
      // `install` has to detect.
      super(locale, { ...options, timeZone: undefined, timeZoneName: undefined });
    }
  } as typeof DateTimeFormat;
  timeZones.install();
  const date = new Date('2024-07-01');
  expect(
    ['Asia/Tokyo', 'America/New_York', 'Asia/Saigon', 'Mars/Olympus'].map((zone) => tzOffset(zone, date)),
  ).toEqual([540, -240, 420, Number.NaN]);
  const own = new Intl.DateTimeFormat().resolvedOptions().timeZone;
  // The two offsets count in opposite directions, so they cancel out when the own zone was kept.
  expect(tzOffset(own, date) + date.getTimezoneOffset()).toBe(0);
  Intl.DateTimeFormat = DateTimeFormat;
});
