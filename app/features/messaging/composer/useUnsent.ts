import { useEffect } from 'react';
import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import type { UnsentMessage } from '#/core/store/SessionSlice';
import { useLatest } from '#/core/useLatest';
import { CurrentSession } from '#/graphql/CurrentSession';

/** The `sendId`s of the messages that still wait for their answer. */
const onTheWay = new Set<string | undefined>();

const read = (key: string) => AppStoreSetup.getAppState().session.unsentMessages?.[key] ?? [];

const save = (key: string, messages: readonly UnsentMessage[]) =>
  AppStoreSetup.store.dispatch(AppAction.Session.SetUnsentMessages({ key, messages }));

const isOnTheWay = ({ sendId }: UnsentMessage) => onTheWay.has(sendId);

type Options = {
  /** Puts a message into the input. */
  restore: (unsent: UnsentMessage) => void;
  /** What stands in the input. */
  getDraft: () => UnsentMessage | undefined;
};

/** One conversation can be open twice, one over the other. */
const composers: (Options & { key: string })[] = [];
const find = (key: string) => composers.findLast((one) => one.key === key);

function saveDrafts(key: string): void {
  const drafts = composers.flatMap((one) => (one.key === key && one.getDraft()) || []);
  save(key, [...read(key).filter(isOnTheWay), ...drafts]);
}

/**
 * Keeps the messages of the composer with this key until the server has them, also while its screen or the application
 * is closed. What was begun or has failed is in the input at the return.
 */
export function useUnsent(key: string, { restore, getDraft }: Options) {
  const restoreHere = useLatest(restore);
  const getDraftHere = useLatest(getDraft);
  useEffect(() => {
    const session = CurrentSession.getToken();
    const own = { key, restore: restoreHere, getDraft: getDraftHere };
    const waiting = find(key) ? [] : read(key).filter((unsent) => !isOnTheWay(unsent));
    composers.push(own);
    // Each goes before what is in the input.
    for (const unsent of waiting.reverse()) restoreHere(unsent);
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
    /** Gives what to do after the answer: `keep` for a refusal or a failure. */
    follow(unsent: UnsentMessage) {
      const { sendId } = unsent;
      const others = () => read(key).filter((one) => one.sendId !== sendId);
      save(key, [...others().filter(isOnTheWay), unsent]);
      onTheWay.add(sendId);
      return {
        forget() {
          onTheWay.delete(sendId);
          save(key, others());
        },
        keep() {
          onTheWay.delete(sendId);
          find(key)?.restore(unsent);
        },
      };
    },
  };
}
