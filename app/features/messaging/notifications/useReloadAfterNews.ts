import { useApolloClient } from '@apollo/client/react';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { CachedList } from '#/graphql/cache/CachedList';

const lists = ['shifts', 'shiftRequests', 'leaveRequests', 'timesheets'];

/**
 * These lists have no events, and the other tabs must not contradict what was just read here. They are refetched only
 * while the notifications are in front, so that nobody loses their place in one.
 */
export function useReloadAfterNews(unreadCount: number, totalCount: number | undefined): void {
  const client = useApolloClient();
  const reloadedAt = useRef<number>(undefined);
  const hasUnread = unreadCount > 0;
  useFocusEffect(
    useCallback(() => {
      if (!hasUnread || reloadedAt.current === totalCount) return;
      reloadedAt.current = totalCount;
      for (const list of lists) void CachedList.reload(client, list, undefined, { keepsHidden: true });
    }, [client, hasUnread, totalCount]),
  );
}
