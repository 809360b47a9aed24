/*
 * Holds the counters of the home against the lists behind them, at instants where time zones
 * disagree about the date. Each test opens a café at a fixed time, writes shifts or timesheets,
 * then asks for the snapshot and for the list's `totalCount`. Both must equal a number worked out
 * by hand, so the two can't pass by agreeing on a wrong one.
 */
import { CalendarDay } from '#/core/time/CalendarDay';
import type { ShiftState } from '#server/records';
import { openCafe } from '#server/testing/cafe';

/** The café's day is that of Berlin; a branch may write another one. */
const cases: [
  what: string,
  now: string,
  branch: string,
  start: string,
  state: ShiftState,
  counted: number,
][] = [
  [
    'the evening before in Denver',
    '2026-06-10T04:00:00.000Z',
    'America/Denver',
    '2026-06-10T00:00:00.000Z',
    'ON_SHIFT',
    1,
  ],
  [
    'the next morning in Auckland',
    '2026-06-10T20:00:00.000Z',
    'Pacific/Auckland',
    '2026-06-10T19:00:00.000Z',
    'ON_SHIFT',
    1,
  ],
  [
    'late since the evening before',
    '2026-06-10T04:00:00.000Z',
    'America/Denver',
    '2026-06-10T03:30:00.000Z',
    'LATE',
    1,
  ],
  [
    'over since the evening before',
    '2026-06-10T04:00:00.000Z',
    'America/Denver',
    '2026-06-10T00:00:00.000Z',
    'FINISHED',
    0,
  ],
];

test.each(cases)(
  'the home counts what its list shows: %s',
  async (_, now, timezone, startTime, state, counted) => {
    const { ask, change, db } = openCafe(now);
    const endTime = new Date(Date.parse(startTime) + 4 * 3_600_000).toISOString();
    const shift = {
      startTime,
      endTime,
      timezone,
      breakDuration: 0,
      scheduleId: 'kitchen',
      assigneeId: 'erna',
    };
    const { id } = await change('olga', 'createShift', shift);
    // The state is written straight to the table, so no punches are needed to reach it.
    db.Shift.update(id, { state });

    // At 04:00 UTC it is 06:00 on 10 June in Berlin but 22:00 on 9 June in Denver, so that shift's
    // own date is the day before the one asked for.
    const today = CalendarDay.inZone(new Date(now), 'Europe/Berlin');
    const filter = {
      userIds: ['erna'],
      fromTime: CalendarDay.toWire(today).toISOString(),
      toTime: CalendarDay.toWireEnd(today).toISOString(),
    };
    const list = 'query Q($filter: ShiftFilter) { shifts(filter: $filter) { totalCount } }';
    const { currentlyClockedIn, currentlyLate } = await ask(
      'olga',
      '{ todaySnapshot { currentlyClockedIn currentlyLate } }',
    );
    // The one shift has one state, so the sum is the same whichever of the two counters takes it.
    expect([currentlyClockedIn + currentlyLate, (await ask('olga', list, { filter })).totalCount]).toEqual([
      counted,
      counted,
    ]);
  },
);

test('pending timesheets end with the company’s month, as their list does', async () => {
  const { ask, change } = openCafe('2026-07-31T21:30:00.000Z');
  const hand = (from: string, timezone: string) =>
    change('emil', 'submitTimesheet', {
      employeeId: 'emil',
      from: `${from}:00.000Z`,
      to: '2026-08-01T06:00:00.000Z',
      timezone,
    });
  // 21:00 UTC is 23:00 on 31 July in Berlin and counts; 22:00 is midnight there, already August,
  // and doesn't; 05:00 on 1 August is still 23:00 on 31 July in Denver and counts. That makes two.
  await hand('2026-07-31T21:00', 'Europe/Berlin');
  await hand('2026-07-31T22:00', 'Europe/Berlin');
  await hand('2026-08-01T05:00', 'America/Denver');
  const list = `{ timesheets(filter: { toTime: "2026-07-31T23:59:59.999Z", timesheetStates: [SUBMITTED] }) { totalCount } }`;
  const { pendingTimesheets } = await ask('olga', '{ thisWeekSnapshot { pendingTimesheets } }');
  expect([pendingTimesheets, (await ask('olga', list)).totalCount]).toEqual([2, 2]);
});
