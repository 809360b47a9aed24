/*
 * Checks how punches are folded into rows and how the warnings of a punch become texts. Punches
 * and rows are written as short strings, so each case reads as input and outcome.
 */
import { PunchesPairDetails } from '#/features/time_clock/timeline/PunchesPairDetails';
import { TimelineItems } from '#/features/time_clock/timeline/TimelineItems';
import type { TimeCardPunch } from '#/graphql/fragments/time_cards.generated';

const types = { i: 'CLOCK_IN', o: 'CLOCK_OUT', f: 'FINISH' };

/** "o60" is a clock-out at second 60. */
const toPunch = (id: string) =>
  ({ id, punchType: types[id[0] as 'i'], atTime: new Date(Number(id.slice(1)) * 1000) }) as TimeCardPunch;

// A gap of 10 seconds before a finish gives no break, one of 100 does, as the limit there is 60.
// In the last case i30 is dropped, because it follows a finish.
test.each([
  ['i0 o100 i130 o200 f300', 'i0-o100 30s i130-o200 100s f300'],
  ['i0 o100 f110', 'i0-o100 f110'],
  ['i0 f100', 'i0-f100'],
  ['i0 i10 o20 i50', 'i0-i10 30s i50'],
  ['o0 i60', 'o0 60s i60'],
  ['i0 o10 f20 i30', 'i0-o10 f20'],
])('the punches %s give the rows %s', (punches, rows) => {
  const items = TimelineItems.fold(punches.split(' ').map(toPunch));
  const texts = items.map((item) =>
    item.kind === 'BREAK' ? `${item.seconds}s` : item.punches.map(({ id }) => id).join('-'),
  );
  expect(texts.join(' ')).toBe(rows);
});

// The late warning is listed first on purpose: the early one still has to win.
test('a punch tells its distance, and one warning about its time', () => {
  const warnings = [
    { type: 'LATE_CLOCKED_IN', value: 5 },
    { type: 'OFFSITE', value: 1500 },
    { type: 'EARLY_CLOCKED_IN', value: 65 },
  ];
  expect(PunchesPairDetails.getPunchWarnings({ warnings } as TimeCardPunch, 'Emma')).toEqual({
    location: expect.stringContaining('Emma was 1.5km away'),
    time: expect.stringContaining('1 hour 5 minutes early'),
  });
});
