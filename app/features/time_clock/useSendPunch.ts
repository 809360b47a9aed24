import { useEffect, useRef, useState } from 'react';
import { useLatest } from '#/core/useLatest';
import { useTapGuard } from '#/core/useTapGuard';
import type { MutationError } from '#/graphql/fragments/common.generated';
import { TimeCardSyncHooks } from '#/graphql/offline/TimeCardSyncHooks';
import type { TimeCardPunchInput } from '#/graphql/schema.generated';
import { useIsOnline } from '#/ui/status/useIsOnline';

const offlineDelay = 1000;
/** How long a phone that has a connection waits for the server before it offers to go on. */
const patience = 5000;

type Call = {
  punch: TimeCardPunchInput;
  photoKey?: string;
  showErrors?: boolean;
  /** These two tell the server's answer, also when the screen has long been closed. */
  onCompleted?: (isAwaited: boolean) => void;
  onError?: (errors: MutationError[]) => void;
};

/**
 * Sends a screen's punch and calls `close` when nobody has to wait for it any more: the server has it, or it is safe
 * on a phone without a connection. `send` answers false for a punch that was not made.
 */
export function useSendPunch(close: () => void) {
  const [syncPunches] = TimeCardSyncHooks.useSyncTimeCardPunches();
  const [stage, setStage] = useState<'idle' | 'sending' | 'kept' | 'overdue' | 'done'>('idle');
  const isOnline = useIsOnline();
  const finish = useLatest(close);
  const guard = useTapGuard();
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  const isKept = stage === 'kept' || stage === 'overdue';
  useEffect(() => {
    if (!isKept) return undefined;
    const timer = isOnline
      ? setTimeout(() => setStage('overdue'), patience)
      : setTimeout(() => setStage('done'), offlineDelay);
    return () => clearTimeout(timer);
  }, [isKept, isOnline]);
  useEffect(() => {
    if (stage === 'done') finish();
  }, [stage]);

  async function send({ punch, onCompleted, onError, ...call }: Call): Promise<boolean> {
    if (!guard.take()) return true;
    setStage('sending');
    let isMade = true;
    await syncPunches({
      ...call,
      variables: { input: { punches: [punch] } },
      onKept: () => setStage((before) => (before === 'sending' ? 'kept' : before)),
      onCompleted: () => onCompleted?.(isOpen.current),
      onError(errors) {
        isMade = false;
        onError?.(errors);
      },
      onFailure() {
        isMade = false;
      },
    });
    if (!isMade) guard.release();
    setStage(isMade ? 'done' : 'idle');
    return isMade;
  }

  return {
    send,
    sending: stage !== 'idle',
    isDone: stage === 'done',
    /** The server is silent, and the person should be offered `goOn`. */
    isOverdue: stage === 'overdue',
    /** Stops waiting, once the punch is safe. */
    goOn: () => setStage((before) => (before === 'kept' || before === 'overdue' ? 'done' : before)),
  };
}
