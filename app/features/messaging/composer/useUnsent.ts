import { useEffect } from 'react';
import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import type { UnsentMessage } from '#/core/store/SessionSlice';
import { useLatest } from '#/core/useLatest';
import { CurrentSession } from '#/graphql/CurrentSession';
import { SentOnceLink } from '#/graphql/links/SentOnceLink';
import { connection } from '#/platform/connection';

/** The `sendId`s of the messages whose answers may still come. */
const underway = new Set<string | undefined>();
const isUnderway = ({ sendId }: UnsentMessage) => underway.has(sendId);

const read = (key: string) => AppStoreSetup.getAppState().session.unsentMessages?.[key] ?? [];

const save = (key: string, messages: readonly UnsentMessage[]) =>
  AppStoreSetup.store.dispatch(AppAction.Session.SetUnsentMessages({ key, messages }));

type SentMessage = UnsentMessage & { sendId: string };

/** Was on its way when an earlier run ended, a moment ago. What is older may have become untrue: its writer decides. */
const canGoAgain = (unsent: UnsentMessage): unsent is SentMessage =>
  connection.isOnline() && Math.abs(Date.now() - (unsent.sentAt ?? 0)) < SentOnceLink.retryTime;

/** `onNotSent` is for a refusal and for a failure. */
type Send = (message: SentMessage, onSent: () => void, onNotSent: () => void) => void;

type Input = {
  /** Puts a message into the input. */
  restore: (unsent: UnsentMessage) => void;
  /** What stands in the input. */
  getDraft: () => UnsentMessage | undefined;
};

/** One conversation can be open twice, one over the other. */
const composers: (Input & { key: string })[] = [];
const find = (key: string) => composers.findLast((one) => one.key === key);

function saveDrafts(key: string): void {
  const drafts = composers.flatMap((one) => (one.key === key && one.getDraft()) || []);
  save(key, [...read(key).filter(isUnderway), ...drafts]);
}

function post(key: string, message: SentMessage, send: Send): void {
  const { sendId } = message;
  const settle = (...left: UnsentMessage[]) => {
    underway.delete(sendId);
    save(key, [...read(key).filter((one) => one.sendId !== sendId), ...left]);
  };
  underway.add(sendId);
  send(
    message,
    () => settle(),
    () => {
      const failed = { ...message, sentAt: undefined };
      settle(failed);
      find(key)?.restore(failed);
    },
  );
}

/**
 * Keeps the messages of the composer with this key until the server has them, also while its screen or the application
 * is closed. At the return, what was sent a moment before the application ended goes out again (the server knows it by
 * its id, and stores it once). All else that was begun or has no answer is in the input.
 */
export function useUnsent(key: string, { send, restore, getDraft }: Input & { send: Send }) {
  const sendHere = useLatest(send);
  const restoreHere = useLatest(restore);
  const getDraftHere = useLatest(getDraft);
  useEffect(() => {
    const session = CurrentSession.getToken();
    const own = { key, restore: restoreHere, getDraft: getDraftHere };
    const waiting = find(key) ? [] : read(key).filter((unsent) => !isUnderway(unsent));
    composers.push(own);
    for (const unsent of waiting) {
      if (canGoAgain(unsent)) post(key, unsent, sendHere);
      else restoreHere({ ...unsent, sentAt: undefined });
    }
    return () => {
      const isSignedIn = CurrentSession.getToken() === session;
      // The sign-out has taken it.
      if (isSignedIn) saveDrafts(key);
      composers.splice(composers.indexOf(own), 1);
      const draft = isSignedIn && getDraftHere();
      if (draft) find(key)?.restore(draft);
    };
  }, [key]);

  return {
    /** Call it whenever the draft has changed. */
    saveDraft: () => saveDrafts(key),
    post(message: SentMessage) {
      save(key, [...read(key).filter(isUnderway), { ...message, sentAt: Date.now() }]);
      post(key, message, sendHere);
    },
  };
}
