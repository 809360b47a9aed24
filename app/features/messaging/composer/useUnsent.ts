import { useEffect } from 'react';
import { useLatest } from '#/core/useLatest';
import type { PendingAttachment } from '#/features/messaging/composer/usePendingAttachments';

/** A message that was refused or got no answer. Without a `sendId` it was only begun when its screen was left. */
export type Unsent = { sendId?: string; text: string; attachments: readonly PendingAttachment[] };

const waiting = new Map<string, Unsent[]>();
const composers = new Set<() => void>();

const keep = (key: string, unsent: Unsent) => waiting.set(key, [...(waiting.get(key) ?? []), unsent]);

type Options = {
  /** Puts a message into the input. */
  restore: (unsent: Unsent) => void;
  /** What stands in the input when the screen is left. */
  getDraft: () => Unsent | undefined;
};

/**
 * Gives the function that hands a message back to the composer with this key: at once, or when the person returns to
 * a screen that they have left meanwhile.
 */
export function useUnsent(key: string, { restore, getDraft }: Options): (unsent: Unsent) => void {
  const collect = useLatest((own: string) => {
    const all = waiting.get(own) ?? [];
    waiting.delete(own);
    // Each goes before what is in the input.
    for (const unsent of all.reverse()) restore(unsent);
  });
  const draftNow = useLatest(getDraft);
  useEffect(() => {
    const composer = () => collect(key);
    composer();
    composers.add(composer);
    return () => {
      composers.delete(composer);
      const draft = draftNow();
      if (draft) keep(key, draft);
    };
  }, [key]);

  return (unsent) => {
    keep(key, unsent);
    for (const composer of [...composers].reverse()) composer();
  };
}
