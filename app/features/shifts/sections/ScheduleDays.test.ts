/*
 * Checks how shifts, leave, availability and photos are sorted into days and weeks, mostly around
 * the week of 2 to 8 March 2025. Several times lie close to midnight or in a zone far from UTC, so
 * that a record's own day differs from its UTC day.
 */
import { CalendarDay } from '#/core/time/CalendarDay';
import { ScheduleDays } from '#/features/shifts/sections/ScheduleDays';
import { buildWeekHeaderText } from '#/features/shifts/sections/SectionHeader';
import type { Availability, LeaveRequest, SchedulePhoto, Shift } from '#/graphql/Fragments';

const day = CalendarDay.toDate;
/** Sunday 2 to Saturday 8 March. */
const week = ScheduleDays.weekWindow(day('2025-03-05'));
/**
 * Has just the fields that the sorting reads. The cast stands in for the rest.
 */
const shift = (id: string, start: string, timezone = 'UTC') =>
  ({ id, startTime: new Date(start), timezone }) as Shift;

// Tokyo is nine hours ahead: 15:00Z on the 3rd is midnight of the 4th there, and 16:00Z on the 4th
// is 01:00 on the 5th. An end at 00:00Z on the 4th is taken a millisecond earlier, which leaves
// the 3rd alone.
test.each([
  ['whole days', '2025-03-03T00:00Z', '2025-03-05T23:59Z', 'UTC', [3, 4, 5]],
  ['on its own clock', '2025-03-03T15:00Z', '2025-03-04T16:00Z', 'Asia/Tokyo', [4, 5]],
  ['until midnight', '2025-03-03T18:00Z', '2025-03-04T00:00Z', 'UTC', [3]],
  ['beyond the window', '2024-01-01T00:00Z', '2026-01-01T00:00Z', 'UTC', [2, 3, 4, 5, 6, 7, 8]],
  ['ending before it begins', '2025-03-06T10:00Z', '2025-03-01T10:00Z', 'UTC', [6]],
  ['outside', '2025-03-09T00:00Z', '2025-03-10T00:00Z', 'UTC', []],
])('the days of a period: %s', (_, from, to, timezone, expected) => {
  const days = ScheduleDays.daysIn({ from: new Date(from), to: new Date(to), timezone }, week);
  // The days are midnights on the device's clock, so `getDate`, which reads that clock, gives the
  // right number in whatever zone the tests run.
  expect(days.map((date) => date.getDate())).toEqual(expected);
});

test('a shift belongs to the week on its own clock', () => {
  // In Los Angeles, eight hours behind, these are 19:00 on Saturday the 1st and on Saturday the
  // 8th. In Tokyo the middle one is 05:00 on Sunday the 2nd.
  const shifts = [
    shift('Saturday before', '2025-03-02T03:00Z', 'America/Los_Angeles'),
    shift('Sunday', '2025-03-01T20:00Z', 'Asia/Tokyo'),
    shift('Saturday', '2025-03-09T03:00Z', 'America/Los_Angeles'),
  ];
  expect(ScheduleDays.shiftsIn(shifts, week).map(({ id }) => id)).toEqual(['Sunday', 'Saturday']);
});

describe('sections', () => {
  const leave = { id: 'leave' } as LeaveRequest;
  const lists = {
    shifts: [shift('early', '2025-03-02T08:00Z'), shift('late', '2025-03-02T18:00Z')],
    onLeaveDates: ['2025-03-31', '2025-03-02'].map((date) => ({ leave, date: day(date) })),
    availabilityDates: [{ availability: { id: 'away' } as Availability, date: day('2025-03-04') }],
    schedulePhotos: [{ id: 'photo', from: new Date('2025-03-06T12:00Z'), timezone: 'UTC' } as SchedulePhoto],
  };
  /** A star marks the rows that show their date. */
  const outline = (hasMoreShifts: boolean) =>
    ScheduleDays.sections(lists, hasMoreShifts).map((section) => [
      buildWeekHeaderText(section.week),
      ...section.data.map(({ id, firstItemOfDay }) => id.split('/')[0] + (firstItemOfDay ? '*' : '')),
    ]);

  test('begin with the photos, and each day with its shifts', () => {
    // The photo is of Thursday the 6th but is filed under its week's Sunday, and photos take no
    // star. On the 2nd the star goes to "early", so "leave" has one only on the 31st, where it
    // stands alone.
    expect(outline(false)).toEqual([
      ['Mar 2nd - 8th', 'photo', 'early*', 'late', 'leave', 'away*'],
      ['Mar 30th - Apr 5th', 'leave*'],
    ]);
  });

  test('hold a photo of earlier weeks in the first one that is shown', () => {
    const from = new Date('2025-02-20T12:00Z');
    const photo = { id: 'photo', from, timezone: 'UTC' } as SchedulePhoto;
    // 20 February is before `firstDay`, so the photo moves to the week of 4 March, whose key is
    // its Sunday, the 2nd.
    const [first] = ScheduleDays.sections({ ...lists, schedulePhotos: [photo], firstDay: '2025-03-04' });
    expect(first).toMatchObject({ key: '2025-03-02', data: { 0: { id: 'photo' } } });
  });

  test('leave out the days whose shifts are still to come', () => {
    // The last shift is on the 2nd, so the availability of the 4th and the leave of the 31st are
    // held back.
    expect(outline(true)).toEqual([['Mar 2nd - 8th', 'photo', 'early*', 'late', 'leave']]);
  });
});
