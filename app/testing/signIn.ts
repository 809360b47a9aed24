/*
 * Fills the app's store from a real answer of the server: the session query runs in the person's
 * own context, its result is read as one off the wire would be, and a session is opened for the
 * token. Both the unknown user and a failed query throw before the store is touched.
 */
import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { GraphQLDocument } from '#/graphql/GraphQLDocument';
import { GraphQLRecords, type Wire } from '#/graphql/GraphQLRecords';
import { TestSessionQuery } from '#/testing/signIn.generated';
import type { Company } from '#server/core/company';
import { openSession } from '#server/rules/session';

/** Signs a person in, as a sign-in on the phone leaves the store. */
export async function signIn(company: Company, userId: string, workspaceId?: string): Promise<void> {
  const user = company.db.User.get(userId);
  if (!user) throw new Error(`There is no user ${userId}`);
  // Without a workspace given, the person enters the first of their own; with none at all this
  // stays undefined.
  const workspace = workspaceId ?? company.workspacesOf(user)[0]?.id;
  const answer = await company.execute(
    { query: GraphQLDocument.print(TestSessionQuery) },
    company.contextFor(userId, workspace),
  );
  if (answer.errors) throw answer.errors[0];
  // The server's objects have no prototype, which no answer over a wire has.
  const data = JSON.parse(JSON.stringify(answer.data)) as Wire<TestSessionQuery>;
  const { whoami, workspace: entered, abilities } = GraphQLRecords.read(data);
  const { jwtToken, expiredAt } = openSession(company, user);

  const { dispatch } = AppStoreSetup.store;
  dispatch(AppAction.Session.SetUserToken({ jwtToken, expiredAt: new Date(expiredAt) }));
  dispatch(AppAction.Session.SetUser(whoami ?? undefined));
  dispatch(AppAction.Session.SetWorkspace(entered ?? undefined));
  dispatch(AppAction.Session.SetAbilities(abilities));
  // Comes last, when token, user, workspace and abilities have already been dispatched.
  dispatch(AppAction.Session.SignIn());
}
