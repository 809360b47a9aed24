/** From how many minutes after the end of a shift on its assignee has forgotten to finish it, rather than stayed on. */
const longest = 6 * 60;

/** Whether it is too late to clock out of a shift. Its workspace may end it sooner, after `limit` minutes. */
const isForgotten = (shift: { endTime: Date | string }, now: Date | string, limit = longest): boolean =>
  +new Date(now) >= +new Date(shift.endTime) + Math.min(limit, longest) * 60_000;

export const overtime = { isForgotten };
