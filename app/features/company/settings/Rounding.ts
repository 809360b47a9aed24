const increments = [5, 10, 15] as const;

/** Also the translation keys of the types. */
const words = {
  CLOSER: 'closer',
  EARLIER: 'earlier',
  LATER: 'later',
  SHORTER: 'shorter',
  LONGER: 'longer',
} as const;

export type RoundingType = keyof typeof words;
type Example = readonly [original: string, rounded: string];

/** The types that a kind of rounding offers, in their order, each with an example for every increment. */
function kind(examples: Partial<Record<RoundingType, readonly [Example, Example, Example]>>) {
  return {
    types: Object.keys(examples) as RoundingType[],
    buildRoundingExample: (type: string, increment: number): Example | undefined =>
      examples[type as RoundingType]?.[increments.indexOf(increment as 5)],
  };
}

// biome-ignore format: a table
const RoundStartTime = kind({
  CLOSER: [['3:07', '3:05'], ['3:07', '3:10'], ['3:07', '3:00']],
  EARLIER: [['3:09', '3:05'], ['3:09', '3:00'], ['3:14', '3:00']],
  LATER: [['3:06', '3:10'], ['3:01', '3:10'], ['3:01', '3:15']],
});

// biome-ignore format: a table
const RoundBreak = kind({
  CLOSER: [['17m', '15m'], ['17m', '20m'], ['17m', '15m']],
  SHORTER: [['19m', '15m'], ['19m', '10m'], ['29m', '15m']],
  LONGER: [['16m', '20m'], ['11m', '20m'], ['16m', '30m']],
});

/** The choices for rounding. Start and end times share theirs. Only the server ever rounds. */
export const Rounding = { increments, words, RoundStartTime, RoundBreak };
