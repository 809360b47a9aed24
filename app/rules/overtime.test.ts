/*
 * Checks when a running clock counts as forgotten, which end is guessed for it once it is stopped,
 * and whether a shift was moved too far to be the one somebody came for. Times are written as
 * hours from one midnight, so that a case reads as plain numbers: a shift, its punches, perhaps
 * other shifts and a limit in minutes, and the hour expected.
 */
import { overtime } from '#/rules/overtime';

/** In June, hours after the midnight that begins a Wednesday. */
const at = (hours: number) => new Date(Date.UTC(2026, 5, 10, 0, Math.round(hours * 60)));
/**
 * Hours may pass 24 or fall below 0, as `Date.UTC` carries them into the next or the previous day:
 * 28 is 4 o'clock on Thursday.
 */
const shift = (start: number, end: number) => ({ startTime: at(start), endTime: at(end) });
/**
 * Clock-ins and clock-outs take turns, so an odd number of hours leaves the person clocked in.
 */
const punches = (...hours: number[]) =>
  hours.map((hour, index) => ({ atTime: at(hour), punchType: index % 2 ? 'CLOCK_OUT' : 'CLOCK_IN' }));
const evening = shift(17, 23);

/**
 * Taken from the function's parameter, since the type isn't exported.
 */
type Clock = Parameters<typeof overtime.isForgotten>[0];

// The hour is the first at which the clock is forgotten, or undefined for never. A shift until 15
// gives 15 + 6 = 21, and a limit of 60 minutes brings that down to 16. Somebody still clocked in
// may be working the evening from 17 as well, since that begins before 21: its end at 23 then
// counts, and 23 + 6 = 29.
test.each<[string, Clock, number | undefined]>([
  ['six hours after the end', { shift: shift(11, 15), punches: punches(11) }, 21],
  ['sooner where the workspace says so', { shift: shift(11, 15), punches: punches(11), limit: 60 }, 16],
  ['six hours after a later clock-out', { shift: shift(11, 15), punches: punches(11, 16) }, 22],
  [
    'never for who came back after the end',
    { shift: shift(11, 15), punches: punches(11, 15, 16) },
    undefined,
  ],
  ['never for who has only come for its end', { shift: shift(8, 16), punches: punches(15.1) }, undefined],
  [
    'six hours after the end, also after a late break',
    { shift: shift(15, 23), punches: punches(15, 22, 22.5) },
    29,
  ],
  [
    'six hours after the evening, which may be worked on it',
    { shift: shift(11, 15), punches: punches(11), others: [evening] },
    29,
  ],
  [
    'after the evening, also where that begins as the workspace would finish the first',
    { shift: shift(11, 15), punches: punches(11), others: [shift(16, 23)], limit: 60 },
    24,
  ],
  [
    'after the evening, also during a break in it',
    { shift: shift(11, 15), punches: punches(11, 19), others: [evening], limit: 60 },
    24,
  ],
  [
    'after the evening for which somebody has come back',
    { shift: shift(11, 15), punches: punches(11, 15, 16.9), others: [evening], limit: 720 },
    29,
  ],
  [
    'after a short shift of which they have worked a half',
    { shift: shift(11, 15), punches: punches(11, 15.5), others: [shift(15, 16)] },
    22,
  ],
  [
    'after its own end, whatever ended during it',
    { shift: shift(11, 19), punches: punches(11), others: [shift(12, 14)] },
    25,
  ],
  [
    'not by an evening for who has clocked out',
    { shift: shift(11, 15), punches: punches(11, 15), others: [evening] },
    21,
  ],
  [
    'not by a shift that begins too late',
    { shift: shift(11, 15), punches: punches(11), others: [shift(21.1, 28)] },
    21,
  ],
  [
    'not by a shift that was missed before',
    { shift: shift(17, 23), punches: punches(17), others: [shift(11, 15)] },
    29,
  ],
  ['never while work without a shift goes on', { shift: undefined, punches: punches(8) }, undefined],
  ['six hours into its break', { shift: undefined, punches: punches(8, 12) }, 18],
])('a clock is left behind %s', (_, clock, hour) => {
  // "Never" is tested at hour 99, more than three days after the shifts.
  const since = hour === undefined ? 99 : hour;
  // 0.02 hours are 1.2 minutes, which `at` rounds to a full minute before the limit. The two
  // checks together pin the limit down to the minute.
  expect(overtime.isForgotten(clock, at(since - 0.02))).toBe(false);
  expect(overtime.isForgotten(clock, at(since))).toBe(hour !== undefined);
});

// The first number is when the clock is stopped, the second the end that is guessed. For a shift
// until 15, stopping at 16 gives 16, because the person may have stayed. At 27 that is no longer
// likely, and the planned 15 is taken.
test.each<[string, Clock, number, number]>([
  ['now, while it lasts', { shift: shift(11, 15), punches: punches(11) }, 14, 14],
  ['now, while they may have stayed', { shift: shift(11, 15), punches: punches(11) }, 16, 16],
  ['at the planned end, once they are gone', { shift: shift(11, 15), punches: punches(11) }, 27, 15],
  [
    'at the planned end, also if they missed the evening',
    { shift: shift(11, 15), punches: punches(11), others: [evening] },
    35,
    15,
  ],
  [
    'at that of the evening, if they came for it',
    { shift: shift(11, 17.5), punches: punches(16.9), others: [evening] },
    35,
    23,
  ],
  [
    'at that of the next shift, if they came back for it',
    { shift: shift(7, 11), punches: punches(7, 10.6, 10.9), others: [shift(11, 15)] },
    35,
    15,
  ],
  ['now, while they may have come back', { shift: shift(11, 15), punches: punches(11, 15, 16) }, 21, 21],
  [
    'at the planned end, though they came back: nobody knows for how long',
    { shift: shift(11, 15), punches: punches(11, 15, 16), limit: 720 },
    27,
    15,
  ],
])('whose clock is stopped went %s', (_, clock, time, end) => {
  expect(new Date(overtime.guessedEnd(clock, at(time)))).toEqual(at(end));
});

// The limit is six hours before the start or after the end. Moved by 5, the shift begins at 12,
// and 7 + 6 = 13 is past that. Moved by 7 it begins at 14, too far away. Moved by -15 it ended at
// midnight, seven hours before.
test.each([
  [0, false],
  [1, false],
  [5, false],
  [7, true],
  [24, true],
  [-15, true],
])('work from 7 o’clock of a shift that was moved by %i hours is another’s: %s', (hours, isOther) => {
  expect(overtime.wasMoved(shift(7 + hours, 15 + hours), at(7))).toBe(isOther);
});
