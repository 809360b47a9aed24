import type { PropsWithChildren } from 'react';
import { useFollowsContent } from '#/core/useFollowsContent';

/** What the first screen doesn't wait for. It asks by itself: whatever lies around it would draw twice. */
export function AfterContent({ children }: PropsWithChildren) {
  return useFollowsContent() && children;
}
