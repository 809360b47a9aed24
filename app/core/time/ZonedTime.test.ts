/*
 * Evaluates one list of expressions about zones, days and weeks in a separate process for each
 * device zone, and expects the same results from all of them. The expressions are kept as text
 * because they run in the child, which prints their results as JSON for the parent to compare.
 * What passes here therefore doesn't depend on the clock of the phone.
 */
import { execFileSync } from 'node:child_process';

// A process reads its own time zone once, so each phone is a process of its own.
function onDevice(zone: string, code: string): unknown {
  // A case can use only the names set up here. The child must print nothing but the JSON, or
  // parsing fails. Plain dates arrive as ISO texts in UTC, whereas a zoned date would be written
  // with its own offset, so cases turn such dates into plain ones first.
  const script = `
    const { addDays, addHours, differenceInMinutes, endOfDay, setHours, setMinutes, startOfDay } = require('date-fns');
    const { ZonedTime } = require('#/core/time/ZonedTime.ts');
    const { CalendarDay } = require('#/core/time/CalendarDay.ts');
    const { TimeFormats } = require('#/core/time/TimeFormats.ts');
    const { WeekMonth } = require('#/core/time/WeekMonth.ts');
    const { utcToZonedTime: toZone, zonedTimeToUtc: toUtc, toDevice } = ZonedTime;
    const show = (instant, zone) => TimeFormats.format(toZone(new Date(instant), zone), 'yyyy-MM-dd HH:mm');
    console.log(JSON.stringify(${code}));`;
  // TZ comes after the inherited environment so that it wins over a value already there. The
  // encoding makes the output a string instead of a buffer.
  const options = { cwd: __dirname, env: { ...process.env, TZ: zone }, encoding: 'utf8' } as const;
  // No shell is involved, so quotes and line breaks in the script need no escaping. The preloaded
  // hook lets the child require TypeScript files, and a child that fails makes this call throw.
  return JSON.parse(execFileSync(process.execPath, ['--require', 'tsx/cjs', '--eval', script], options));
}

// Their clocks change on different days, by an hour, by half an hour, at midnight, or never.
const devices = [
  'UTC',
  'Europe/Berlin',
  'America/New_York',
  'Australia/Lord_Howe',
  'America/Santiago',
  'Asia/Beirut',
  'Asia/Tokyo',
];

/**
 * Each expected value is what JSON leaves of the result. A few traced: 06:30Z on 31 March is 02:30
 * in New York, an hour that a phone in Berlin skips that day. On 3 November New York shows 01:30
 * at 05:30Z and again at 06:30Z, so the fields alone can't give the moment back. 22:00 in Berlin
 * on 30 March is 21:00Z, but a day later it is 20:00Z, only 23 hours on. Santiago repeats the last
 * hour of 6 April, and the day ends with the second, at 03:59:59.999Z.
 */
const cases: [what: string, code: string, expected: unknown][] = [
  [
    "shows a record's clock, also at times that the phone's own clock skips",
    `[show('2024-03-31T06:30Z', 'America/New_York'), show('2024-03-10T01:30Z', 'Europe/Berlin'),
      show('2024-09-08T04:30Z', 'UTC'), show('2024-03-31T00:59Z', 'Europe/Berlin'), show('2024-03-31T01:00Z', 'Europe/Berlin')]`,
    ['2024-03-31 02:30', '2024-03-10 02:30', '2024-09-08 04:30', '2024-03-31 01:59', '2024-03-31 03:00'],
  ],
  [
    'gives the same moment back, also in the hour that a clock shows twice',
    `['2024-11-03T05:30:00.000Z', '2024-11-03T06:30:00.000Z', '2024-07-01T12:00:00.123Z']
      .map((instant) => toUtc(toZone(new Date(instant), 'America/New_York'), 'America/New_York'))`,
    ['2024-11-03T05:30:00.000Z', '2024-11-03T06:30:00.000Z', '2024-07-01T12:00:00.123Z'],
  ],
  [
    "computes on the record's clock",
    `(() => {
      const start = toZone(new Date('2024-03-30T21:00Z'), 'Europe/Berlin');
      return [toUtc(addDays(start, 1), 'Europe/Berlin'), toUtc(startOfDay(addDays(start, 1)), 'Europe/Berlin'),
        toUtc(setHours(start, 9), 'Europe/Berlin'), differenceInMinutes(addHours(start, 8), start)];
    })()`,
    ['2024-03-31T20:00:00.000Z', '2024-03-30T23:00:00.000Z', '2024-03-30T08:00:00.000Z', 480],
  ],
  [
    'finds the edges of a day on which either clock changes, and keeps the hour that comes twice',
    `[startOfDay(toZone(new Date('2024-03-31T12:00Z'), 'Europe/London')), endOfDay(toZone(new Date('2024-03-30T12:00Z'), 'America/Nuuk')),
      endOfDay(toZone(new Date('2024-04-06T12:00Z'), 'America/Santiago')), setMinutes(toZone(new Date('2024-11-03T06:30Z'), 'America/New_York'), 0)]
      .map((date) => new Date(+date))`,
    [
      '2024-03-31T00:00:00.000Z',
      '2024-03-31T01:59:59.999Z',
      '2024-04-07T03:59:59.999Z',
      '2024-11-03T06:00:00.000Z',
    ],
  ],
  [
    "takes what one clock shows as a time of the record's zone, and shows the record's time on the device's clock",
    `[toUtc(new Date(2024, 6, 1, 9, 5), 'Asia/Tokyo'),
      TimeFormats.formatHourMin24h(toDevice(toZone(new Date('2024-07-01T00:05Z'), 'Asia/Tokyo')))]`,
    ['2024-07-01T00:05:00.000Z', '09:05'],
  ],
  [
    'takes an empty or unknown zone for UTC',
    `['', 'Mars/Olympus'].map((zone) => [show('2024-07-01T12:00Z', zone), toUtc(toZone(new Date('2024-07-01T12:00Z'), zone), zone)])`,
    Array(2).fill(['2024-07-01 12:00', '2024-07-01T12:00:00.000Z']),
  ],
  [
    'keeps calendar days what they are',
    `[CalendarDay.inZone(new Date('2024-03-09T15:30Z'), 'Asia/Tokyo'), CalendarDay.toWire('2024-03-10'),
      CalendarDay.toWireEnd('2024-03-10'), CalendarDay.fromWire(new Date('2024-03-10T00:00Z')),
      CalendarDay.fromWire(new Date('2024-03-09T17:00Z')), CalendarDay.fromWire(new Date('2024-03-10T08:00Z')),
      CalendarDay.fromWireEnd(new Date('2024-03-10T23:59:59.999Z')), CalendarDay.of(CalendarDay.toDate('2024-09-08'))]`,
    [
      '2024-03-10',
      '2024-03-10T00:00:00.000Z',
      '2024-03-10T23:59:59.999Z',
      ...Array(4).fill('2024-03-10'),
      '2024-09-08',
    ],
  ],
  [
    "counts a shift to the week of its own zone's day",
    `(() => {
      const week = WeekMonth.Week.make(new Date(2024, 2, 13));
      return ['2024-03-09T15:30Z', '2024-03-16T14:30Z', '2024-03-16T15:30Z']
        .map((start) => WeekMonth.Week.includes(week, toZone(new Date(start), 'Asia/Tokyo')));
    })()`,
    [true, true, false],
  ],
];

test.each(devices)('on a phone in the zone %s everything reads the same', (device) => {
  // All cases of a device share one process and form one array, so a result is found by its case's
  // index. An expression that throws fails the whole device.
  const results = onDevice(device, `[${cases.map(([, code]) => code).join(',\n')}]`) as unknown[];
  expect(cases.map(([what], index) => [what, results[index]])).toEqual(
    cases.map(([what, , expected]) => [what, expected]),
  );
});
