import { type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack';
import type { AppStoreState } from '#/core/store/AppReducer';
import { AppStore } from '#/core/store/AppStore';
import type { OtpState } from '#/core/store/SessionSlice';
import type { RouteName } from '#/navigation/api/Routes';
import { StackOfScreens } from '#/navigation/stacks/StackOfScreens';
import { useDefaultScreenOptions } from '#/navigation/stacks/useDefaultScreenOptions';

const userTokenSelector = (state: AppStoreState) => state.session.userToken;

/** While it is, somebody who left the application for the code comes back to where it is entered. */
const requestedOtpLessThan5MinutesAgo = (otpState: OtpState | undefined) =>
  otpState !== undefined && Date.now() - +new Date(otpState.requestedOtpAt) < 300_000;

/** Later changes of the session move nobody who is in the stack already. */
function useFirstSignedOutScreen(): RouteName {
  const userToken = AppStore.useSelector(userTokenSelector);
  const otpState = AppStore.useSelector((state) => state.session.otpState);
  if (userToken) return 'SELECT_WORKSPACE_SCREEN';
  return requestedOtpLessThan5MinutesAgo(otpState) ? 'SIGN_IN_VERIFICATION_SCREEN' : 'WELCOME_SCREEN';
}

/** All that somebody can reach who is not signed in. */
function SignedOutScreens() {
  const defaults = useDefaultScreenOptions();
  const options: StackNavigationOptions = {
    ...TransitionPresets.SlideFromRightIOS,
    ...defaults,
    headerStyle: { ...defaults.headerStyle, borderBottomWidth: 0 },
  };
  return <StackOfScreens stack="auth" options={options} initialRouteName={useFirstSignedOutScreen()} />;
}

export const AuthStack = Object.assign(SignedOutScreens, {
  requestedOtpLessThan5MinutesAgo,
  userTokenSelector,
});
