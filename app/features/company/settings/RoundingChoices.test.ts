/*
 * Checks the example texts for each offered rounding type and increment, written out in full so
 * that a changed example or rounding rule shows up here.
 */
import { RoundingChoices } from '#/features/company/settings/RoundingChoices';

test('each choice explains itself with a time or a break that it changes', () => {
  const { increments, RoundStartTime, RoundBreak } = RoundingChoices;
  // Makes one line per type, with its examples in the order of the increments.
  const examplesOf = ({ types, buildRoundingExample }: typeof RoundBreak) =>
    types.map((type) =>
      [type, ...increments.map((each) => buildRoundingExample(type, each)?.join(' → '))].join(', '),
    );
  expect(examplesOf(RoundStartTime)).toEqual([
    'CLOSER, 3:07 → 3:05, 3:07 → 3:10, 3:07 → 3:00',
    'EARLIER, 3:09 → 3:05, 3:09 → 3:00, 3:14 → 3:00',
    'LATER, 3:06 → 3:10, 3:01 → 3:10, 3:01 → 3:15',
  ]);
  expect(examplesOf(RoundBreak)).toEqual([
    'CLOSER, 17m → 15m, 17m → 20m, 17m → 15m',
    'SHORTER, 19m → 15m, 19m → 10m, 29m → 15m',
    'LONGER, 16m → 20m, 11m → 20m, 16m → 30m',
  ]);
  // NONE is no offered type and 7 no offered increment; both must give undefined rather than
  // throw.
  expect([RoundBreak.buildRoundingExample('NONE', 5), RoundBreak.buildRoundingExample('LONGER', 7)]).toEqual([
    undefined,
    undefined,
  ]);
});
