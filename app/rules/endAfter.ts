const minutesPerDay = 1440;

/** An end that is not after the start is one of the next day. Both are minutes after the midnight of the start. */
export const endAfter = (start: number, end: number): number => (end > start ? end : end + minutesPerDay);
