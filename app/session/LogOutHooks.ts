import { useCallback, useEffect, useRef, useState } from 'react';
import { AppAction } from '#/core/store/AppAction';
import type { AppStoreState } from '#/core/store/AppReducer';
import { AppStore } from '#/core/store/AppStore';
import { CurrentSession } from '#/graphql/CurrentSession';
import { NorkMutation } from '#/graphql/NorkMutation';
import { crashReports } from '#/platform/crashReports';
import { push } from '#/platform/push';
import { SessionSwitch } from '#/session/SessionSwitch';
import { UnlinkFromDeviceMutation } from '#/session/session.generated';

const userSignedInSelector = (state: AppStoreState) => state.session.signedIn;

const UnlinkFromDeviceNorkMutation = NorkMutation.Make({ Mutation: UnlinkFromDeviceMutation });

/** Gives the call after which the person's push messages no longer come to this device. It doesn't wait for the answer. */
function useUnlinkFromDevice(): () => Promise<void> {
  const [unlinkFromDevice] = UnlinkFromDeviceNorkMutation.use();
  return useCallback(async () => {
    const token = await push.getToken();
    if (!token) return;
    unlinkFromDevice({
      variables: { input: { token } },
      onCompleted: () => console.log('Successfully removed device token'),
      onError: (errors) => console.log('Failed to remove device token', errors),
    });
  }, [unlinkFromDevice]);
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
  return [logOut as () => void, loggingOut] as const;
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
