import { max, min } from 'date-fns';
import { useState } from 'react';
import { RootInput } from '#/ui/overlays/RootInput';

const longestPause = 5 * 60_000;

// The first such page loads this, after the tap that opens it.
let usedAt = Date.now();
let usedSince = usedAt;
RootInput.listeners.add(() => {
  const now = Date.now();
  if (now - usedAt >= longestPause) usedSince = now;
  usedAt = now;
});

/**
 * The time by which a page that people work on has its day. At midnight its rows would be exchanged under their hands, so
 * it stands still from when they came until nobody has touched the phone for some minutes.
 *
 *     const today = CurrentWorkspaceHooks.useWorkspaceToday(usePageTime());
 */
export function usePageTime() {
  const [openedAt] = useState(Date.now);
  // The phone's clock may have been set back.
  return (now: Date) => (+now - usedAt < longestPause ? min([now, max([usedSince, openedAt])]) : now);
}
