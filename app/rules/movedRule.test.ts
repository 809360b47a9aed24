/*
 * Checks how the rule of a repeating series follows its start to another day, by weekday or by day
 * of the month.
 */
import { movedRule } from '#/rules/movedRule';

// From Tuesday to Friday is three days, so TU,SU becomes FR,WE, while 14 days change nothing. From
// the 31st to the 1st is -30, which turns 31 into 1.
test.each([
  ['FREQ=DAILY;INTERVAL=2', '2026-06-09', '2026-06-10', 'FREQ=DAILY;INTERVAL=2'],
  ['FREQ=WEEKLY;INTERVAL=1;BYDAY=TU', '2026-06-09', '2026-06-08', 'FREQ=WEEKLY;INTERVAL=1;BYDAY=MO'],
  ['FREQ=WEEKLY;BYDAY=TU,SU;COUNT=9', '2026-06-09', '2026-06-12', 'FREQ=WEEKLY;BYDAY=FR,WE;COUNT=9'],
  ['FREQ=WEEKLY;BYDAY=TU', '2026-06-09', '2026-06-23', 'FREQ=WEEKLY;BYDAY=TU'],
  // Friday and Sunday of one week become its Saturday and the next week's Monday.
  [
    'FREQ=WEEKLY;INTERVAL=2;BYDAY=FR,SU',
    '2026-06-12',
    '2026-06-13',
    'FREQ=WEEKLY;INTERVAL=2;BYDAY=SA,MO;WKST=TU',
  ],
  ['FREQ=MONTHLY;BYMONTHDAY=9', '2026-06-09', '2026-06-10', 'FREQ=MONTHLY;BYMONTHDAY=10'],
  [
    'FREQ=MONTHLY;BYMONTHDAY=31;UNTIL=20270101T045959Z',
    '2026-07-31',
    '2026-08-01',
    'FREQ=MONTHLY;BYMONTHDAY=1;UNTIL=20270101T045959Z',
  ],
])('%s, moved from %s to %s', (rule, from, to, moved) => {
  expect(movedRule(rule, from, to)).toBe(moved);
});
