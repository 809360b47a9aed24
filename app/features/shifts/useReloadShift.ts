import { useApolloClient } from '@apollo/client/react';
import { ShiftLists } from '#/features/shifts/ShiftLists';
import { CachedList } from '#/graphql/cache/CachedList';

/**
 * For a refusal, which mostly means that somebody else has changed the shift meanwhile. Its page and the lists are
 * refetched, so that they stop offering what can't be done any longer.
 */
export function useReloadShift(shiftId: string): () => void {
  const client = useApolloClient();
  const reloadLists = ShiftLists.useReload();
  return () => {
    void CachedList.reload<{ id: string }>(client, 'shift', ({ id }) => id === shiftId);
    void reloadLists();
  };
}
