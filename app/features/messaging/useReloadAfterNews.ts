import { useEffect, useRef } from 'react';
import { GraphqlClientSetup } from '#/graphql/GraphqlClientSetup';

/** Several notifications in a row are one piece of news. */
const delay = 1000;

/**
 * Shifts, requests, leave and timesheets have no events, only notifications: "Your leave was approved" must not stand
 * over "Awaiting Approval", nor beside a list that still waits for it.
 */
export function useReloadAfterNews(notificationCount: number | undefined): void {
  const told = useRef(notificationCount);
  useEffect(() => {
    told.current ??= notificationCount;
    if (told.current === notificationCount) return undefined;
    const timer = setTimeout(() => {
      told.current = notificationCount;
      GraphqlClientSetup.cache.lists?.reloadAfterNews();
    }, delay);
    return () => clearTimeout(timer);
  }, [notificationCount]);
}
