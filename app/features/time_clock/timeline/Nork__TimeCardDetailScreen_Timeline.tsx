/*
 * Shows a time card without a shift, so the card's own timezone applies.
 */
import { Timeline } from '#/features/time_clock/timeline/Timeline';
import type { FullTimeCard } from '#/graphql/fragments/time_cards.generated';

export function Nork__TimeCardDetailScreen_Timeline({ timeCard }: { timeCard: FullTimeCard }) {
  return <Timeline timeCard={timeCard} />;
}
