import type { AppStoreState } from '#/core/store/AppReducer';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';

export type SessionOwner = { userId: string; workspaceId: string };

/** Who is signed in, and where. Nothing while somebody still signs in or chooses a workspace. */
function getOwner(state: AppStoreState = AppStoreSetup.getAppState()): SessionOwner | undefined {
  const { signedIn, user, workspace } = state.session;
  return signedIn && user && workspace ? { userId: user.id, workspaceId: workspace.id } : undefined;
}

/** Tells one session from the next, also of the same person. Nothing while nobody is signed in. */
const getToken = () => AppStoreSetup.getAppState().session.userToken?.jwtToken;

const isSame = (a: SessionOwner | undefined, b: SessionOwner | undefined) =>
  a?.userId === b?.userId && a?.workspaceId === b?.workspaceId;

/** Calls the listener when somebody else is signed in, somewhere else, or nobody any more. */
function subscribe(listener: (owner: SessionOwner | undefined, before: SessionOwner | undefined) => void) {
  let last = getOwner();
  return AppStoreSetup.store.subscribe(() => {
    const before = last;
    last = getOwner();
    if (!isSame(last, before)) listener(last, before);
  });
}

export const CurrentSession = { getOwner, getToken, isSame, subscribe };
