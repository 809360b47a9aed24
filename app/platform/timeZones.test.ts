import { tzOffset } from '@date-fns/tz';
import { timeZones } from '#/platform/timeZones';

test("an engine that doesn't know other zones learns them", () => {
  const { DateTimeFormat } = Intl;
  Intl.DateTimeFormat = class extends DateTimeFormat {
    constructor(locale?: string, options?: Intl.DateTimeFormatOptions) {
      super(locale, { ...options, timeZone: 'UTC', timeZoneName: undefined });
    }
  } as typeof DateTimeFormat;
  timeZones.install();
  expect(
    ['Asia/Tokyo', 'America/New_York', 'Asia/Saigon', 'Mars/Olympus'].map((zone) =>
      tzOffset(zone, new Date('2024-07-01')),
    ),
  ).toEqual([540, -240, 420, Number.NaN]);
  Intl.DateTimeFormat = DateTimeFormat;
});
