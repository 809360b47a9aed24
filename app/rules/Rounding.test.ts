/*
 * Checks `Rounding.roundTime` with moments in UTC that are rounded on the clock of a time zone.
 * The cases cover the directions of rounding, an offset that isn't a whole hour, and the two
 * nights on which Berlin's clock changes.
 */
import { Rounding, type RoundingType } from '#/rules/Rounding';

// In Berlin the clock goes from 3 back to 2 on 27 October 2024, at 01:00 in UTC, and from 2 to 3 on 31 March.
test.each<[string, string, RoundingType, number, string, string]>([
  ['the nearest', 'Europe/Berlin', 'CLOSER', 15, '2024-05-06T07:07:59.900Z', '07:00:00.000Z'],
  [
    'the nearest from the middle on',
    'Europe/Berlin',
    'CLOSER',
    10,
    '2024-05-06T07:05:00.000Z',
    '07:10:00.000Z',
  ],
  ['earlier', 'Europe/Berlin', 'EARLIER', 15, '2024-05-06T07:14:59.000Z', '07:00:00.000Z'],
  ['later', 'Europe/Berlin', 'LATER', 5, '2024-05-06T07:01:00.000Z', '07:05:00.000Z'],
  [
    'later, with seconds over the mark',
    'Europe/Berlin',
    'LATER',
    5,
    '2024-05-06T07:05:40.000Z',
    '07:05:00.000Z',
  ],
  ['a quarter past in Nepal', 'Asia/Kathmandu', 'EARLIER', 10, '2024-05-06T07:09:00.000Z', '07:05:00.000Z'],
  [
    'without a rule not even the seconds',
    'Europe/Berlin',
    'NONE',
    5,
    '2024-05-06T07:01:02.345Z',
    '07:01:02.345Z',
  ],
  ['the first 2:08 of the night', 'Europe/Berlin', 'CLOSER', 5, '2024-10-27T00:08:00.000Z', '00:10:00.000Z'],
  ['the second 2:08 of the night', 'Europe/Berlin', 'CLOSER', 5, '2024-10-27T01:08:00.000Z', '01:10:00.000Z'],
  ['the second 2:08 without a rule', 'Europe/Berlin', 'NONE', 5, '2024-10-27T01:08:00.000Z', '01:08:00.000Z'],
  [
    'into the hour that comes again',
    'Europe/Berlin',
    'LATER',
    15,
    '2024-10-27T00:50:00.000Z',
    '01:00:00.000Z',
  ],
  [
    'over the hour that is left out',
    'Europe/Berlin',
    'LATER',
    15,
    '2024-03-31T00:50:00.000Z',
    '01:00:00.000Z',
  ],
])('%s', (_, timezone, type, increment, time, expected) => {
  // Kathmandu is 5:45 ahead, so 07:09 in UTC shows as 12:54 there. Rounded down to 12:50 it moves
  // back four minutes, to 07:05, which is no multiple of ten in UTC.
  const rounded = Rounding.roundTime(new Date(time), timezone, type, increment);
  // Comparing in UTC keeps the two 2:08 of the October night apart: they become 00:10 and 01:10,
  // though the clock shows 2:10 for both. The date is cut off and not checked.
  expect(rounded.toISOString().slice(11)).toBe(expected);
});
