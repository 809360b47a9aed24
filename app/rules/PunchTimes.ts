type Moment = Date | string;
type Punch<Time extends Moment = Moment> = { atTime: Time; punchType: string };
type Punches = readonly Punch[];
type CardState = 'READY' | 'CLOCKED_IN' | 'CLOCKED_OUT' | 'FINISHED';

/** Unpaid breaks are only deducted from longer days. */
const longestWorkWithoutBreak = 4 * 3600;

const followers: Record<string, readonly string[]> = {
  CLOCK_IN: ['CLOCK_OUT'],
  CLOCK_OUT: ['CLOCK_IN', 'FINISH'],
  FINISH: [],
};

/** Whether each punch can come after the one before it. */
const isInOrder = (punches: Punches): boolean =>
  punches.every(({ punchType }, index) => {
    const previous = punches[index - 1];
    return previous ? followers[previous.punchType]?.includes(punchType) : punchType === 'CLOCK_IN';
  });

/** The latest punch says how things stand. */
function stateOf(punches: Punches): CardState {
  const last = punches.at(-1);
  if (!last) return 'READY';
  if (last.punchType === 'FINISH') return 'FINISHED';
  return last.punchType === 'CLOCK_OUT' ? 'CLOCKED_OUT' : 'CLOCKED_IN';
}

/** What a card's punches make of its shift. */
const shiftStates = { CLOCKED_IN: 'ON_SHIFT', CLOCKED_OUT: 'ON_BREAK', FINISHED: 'FINISHED' } as const;
const shiftStateOf = (state: string): (typeof shiftStates)[keyof typeof shiftStates] | undefined =>
  shiftStates[state as keyof typeof shiftStates];

/** A phone's clock may have been put back since the card's last punch: the next one still comes after it. */
function nextTime(last: Punch | undefined, atTime: Moment): Date {
  const time = new Date(atTime);
  const previous = last && new Date(last.atTime);
  return previous && time <= previous ? new Date(+previous + 1000) : time;
}

/** In milliseconds, how long a punch is on its way from a phone with a connection. */
const longestWay = 10_000;

/**
 * Whether somebody has just made a punch: then they must not be at work elsewhere. One that has waited on its phone is
 * work that was done. `difference` is how far the clocks may be apart, in milliseconds.
 */
const isFromNow = (atTime: Moment, now: Moment, difference = 0): boolean =>
  Math.abs(+new Date(now) - +new Date(atTime)) < longestWay + difference;

const secondsBetween = (from: Punch, to: Punch) =>
  Math.trunc((+new Date(to.atTime) - +new Date(from.atTime)) / 1000);

/** Each punch of one type with the punch of the other right after it. */
const pairs = <P extends Punch>(punches: readonly P[], from: string, to: string) =>
  punches.flatMap((first, index) => {
    const second = punches[index + 1];
    if (first.punchType !== from || second?.punchType !== to) return [];
    return [{ first, second, seconds: secondsBetween(first, second) }];
  });

/** Breaks that have ended. The time between the last clock-out and the finish is none. */
const breaksOf = <P extends Punch>(punches: readonly P[]) => pairs(punches, 'CLOCK_OUT', 'CLOCK_IN');

const sum = (numbers: readonly number[]) => numbers.reduce((total, number) => total + number, 0);
const toMinutes = (seconds: number) => Math.trunc(seconds / 60);

const completedBreakMinutes = (punches: Punches) =>
  sum(breaksOf(punches).map(({ seconds }) => toMinutes(seconds)));

/** Work ends with the last clock-out, however long the person takes to finish. */
function endOfWork<Time extends Moment>(punches: readonly Punch<Time>[]): Time | undefined {
  const last = punches.findLast(({ punchType }) => punchType !== 'FINISH');
  return last?.punchType === 'CLOCK_OUT' ? last.atTime : undefined;
}

/**
 * What the timesheet will say. `deductibleMinutes` is the shift's break where the workspace deducts it by itself:
 * it does so from a long day on which no break was clocked.
 */
function totalsOf(punches: Punches, deductibleMinutes = 0) {
  const workedSeconds = sum(pairs(punches, 'CLOCK_IN', 'CLOCK_OUT').map(({ seconds }) => seconds));
  const breaks = breaksOf(punches);
  const deducts = breaks.length === 0 && workedSeconds > longestWorkWithoutBreak;
  const autoDeductedMinutes = deducts ? Math.min(deductibleMinutes, toMinutes(workedSeconds)) : 0;
  return {
    workedSeconds,
    breakSeconds: sum(breaks.map(({ seconds }) => seconds)),
    autoDeductedMinutes,
    totalSeconds: workedSeconds - autoDeductedMinutes * 60,
  };
}

/** What a time card says after these punches. `deductibleMinutes` as in `totalsOf`. */
function cardOf<Time extends Moment>(punches: readonly Punch<Time>[], deductibleMinutes = 0) {
  const state = stateOf(punches);
  const isFinished = state === 'FINISHED';
  const { totalSeconds, autoDeductedMinutes } = totalsOf(punches, deductibleMinutes);
  // An open card counts the whole minutes of each stretch of work. At the finish their seconds are added up, too.
  const stretches = pairs(punches, 'CLOCK_IN', 'CLOCK_OUT').map(({ seconds }) => toMinutes(seconds));
  return {
    state,
    startTime: punches[0]?.atTime ?? null,
    endTime: (isFinished && endOfWork(punches)) || null,
    totalDuration: isFinished ? toMinutes(totalSeconds) : sum(stretches),
    autoDeductedUnpaidBreakDuration: isFinished ? autoDeductedMinutes : 0,
  };
}

/** What follows from a time card's punches, which are in the order of time. */
export const PunchTimes = {
  isInOrder,
  shiftStateOf,
  nextTime,
  isFromNow,
  secondsBetween,
  breaksOf,
  completedBreakMinutes,
  endOfWork,
  totalsOf,
  cardOf,
};
