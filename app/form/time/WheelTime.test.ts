/*
 * Checks how a turned wheel changes a date, above all in nights when a clock is put forward or
 * back. Wheel values are clock readings counted as if in UTC, which is why the tests build them
 * with a Z or `Date.UTC`.
 */
import { ZonedTime } from '#/core/time/ZonedTime';
import { WheelTime } from '#/form/time/WheelTime';

const zone = 'Europe/Berlin';

/** The device's own clock changes in other nights than the record's. */
test.each([
  [
    'the second of two equal hours keeps its minutes',
    '2026-10-25T01:30Z',
    '2026-10-25 02:35',
    '2026-10-25T01:35Z',
  ],
  ['the first does, too', '2026-10-25T00:30Z', '2026-10-25 02:35', '2026-10-25T00:35Z'],
  ['an hour earlier', '2026-10-25T01:30Z', '2026-10-25 01:30', '2026-10-24T23:30Z'],
  ['a left out hour is passed by upwards', '2026-03-29T00:30Z', '2026-03-29 02:30', '2026-03-29T01:30Z'],
  ['and downwards', '2026-03-29T01:30Z', '2026-03-29 02:30', '2026-03-29T00:30Z'],
  ['an hour that only the device leaves out', '2026-03-08T00:30Z', '2026-03-08 02:30', '2026-03-08T01:30Z'],
])('%s', (_, date, wheel, expected) => {
  // In Berlin 00:30Z and 01:30Z both read 02:30 on 25 October, so only the earlier date can tell
  // which of the two hours is meant.
  const before = ZonedTime.utcToZonedTime(new Date(date), zone);
  const after = WheelTime.picked(before, Date.parse(`${wheel.replace(' ', 'T')}Z`), 'datetime');
  expect([new Date(+after), after]).toEqual([
    new Date(expected),
    expect.objectContaining({ timeZone: zone }),
  ]);
});

test('a plain date goes by the clock of the device, and what the wheel does not show stays', () => {
  const date = new Date(2026, 10, 1, 8, 7, 31);
  const wheel = Date.UTC(2026, 4, 8, 2, 30);
  // Each mode takes its own part from the wheel: "date" keeps 08:07, "time" keeps 1 November.
  const shown = (['date', 'time', 'datetime'] as const).map((mode) =>
    new Date(WheelTime.clockOf(WheelTime.picked(date, wheel, mode))).toISOString().slice(0, 16),
  );
  expect(shown).toEqual(['2026-05-08T08:07', '2026-11-01T02:30', '2026-05-08T02:30']);
});
