/*
 * Checks from when on somebody is awaited at an eight-hour shift, given leave by the hour or for
 * whole days, and then at a shift of two hours.
 */
import { awaitedFrom } from '#/rules/awaitedFrom';

const timezone = 'Europe/Berlin';
/**
 * Berlin is an hour ahead of UTC in December, so 08:00 here is 9 o'clock there.
 */
const at = (time: string) => `2026-12-15T${time}:00.000Z`;
// From 9 to 17 o'clock.
const shift = { startTime: at('08:00'), endTime: at('16:00'), timezone };
const hours = (from: string, to: string) => ({ from: at(from), to: at(to), allDay: false, timezone });
const day = (date: string, zone = timezone) => ({
  ...{ from: `2026-12-${date}T12:00:00.000Z`, to: `2026-12-${date}T12:00:00.000Z` },
  ...{ allDay: true, timezone: zone },
});

// Leave until 15:00 leaves one hour of the shift, which isn't worth coming for, so the answer is
// its end, 16:00. Leave until 14:00 leaves two, and they are awaited then.
test.each([
  ['no leave', [], '08:00'],
  ['the first hour', [hours('08:00', '09:00')], '09:00'],
  ['hours that began before', [hours('06:00', '09:00')], '09:00'],
  ['two in a row, in any order', [hours('09:00', '10:00'), hours('08:00', '09:00')], '10:00'],
  ['an hour later on', [hours('10:00', '11:00')], '08:00'],
  ['an hour before', [hours('07:00', '08:00')], '08:00'],
  ['all but the last hour', [hours('07:00', '15:00')], '16:00'],
  ['all but the last hour, in two parts', [hours('08:00', '12:00'), hours('12:00', '15:00')], '16:00'],
  ['all but the first hour', [hours('09:00', '17:00')], '16:00'],
  ['all but the last two hours', [hours('07:00', '14:00')], '14:00'],
  ['more than the shift', [hours('07:00', '19:00')], '16:00'],
  ['the whole day', [day('15')], '16:00'],
  ['the day before', [day('14')], '08:00'],
])('with %s', (_, leaves, time) => {
  expect(awaitedFrom(shift, leaves)).toEqual(new Date(at(time)));
});

// One hour is left here as well, but it is not less than half of the two.
test('half of a short shift is worth coming for', () => {
  const twoHours = { ...shift, endTime: at('10:00') };
  expect(awaitedFrom(twoHours, [hours('07:00', '09:00')])).toEqual(new Date(at('09:00')));
});
