import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { CurrentSession } from '#/graphql/CurrentSession';
import type { Whoami } from '#/graphql/fragments/users.generated';

/** Puts fields of an answer into the session's newest user, unless the user or the workspace has changed meanwhile. */
export function useChangeSessionUser(): (change: Partial<Whoami>) => void {
  const owner = CurrentSession.getOwner();
  return (change) => {
    const { user } = AppStoreSetup.getAppState().session;
    if (user && CurrentSession.isSame(owner, CurrentSession.getOwner()))
      AppStoreSetup.store.dispatch(AppAction.Session.SetUser({ ...user, ...change }));
  };
}
