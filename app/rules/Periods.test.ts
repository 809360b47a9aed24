/*
 * Checks which periods touch a range and which start in it. The cases show that textual day bounds
 * are read on the period's own clock, with UTC where the zone is absent or unknown, and that other
 * bounds are exact moments.
 */
import { Periods } from '#/rules/Periods';

// From 8 in the morning of 6 May to 4 in the afternoon, in Tokyo.
const day = { start: '2024-05-05T23:00:00.000Z', end: '2024-05-06T07:00:00.000Z', timezone: 'Asia/Tokyo' };
// From 22:00 of 31 October to 06:00, in New York.
const night = {
  start: '2024-11-01T02:00:00.000Z',
  end: '2024-11-01T10:00:00.000Z',
  timezone: 'America/New_York',
};
const from = (text: string) => `${text}T00:00:00.000Z`;
const to = (text: string) => `${text}T23:59:59.999Z`;

// The columns after the title are the record, the lower and upper bound, and the expected
// `touches` and `startsIn`; an absent bound leaves that side open. The end is exclusive: a range
// from 07:00 UTC misses the day shift, one from a millisecond earlier touches it. The night starts
// at 02:00 UTC on 1 November yet belongs to October, as New York still has 22:00.
test.each([
  ['its day on its own clock', day, from('2024-05-06'), to('2024-05-06'), true, true],
  ['the day that it is in UTC', day, undefined, to('2024-05-05'), false, false],
  ['the same days by name', day, '2024-05-06', '2024-05-06', true, true],
  [
    'an unknown zone, which is UTC',
    { ...day, timezone: 'Nowhere/Land' },
    from('2024-05-07'),
    null,
    false,
    false,
  ],
  ['no zone at all', { ...day, timezone: null }, from('2024-05-05'), to('2024-05-05'), true, true],
  ['a night in the month of its start', night, from('2024-10-01'), to('2024-10-31'), true, true],
  ['a night in the month of its end', night, from('2024-11-01'), to('2024-11-30'), true, false],
  ['a moment within', day, '2024-05-06T06:59:59.999Z', undefined, true, false],
  ['the moment of its end', day, day.end, undefined, false, false],
  ['a period that ends as it starts', day, undefined, day.start, false, false],
  ['midnight in UTC as a moment, not as a day', day, new Date(from('2024-05-06')), undefined, true, false],
  ['what has no length', { ...day, end: day.start }, day.start, undefined, true, true],
])('%s', (_, record, lower, upper, touches, startsIn) => {
  expect([Periods.touches(record, lower, upper), Periods.startsIn(record, lower, upper)]).toEqual([
    touches,
    startsIn,
  ]);
  // Records may hold `Date` objects instead of texts, with the same answer.
  const dates = { ...record, start: new Date(record.start), end: new Date(record.end) };
  expect(Periods.touches(dates, lower, upper)).toBe(touches);
});
