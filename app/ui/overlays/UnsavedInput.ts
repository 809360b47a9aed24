import { NavigationRouteContext } from '@react-navigation/native';
import { createContext, useContext, useEffect } from 'react';
import { t } from '#/i18n/I18n';
import { alert } from '#/platform/alert';

/** Where something is typed: names a modal with an editor. Elsewhere it is the screen, by the key of its route. */
const Page = createContext<string | undefined>(undefined);

const holders = new Set<{ page: string | undefined }>();
let waiting: (() => void) | undefined;
let isBackKey = false;

function release() {
  if (holders.size > 0) return;
  const action = waiting;
  waiting = undefined;
  action?.();
}

/** Says that input would be lost if the page closed. */
function useHold(isUnsaved: boolean): void {
  const screen = useContext(NavigationRouteContext)?.key;
  const page = useContext(Page) ?? screen;
  useEffect(() => {
    if (!isUnsaved) return undefined;
    const holder = { page };
    holders.add(holder);
    return () => {
      holders.delete(holder);
      // After the render in which the form takes the input over.
      if (waiting) setTimeout(release);
    };
  }, [isUnsaved, page]);
}

/** Runs the action now, or as soon as the input is saved or discarded. Of several that wait, the last one runs. */
function whenSettled(action: () => void): void {
  waiting = action;
  release();
}

/** Runs what the phone's back key does. */
function byBackKey<Result>(goBack: () => Result): Result {
  isBackKey = true;
  try {
    return goBack();
  } finally {
    isBackKey = false;
  }
}

/** Closes a page, after a question if the back key would lose input. A "Cancel" says by itself what it does. */
function leave(page: string, close: () => void): void {
  const isAsking = isBackKey && [...holders].some((holder) => holder.page === page);
  if (!isAsking) close();
  else
    alert.show('', t('discard_input'), [
      { text: t('keep_editing'), style: 'cancel' },
      { text: t('discard'), style: 'destructive', onPress: close },
    ]);
}

/** What is being typed on a page: a push message or a link waits for it, and the back key asks before it is dropped. */
export const UnsavedInput = { Page, useHold, whenSettled, byBackKey, leave };
