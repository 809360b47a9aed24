import { Duration } from '#/core/time/Duration';
import type { TimeCardPunch } from '#/graphql/fragments/time_cards.generated';

type Punch = Pick<TimeCardPunch, 'atTime' | 'punchType'>;
type Punches = readonly Punch[];

/** Unpaid breaks are only deducted from longer days. */
const longestWorkWithoutBreak = 4 * 3600;

const secondsBetween = (from: Punch, to: Punch) => Math.trunc((+to.atTime - +from.atTime) / 1000);

/** The seconds from each punch of one type to a punch of the other right after it. */
const spans = (punches: Punches, from: Punch['punchType'], to: Punch['punchType']) =>
  punches.flatMap((punch, index) => {
    const next = punches[index + 1];
    return punch.punchType === from && next?.punchType === to ? [secondsBetween(punch, next)] : [];
  });

const sum = (numbers: readonly number[]) => numbers.reduce((total, number) => total + number, 0);

/** Breaks that have ended. The time between the last clock-out and the finish is none. */
const breaksOf = (punches: Punches) => spans(punches, 'CLOCK_OUT', 'CLOCK_IN');

const completedBreakMinutes = (punches: Punches) =>
  sum(breaksOf(punches).map((seconds) => Math.trunc(seconds / 60)));

/** Work ends with the last clock-out, however long the person takes to finish. */
function endOfWork(punches: Punches): Date | undefined {
  const last = punches.findLast(({ punchType }) => punchType !== 'FINISH');
  return last?.punchType === 'CLOCK_OUT' ? last.atTime : undefined;
}

/**
 * What the timesheet will say. `deductibleMinutes` is the shift's break where the workspace deducts it by itself:
 * it does so from a long day on which no break was clocked.
 */
function totalsOf(punches: Punches, deductibleMinutes = 0) {
  const workedSeconds = sum(spans(punches, 'CLOCK_IN', 'CLOCK_OUT'));
  const breaks = breaksOf(punches);
  const deducts = breaks.length === 0 && workedSeconds > longestWorkWithoutBreak;
  const autoDeductedMinutes = deducts ? Math.min(deductibleMinutes, Math.trunc(workedSeconds / 60)) : 0;
  return {
    workedSeconds,
    breakSeconds: sum(breaks),
    autoDeductedMinutes,
    totalSeconds: workedSeconds - autoDeductedMinutes * 60,
  };
}

/** "1h 2m 5s", and nothing for no time at all. */
const toShortString = (seconds: number) => Duration.durationToShortString(0, 0, 0, seconds, 'hms');

/** What follows from a time card's punches, which are in the order of time. */
export const PunchTimes = { secondsBetween, completedBreakMinutes, endOfWork, totalsOf, toShortString };
