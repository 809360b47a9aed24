import { useEffect, useEffectEvent } from 'react';
import type { PendingAttachment } from '#/features/messaging/composer/usePendingAttachments';

/** A message that was refused or got no answer. */
export type Unsent = { sendId: string; text: string; attachments: readonly PendingAttachment[] };

const waiting = new Map<string, Unsent[]>();
const composers = new Set<() => void>();

/**
 * Gives the function that hands a message back to the composer with this key: at once, or when the person returns to
 * a screen that they have left meanwhile.
 */
export function useUnsent(key: string, restore: (unsent: Unsent) => void): (unsent: Unsent) => void {
  const collect = useEffectEvent((own: string) => {
    const all = waiting.get(own) ?? [];
    waiting.delete(own);
    // Each goes before what is in the input.
    for (const unsent of all.reverse()) restore(unsent);
  });
  useEffect(() => {
    const composer = () => collect(key);
    composer();
    composers.add(composer);
    return () => void composers.delete(composer);
  }, [key]);

  return (unsent) => {
    waiting.set(key, [...(waiting.get(key) ?? []), unsent]);
    for (const composer of [...composers].reverse()) composer();
  };
}
