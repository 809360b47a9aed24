import type { FullTimeCard, TimeCard } from '#/graphql/fragments/time_cards.generated';

/** The time card as a shift in a list holds it. */
export function timeCardFromFullTimeCard(full: FullTimeCard): TimeCard {
  const { __typename, id, shiftId, state, totalDuration, hasWarning } = full;
  return { __typename, id, shiftId, state, totalDuration, hasWarning };
}
