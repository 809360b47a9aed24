import { useEffect, useRef } from 'react';
import { appState } from '#/platform/appState';
import { localNotifications } from '#/platform/localNotifications';

/** Takes what the phone still shows of the application off its list, and the number off its icon. */
const clearNotifications = () => void localNotifications.clear().catch(() => {});

/** Once, when the caller first shows. */
function useClearNotificationsWhenAppMounted(clearOnMounted: boolean): void {
  const atStart = useRef(clearOnMounted);
  useEffect(() => {
    if (atStart.current) clearNotifications();
  }, []);
}

/** Each time the application comes back from the background. Not used yet. */
function useClearNotificationsOnForeground(): void {
  useEffect(() => {
    let last = appState.current();
    return appState.subscribe((state) => {
      if (last === 'background' && state === 'active') clearNotifications();
      last = state;
    });
  }, []);
}

export const NotificationClearing = {
  clearNotifications,
  useClearNotificationsWhenAppMounted,
  useClearNotificationsOnForeground,
};
