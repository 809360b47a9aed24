/*
 * Checks which differences between two versions of a night shift are listed and how they read.
 */
import { timesheetChanges } from '#/features/timesheets/timesheetChanges';

// From 22:00 to 06:00 in Tokyo.
const night = {
  from: new Date('2026-01-05T13:00:00Z'),
  to: new Date('2026-01-05T21:00:00Z'),
  timezone: 'Asia/Tokyo',
  totalDuration: 450,
  unpaidBreaks: [{ id: 'a', duration: 30 }],
};

// Each change is laid over the night. Equal moments in different Date objects, or 23 seconds more,
// give undefined and not an empty list. Swapping break a for b gives two numbered entries, with
// "_" on the side where the break is missing.
test.each([
  ['nothing', { from: new Date(night.from) }, undefined],
  ['seconds, as rounding makes it', { from: new Date(+night.from + 23_000) }, undefined],
  [
    'the end, on its own day and clock',
    { to: new Date('2026-01-05T22:00:00Z'), totalDuration: 510 },
    ['To: Tue, Jan 06\n06:00\u00a0AM > Tue, Jan 06\n07:00\u00a0AM', 'Total duration: 7h 30m > 8h 30m'],
  ],
  ['the only break', { unpaidBreaks: [{ id: 'a', duration: 45 }] }, ['Break duration: 0h 30m > 0h 45m']],
  [
    'one break for another',
    { unpaidBreaks: [{ id: 'b', duration: 30 }] },
    ['Break duration 1: 0h 30m > _', 'Break duration 2: _ > 0h 30m'],
  ],
])('a change of %s', (_, change, expected) => {
  // The optional call keeps undefined as it is, so it can be compared with the cases that expect
  // no changes.
  const entries = timesheetChanges(night, { ...night, ...change });
  expect(entries?.map(({ field, before, after }) => `${field}: ${before} > ${after}`)).toEqual(expected);
});
