/*
 * Checks how a punch merges into a time card: each case adds one punch to a card and compares the
 * whole result. The sample cards build on one another, from ready to finished, so one case's
 * result can be the next one's start.
 */
import type { FullTimeCard, TimeCardPunch } from '#/graphql/fragments/time_cards.generated';
import { PunchRecords } from '#/graphql/offline/PunchRecords';

type PunchType = 'CLOCK_IN' | 'CLOCK_OUT' | 'FINISH';

/**
 * Months count from zero, so 4 is May: `at(95)` is 09:35 UTC.
 */
const at = (minutes: number) => new Date(Date.UTC(2024, 4, 6, 8) + minutes * 60_000);
/**
 * The default id follows from type and minute, so punches built separately still compare as equal.
 */
const punch = (punchType: PunchType, minutes: number, id = `${punchType}${minutes}`) =>
  ({ id, punchType, atTime: at(minutes) }) as TimeCardPunch;

const ready = {
  state: 'READY',
  startTime: null,
  endTime: null,
  totalDuration: 0,
  autoDeductedUnpaidBreakDuration: 0,
  punches: [] as TimeCardPunch[],
};
const working = { ...ready, state: 'CLOCKED_IN', startTime: at(0), punches: [punch('CLOCK_IN', 0)] };
const onBreak = {
  ...working,
  state: 'CLOCKED_OUT',
  totalDuration: 95,
  punches: [punch('CLOCK_IN', 0), punch('CLOCK_OUT', 95)],
};
/**
 * The card ends at the clock-out, minute 95; the five minutes until the finish add no work.
 */
const finished = {
  ...onBreak,
  state: 'FINISHED',
  endTime: at(95),
  punches: [...onBreak.punches, punch('FINISH', 100)],
};

test.each([
  ['the first clock-in starts the card', ready, punch('CLOCK_IN', 0), working],
  ['a clock-out adds what was worked', working, punch('CLOCK_OUT', 95), onBreak],
  ['a finish adds nothing', onBreak, punch('FINISH', 100), finished],
  [
    'the server’s own punch takes the place of the one shown meanwhile, and nothing is counted twice',
    onBreak,
    punch('CLOCK_OUT', 95, 'fromServer'),
    { ...onBreak, punches: [punch('CLOCK_IN', 0), punch('CLOCK_OUT', 95, 'fromServer')] },
  ],
  ['a late answer for an old punch does not turn the card back', finished, punch('CLOCK_IN', 0), finished],
  [
    'an older punch that was missing goes to its place',
    { ...finished, punches: finished.punches.slice(1) },
    punch('CLOCK_IN', 0),
    finished,
  ],
])('%s', (_, before, added, after) => {
  // No deductible minutes are passed, so the default of 0 applies.
  expect(PunchRecords.withPunch(before as FullTimeCard, added)).toEqual(after);
});
