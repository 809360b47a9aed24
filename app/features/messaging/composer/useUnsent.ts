import { useEffect } from 'react';
import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import type { UnsentMessage } from '#/core/store/SessionSlice';
import { useLatest } from '#/core/useLatest';
import { CurrentSession } from '#/graphql/CurrentSession';

/** The `sendId`s of the messages that still wait for their answer. */
const onTheWay = new Set<string | undefined>();

type Restore = (unsent: UnsentMessage) => void;
const composers: { key: string; restore: Restore }[] = [];

const read = (key: string) => AppStoreSetup.getAppState().session.unsentMessages?.[key] ?? [];

const save = (key: string, messages: readonly UnsentMessage[]) =>
  AppStoreSetup.store.dispatch(AppAction.Session.SetUnsentMessages({ key, messages }));

const isOnTheWay = ({ sendId }: UnsentMessage) => onTheWay.has(sendId);

type Options = {
  /** Puts a message into the input. */
  restore: Restore;
  /** What stands in the input. */
  getDraft: () => UnsentMessage | undefined;
};

/**
 * Keeps the messages of the composer with this key until the server has them, also while its screen or the application
 * is closed. What was begun or has failed is in the input at the return.
 */
export function useUnsent(key: string, { restore, getDraft }: Options) {
  const restoreHere = useLatest(restore);
  const saveDraft = useLatest((own: string) => {
    const draft = getDraft();
    save(own, [...read(own).filter(isOnTheWay), ...(draft ? [draft] : [])]);
  });
  useEffect(() => {
    const session = CurrentSession.getToken();
    const isOpenBelow = composers.some((one) => one.key === key);
    const composer = { key, restore: restoreHere };
    composers.push(composer);
    // Each goes before what is in the input.
    const waiting = isOpenBelow ? [] : read(key).filter((unsent) => !isOnTheWay(unsent));
    for (const unsent of [...waiting].reverse()) restoreHere(unsent);
    return () => {
      composers.splice(composers.indexOf(composer), 1);
      // The sign-out has taken it.
      if (CurrentSession.getToken() === session) saveDraft(key);
    };
  }, [key]);

  return {
    /** Call it whenever the draft has changed. */
    saveDraft: () => saveDraft(key),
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
          composers.findLast((one) => one.key === key)?.restore(unsent);
        },
      };
    },
  };
}
