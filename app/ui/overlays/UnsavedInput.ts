import { NavigationRouteContext } from '@react-navigation/native';
import { createContext, useContext, useEffect } from 'react';
import { PageHold } from '#/core/PageHold';
import { t } from '#/i18n/I18n';
import { alert } from '#/platform/alert';

/** Where something is typed: names a modal with an editor. Elsewhere it is the screen, by the key of its route. */
const Page = createContext<string | undefined>(undefined);

let isBackKey = false;

/** Says that input would be lost if the page closed. */
function useHold(isUnsaved: boolean): void {
  const screen = useContext(NavigationRouteContext)?.key;
  const page = useContext(Page) ?? screen;
  useEffect(() => (isUnsaved ? PageHold.take(page) : undefined), [isUnsaved, page]);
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
  if (!isBackKey || !PageHold.isTaken(page)) close();
  else
    alert.show('', t('discard_input'), [
      { text: t('keep_editing'), style: 'cancel' },
      { text: t('discard'), style: 'destructive', onPress: close },
    ]);
}

/** What is being typed on a page: a push message or a link waits for it, and the back key asks before it is dropped. */
export const UnsavedInput = { Page, useHold, byBackKey, leave };
