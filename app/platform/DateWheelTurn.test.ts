/*
 * Checks DateWheelTurn.turn with a table of wheels, starting times and turns. The turns of a case
 * build on one another: the clock that one gives is where the next begins. Times are written as
 * text and read as UTC, so the zone of the machine that runs the tests has no influence.
 */
import { DateWheelTurn, type WheelColumnName } from '#/platform/DateWheelTurn';

const read = (shown: string) => Date.parse(`${shown.replace(' ', 'T')}Z`);
const write = (clock: number) => new Date(clock).toISOString().slice(0, 16).replace('T', ' ');
/**
 * The index of the day column, in days since 1970; 1968-03-01 gives -671.
 */
const day = (shown: string) => read(`${shown} 00:00`) / 86_400_000;

type Wheel = { hour12?: boolean; minuteInterval?: number; minimum?: string; maximum?: string };
type Case = [
  what: string,
  wheel: Wheel,
  from: string,
  turns: [column: WheelColumnName, to: number, shown: string][],
];

const twelve = { hour12: true };
/**
 * With the start at 15:00, turning 23:00 to hour 0 first gives 00:00 on the 10th, 15 hours too
 * early. Counted round the day that is 9 hours after the start, so 00:00 on the 11th.
 */
const shift = { minuteInterval: 5, minimum: '2026-06-10 15:00', maximum: '2026-06-12 15:00' };
/**
 * A start at 09:00 puts hour 8 on the next day, 23 hours after it. That is still within the first
 * day, so hour 11 leads back to the 10th.
 */
const morning = { ...shift, minimum: '2026-06-10 09:00', maximum: '2026-06-12 09:00' };

test.each<Case>([
  ['an afternoon hour stays one', twelve, '2026-06-10 15:00', [['hour', 4, '2026-06-10 16:00']]],
  ['12 PM is noon', twelve, '2026-06-10 13:30', [['hour', 0, '2026-06-10 12:30']]],
  [
    '12 AM is midnight',
    twelve,
    '2026-06-10 23:30',
    [
      ['hour', 0, '2026-06-10 12:30'],
      ['dayPeriod', 0, '2026-06-10 00:30'],
      ['dayPeriod', 1, '2026-06-10 12:30'],
    ],
  ],
  ['a morning counts to 11', twelve, '2026-06-10 00:15', [['hour', 11, '2026-06-10 11:15']]],
  ['24 hours', {}, '2026-06-10 15:00', [['hour', 4, '2026-06-10 04:00']]],
  ['the 31st', {}, '2024-01-31 08:00', [['month', 1, '2024-02-29 08:00']]],
  ['a leap day', {}, '2024-02-29 08:00', [['year', 2023, '2023-02-28 08:00']]],
  ['before 1970', {}, '1968-03-05 08:07', [['day', day('1968-03-01'), '1968-03-01 08:07']]],
  [
    'odd minutes are those that the wheel shows',
    { minuteInterval: 5 },
    '2026-06-10 09:03',
    [
      ['hour', 10, '2026-06-10 10:00'],
      ['minute', 55, '2026-06-10 10:55'],
    ],
  ],
  ['an end at midnight', shift, '2026-06-10 23:00', [['hour', 0, '2026-06-11 00:00']]],
  [
    'an end at midnight by AM and PM, and back',
    { ...shift, ...twelve },
    '2026-06-10 23:00',
    [
      ['dayPeriod', 0, '2026-06-11 11:00'],
      ['hour', 0, '2026-06-11 00:00'],
      ['dayPeriod', 1, '2026-06-11 12:00'],
      ['hour', 11, '2026-06-10 23:00'],
    ],
  ],
  [
    'the hours turned past the start, on the way to a later one',
    morning,
    '2026-06-10 17:00',
    [
      ['hour', 8, '2026-06-11 08:00'],
      ['hour', 11, '2026-06-10 11:00'],
    ],
  ],
  [
    'an end a whole day later, between two steps of the wheel',
    { ...morning, minimum: '2026-06-10 09:03' },
    '2026-06-11 09:03',
    [
      ['hour', 10, '2026-06-11 10:00'],
      ['hour', 9, '2026-06-11 09:00'],
      ['hour', 11, '2026-06-11 11:00'],
    ],
  ],
  [
    'the limits themselves, and a day of its own choice',
    shift,
    '2026-06-10 23:00',
    [
      ['hour', 15, '2026-06-10 15:00'],
      ['day', day('2026-06-12'), '2026-06-12 15:00'],
      ['minute', 5, '2026-06-12 15:00'],
      ['hour', 9, '2026-06-12 09:00'],
      ['day', day('2026-06-10'), '2026-06-10 15:00'],
    ],
  ],
])('%s', (_, { minimum, maximum, ...wheel }, from, turns) => {
  // A limit that a case leaves out stays undefined. The cast is needed because && lets the type
  // include an empty string.
  const limits = { minimum: minimum && read(minimum), maximum: maximum && read(maximum) } as object;
  let clock = read(from);
  const shown = turns.map(([column, to]) => {
    clock = DateWheelTurn.turn(clock, { column, to }, { ...wheel, ...limits });
    return write(clock);
  });
  // Compares the whole run at once, so a failure shows every turn of the case.
  expect(shown).toEqual(turns.map(([, , expected]) => expected));
});
