import { useSyncExternalStore } from 'react';
import { connection } from '#/platform/connection';

/** True as well while the device can't tell yet. */
export function useIsOnline(): boolean {
  return useSyncExternalStore(connection.subscribe, connection.isOnline);
}
