import { Rounding, type RoundingType } from '#/rules/Rounding';

type Increment = (typeof Rounding.increments)[number];

/** The types that are offered, which are also the keys of their texts. */
const words = {
  CLOSER: 'closer',
  EARLIER: 'earlier',
  LATER: 'later',
  SHORTER: 'shorter',
  LONGER: 'longer',
} as const;

export type RoundingChoice = keyof typeof words;

/** The minutes to which each increment is shown at work: 7 minutes past, a break of 17 minutes. */
type Examples = Partial<Record<RoundingChoice, Record<Increment, number>>>;

/** The types that a kind of rounding offers, in their order, each with an example for every increment. */
const kind = (examples: Examples, show: (minutes: number) => string) => ({
  types: Object.keys(examples) as RoundingChoice[],
  buildRoundingExample(type: string, increment: number): [original: string, rounded: string] | undefined {
    const minutes = examples[type as RoundingChoice]?.[increment as Increment];
    if (minutes === undefined) return undefined;
    return [show(minutes), show(Rounding.roundMinutes(minutes, type as RoundingType, increment))];
  },
});

const RoundStartTime = kind(
  {
    CLOSER: { 5: 7, 10: 7, 15: 7 },
    EARLIER: { 5: 9, 10: 9, 15: 14 },
    LATER: { 5: 6, 10: 1, 15: 1 },
  },
  (minutes) => `3:${String(minutes).padStart(2, '0')}`,
);

const RoundBreak = kind(
  {
    CLOSER: { 5: 17, 10: 17, 15: 17 },
    SHORTER: { 5: 19, 10: 19, 15: 29 },
    LONGER: { 5: 16, 10: 11, 15: 16 },
  },
  (minutes) => `${minutes}m`,
);

/** What can be chosen about rounding. Start and end times share their choices. */
export const RoundingChoices = { increments: Rounding.increments, words, RoundStartTime, RoundBreak };
