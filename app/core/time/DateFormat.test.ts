/*
 * Compares the texts and calendar values of DateFormat, Duration and WeekMonth with expected ones,
 * mostly from tables. The language, the date-fns defaults and the clock are shared by all tests,
 * and the code under test reads them when it is called. A test therefore sets what it depends on
 * before the call, and the hook after each test puts the shared state back.
 */
import { setDefaultOptions } from 'date-fns';
import { de } from 'date-fns/locale/de';
import { fr } from 'date-fns/locale/fr';
import { DateFormat } from '#/core/time/DateFormat';
import { Duration } from '#/core/time/Duration';
import { WeekMonth } from '#/core/time/WeekMonth';
import { setLanguage } from '#/i18n/I18n';

afterEach(() => {
  // New defaults are merged into the old ones, so a key has to be named as undefined to be
  // removed.
  setDefaultOptions({ locale: undefined, weekStartsOn: undefined });
  setLanguage('en');
  jest.useRealTimers();
});

test('the patterns, with 24 and with 12 hours', () => {
  const at = (hour: number, minute: number) => new Date(2024, 2, 5, hour, minute);
  const { formatDate, formatFullDate, formatShortDate } = DateFormat;
  expect([formatDate, formatFullDate, formatShortDate].map((format) => format(at(9, 5)))).toEqual([
    '05 March, 2024',
    'Tuesday, 05 March 2024',
    'Tue, 05 Mar 2024',
  ]);
  // Midnight and noon tell the 12-hour styles apart: midnight is "12:00 AM" in one and "0:00a" in
  // the other.
  const times = [at(9, 5), at(13, 30), at(0, 0), at(12, 0)];
  const table = {
    formatHourMin24h: ['09:05', '13:30', '00:00', '12:00'],
    formatHourMin12h: ['09:05\u00a0AM', '01:30\u00a0PM', '12:00\u00a0AM', '12:00\u00a0PM'],
    formatShortTime24h: ['09:05', '13:30', '00:00', '12:00'],
    formatShortTime12h: ['9:05a', '1:30p', '0:00a', '12:00p'],
    formatCompactTime24h: ['9:05', '13:30', '0:00', '12:00'],
    formatCompactTime12h: ['9:05a', '1:30p', '0:00a', '12:00p'],
    formatAP: ['AM', 'PM', 'AM', 'PM'],
  } as const;
  for (const [name, expected] of Object.entries(table)) {
    // The name stands beside the results so that a failure tells which format it was.
    expect([name, times.map(DateFormat[name as keyof typeof table])]).toEqual([name, expected]);
  }
});

// The rows lie at the edges of the units: 59.6 rounds to 60 seconds and so to a minute, while 359
// days are 11 whole months of 30 days, and 360 make the twelfth.
test.each([
  [-5, 'Now'],
  [0.4, 'Now'],
  [1, '1 sec ago'],
  [59.6, '1 min ago'],
  [3599, '59 mins ago'],
  [29 * 86_400, '29 days ago'],
  [30 * 86_400, '1 month ago'],
  [359 * 86_400, '11 months ago'],
  [360 * 86_400, '1 year ago'],
])('%d seconds ago is "%s"', (seconds, text) => {
  // With a running clock, 0.4 seconds could grow to 0.5 before the function reads the time, and
  // round up to "1 sec ago".
  jest.useFakeTimers({ now: new Date('2024-03-05T12:00:00Z') });
  expect(DateFormat.toRelativeTimeString(new Date(Date.now() - seconds * 1000))).toBe(text);
});

test('zones are the same when their clocks show the same now', () => {
  const answers = (now: string) => {
    jest.useFakeTimers({ now: new Date(now) });
    // London has UTC's offset in January and is 60 minutes ahead in July. An unknown name has the
    // offset NaN, which doesn't equal even itself.
    return [
      ['Asia/Ho_Chi_Minh', 'Asia/Bangkok'],
      ['UTC', 'Europe/London'],
      ['', 'UTC'],
      ['nowhere', 'UTC'],
      ['nowhere', 'nowhere'],
    ].map(([a = '', b = '']) => DateFormat.sameTimeZone(a, b));
  };
  expect(answers('2024-01-15T12:00:00Z')).toEqual([true, true, true, false, false]);
  expect(answers('2024-07-15T12:00:00Z')).toEqual([true, false, true, false, false]);
});

test.each([
  ['en', undefined, 'Monday, 08 June 2026', 'Jun 8th - 14th', 'Jun 29th - Jul 5th'],
  ['de', de, 'Montag, 08. Juni 2026', '8. - 14. Juni', '29. Juni - 5. Juli'],
  ['fr', fr, 'lundi, 08 juin 2026', '8 - 14 juin', '29 juin - 5 juil.'],
] as const)('a day and a range of days in %s', (language, locale, oneDay, inOneMonth, inTwoMonths) => {
  // Both are needed: the language decides the order and the dot, the locale the names of days and
  // months.
  setLanguage(language);
  setDefaultOptions({ locale });
  // From the 29th, the last day is 35 June, which the constructor carries over to 5 July.
  const weekFrom = (day: number) =>
    DateFormat.formatDayRange(new Date(2026, 5, day), new Date(2026, 5, day + 6), 'MMM do');
  expect(DateFormat.formatFullDate(new Date(2026, 5, 8))).toBe(oneDay);
  expect([weekFrom(8), weekFrom(29)]).toEqual([inOneMonth, inTwoMonths]);
});

test('weekday names', () => {
  // Numbers outside 0 to 6 find no key and give the text for invalid.
  expect([0, 3, 7].map(DateFormat.weekDayToString)).toEqual(['S', 'W', 'Invalid']);
  expect([-1, 6].map(DateFormat.weekDayName)).toEqual(['Invalid', 'Saturday']);
});

test('a week begins on the day that the workspace chose, a month has all of its days', () => {
  const { Week, Month } = WeekMonth;
  // With weeks from Monday this Sunday is the last day of its week, with weeks from Sunday the
  // first.
  const sunday = new Date(2024, 2, 10, 15);
  setDefaultOptions({ weekStartsOn: 1 });
  const week = Week.make(sunday);
  expect(week).toEqual(new Date(2024, 2, 4));
  expect(Week.days(week)[6]).toEqual(new Date(2024, 2, 10));
  expect(Week.endOfWeek(week)).toEqual(new Date(2024, 2, 10, 23, 59, 59, 999));
  expect([Week.includes(week, sunday), Week.includes(week, new Date(2024, 2, 11))]).toEqual([true, false]);
  setDefaultOptions({ weekStartsOn: 0 });
  expect(Week.make(sunday)).toEqual(new Date(2024, 2, 10));
  expect([Month.make(new Date(2024, 1, 9)).length, Month.make(new Date(2023, 1, 9)).length]).toEqual([
    29, 28,
  ]);
});

test('durations in letters', () => {
  const short = Duration.durationToShortString;
  // 1500 minutes are 25 hours where the layout has no days, else 1 day and 1 hour. A negative part
  // is dropped like a zero unless zeros are kept, so -90 gives nothing or "-1h -30m".
  expect([
    short(0, 0, 510),
    short(0, 0, 480),
    short(0, 0, 480, 0, 'hm', true),
    short(),
    short(0, 0, 1500),
    short(0, 0, 1500, 0, 'dh'),
    short(0, 0, 1500, 0, 'dhm'),
    short(0, 0, -90),
    short(0, 0, -90, 0, 'hm', true),
    short(0, 0, 90.7, 0, 'hms'),
    short(0, 0, 90.7),
    short(1, 0, 1, 1, 'ms'),
    short(0, 0, 0, 3725, 'hms', true, ':', '', '', '', '', true),
  ]).toEqual([
    '8h 30m',
    '8h',
    '8h 0m',
    '',
    '25h',
    '1d 1h',
    '1d 1h',
    '',
    '-1h -30m',
    '1h 30m 42s',
    '1h 30m',
    '1441m 1s',
    '01:02:05',
  ]);
});

test('durations in words', () => {
  const full = Duration.durationToFullString;
  // Kept zeros appear only for units of the layout, here hours and minutes.
  expect([
    full(0, 0, 510, 0, 'hm'),
    full(0, 4, 0, 0, 'h'),
    full(0, 0, 90),
    full(),
    full(0, 0, 0, 0, 'hm', true),
  ]).toEqual(['8 hours 30 minutes', '4 hours', '1 hour 30 minutes', '', '0 hours 0 minutes']);
  setDefaultOptions({ locale: de });
  expect(full(0, 0, 90)).toBe('1 Stunde 30 Minuten');
});
