import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { CachedList } from '#/graphql/cache/CachedList';
import type { ShiftFilter } from '#/graphql/schema.generated';

type Arguments = { filter?: ShiftFilter };

/**
 * For a change of more shifts than the answer holds: a series, or copies. The others move by themselves. What shows only
 * other schedules stays, also for use offline.
 */
function useReload(): (scheduleId: string | undefined) => Promise<void> {
  const client = useApolloClient();
  return useCallback(
    (scheduleId) =>
      CachedList.reload<Arguments>(
        client,
        'shifts',
        ({ filter }) => !scheduleId || (filter?.scheduleIds?.includes(scheduleId) ?? true),
      ),
    [client],
  );
}

export const ShiftLists = { useReload };
