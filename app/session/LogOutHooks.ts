import { useApolloClient } from '@apollo/client/react';
import { useCallback, useEffect, useRef, useState } from 'react';
import { AppAction } from '#/core/store/AppAction';
import type { AppStoreState } from '#/core/store/AppReducer';
import { AppStore } from '#/core/store/AppStore';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { CurrentSession } from '#/graphql/CurrentSession';
import { AuthorizationHeader } from '#/graphql/links/AuthorizationHeader';
import { NorkMutation } from '#/graphql/NorkMutation';
import { crashReports } from '#/platform/crashReports';
import { push } from '#/platform/push';
import { PendingUnlinks } from '#/session/PendingUnlinks';
import { SessionSwitch } from '#/session/SessionSwitch';
import { UnlinkFromDeviceMutation } from '#/session/session.generated';

const userSignedInSelector = (state: AppStoreState) => state.session.signedIn;

/** Not used yet: `PendingUnlinks` sends the request, also after the log-out. */
const UnlinkFromDeviceNorkMutation = NorkMutation.Make({ Mutation: UnlinkFromDeviceMutation });

/** Gives the call after which the person's push messages no longer come to this device. It doesn't wait for the answer. */
function useUnlinkFromDevice(): () => Promise<void> {
  const client = useApolloClient();
  return useCallback(async () => {
    const state = AppStoreSetup.getAppState();
    const userId = state.session.user?.id;
    const authorization = AuthorizationHeader.authorizationHeaderSelector(state);
    const pushToken = await push.getToken();
    if (userId && pushToken) PendingUnlinks.add(client, { userId, pushToken, authorization });
  }, [client]);
}

/** The way out, and whether it is being taken. A device that doesn't tell its push token holds nobody back. */
function useLogOut() {
  const unlink = useUnlinkFromDevice();
  const [loggingOut, setLoggingOut] = useState(false);
  const logOut = useCallback(async () => {
    const token = CurrentSession.getToken();
    setLoggingOut(true);
    await unlink().catch(crashReports.report);
    setLoggingOut(false);
    // Of two log-outs close together, the later one must not end the next person's session.
    if (CurrentSession.getToken() === token) SessionSwitch.leave();
  }, [unlink]);
  return [logOut, loggingOut] as const;
}

/** For the root navigator. The cache and its saved copy are emptied by `SessionData`, which follows the store. */
function useClearDataWhenLogout(): void {
  const signedIn = AppStore.useSelector(userSignedInSelector);
  const wasSignedIn = useRef(signedIn);
  const dispatch = AppStore.useDispatch();
  useEffect(() => {
    // Whoever still chooses a workspace has a token without being signed in, and needs it.
    if (wasSignedIn.current && !signedIn) dispatch(AppAction.Session.SetUserToken(undefined));
    wasSignedIn.current = signedIn;
  }, [signedIn, dispatch]);
}

export const LogOutHooks = {
  UnlinkFromDeviceMutation,
  UnlinkFromDeviceNorkMutation,
  userSignedInSelector,
  useUnlinkFromDevice,
  useLogOut,
  useClearDataWhenLogout,
};
