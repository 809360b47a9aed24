/*
 * Tests the three turns of a confirmed shift's state, one second before and exactly on time:
 * 07:00, 08:05 and 16:00.
 */
import { stateByClock } from '#/rules/stateByClock';

test.each([
  ['06:59:59', 'CONFIRMED'],
  ['07:00:00', 'READY'],
  ['08:04:59', 'READY'],
  ['08:05:00', 'LATE'],
  ['15:59:59', 'LATE'],
  ['16:00:00', 'ABSENT'],
])('at %s a shift from 8 to 16 is %s', (time, state) => {
  const shift = { startTime: '2024-05-06T08:00:00.000Z', endTime: new Date('2024-05-06T16:00:00.000Z') };
  expect(stateByClock(shift, `2024-05-06T${time}.000Z`)).toBe(state);
});
