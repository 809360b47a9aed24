/*
 * Declares the screens of the signed-out part, each with the parameters it takes, and adds them to
 * the types that the whole navigation uses. All of them belong to the auth stack.
 */
import { Nork__AlreadyJoinedScreen } from '#/features/sign_in/Nork__AlreadyJoinedScreen';
import { Nork__NotInvitedScreen } from '#/features/sign_in/Nork__NotInvitedScreen';
import { Nork__SelectWorkspaceScreen } from '#/features/sign_in/Nork__SelectWorkspaceScreen';
import { Nork__SignInScreen } from '#/features/sign_in/Nork__SignInScreen';
import { Nork__SignInVerificationScreen } from '#/features/sign_in/Nork__SignInVerificationScreen';
import { Nork__WelcomeScreen } from '#/features/sign_in/Nork__WelcomeScreen';
import type { Whoami } from '#/graphql/fragments/users.generated';
import type { Workspace } from '#/graphql/fragments/workspace.generated';
import type { NoParams } from '#/navigation/api/RouteParams';
import type { RouteTable } from '#/navigation/api/RouteTable';

type Params = {
  WELCOME_SCREEN: NoParams;
  /**
   * Written in lower case, unlike the methods of the not-invited screen. The sign-in screen
   * translates them into the form's own.
   */
  SIGN_IN_SCREEN: { method?: 'email' | 'phone_number'; value?: string };
  SIGN_IN_VERIFICATION_SCREEN: NoParams;
  SELECT_WORKSPACE_SCREEN: { whoami?: Whoami; workspaces?: readonly Workspace[] };
  NOT_INVITED_SCREEN: { authMethod?: 'EMAIL' | 'PHONE_NUMBER'; authValue?: string };
  ALREADY_JOINED_SCREEN: { email?: string };
};

/**
 * Merges these parameters into the shared interface, so that a route's name is enough to find
 * their types. It has no effect at run time.
 */
declare module '#/navigation/api/RouteParams' {
  interface RouteParams extends Params {}
}

export const signInRoutes: RouteTable<Params> = {
  WELCOME_SCREEN: {
    stacks: ['auth'],
    // A function and not the component itself, so the import is read only when the screen is asked
    // for, after the modules have loaded.
    screen: () => Nork__WelcomeScreen,
    header: 'hidden',
  },
  SIGN_IN_SCREEN: {
    stacks: ['auth'],
    screen: () => Nork__SignInScreen,
  },
  SIGN_IN_VERIFICATION_SCREEN: {
    stacks: ['auth'],
    screen: () => Nork__SignInVerificationScreen,
  },
  SELECT_WORKSPACE_SCREEN: {
    stacks: ['auth'],
    // Its header has nothing on the left: the stack was reset to this screen when the code was
    // accepted, so there is no way back to offer.
    screen: () => Nork__SelectWorkspaceScreen,
    options: { headerLeft: () => null },
  },
  NOT_INVITED_SCREEN: {
    stacks: ['auth'],
    screen: () => Nork__NotInvitedScreen,
  },
  ALREADY_JOINED_SCREEN: {
    stacks: ['auth'],
    screen: () => Nork__AlreadyJoinedScreen,
  },
};
