/*
 * Pins down the rules for the home's first card and its reminders with fixed times, so the results
 * don't depend on when the tests run. Lists of shifts are given to `upcomingShift` as of 15:00,
 * and then work without a shift is weighed against such a shift. The last two tables check when a
 * break reminder is due and what the sample notification says.
 */
import { HomeSections } from '#/features/home/list/HomeSections';
import { NotificationPrompts } from '#/features/home/overview/NotificationPrompts';
import { breakReminderTime } from '#/features/home/useBreakEndsReminderNotification';
import type { FullTimeCard, Shift } from '#/graphql/Fragments';

/** Counted from the midnight that begins a Wednesday. */
const at = (hours: number, minutes = 0, seconds = 0) => new Date(2026, 5, 10, hours, minutes, seconds);
/**
 * The machine's own zone, because `at` builds local times; with another zone a shift could fall on
 * a different calendar day than the one meant.
 */
const { timeZone: timezone } = Intl.DateTimeFormat().resolvedOptions();
/**
 * Hours outside the day roll over: -6 is 18:00 on Tuesday and 30 is 6:00 on Thursday. The start
 * doubles as the id, so two shifts in one case need different starts.
 */
const shift = (state: Shift['state'], start: number, end: number) =>
  ({ id: `${start}`, state, startTime: at(start), endTime: at(end), timezone }) as Shift;

// The number is the index of the expected shift. In the second case the break's shift ended at
// 14:00 and counts as two hours away, since an hour is added for a break that has outlasted its
// shift. The 16:00 shift is one hour away, so index 1 wins.
test.each<[string, Shift[], number | undefined]>([
  ['today’s, not last night’s that was never ended', [shift('ON_SHIFT', -6, -1), shift('READY', 15, 20)], 1],
  [
    'the one that is open by the clock, not the lunch’s break',
    [shift('ON_BREAK', 11, 14), shift('CONFIRMED', 16, 23)],
    1,
  ],
  ['the one that is worked, while it lasts', [shift('ON_SHIFT', 11, 16), shift('READY', 15.5, 23)], 0],
  ['the lunch’s, until the evening’s opens', [shift('ON_BREAK', 11, 14), shift('CONFIRMED', 17, 23)], 0],
  [
    'the one somebody has stayed on in, not the morning’s break',
    [shift('ON_BREAK', 7, 9), shift('ON_SHIFT', 12, 14)],
    1,
  ],
  [
    'today’s, not yesterday’s, which seems to run on without a connection',
    [shift('ON_SHIFT', -17, -13), shift('ON_SHIFT', 7, 11)],
    1,
  ],
  ['none, once today’s is finished', [shift('ON_SHIFT', -17, -13), shift('FINISHED', 7, 11)], undefined],
  [
    'today’s that still runs, long after its end, if nothing else is due',
    [shift('ON_SHIFT', 4, 8), shift('CONFIRMED', 30, 34)],
    0,
  ],
  [
    'the clock on which the evening is worked, while that seems to wait',
    [shift('ON_SHIFT', 7, 11), shift('READY', 13, 19)],
    0,
  ],
  ['the last of two that wait to be finished', [shift('ON_BREAK', 6, 8), shift('ON_BREAK', 9, 11)], 1],
  ['the last of two that seem to be worked', [shift('ON_SHIFT', 7, 11), shift('ON_SHIFT', 11, 14)], 1],
  ['the evening’s, not a lunch that was missed', [shift('LATE', 11, 16), shift('READY', 16, 23)], 1],
  [
    'the lunch’s, also during a late meal',
    [{ ...shift('ON_BREAK', 11, 15), endTime: at(15, 15) }, shift('READY', 15, 23)],
    0,
  ],
  ['the break’s, while there is more of its shift', [shift('ON_BREAK', 11, 16), shift('READY', 16, 23)], 0],
  [
    'the one somebody leaves late, not yet the next',
    [shift('ON_SHIFT', 11, 14.9), shift('READY', 16, 23)],
    0,
  ],
  ['the next, to whoever has forgotten the last', [shift('ON_SHIFT', 7, 14), shift('READY', 15.2, 23)], 1],
  ['the clock on which an unconfirmed one is worked', [shift('ON_SHIFT', 4, 8), shift('ASSIGNED', 8, 16)], 0],
  [
    'the clock on which the next is worked, whose own was finished by mistake',
    [shift('ON_SHIFT', 4, 8), shift('FINISHED', 8, 16)],
    0,
  ],
  ['the clock on which the next is worked as well', [shift('ON_SHIFT', 7, 11), shift('LATE', 11, 19)], 0],
  ['the one that has just begun, not the next', [shift('READY', 15, 16), shift('READY', 16, 23)], 0],
  [
    'the one that is worked, also with the hours of the next, which is over',
    [shift('ON_SHIFT', 4, 7), shift('ABSENT', 7, 14.9)],
    0,
  ],
  ['the evening’s, not the morning’s', [shift('CONFIRMED', 6, 9), shift('CONFIRMED', 18, 22)], 1],
  ['the morning’s, if it is alone today', [shift('CONFIRMED', 6, 9), shift('CONFIRMED', 30, 34)], 0],
  ['today’s unconfirmed one before tomorrow’s', [shift('ASSIGNED', 18, 22), shift('CONFIRMED', 30, 34)], 0],
  ['tomorrow’s after a finished one', [shift('FINISHED', 12, 18), shift('CONFIRMED', 30, 34)], 1],
  ['none', [shift('CONFIRMED', -12, -8), shift('ASSIGNED', 30, 34)], undefined],
])('the first card’s shift at 15:00: %s', (_, shifts, index) => {
  // `toBe` asks for the very same object, not a copy. With no time cards given, a started shift is
  // taken to have been clocked in at its start.
  expect(HomeSections.upcomingShift(shifts, [], at(15))).toBe(
    index === undefined ? undefined : shifts[index],
  );
});

// An open shift at 15:00, or one in `ON_SHIFT`, narrows the accepted states to `CLOCKED_IN`, so a
// `CLOCKED_OUT` card is passed over. A shift at 18:00 isn't open yet and leaves that card in
// place.
test.each<[string, FullTimeCard['state'], Shift | undefined, boolean]>([
  ['on a break gives way to an open shift', 'CLOCKED_OUT', shift('READY', 15, 23), false],
  ['on a break gives way to who has stayed on in a shift', 'CLOCKED_OUT', shift('ON_SHIFT', 10, 14), false],
  ['on a break comes before a later shift', 'CLOCKED_OUT', shift('CONFIRMED', 18, 23), true],
  ['still worked comes first', 'CLOCKED_IN', shift('READY', 15, 23), true],
  ['finished is over', 'FINISHED', undefined, false],
])('work without a shift, %s', (_, state, next, isFirst) => {
  const card = { state, shiftId: null, punches: [] as FullTimeCard['punches'] } as FullTimeCard;
  expect(HomeSections.currentTimeCard([card], next, at(15))).toBe(isFirst ? card : undefined);
});

// By 12:00 the breaks add up to 25 minutes. Out of 30, five are left, so the break ends at 12:05
// and the reminder is at 12:04. Out of 26 it would fall on 12:00, which is already now, so there
// is none.
test.each([
  [30, at(12, 4)],
  [27, at(12, 1)],
  [26, undefined],
  [0, undefined],
])('after breaks of 10 and 15 minutes out of %i the reminder is at %s', (breakDuration, time) => {
  // Odd positions are clock-outs, so the breaks run from 10:00 to 10:10 and from 11:45 until now.
  const punches = [at(8), at(10), at(10, 10), at(11, 45)].map((atTime, index) => ({
    atTime,
    punchType: index % 2 ? 'CLOCK_OUT' : 'CLOCK_IN',
  })) as FullTimeCard['punches'];
  expect(breakReminderTime({ punches }, { breakDuration }, at(12))).toEqual(time);
});

// The start is the next half hour strictly after now: 10:30 gives 11:00. The distance is in whole
// minutes, so 30 seconds before 11:00 gives 0.
test.each([
  [at(10, 10), '10:30 AM', 20],
  [at(10, 30), '11:00 AM', 30],
  [at(10, 59, 30), '11:00 AM', 0],
])('the sample notification at %s', (now, start, distance) => {
  expect(NotificationPrompts.sampleReminder(now, 'Cook')).toEqual({
    title: `Shift starting in ${distance} minutes ⏰`,
    body: `${start} | Cook`,
  });
});
