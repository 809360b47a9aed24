type Leave = { allDay: boolean; from: Date | string; to: Date | string };

/** How many minutes one day of a leave can count: those of a few hours' leave are no more than it lasts. */
export function longestLeaveDay({ allDay, from, to }: Leave): number {
  const minutes = Math.trunc((+new Date(to) - +new Date(from)) / 60_000);
  return allDay ? 24 * 60 : Math.max(minutes, 0);
}
