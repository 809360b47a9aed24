import type { TimeCardPunch } from '#/graphql/fragments/time_cards.generated';
import { PunchTimes } from '#/rules/PunchTimes';

/** A clock-in with the punch that closed it, or one punch that nothing closed. */
export type PunchesPair = readonly [TimeCardPunch] | readonly [TimeCardPunch, TimeCardPunch];

type TimelineItem = { key: string } & (
  | { kind: 'PUNCHES'; punches: PunchesPair }
  | { kind: 'BREAK'; seconds: number }
);

/** The rows of a timeline, in the order of the list. */
function fold(punches: readonly TimeCardPunch[]): TimelineItem[] {
  const items: TimelineItem[] = [];
  for (const [index, punch] of punches.entries()) {
    const previous = punches[index - 1];
    const last = items.at(-1);
    const alone: TimelineItem = { key: `punches ${index}`, kind: 'PUNCHES', punches: [punch] };
    if (!previous) {
      items.push(alone);
    } else if (previous.punchType === 'CLOCK_IN') {
      if (last?.kind === 'PUNCHES' && last.punches[0] === previous) last.punches = [previous, punch];
    } else if (previous.punchType === 'CLOCK_OUT') {
      const seconds = PunchTimes.secondsBetween(previous, punch);
      // The moment that it takes to read the summary is no break.
      const shortest = punch.punchType === 'FINISH' ? 60 : 1;
      if (seconds >= shortest) items.push({ key: `break ${index}`, kind: 'BREAK', seconds });
      items.push(alone);
    }
  }
  return items;
}

export const TimelineItems = { fold };
