import { FlashMessageHosts } from '#/core/FlashMessageHosts';
import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import type { WorkspaceChoice } from '#/core/store/SessionSlice';
import type { Whoami } from '#/graphql/fragments/users.generated';
import type { Workspace } from '#/graphql/fragments/workspace.generated';
import { GraphQLRecords } from '#/graphql/GraphQLRecords';
import { DateSettings } from '#/session/DateSettings';
import { SessionDefaults } from '#/session/SessionDefaults';

const { Session } = AppAction;
const { dispatch } = AppStoreSetup.store;

/** What the server answers to a right code. */
type VerifiedSession = {
  jwtToken: string;
  expiredAt: Date;
  whoami: Whoami;
  workspaces: readonly Workspace[];
};

const toWorkspaceChoice = (whoami: Whoami, workspaces: readonly Workspace[]): WorkspaceChoice => ({
  whoami: GraphQLRecords.write(whoami),
  workspaces: workspaces.map((workspace) => GraphQLRecords.write(workspace)),
});

const readChoice = ({ whoami, workspaces }: WorkspaceChoice) => ({
  whoami: GraphQLRecords.read(whoami),
  workspaces: workspaces.map((workspace) => GraphQLRecords.read(workspace)),
});

function enterWorkspace(workspace: Workspace): void {
  const { user, workspaceChoice } = AppStoreSetup.getAppState().session;
  const [described] = workspaceChoice ? readChoice(workspaceChoice).workspaces : [workspace];
  // The answer to the code holds the person's roles in the first workspace. Those in another come once it is entered.
  if (user && described?.id !== workspace.id) dispatch(Session.SetUser({ ...user, roles: [] }));
  dispatch(Session.SetWorkspaceChoice(undefined));
  dispatch(Session.SetWorkspace(workspace));
  dispatch(Session.SignIn());
}

/** Signs a person in where there is only one workspace. Otherwise gives what they have to choose from. */
function enter({ jwtToken, expiredAt, whoami, workspaces }: VerifiedSession): WorkspaceChoice | undefined {
  // Somebody else was quicker.
  if (AppStoreSetup.getAppState().session.signedIn) return undefined;
  const [only, ...more] = workspaces;
  const choice = only && more.length === 0 ? undefined : toWorkspaceChoice(whoami, workspaces);
  // The choice is saved before the token, which opens the application on it.
  dispatch(Session.SetWorkspaceChoice(choice));
  dispatch(Session.SetUserToken({ jwtToken, expiredAt }));
  dispatch(Session.SetOtpState(undefined));
  dispatch(Session.SetUser(whoami));
  if (only && !choice) enterWorkspace(only);
  return choice;
}

/** Signs in whoever has just created a business. The signed-in screens then open on the welcome note. */
function enterAsFounder(
  { jwtToken, expiredAt, whoami }: Omit<VerifiedSession, 'workspaces'>,
  workspace: Workspace,
): void {
  if (AppStoreSetup.getAppState().session.signedIn) return;
  // Of a sign-in that was begun and given up.
  dispatch(Session.SetOtpState(undefined));
  dispatch(Session.SetWorkspaceChoice(undefined));
  dispatch(Session.MarkPendingBusinessOnboarding());
  dispatch(Session.SetUser(whoami));
  dispatch(Session.SetWorkspace(workspace));
  dispatch(Session.SetUserToken({ jwtToken, expiredAt }));
  dispatch(Session.SignIn());
}

/**
 * Everything at once, before any screen is drawn again: the signed-out screens begin without a token. The language and
 * the appearance belong to the phone and stay.
 */
function leave(): void {
  dispatch(Session.SignOut());
  dispatch(Session.SetWorkspace(undefined));
  dispatch(Session.SetUser(undefined));
  dispatch(Session.SetUserToken(undefined));
  dispatch(Session.SetWorkspaceChoice(undefined));
  // The welcome note is for the founder of a company, not for whoever signs in next.
  dispatch(Session.ClearPendingBusinessOnboarding());
  const { language } = AppStoreSetup.getAppState().session;
  DateSettings.apply(language, SessionDefaults.defaultWorkspaceSetting.weekStartsOn);
  FlashMessageHosts.clear();
}

/** The ways into the session and out of it. */
export const SessionSwitch = { readChoice, enter, enterWorkspace, enterAsFounder, leave };
