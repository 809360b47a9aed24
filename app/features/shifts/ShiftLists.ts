import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { CachedList } from '#/graphql/cache/CachedList';

/** For a change of more shifts than the answer holds: a series, or copies. The others move by themselves. */
function useReload(): () => Promise<void> {
  const client = useApolloClient();
  return useCallback(() => CachedList.reload(client, 'shifts'), [client]);
}

export const ShiftLists = { useReload };
