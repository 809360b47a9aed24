import { useApolloClient } from '@apollo/client/react';
import { useEffect, useRef } from 'react';
import { CachedList } from '#/graphql/cache/CachedList';

const pages = [
  'shift',
  'shiftOffer',
  'shiftSwap',
  'leaveRequest',
  'timesheet',
  'messageBoardPost',
  'messageBoardPosts',
  'comments',
];

/**
 * A notification may be about the very page that is open, and these records have no events: "Your leave was approved"
 * must not stand over "Awaiting Approval".
 */
export function usePagesAfterNews(notificationCount: number | undefined): void {
  const client = useApolloClient();
  const known = useRef(notificationCount);
  useEffect(() => {
    const isNews = known.current !== undefined && known.current !== notificationCount;
    known.current = notificationCount;
    if (!isNews) return;
    for (const page of pages) void CachedList.reload(client, page, undefined, { keepsHidden: true });
  }, [client, notificationCount]);
}
