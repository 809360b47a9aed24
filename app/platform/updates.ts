import { checkForUpdateAsync, fetchUpdateAsync, isEnabled } from 'expo-updates';

/** Newer code of the application, over the air. A running application never changes: the next start takes what came. */
export const updates = {
  async fetch() {
    if (!isEnabled) return;
    const { isAvailable } = await checkForUpdateAsync();
    if (isAvailable) await fetchUpdateAsync();
  },
};
