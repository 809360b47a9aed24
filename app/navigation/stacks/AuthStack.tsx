import { type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack';
import type { AppStoreState } from '#/core/store/AppReducer';
import { AppStore } from '#/core/store/AppStore';
import type { OtpState } from '#/core/store/SessionSlice';
import { Nork__AlreadyJoinedScreen } from '#/features/sign_in/Nork__AlreadyJoinedScreen';
import { Nork__NotInvitedScreen } from '#/features/sign_in/Nork__NotInvitedScreen';
import { Nork__SelectWorkspaceScreen } from '#/features/sign_in/Nork__SelectWorkspaceScreen';
import { Nork__SignInScreen } from '#/features/sign_in/Nork__SignInScreen';
import { Nork__SignInVerificationScreen } from '#/features/sign_in/Nork__SignInVerificationScreen';
import { Nork__WelcomeScreen } from '#/features/sign_in/Nork__WelcomeScreen';
import type { RouteName } from '#/navigation/api/Routes';
import { type ScreenTable, StackOfScreens } from '#/navigation/stacks/StackOfScreens';
import { useDefaultScreenOptions } from '#/navigation/stacks/useDefaultScreenOptions';

const screens: ScreenTable = {
  WELCOME_SCREEN: { screen: Nork__WelcomeScreen, header: 'hidden' },
  SIGN_IN_SCREEN: { screen: Nork__SignInScreen },
  SIGN_IN_VERIFICATION_SCREEN: { screen: Nork__SignInVerificationScreen },
  SIGN_UP_WELCOME_SCREEN: {},
  SIGN_UP_BUSINESS_WORKSPACE_INDUSTRY_SCREEN: {},
  SIGN_UP_BUSINESS_WORKSPACE_INFO_SCREEN: {},
  SIGN_UP_BUSINESS_OWNER_INFO_SCREEN: {},
  SIGN_UP_EMPLOYEE_JOIN_CODE_SCREEN: {},
  SIGN_UP_EMPLOYEE_NEW_ACCOUNT_SCREEN: {},
  SIGN_UP_EMPLOYEE_SELECT_MISSING_INFO_USER_SCREEN: {},
  SIGN_UP_EMPLOYEE_CONGRATS_SCREEN: { header: 'hidden' },
  SELECT_WORKSPACE_SCREEN: { screen: Nork__SelectWorkspaceScreen, options: { headerLeft: () => null } },
  NOT_INVITED_SCREEN: { screen: Nork__NotInvitedScreen },
  ALREADY_JOINED_SCREEN: { screen: Nork__AlreadyJoinedScreen },
};

const userTokenSelector = (state: AppStoreState) => state.session.userToken;

/** While it is, somebody who left the application for the code comes back to where it is entered. */
const requestedOtpLessThan5MinutesAgo = (otpState: OtpState | undefined) =>
  otpState !== undefined && Date.now() - +new Date(otpState.requestedOtpAt) < 300_000;

/** Later changes of the session move nobody who is in the stack already. */
function useInitialRouteName(): RouteName {
  const userToken = AppStore.useSelector(userTokenSelector);
  const otpState = AppStore.useSelector(Nork__SignInVerificationScreen.otpStateSelector);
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
  return <StackOfScreens screens={screens} options={options} initialRouteName={useInitialRouteName()} />;
}

export const AuthStack = Object.assign(SignedOutScreens, {
  requestedOtpLessThan5MinutesAgo,
  userTokenSelector,
});
