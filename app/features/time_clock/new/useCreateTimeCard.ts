import { CreateTimeCardNorkMutation } from '#/features/time_clock/new/CreateTimeCardMutation';
import { openTimeCardsVariables, TimeCardsQuery } from '#/features/time_clock/TimeCardsOperations';
import { CachedList } from '#/graphql/cache/CachedList';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';

/** The new card stands first among the open ones of the home. */
export function useCreateTimeCard() {
  const { id } = CurrentUserHooks.useCurrentUser();
  return CreateTimeCardNorkMutation.use({
    // Who has just clocked out would otherwise be refused, as still at work.
    context: { norkContext: { waitsForPunches: true } },
    update(cache, { createTimeCard }) {
      const timeCard = createTimeCard?.result;
      if (timeCard) CachedList.of(cache, TimeCardsQuery, openTimeCardsVariables(id)).add(timeCard);
    },
  });
}
