type Moment = Date | string;

/** From how many minutes on somebody has forgotten to clock out, rather than stayed on. */
const longest = 6 * 60;

const minute = 60_000;

/**
 * Whether it is too late to clock out of a shift: six hours after its end, or after the last punch where that came
 * later. Whoever has clocked in since the end may stay longer: no plan tells when they go. Its workspace may finish a
 * shift sooner, `limit` minutes after the end.
 */
function isForgotten(
  { endTime }: { endTime: Moment },
  punches: readonly { atTime: Moment; punchType: string }[],
  now: Moment,
  limit = Number.POSITIVE_INFINITY,
): boolean {
  const end = +new Date(endTime);
  const last = punches.at(-1);
  const lastTime = +new Date(last?.atTime ?? endTime);
  const isBack = last?.punchType === 'CLOCK_IN' && lastTime >= end;
  const latest = isBack ? Number.POSITIVE_INFINITY : Math.max(end, lastTime) + longest * minute;
  return +new Date(now) >= Math.min(latest, end + limit * minute);
}

export const overtime = { isForgotten };
